import { accMul } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { hasNumberPairs } from "@/domain/plays/official/betText";
import { limitsOf, rowValues } from "@/domain/plays/official/selection";
import { findPlay } from "@/domain/plays/official/tables";
import type { PickConfig, PickValue, ReadonlySelection } from "@/domain/plays/official/types";

/**
 * Reads a bet text back and counts it: for whoever takes bets and must not trust what the sender
 * counted.
 */

export interface BetToCheck {
  lotteryTypeCode: string;
  /** Orders name no group; a play code occurs once in a table. */
  playwayTypeCode?: string;
  playwayCode: string;
  betContent: string;
}

export interface ReadBet {
  selectArr: ReadonlySelection;
  /** The ticked positions, 0 being the first. */
  positions: readonly number[];
}

const positionCodes = ["W", "Q", "B", "S", "G"];

/** The values of a row's text. Options may hold a blank themselves, so the longest that fits is taken. */
function readValues(text: string, values: readonly PickValue[]): PickValue[] | undefined {
  const found: PickValue[] = [];
  const longestFirst = [...values].sort((a, b) => String(b).length - String(a).length);
  for (let at = 0; at < text.length; ) {
    const value = longestFirst.find((option) => {
      const end = at + String(option).length;
      return text.startsWith(String(option), at) && (end === text.length || text[end] === " ");
    });
    if (value === undefined || found.includes(value)) return undefined;
    found.push(value);
    at += String(value).length + 1;
  }
  return found;
}

function readRows(
  text: string,
  { lotteryTypeCode, playwayCode }: BetToCheck,
  pickConfig: PickConfig,
): PickValue[][] | undefined {
  const titles = pickConfig.pickerTitle ?? [];
  const texts = text.split("|");
  if (texts.length !== titles.length) return undefined;
  const limits = limitsOf(lotteryTypeCode, playwayCode);
  const selection: PickValue[][] = [];
  for (const [i, title] of titles.entries()) {
    const row = readValues(texts[i] ?? "", rowValues(pickConfig, title));
    if (!row || row.length > (limits[i]?.most ?? Number.POSITIVE_INFINITY)) return undefined;
    selection.push(row);
  }
  const clash = selection.some((row, i) => {
    const other = selection[limits[i]?.apartFrom ?? -1] ?? [];
    const rivals = titles[i]?.mutex ? selection.filter((_, j) => j !== i && titles[j]?.mutex) : [];
    return row.some((value) => other.includes(value) || rivals.some((r) => r.includes(value)));
  });
  return clash ? undefined : selection;
}

function readEntries(text: string, pickConfig: PickConfig): (string | string[])[] | undefined {
  const allowed = new Set(pickConfig.allowList);
  const inPairs = hasNumberPairs(pickConfig);
  const entries = text.split("|");
  if (new Set(entries).size < entries.length) return undefined;
  const selection: (string | string[])[] = [];
  for (const entry of entries) {
    const parts = entry.split(" ");
    if (!parts.every((part) => allowed.has(part))) return undefined;
    selection.push(inPairs ? parts : parts.join(""));
  }
  return selection;
}

/** The selection that a bet text stands for; nothing when the play can't have made it. */
export function readBet(bet: BetToCheck): ReadBet | undefined {
  const pickConfig = findPlay(bet.lotteryTypeCode, bet.playwayTypeCode, bet.playwayCode)?.picker;
  if (!pickConfig) return undefined;
  let text = bet.betContent;
  let positions: number[] = [];
  if (pickConfig.position) {
    const [prefix = "", rest] = text.split(":");
    const ticked = prefix.split(" ");
    const inOrder = positionCodes.filter((code) => ticked.includes(code));
    if (rest === undefined || !same(inOrder.join(" "), prefix)) return undefined;
    text = rest;
    positions = ticked.map((code) => positionCodes.indexOf(code));
  }
  const selectArr = pickConfig.simplex
    ? readEntries(text, pickConfig)
    : readRows(text, bet, pickConfig);
  return selectArr && { selectArr, positions };
}

export interface BetCheck {
  valid: boolean;
  /** The number of bets in the text; 0 when it is no valid bet. */
  count: number;
}

export function checkBet(bet: BetToCheck): BetCheck {
  const read = readBet(bet);
  const rule = findPlay(bet.lotteryTypeCode, bet.playwayTypeCode, bet.playwayCode)?.rule;
  const count = (read && rule?.valid(read.selectArr, read.positions.length)) || 0;
  return { valid: count > 0, count };
}

/** What so many bets cost in yuan; nothing when the amount or the multiple can't be right. */
export function amountOf(
  count: number,
  { unitAmount, betMultiplier }: { unitAmount: number | string; betMultiplier: number | string },
): number | undefined {
  const multiple = Number(betMultiplier);
  if (!(Number(unitAmount) > 0) || !Number.isSafeInteger(multiple) || multiple < 1) {
    return undefined;
  }
  return accMul(accMul(count, unitAmount), multiple);
}
