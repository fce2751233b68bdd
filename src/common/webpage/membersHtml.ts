import { escapeHtml, pageCall, scriptElement } from "./pageText";
import { linkJudge } from "./routeBridge";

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
 * A link as it may stand in a text. One that the app has no answer for would load the app itself in
 * the page; and whether a screen shows a way back is not for members to say.
 */
const writeLink = `(address) => {
  const message = (${linkJudge})("route:", "outside:")(address);
  if (message.indexOf("outside:") === 0) return address;
  if (message.indexOf("route:") !== 0) return "";
  const isBack = (piece) => {
    try {
      return decodeURIComponent(piece.split("=")[0]) === "back";
    } catch (error) {
      return false;
    }
  };
  const mark = address.indexOf("?");
  if (mark < 0) return address;
  const kept = address.slice(mark + 1).split("&").filter((piece) => !isBack(piece));
  return address.slice(0, mark) + (kept.length ? "?" + kept.join("&") : "");
}`;

/**
 * The parser repeats such an element in every further paragraph until it is closed, so that few tags
 * could become millions. Under another name it doesn't.
 */
const repeated = "a|b|big|code|em|font|i|nobr|s|small|strike|strong|tt|u";

/**
 * Puts a text in the place of the script that calls this. A parsed document is inert: nothing in it
 * runs or loads. What may stay of it is built anew, so no trick of spelling gets through. Written for
 * web views some years old.
 */
const writeHarmless = String.raw`function (html, elements, everywhere, styles, wordless) {
  const mayOpen = (address) =>
    /^https?:\/\/[^\/\\]/i.test(address) || !/^([^\/?#]*:|\/\/)|[\\\x00-\x1f]/.test(address);
  const span = (count) => Math.min(Math.max(parseInt(count, 10) || 1, 1), 20);
  const valueOf = { href: ${writeLink}, colspan: span, rowspan: span };
  // Giant letters, or some far above their line, would push everything else off the page.
  const limits = {
    "font-size": /^([1-3]?\d(\.\d+)?(px|pt)|(x{1,2}-)?small|medium|(x-)?large)$/,
    "vertical-align": /^[a-z]+$/,
  };

  // A phone lays a table out as a grid: as high as its rows, and as wide as the widest of them.
  const gridOf = (table) => {
    const room = (cell) => span(cell.getAttribute("colspan")) * span(cell.getAttribute("rowspan"));
    const widths = Array.from(table.rows, (row) =>
      Array.from(row.cells).reduce((sum, cell) => sum + room(cell), 0));
    return widths.length * Math.max.apply(null, widths.concat(1));
  };
  // For all tables together; a phone would stand still over more.
  let room = 200000;

  const copyInto = (place, from) => {
    Array.from(from.childNodes).forEach((node) => {
      if (node.nodeType === Node.TEXT_NODE) place.appendChild(document.createTextNode(node.data));
      const name = (node.localName || "").replace(/^text-(?=(${repeated})$)/, "");
      if (node.nodeType !== Node.ELEMENT_NODE || wordless.indexOf(name) >= 0) return;
      if (!Array.isArray(elements[name])) return copyInto(place, node);

      if (name === "table") {
        room -= gridOf(node);
        if (room < 0) return;
      }
      const element = document.createElement(name);
      everywhere.concat(elements[name]).forEach((attribute) => {
        const given = (node.getAttribute(attribute) || "").trim();
        const isAddress = attribute === "href" || attribute === "src";
        if (!given || (isAddress && !mayOpen(given))) return;
        const value = valueOf[attribute] ? valueOf[attribute](given) : given;
        if (value) element.setAttribute(attribute, value);
      });
      styles.forEach((style) => {
        const value = node.style.getPropertyValue(style);
        if (!limits[style] || limits[style].test(value)) element.style.setProperty(style, value);
      });
      // A picture of any height is shown as a whole, and the comments below it stay within reach.
      if (name === "img") element.style.cssText = "max-height: 4000px; object-fit: contain";
      copyInto(element, node);
      place.appendChild(element);
    });
  };

  const renamed = html.replace(/<(\/?)(?=(${repeated})[\s\/>])/gi, "<$1text-");
  const parsed = new DOMParser().parseFromString(renamed, "text/html").body;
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

/** No post needs more; a reader's phone would work on them for minutes. */
const mostTags = 10_000;

/** The text up to its last tag that counts. */
function withinTags(html: string): string {
  const tag = /<[a-z/!?]/gi;
  for (let count = 0; count < mostTags; count++) if (!tag.test(html)) return html;
  const next = tag.exec(html);
  return next ? html.slice(0, next.index) : html;
}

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
      withPictures(withinTags(html ?? ""), pictureAddress),
      elements,
      everywhere,
      styles,
      wordless,
    ),
  );
