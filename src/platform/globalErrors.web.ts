/** In the browser the window reports what no code caught. */
export function onUncaughtError(report: (error: unknown) => void): () => void {
  const listen = (event: ErrorEvent) => {
    // Scripts of other origins report no error object, and are not ours to show.
    if (event.error == null) return;
    try {
      report(event.error);
    } catch {}
  };
  window.addEventListener("error", listen);
  return () => window.removeEventListener("error", listen);
}
