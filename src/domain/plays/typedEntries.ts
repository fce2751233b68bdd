import { hasNumberPairs } from "./betText";
import { findPlay } from "./tables";
import type { PickConfig } from "./types";

/** The numbers of an entry such as "010203", or nothing when it doesn't consist of allowed ones. */
function readPairs(piece: string, allowed: ReadonlySet<string>): string[] | undefined {
  if (piece.length % 2) return undefined;
  const pairs: string[] = [];
  for (let i = 0; i < piece.length; i += 2) {
    const pair = piece.slice(i, i + 2);
    if (!allowed.has(pair)) return undefined;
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
 * keep their order.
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
  const allowed = new Set(pickConfig.allowList);
  const inPairs = hasNumberPairs(lotteryTypeCode);
  const accepted: (string | string[])[] = [];
  // Entries of one play are equally long, so equal texts are the only repeats.
  for (const piece of new Set(text.split(/[,|，;\r\n ]/))) {
    if (!piece) continue;
    const entry = inPairs ? readPairs(piece, allowed) : consistsOf(piece, allowed) && piece;
    if (entry && rule.valid([entry], count) > 0) accepted.push(entry);
  }
  return accepted;
}
