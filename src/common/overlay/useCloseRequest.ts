import { useContext, useEffect, useEffectEvent } from "react";
import { OverlayContext } from "./OverlayHost";
import { type OverlayKey, setCloseRequest } from "./stack";

/** Lets the back key do what a touch beside the overlay does. Tells which overlay this is. */
export function useCloseRequest(close: (() => void) | undefined): OverlayKey | undefined {
  const overlay = useContext(OverlayContext);
  const request = useEffectEvent(() => close?.());
  useEffect(() => {
    if (overlay !== undefined) return setCloseRequest(overlay, () => request());
  }, [overlay]);
  return overlay;
}
