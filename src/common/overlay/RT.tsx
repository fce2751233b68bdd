import { type MaskLoadingOptions, MaskLoadingView } from "./MaskLoadingView";
import {
  currentToast,
  type OverlayKey,
  removeOverlay,
  setToast,
  showMask,
  updateOverlay,
} from "./stack";

let toasts = 0;
let mask: OverlayKey | undefined;
/** How many of those who asked for the spinner still need it. */
let waiting = 0;

export const RT = {
  /** A short message in the middle of the screen. A new one replaces the one before. */
  toast(message: unknown, duration = 2500): void {
    const text = message == null ? "" : String(message);
    if (text === "") return;
    const key = ++toasts;
    setToast({ key, message: text });
    setTimeout(() => {
      if (currentToast()?.key === key) setToast(undefined);
    }, duration);
  },

  /** Covers the app with a spinner. Each call needs one `hideMaskLoading`; the last one clears it. */
  showMaskLoading(options: MaskLoadingOptions = {}): void {
    waiting += 1;
    const element = <MaskLoadingView {...options} />;
    if (waiting === 1 || mask === undefined) mask = showMask(element);
    else updateOverlay(mask, element);
  },

  hideMaskLoading(): void {
    if (waiting === 0) return;
    waiting -= 1;
    if (waiting > 0 || mask === undefined) return;
    removeOverlay(mask);
    mask = undefined;
  },
};
