/** Calls `changed` when the browser goes on or off line. Returns how to stop. */
export function onNetworkChange(changed: () => void): () => void {
  const tell = () => changed();
  window.addEventListener("online", tell);
  window.addEventListener("offline", tell);
  return () => {
    window.removeEventListener("online", tell);
    window.removeEventListener("offline", tell);
  };
}
