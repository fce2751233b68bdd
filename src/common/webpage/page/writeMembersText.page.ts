import { copyAllowed, rename } from "./copyAllowed";

/** The body of a text. Names in it hide the document's own properties, `body` among them. */
function parse(html: string): Element {
  const parsed = new DOMParser().parseFromString(rename(html), "text/html");
  return Document.prototype.querySelector.call(parsed, "head + *") as Element;
}

/**
 * Puts a text in the place of the script that calls this. A parsed document is inert: nothing in it
 * runs or loads.
 */
export function writeMembersText(html: string): void {
  const body = parse(html);
  const script = document.currentScript;
  script?.parentNode?.replaceChild(copyAllowed(body), script);

  // The back office's editor marks the colour of the whole page on an element; the last mark counts.
  const mark = Array.from(body.querySelectorAll<HTMLElement>("[data-background]")).pop();
  if (!mark) return;
  mark.style.cssText = mark.getAttribute("data-background") ?? "";
  document.body.style.backgroundColor = mark.style.backgroundColor;
}
