import { allowedValue, allowsStyle, attributesOf, spanOf, styles, wordless } from "./allowedHtml";

/**
 * The parser repeats such an element in every further paragraph until it is closed, so that few tags
 * could become millions. And the fields of a form hide its own properties, which are asked here.
 * Under another name they do neither.
 */
const renamed = "a|b|big|code|em|font|form|i|nobr|s|small|strike|strong|tt|u";

export const rename = (html: string): string =>
  html.replace(new RegExp(`<(/?)(?=(${renamed})[\\s/>])`, "gi"), "<$1text-");

const nameOf = (element: Element): string =>
  element.localName.replace(new RegExp(`^text-(?=(${renamed})$)`), "");

/** A phone lays a table out as a grid: as high as its rows, and as wide as the widest of them. */
function gridOf(table: HTMLTableElement): number {
  const widths = Array.from(table.rows, (row) =>
    Array.from(row.cells).reduce(
      (sum, cell) =>
        sum + spanOf(cell.getAttribute("colspan")) * spanOf(cell.getAttribute("rowspan")),
      0,
    ),
  );
  return widths.length * Math.max(1, ...widths);
}

/** For a whole text; a phone would stand still over more. */
const most = { cells: 200_000, breaks: 5000 };

/** What may stay of a text, built anew, so that no trick of spelling gets through. */
export function copyAllowed(from: Node): DocumentFragment {
  const left = { ...most };

  /** A row of short numbers is one word to a browser, which tears it within a number. */
  const addText = (place: Node, text: string) => {
    const end = "\0";
    const pieces = text
      .replace(/\d{1,2}(?:[^\w\s]\d{1,2}){4,}/g, (row) => row.replace(/\D/g, `$&${end}`))
      .split(end);
    left.breaks -= pieces.length - 1;
    if (left.breaks < 0) return place.appendChild(document.createTextNode(text));
    pieces.forEach((piece, index) => {
      if (index > 0) place.appendChild(document.createElement("wbr"));
      place.appendChild(document.createTextNode(piece));
    });
  };

  const addElement = (place: Node, node: HTMLElement) => {
    const name = nameOf(node);
    if (wordless.has(name)) return;
    const attributes = attributesOf(name);
    if (!attributes) return copyInto(place, node);

    if (node instanceof HTMLTableElement) {
      left.cells -= gridOf(node);
      if (left.cells < 0) return;
    }
    const element = document.createElement(name);
    for (const attribute of attributes) {
      const given = (node.getAttribute(attribute) ?? "").trim();
      const value = given && allowedValue(attribute, given);
      if (value) element.setAttribute(attribute, value);
    }
    for (const style of styles) {
      const value = node.style.getPropertyValue(style);
      if (allowsStyle(style, value)) element.style.setProperty(style, value);
    }
    // A picture of any height is shown as a whole, and the comments below it stay within reach.
    if (name === "img") element.style.cssText = "max-height: 4000px; object-fit: contain";
    copyInto(element, node);
    place.appendChild(element);
  };

  const copyInto = (place: Node, parent: Node) => {
    for (const node of Array.from(parent.childNodes)) {
      if (node.nodeType === Node.TEXT_NODE) addText(place, node.nodeValue ?? "");
      else if (node.nodeType === Node.ELEMENT_NODE) addElement(place, node as HTMLElement);
    }
  };

  const text = document.createDocumentFragment();
  copyInto(text, from);
  return text;
}
