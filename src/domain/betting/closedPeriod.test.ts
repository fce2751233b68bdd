import { expect, test } from "vitest";
import { connectPlays, type PlayDialog } from "../plays/host";
import { checkIsNeedperiodsNumber, checkLatestPeriodsNumber } from "./closedPeriod";

// The number 7 equals the text "7", so the first row asks nothing. Style 10 rejects even a
// confirmed dialog.
test.each<[string | number, string, boolean, { code: string } | string]>([
  ["20", "7", false, "12200"],
  ["10", "8", true, "rejected 22222"],
  [20, "8", true, "22200"],
  [20, "8", false, "rejected 22222"],
  ["30", "8", false, "22200"],
])(
  "closed period: style %s, latest period %s, confirmed %s",
  async (style, latest, confirmed, result) => {
    const asked: PlayDialog[] = [];
    connectPlays({
      ask: async (dialog) => {
        asked.push(dialog);
        return confirmed;
      },
    });
    const answer = await checkLatestPeriodsNumber({
      periodsNumber: 7,
      latestPeriodsNumber: latest,
      lottery_bet_cutoff_after_handle_style: style,
    }).then(
      ({ code }) => code,
      ({ code }) => `rejected ${code}`,
    );
    expect(answer).toBe(result);
    // Only a changed period under style 10 or 20 opens a dialog; 30 moves on silently.
    expect(asked).toHaveLength(latest === "8" && Number(style) < 30 ? 1 : 0);
  },
);

test("orders carry no period number where the server chooses the period", () => {
  connectPlays({ cutoffStyle: () => "30" });
  expect(checkIsNeedperiodsNumber({ periodsNumber: "7", a: 1 })).toEqual({ a: 1 });
  connectPlays({ cutoffStyle: () => "20" });
  expect(checkIsNeedperiodsNumber({ periodsNumber: "7" })).toEqual({ periodsNumber: "7" });
});
