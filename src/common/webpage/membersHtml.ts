import { escapeHtml, pageCall, scriptElement } from "./pageText";

/** What may stand in a text, with the attributes that it may have besides `everywhere`. */
const elements: Record<string, string[]> = {
  ...Object.fromEntries(
    [
      ...["p", "div", "span", "br", "hr", "h1", "h2", "h3", "h4", "h5", "h6", "blockquote", "pre"],
      ...["b", "strong", "i", "em", "u", "s", "strike", "del", "ins", "sub", "sup", "code"],
      ...["ul", "li", "caption", "colgroup", "col", "thead", "tbody", "tfoot", "tr"],
    ].map((name) => [name, []]),
  ),
  a: ["href"],
  font: ["color"],
  img: ["src", "alt", "width"],
  ol: ["start"],
  table: ["interlaced", "width"],
  td: ["colspan", "rowspan", "width"],
  th: ["colspan", "rowspan", "width"],
};
const everywhere = ["class", "align"];

/** These colour and align what they stand on. None moves it, or takes room from the rest. */
const styles = [
  ...["color", "background-color", "font-size", "font-weight", "font-style", "text-align"],
  ...["text-decoration-line", "vertical-align", "list-style-type"],
];

/** They go with all that stands in them; of other elements the text stays. */
const wordless = [
  ...["script", "style", "noscript", "template", "title", "iframe", "object", "svg", "math"],
  ...["textarea", "select", "option"],
];

/**
 * Puts a text in the place of the script that calls this. A parsed document is inert: nothing in it
 * runs or loads. What may stay of it is built anew, so no trick of spelling gets through. Written for
 * web views some years old.
 */
const writeHarmless = String.raw`function (html, elements, everywhere, styles, wordless) {
  const mayOpen = (address) =>
    /^https?:\/\/[^\/\\]/i.test(address) || !/^([^\/?#]*:|\/\/)|[\\\x00-\x1f]/.test(address);
  // Giant letters, or some far above their line, would push everything else off the page.
  const limits = {
    "font-size": /^([1-3]?\d(\.\d+)?(px|pt)|(x{1,2}-)?small|medium|(x-)?large)$/,
    "vertical-align": /^[a-z]+$/,
  };

  const copyInto = (place, from) => {
    Array.from(from.childNodes).forEach((node) => {
      if (node.nodeType === Node.TEXT_NODE) place.appendChild(document.createTextNode(node.data));
      const name = node.localName;
      if (node.nodeType !== Node.ELEMENT_NODE || wordless.indexOf(name) >= 0) return;
      if (!Array.isArray(elements[name])) return copyInto(place, node);

      const element = document.createElement(name);
      everywhere.concat(elements[name]).forEach((attribute) => {
        const value = (node.getAttribute(attribute) || "").trim();
        const isAddress = attribute === "href" || attribute === "src";
        if (value && (!isAddress || mayOpen(value))) element.setAttribute(attribute, value);
      });
      styles.forEach((style) => {
        const value = node.style.getPropertyValue(style);
        if (!limits[style] || limits[style].test(value)) element.style.setProperty(style, value);
      });
      copyInto(element, node);
      place.appendChild(element);
    });
  };

  const parsed = new DOMParser().parseFromString(html, "text/html").body;
  const text = document.createDocumentFragment();
  copyInto(text, parsed);
  const script = document.currentScript;
  script.parentNode.replaceChild(text, script);

  // The back office's editor marks the colour of the whole page on an element; the last mark counts.
  const mark = Array.from(parsed.querySelectorAll("[data-background]")).pop();
  if (!mark) return;
  mark.style.cssText = mark.getAttribute("data-background");
  document.body.style.backgroundColor = mark.style.backgroundColor;
}`;

/** Stored pictures bear no address that a page could load. What is found is judged in the page. */
const withPictures = (html: string, addressOf: (stored: string) => string): string =>
  html.replace(
    /(<img\s(?:[^<>]*?\s)?src\s*=\s*)(?:"([^"<>]*)"|'([^'<>]*)')/gi,
    (_, start: string, double?: string, single?: string) =>
      `${start}"${escapeHtml(addressOf((double ?? single ?? "").replace(/&amp;/g, "&")))}"`,
  );

/**
 * What one member wrote, as it may stand in a page that others read: only what belongs into a text is
 * left of it. No text of a member goes into a page without this. `pictureAddress` finds the stored
 * pictures.
 */
export const membersText = (
  html: string | null | undefined,
  pictureAddress: (stored: string) => string,
): string =>
  scriptElement(
    pageCall(
      writeHarmless,
      withPictures(html ?? "", pictureAddress),
      elements,
      everywhere,
      styles,
      wordless,
    ),
  );
