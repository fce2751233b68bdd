import { whenForeground } from "@/platform/appState";
import { MaskLoadingView } from "./MaskLoadingView";
import { currentToast, holdMask, setToast } from "./stack";

let toasts = 0;

export const RT = {
  /** A short message in the middle of the screen. A new one replaces the one before. */
  toast(message: unknown, duration = 2500): void {
    const text = message == null ? "" : String(message);
    if (text === "") return;
    const key = ++toasts;
    setToast({ key, message: text });
    // Whoever has turned to another app reads it on coming back.
    whenForeground(() =>
      setTimeout(() => {
        if (currentToast()?.key === key) setToast(undefined);
      }, duration),
    );
  },
};

/**
 * Covers the app with a spinner until the function that it returns is called. The back key does nothing
 * meanwhile, unless told otherwise.
 */
export const showMaskLoading = (tips?: string, onBackKey?: () => void): (() => void) =>
  holdMask(<MaskLoadingView tips={tips} onBackKey={onBackKey} />);

/** Covers the app with a spinner for as long as the work lasts, and answers as the work does. */
export async function withMask<Result>(
  tips: string | undefined,
  work: () => Promise<Result> | Result,
): Promise<Result> {
  const uncover = showMaskLoading(tips);
  try {
    return await work();
  } finally {
    uncover();
  }
}
