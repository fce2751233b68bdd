type Handler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler?(): Handler | undefined;
  setGlobalHandler?(handler: Handler): void;
}

/**
 * Reports every error that no code caught, and then passes it on to the handler that was there
 * before. Returns the function that puts the earlier handler back.
 */
export function onUncaughtError(report: Handler): () => void {
  const slot = (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils;
  if (!slot?.setGlobalHandler) return () => {};
  const earlier = slot.getGlobalHandler?.();
  slot.setGlobalHandler((error, isFatal) => {
    // Recording an error must never raise a second one.
    try {
      report(error, isFatal);
    } catch {}
    try {
      earlier?.(error, isFatal);
    } catch {}
  });
  return () => {
    if (earlier) slot.setGlobalHandler?.(earlier);
  };
}
