import type { FrameMouse } from "@/platform/mouseDrag";
import type { FrameOrder } from "../pageMessages";

const isOrder = (data: unknown): data is FrameOrder =>
  typeof (data as FrameOrder | null)?.run === "string";

/** Gives a framed page the message channel that it has in the phone's web view. */
export function connectFrame(): void {
  // The page may not know the app's address, so it cannot name whom it talks to.
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") };

  window.addEventListener("message", (event: MessageEvent<unknown>) => {
    if (event.source !== parent || !isOrder(event.data)) return;
    event.stopImmediatePropagation();
    const script = document.createElement("script");
    script.textContent = event.data.run;
    document.documentElement.appendChild(script);
    script.remove();
  });

  // Dragging with a mouse moves what lies sideways around the frame, and follows no link.
  let pressedAt = 0;
  const tellMouse = (mouse: FrameMouse["mouse"], { screenX: x }: MouseEvent) =>
    parent.postMessage({ mouse, x } satisfies FrameMouse, "*");
  window.addEventListener("mousedown", (event) => {
    pressedAt = event.screenX;
    if (event.button === 0) tellMouse("press", event);
  });
  window.addEventListener("mousemove", (event) => event.buttons && tellMouse("move", event));
  window.addEventListener("mouseup", (event) => tellMouse("letGo", event));
  window.addEventListener("dragstart", (event) => event.preventDefault());
  window.addEventListener(
    "click",
    (event) => {
      // A click without a place comes from a key.
      const isDrag = event.detail > 0 && Math.abs(event.screenX - pressedAt) >= 6;
      if (!isDrag || !(event.target instanceof Element && event.target.closest("a"))) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );

  // A page given as text has the address of the app around it, so the browser would load the app
  // into the frame for a link to a place within the page.
  document.addEventListener("click", (event) => {
    const anchor = event.target instanceof Element && event.target.closest("a[href^='#']");
    if (!anchor || event.defaultPrevented) return;
    event.preventDefault();
    const name = anchor.getAttribute("href")?.slice(1) ?? "";
    const place = document.getElementById(name) ?? document.getElementsByName(name)[0];
    place?.scrollIntoView();
  });
}
