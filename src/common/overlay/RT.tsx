import { type MaskLoadingOptions, MaskLoadingView } from "./MaskLoadingView";
import { currentToast, hideMask, setToast, showMask } from "./stack";

let toasts = 0;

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
    showMask(<MaskLoadingView {...options} />);
  },

  hideMaskLoading: hideMask,
};
