/** Shows the ends of a wallet address and hides the rest. */
export function hidenWalletNumber(text?: string | number | null): string {
  const address = String(text ?? "");
  return address.length > 8 ? `${address.slice(0, 4)} **** **** ${address.slice(-4)}` : address;
}

/**
 * An address that money goes to or comes from, without what nobody sees in it: pasted ones bring
 * letters of full width and characters of no width, and would name a wallet that doesn't exist.
 */
export const cleanAddress = (typed: string): string =>
  typed
    .normalize("NFKC")
    .replace(/\p{DI}/gu, "")
    .trim();

/** No address for coins holds a blank, but one read off a picture or copied over two lines brings it. */
export const cleanCoinAddress = (typed: string): string => cleanAddress(typed).replace(/\s/g, "");

/**
 * The number of a bank card, which is copied with blanks, strokes or characters of no width in it.
 * Words stay, to be refused: of a whole message, the digits of a phone number would be joined to it.
 * So do blanks between more digits than a card has.
 */
export function cleanCardNumber(typed: string): string {
  const number = cleanAddress(typed);
  const joined = number.replace(/[\s\p{Pd}]/gu, "");
  return joined.length > 19 ? number : joined;
}

/** Whether a text holds an HTML tag whose name begins with `tag`. */
export function hasTag(text: string, tag: string): boolean {
  for (let open = text.indexOf("<"); open >= 0; open = text.indexOf("<", open + 1)) {
    const name = text[open + 1] === "/" ? open + 2 : open + 1;
    if (text.startsWith(tag, name) && text.includes(">", name + tag.length)) return true;
  }
  return false;
}

/** The part of a long period number that members go by. */
export function slicePeriodsNumber(period: unknown, start = 6): string {
  if (typeof period !== "string") return "";
  return period.length <= 7 ? period : period.slice(start);
}

/** A random identifier of 36 characters, in the form of a version 4 UUID. */
export function uuid(): string {
  const digits = Array.from({ length: 36 }, () => Math.floor(Math.random() * 16));
  return digits
    .map((digit, place) => {
      if (place === 8 || place === 13 || place === 18 || place === 23) return "-";
      if (place === 14) return "4";
      if (place === 19) return (8 + (digit % 4)).toString(16);
      return digit.toString(16);
    })
    .join("");
}

/** Query text "a=1&b=x&" of a record, in its order; keys and values are percent-encoded. */
export const objectToKeyVal = (record: Record<string, unknown> = {}): string =>
  Object.entries(record)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}&`)
    .join("");

const domainName = /^([a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z]{2,63}$/i;
const isHostName = (host: string): boolean =>
  host.toLowerCase() === "localhost" ||
  domainName.test(host) ||
  (/^\d{1,3}(\.\d{1,3}){3}$/.test(host) && host.split(".").every((group) => Number(group) <= 255));

/** Makes an address as operators write them ("example.com/a b") one that can be opened. */
export function normalizeUrl(address: unknown): string {
  if (typeof address !== "string") return "";
  const link = address.replace(/\s+/g, "");
  if (link.startsWith("//")) return `https:${link}`;
  const host = (link.split(/[/?#]/)[0] ?? "").replace(/:\d+$/, "");
  return isHostName(host) ? `https://${link}` : link;
}
