import { holdsAny, openerOf } from "../addresses";

/** What may stand in a text, with the attributes that it may have besides `everywhere`. */
const elements = new Map<string, readonly string[]>([
  ...[
    ...["p", "div", "span", "br", "hr", "h1", "h2", "h3", "h4", "h5", "h6", "blockquote", "pre"],
    ...["b", "strong", "i", "em", "u", "s", "strike", "del", "ins", "sub", "sup", "code"],
    ...["ul", "li", "caption", "colgroup", "col", "thead", "tbody", "tfoot", "tr"],
  ].map((name): [string, string[]] => [name, []]),
  ["a", ["href"]],
  ["font", ["color"]],
  ["img", ["src", "alt", "width"]],
  ["ol", ["start"]],
  ["table", ["interlaced", "width"]],
  ["td", ["colspan", "rowspan", "width"]],
  ["th", ["colspan", "rowspan", "width"]],
]);
const everywhere = ["class", "align"];

/** The attributes that an element may have; nothing when it may not stand in a text. */
export const attributesOf = (name: string): readonly string[] | undefined => {
  const own = elements.get(name);
  return own && [...everywhere, ...own];
};

/** They go with all that stands in them; of other elements the text stays. */
export const wordless = new Set([
  ...["script", "style", "noscript", "template", "title", "iframe", "object", "svg", "math"],
  ...["textarea", "select", "option"],
]);

/** These colour and align what they stand on. None moves it, or takes room from the rest. */
export const styles = [
  ...["color", "background-color", "font-size", "font-weight", "font-style", "text-align"],
  ...["text-decoration-line", "vertical-align", "list-style-type"],
];

/** Giant letters, or some far above their line, would push everything else off the page. */
const styleLimits = new Map([
  ["font-size", /^([1-3]?\d(\.\d+)?(px|pt)|(x{1,2}-)?small|medium|(x-)?large)$/],
  ["vertical-align", /^[a-z]+$/],
]);

export const allowsStyle = (style: string, value: string): boolean =>
  styleLimits.get(style)?.test(value) ?? true;

/** How many columns or rows a cell takes. */
export const spanOf = (count: string | null): number =>
  Math.min(Math.max(Number.parseInt(count ?? "", 10) || 1, 1), 20);

/**
 * A link as it may stand in a text. One that the app has no answer for would load the app itself in
 * the page; and whether a screen shows a way back is not for members to say.
 */
function linkOf(address: string): string {
  const opener = openerOf(address);
  if (opener !== "app") return opener === "browser" ? address : "";
  const isBack = (piece: string) => {
    try {
      return decodeURIComponent(piece.split("=")[0] ?? "") === "back";
    } catch {
      return false;
    }
  };
  const mark = address.indexOf("?");
  if (mark < 0) return address;
  const kept = address
    .slice(mark + 1)
    .split("&")
    .filter((piece) => !isBack(piece));
  return address.slice(0, mark) + (kept.length ? `?${kept.join("&")}` : "");
}

const isOfTheWeb = (address: string): boolean =>
  /^https?:\/\/[^/\\]/i.test(address) ||
  !(/^([^/?#]*:|\/\/)/.test(address) || holdsAny(address, 31));

/** What is left of an attribute; empty when it may not stay. */
export function allowedValue(attribute: string, given: string): string {
  if (attribute === "colspan" || attribute === "rowspan") return String(spanOf(given));
  if (attribute !== "href" && attribute !== "src") return given;
  if (!isOfTheWeb(given)) return "";
  return attribute === "href" ? linkOf(given) : given;
}
