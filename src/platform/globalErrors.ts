type Handler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler?(): Handler | undefined;
  setGlobalHandler?(handler: Handler): void;
}

/**
 * Reports every error that no code caught, and then passes it on to the handler that was there
 * before: as one that is not fatal, because for a fatal one the phone ends the app, and with it the
 * page that shows the error. Returns the function that puts the earlier handler back.
 */
export function onUncaughtError(report: (error: unknown) => void): () => void {
  const slot = (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils;
  if (!slot?.setGlobalHandler) return () => {};
  const earlier = slot.getGlobalHandler?.();
  slot.setGlobalHandler((error) => {
    // Recording an error must never raise a second one.
    try {
      report(error);
    } catch {}
    try {
      earlier?.(error, false);
    } catch {}
  });
  return () => {
    if (earlier) slot.setGlobalHandler?.(earlier);
  };
}
