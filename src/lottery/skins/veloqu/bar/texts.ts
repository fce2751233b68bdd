import { type PlaySelection, picksText } from "@/domain/betting/playSelection";
import type { PickConfig } from "@/domain/plays/official/types";
import type { CreditPick } from "@/lottery/credit/slip/state";

/** The rows of a bet behind each other. */
export const shownContent = (betContent: string): string =>
  picksText(betContent).replaceAll("|", ",");

/** The official picks as they stand on the bar. Dice that come several times stand there as often. */
export const pickText = (
  selections: readonly Pick<PlaySelection, "betContent">[],
  pickConfig: Pick<PickConfig, "pickerTitle"> | undefined,
): string =>
  selections
    .flatMap(({ betContent }) =>
      typeof betContent === "string"
        ? [betContent]
        : betContent.map((row, place) => {
            if (typeof row === "string") return row;
            const loop = pickConfig?.pickerTitle?.[place]?.loop;
            if (!loop) return row.join(" ") || "-";
            return row.map((value) => new Array(loop).fill(value).join(" ")).join(",") || "-";
          }),
    )
    .join(",");

/** What the card says of official picks: those of each play on a line. */
export const officialContents = (
  selections: readonly Pick<PlaySelection, "playwayName" | "betContent" | "betCount">[],
  pickConfig: Pick<PickConfig, "pickerTitle"> | undefined,
): string[] =>
  selections
    .filter(({ betCount }) => betCount > 0)
    .map((selection) => `[${selection.playwayName}]${pickText([selection], pickConfig)}`);

/** The same of credit picks. Those that are too few for a bet of their play are not in `rows`. */
export function creditContents(
  selectArr: readonly Pick<CreditPick, "playwayCode" | "playwayName" | "betContent">[],
  rows: readonly Pick<CreditPick, "playwayCode">[],
): string[] {
  const ordered = new Set(rows.map(({ playwayCode }) => playwayCode));
  const picks = selectArr.filter(({ playwayCode }) => ordered.has(playwayCode));
  return [...new Set(picks.map(({ playwayName }) => playwayName))].map((name) => {
    const ofPlay = picks.filter(({ playwayName }) => playwayName === name);
    return `[${name}]${ofPlay.map(({ betContent }) => betContent).join(",")}`;
  });
}
