import { escapeHtml, pageCall, scriptElement } from "./pageText";

/** Tells a page in a frame to run a script. Texts are the messages that screens send. */
export interface FrameOrder {
  run: string;
}

/** Gives a framed page the message channel that it has in the phone's web view. */
const connectFrame = `function () {
  // The page may not know the app's address, so it cannot name whom it talks to.
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") };

  window.addEventListener("message", (event) => {
    if (event.source !== parent || !event.data || typeof event.data.run !== "string") return;
    event.stopImmediatePropagation();
    const script = document.createElement("script");
    script.textContent = event.data.run;
    document.documentElement.appendChild(script);
    script.remove();
  });

  // A page given as text has the address of the app around it, so the browser would load the app
  // into the frame for a link to a place within the page.
  document.addEventListener("click", (event) => {
    const anchor = event.target.closest && event.target.closest("a[href^='#']");
    if (!anchor || event.defaultPrevented) return;
    event.preventDefault();
    const name = anchor.getAttribute("href").slice(1);
    const place = document.getElementById(name) || document.getElementsByName(name)[0];
    if (place) place.scrollIntoView();
  });
}`;

/** A page given as text, made ready for a frame. */
export const framedHtml = (html: string, baseUrl?: string): string => {
  const base = baseUrl ? `<base href="${escapeHtml(baseUrl)}">` : "";
  const addition = base + scriptElement(pageCall(connectFrame));
  // Before everything else, but a document type must stay in front.
  const start = /^(\s*<!doctype[^>]*>)?(\s*<html(\s[^>]*)?>)?(\s*<head(\s[^>]*)?>)?/i.exec(html);
  const end = start?.[0].length ?? 0;
  return html.slice(0, end) + addition + html.slice(end);
};
