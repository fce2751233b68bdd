import { accMul } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { PlaySelection } from "@/domain/betting/playSelection";
import { periodTime } from "@/domain/periods/period";
import type { LongQueueRecord } from "@/net/catalogue";
import { oddsFactor } from "../picker/odds";

export type Side = "left" | "right";

/** A card of the long-dragon list. */
export interface LongDragon {
  lotteryCode: string;
  lotteryName: string;
  /** As shown, and as ordered. */
  period: string;
  periodsNumber: string;
  playType: string;
  badgeText: string;
  badgeColor: "red" | "blue";
  streakCount: number;
  leftBetLabel: string;
  leftOdds: string;
  rightBetLabel: string;
  rightOdds: string;
  /** 0 when unknown. */
  nextPeriodsStartMs: number;
  raw: LongQueueRecord;
}

export interface OddsContext {
  playwayModel?: number | string;
  lotteryPurchaseOddsAmount?: number | string;
  lotteryTypes: ReadonlyMap<string, string>;
  /** The operator's number of decimals. */
  cut: (odds: number) => number | string;
}

const trimmed = (value: unknown): string => String(value ?? "").trim();

/** Official odds are told for the operator's stake; those of credit play as they are. */
export function formatChanglongDisplayOdds(
  odds: unknown,
  lotteryTypeCode: string | undefined,
  { playwayModel, lotteryPurchaseOddsAmount, cut }: Omit<OddsContext, "lotteryTypes">,
): string {
  const text = trimmed(odds);
  if (text === "") return "-";
  if (!Number.isFinite(Number(text))) return text;
  const stake = trimmed(lotteryPurchaseOddsAmount);
  const asHeld = same(playwayModel, 1) || stake === "" || !Number.isFinite(Number(stake));
  return String(cut(accMul(text, asHeld ? 1 : oddsFactor(lotteryTypeCode ?? "", stake))));
}

export function mapLongqueueItem(record: LongQueueRecord, context: OddsContext): LongDragon {
  const periodsNumber = trimmed(record.currentPeriodsNumber);
  const result = trimmed(record.currentResult);
  const [first, second] = record.betOptions ?? [];
  const oddsOf = (odds: unknown) =>
    formatChanglongDisplayOdds(odds, context.lotteryTypes.get(record.lotteryCode), context);
  const leftBetLabel = trimmed(first?.betContent) || "-";
  return {
    lotteryCode: record.lotteryCode,
    lotteryName: record.lotteryName || "-",
    period: periodsNumber === "" ? "-" : periodsNumber.replace(/期?$/, "期"),
    periodsNumber,
    playType: record.playwayName || "-",
    badgeText: result || "-",
    badgeColor: second && trimmed(second.betContent) === result ? "blue" : "red",
    streakCount: Number(record.issueCount) || 0,
    leftBetLabel,
    leftOdds: oddsOf(first?.odds),
    rightBetLabel: trimmed(second?.betContent) || leftBetLabel,
    rightOdds: oddsOf(second?.odds ?? first?.odds),
    nextPeriodsStartMs: periodTime(record.nextPeriodsStartTime),
    raw: record,
  };
}

const red = "#BF242A";
const blue = "#1E88E5";

/** The first of the four words decides; without one, the given side does. */
export function sideColour(text: string, otherwise: "red" | "blue"): string {
  const word = /[大双小单]/.exec(text)?.[0];
  const isRed = word ? word === "大" || word === "双" : otherwise === "red";
  return isRed ? red : blue;
}

/** Its period has ended, and the result is not known yet. */
export const isDrawing = (nextPeriodsStartMs: number, now: number): boolean =>
  now > 0 && nextPeriodsStartMs > 0 && nextPeriodsStartMs <= now;

/** The bet behind one of a card's buttons; nothing when the server offers none there. */
export function buildChanglongCreditBet(
  { raw, playType }: LongDragon,
  side: Side,
): PlaySelection | undefined {
  const betContent = raw.betOptions?.[side === "right" ? 1 : 0]?.betContent;
  if (!betContent) return undefined;
  const name = raw.playwayName || (playType === "-" ? "" : playType);
  return {
    playwayCode: raw.playwayCode,
    playwayName: name,
    playwayTypeName: name,
    betCount: 1,
    betContent: String(betContent),
    useRawBetContent: true,
  };
}
