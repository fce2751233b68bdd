import { cleanAddress } from "@/common/logic/text";
import { hasNumberPairs } from "./betText";
import { findPlay } from "./tables";
import type { PickConfig } from "./types";

export const entrySeparators = /[,|，、;；\r\n]/;

/** Finds a two-character number by its characters, without cutting it out of the text first. */
const pairKey = (text: string, at: number) => text.charCodeAt(at) * 65536 + text.charCodeAt(at + 1);

/** The numbers of an entry such as "010203", or nothing when it doesn't consist of allowed ones. */
function readPairs(piece: string, allowed: ReadonlyMap<number, string>): string[] | undefined {
  if (piece.length % 2) return undefined;
  const pairs: string[] = [];
  for (let i = 0; i < piece.length; i += 2) {
    const pair = allowed.get(pairKey(piece, i));
    if (pair === undefined) return undefined;
    pairs.push(pair);
  }
  return pairs;
}

function consistsOf(piece: string, allowed: ReadonlySet<string>): boolean {
  for (let i = 0; i < piece.length; i++) if (!allowed.has(piece.charAt(i))) return false;
  return true;
}

/**
 * Reads typed or pasted entries. Malformed, incomplete and repeated ones are left out; the others
 * keep their order. Blanks part entries, too, but not the numbers of one, as in "01 02 03".
 */
export function onSimplexBetInput({
  text,
  pickConfig,
  lotteryTypeCode,
  count,
  playwayTypeCode,
  playwayCode,
}: {
  text: string;
  pickConfig: PickConfig;
  lotteryTypeCode: string;
  count: number;
  playwayTypeCode: string;
  playwayCode: string;
}): (string | string[])[] {
  const rule = findPlay(lotteryTypeCode, playwayTypeCode, playwayCode)?.rule;
  if (!rule) return [];
  const { allowList = [] } = pickConfig;
  const characters = new Set(allowList);
  const pairs = hasNumberPairs(pickConfig)
    ? new Map(allowList.map((pair) => [pairKey(pair, 0), pair]))
    : undefined;
  const read = (piece: string) => {
    const entry = pairs ? readPairs(piece, pairs) : consistsOf(piece, characters) && piece;
    return entry && rule.valid([entry], count) > 0 ? entry : undefined;
  };
  const numberLength = pairs ? 2 : 1;
  const splitAtBlanks = (part: string): string | string[] => {
    const words = part.split(/[ \t]/).filter(Boolean);
    const areNumbers = words.length > 1 && words.every(({ length }) => length === numberLength);
    const whole = words.join("");
    if (areNumbers && read(whole)) return whole;
    // A table's cells hold one number each, or whole entries.
    return part.includes("\t") ? part.split("\t").flatMap(splitAtBlanks) : words;
  };
  // Pasted numbers bring figures of full width and characters of no width.
  const plain = cleanAddress(text);
  const parts = plain.split(entrySeparators);
  const accepted: (string | string[])[] = [];
  // Entries of one play are equally long, so equal texts are the only repeats.
  for (const piece of new Set(/[ \t]/.test(plain) ? parts.flatMap(splitAtBlanks) : parts)) {
    const entry = piece && read(piece);
    if (entry) accepted.push(entry);
  }
  return accepted;
}
