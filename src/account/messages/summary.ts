const named: Record<string, string> = { nbsp: " ", amp: "&", lt: "<", gt: ">", quot: '"' };

const decoded = (text: string): string =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|(\w{1,8}));/gi, (sign, decimal, hex, name) => {
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    if (name) return named[name] ?? sign;
    return code <= 0x10ffff ? String.fromCodePoint(code) : sign;
  });

/** Comments, and what a browser wouldn't show either. */
const unseen = /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1\s*>/gi;

/** The words of an HTML text in one line; empty for one that holds pictures alone. */
export const summaryOf = (html: string | null | undefined): string =>
  decoded(
    (html ?? "")
      .replace(unseen, "")
      .split("<")
      // What follows a "<" that no ">" closes is text.
      .map((piece, place) => (place === 0 ? piece : piece.slice(piece.indexOf(">") + 1)))
      .join(" "),
  )
    .replace(/\s+/g, " ")
    .trim();
