import { type ReactElement, useEffect, useLayoutEffect, useRef } from "react";
import { type OverlayKey, ROVirivir, removeOverlay, updateOverlay } from "./stack";

/**
 * Keeps an element on the overlay stack while `visible`, drawn anew with its owner, and takes it
 * away when the owner goes.
 */
export function useOverlay(visible: boolean, element: ReactElement): void {
  const key = useRef<OverlayKey | undefined>(undefined);

  useLayoutEffect(() => {
    if (visible && key.current === undefined) key.current = ROVirivir.show(element);
    else if (visible && key.current !== undefined) updateOverlay(key.current, element);
    else if (key.current !== undefined) {
      removeOverlay(key.current);
      key.current = undefined;
    }
  });
  useEffect(
    () => () => {
      if (key.current !== undefined) removeOverlay(key.current);
      key.current = undefined;
    },
    [],
  );
}
