import type { PlaySelection } from "@/domain/betting/playSelection";
import type { PickConfig } from "@/domain/plays/official/types";

/** The rows of a bet behind each other; one without a pick leaves its mark. */
export const shownContent = (betContent: string): string =>
  betContent
    .split("|")
    .map((row) => row || "-")
    .join(",");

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
