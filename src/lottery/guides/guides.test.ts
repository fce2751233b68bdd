/*
 * Holds the rule guides against the play tables, so that neither can change without the other.
 * Every guide is built with the default words and compared with the codes of its table both ways.
 * Two lists name the accepted exceptions. Further tests read the PK10 examples back as typed bets
 * and check that texts are escaped.
 */
import { expect, it } from "vitest";
import { defaultDxds } from "@/domain/draws/dxds";
import { creditPlayTables } from "@/domain/plays/credit/tables";
import { playTable, playTypes } from "@/domain/plays/official/tables";
import { onSimplexBetInput } from "@/domain/plays/official/typedEntries";
import type { GuideRoute } from "@/shell/routes";
import { guidePage } from "./guidePage";
import { guides } from "./guides";

const officialCodes = (type: string) =>
  (playTable(type) ?? [])
    .flatMap(({ subNodes }) => subNodes)
    .flatMap(({ subNodes }) => subNodes)
    .map(({ playwayCode }) => playwayCode);

/**
 * Pickers may share a code; the sets in the test below drop the repeats.
 */
const creditCodes = (type: string) =>
  (creditPlayTables(type) ?? [])
    .flatMap(({ picker }) => picker.pickerTitle)
    .map(({ code }) => code);

/** Plays that their guide doesn't explain. */
const unexplained: Partial<Record<GuideRoute, string[]>> = {
  PlaywaySSC: ["QEZXHZ", "HEZXHZ", "QSANEMBDW", "QSANYMBDW", "ZHDXDS"],
  PlaywayPCDD: ["HH", "TM", "ZH", "TMBS", "BS", "BZ"],
};

/** Entries without a play. */
const ownRules: Partial<Record<GuideRoute, string[]>> = {
  PlaywayK3: ["和值选号", "手动输入", "手动输入"],
  PlaywayPK10: ["前三和值", "后三和值"],
  PlaywayPL3: ["特码", "特码包三", "极值", "波色", "豹子"],
  PlaywayCredit11X5: ["上下", "奇偶"],
};

it.each(
  playTypes.flatMap((type): [GuideRoute, string[]][] => [
    [`Playway${type}`, officialCodes(type)],
    [`PlaywayCredit${type}`, creditCodes(type)],
  ]),
)("%s explains the plays of its table, and no others", (route, codes) => {
  const entries = guides[route].sections(defaultDxds).flatMap((section) => section.entries);
  const explained = new Set(entries.flatMap((entry) => entry.codes));
  const table = new Set(codes);
  // A listed exception that gets explained fails here too, so the list can't go stale.
  expect([...table].filter((code) => !explained.has(code)).sort()).toEqual(
    (unexplained[route] ?? []).sort(),
  );
  expect([...explained].filter((code) => !table.has(code))).toEqual([]);
  // Titles are compared in order and with repeats, hence 手动输入 twice for K3.
  expect(entries.filter((entry) => entry.codes.length === 0).map(({ title }) => title)).toEqual(
    ownRules[route] ?? [],
  );

  // No entry lacks its text.
  const texts = entries.flatMap(({ title, rules, example = "" }) => [
    title,
    rules.join("") + example,
  ]);
  // A missing word in a template would leave "undefined" in the text.
  expect(texts.filter((text) => !text || text.includes("undefined"))).toEqual([]);
});

it("gives examples of typed PK10 bets that can be typed as they stand", () => {
  const entries = guides.PlaywayPK10.sections(defaultDxds).flatMap((section) => section.entries);
  const plays = playTable("PK10").flatMap(({ playwayTypeCode, subNodes }) =>
    subNodes.flatMap((sub) => sub.subNodes.map((play) => ({ ...play, playwayTypeCode }))),
  );
  const read = entries.flatMap(({ codes, example = "" }) => {
    // Takes the digits and blanks right after 输入 at the start; other examples are skipped.
    const text = /^输入([\d ]+)/.exec(example)?.[1];
    // An entry's example belongs to its first code.
    const play = plays.find(({ playwayCode }) => playwayCode === codes[0]);
    if (!text || !play) return [];
    const input = { ...play, text, pickConfig: play.picker, lotteryTypeCode: "PK10", count: 0 };
    // Each example must give exactly the bet listed below, its numbers joined by commas in typed
    // order.
    return [onSimplexBetInput(input).map(String)];
  });
  expect(read).toEqual([
    ["01,02"],
    ["01,02,03"],
    ["05,08,09,10"],
    ["05,08,09,07,01"],
    ["05,08,09,07,01,03"],
  ]);
});

it("writes texts as texts, whatever the operator calls big", () => {
  // Markup in the operator's word for big must reach the page as visible characters.
  const page = guidePage(guides.PlaywayK3.sections({ ...defaultDxds, k3DA: "<b>高</b>" }));
  expect(page).toContain("选&lt;b&gt;高&lt;/b&gt;，开出255");
  expect(page).not.toContain("<b>");
});
