type Handler = (error: unknown, isFatal?: boolean) => void;

/** In the browser the window reports what no code caught. */
export function onUncaughtError(report: Handler): () => void {
  const listen = (event: ErrorEvent) => {
    // Scripts of other origins report no error object, and are not ours to show.
    if (event.error == null) return;
    try {
      report(event.error, true);
    } catch {}
  };
  window.addEventListener("error", listen);
  return () => window.removeEventListener("error", listen);
}
