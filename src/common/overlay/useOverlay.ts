import { type ReactElement, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { type OverlayKey, ROVirivir, removeOverlay, updateOverlay, whenOverlayGone } from "./stack";

/**
 * Keeps an element on the overlay stack while `visible`, drawn anew with its owner, and takes it
 * away when the owner goes. Others may take it away as well: `onGone` tells the owner, who then
 * sets `visible` to false, so that the next press opens it again.
 */
export function useOverlay(
  visible: boolean,
  element: ReactElement,
  onGone: (() => void) | undefined,
): void {
  const shown = useRef<{ key: OverlayKey; forget: () => void }>(undefined);
  const tellOwner = useEffectEvent(() => onGone?.());

  const close = () => {
    if (!shown.current) return;
    shown.current.forget();
    removeOverlay(shown.current.key);
    shown.current = undefined;
  };
  useLayoutEffect(() => {
    if (!visible) return close();
    if (shown.current) return updateOverlay(shown.current.key, element);
    const key = ROVirivir.show(element);
    shown.current = { key, forget: whenOverlayGone(key, () => tellOwner()) };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only for the owner's end
  useEffect(() => close, []);
}

/**
 * Properties of an overlay that stands in a screen and is switched by `visible`. When others have
 * taken it away it calls `onGone`, or else `onTouchOutside`: its screen then sets `visible` to false.
 */
export type Placed<Props> = Omit<Props, "onTouchOutside"> & { visible: boolean } & (
    | { onTouchOutside: () => void; onGone?: () => void }
    | { onTouchOutside?: undefined; onGone: () => void }
  );
