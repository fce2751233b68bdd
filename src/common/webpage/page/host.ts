declare global {
  interface Window {
    /** The way to the app. A page that is opened elsewhere has none. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

export const tellApp = (text: string): void => window.ReactNativeWebView?.postMessage(text);

/** What screens send with `postMessage`, as the value in its text. */
export function onAppMessage<Message>(receive: (message: Message | null) => void): void {
  const read = (event: Event) => {
    let message: Message | null;
    try {
      message = JSON.parse((event as MessageEvent<string>).data);
    } catch {
      return;
    }
    receive(message);
  };
  // Android posts to the document, every other view to the window.
  document.addEventListener("message", read);
  window.addEventListener("message", read);
}
