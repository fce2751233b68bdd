import { useContext, useEffect, useRef } from "react";
import { OverlayContext } from "./OverlayHost";
import { type OverlayKey, setCloseRequest } from "./stack";

/** Lets the back key do what a touch beside the overlay does. Tells which overlay this is. */
export function useCloseRequest(close: (() => void) | undefined): OverlayKey | undefined {
  const overlay = useContext(OverlayContext);
  const newest = useRef(close);
  useEffect(() => {
    newest.current = close;
  });
  useEffect(() => {
    if (overlay !== undefined) return setCloseRequest(overlay, () => newest.current?.());
  }, [overlay]);
  return overlay;
}
