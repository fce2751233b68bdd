/*
 * Builds six play types from five pickers about the sum of three digits. Each picker is made once
 * and listed under every play type that offers it, so a change to one of these objects shows in
 * several places.
 */
import { numbers } from "../numberTexts";
import { sumForms } from "../sharedOptions";
import { coded, picker, plain, playType } from "./build";
import type { CreditTable } from "./types";

/**
 * The order carries the rule, as the index is the sum modulo 3: 3 is red, 4 green and 5 blue.
 */
const waves = ["red", "green", "blue"] as const;

/** The colour wave of a sum; four sums belong to none. */
const waveOf = (sum: number) => ([0, 13, 14, 27].includes(sum) ? "gray" : waves[sum % 3]);

/** Three digits; every play is about their sum, from 0 to 27. */
export const pcddTable = (): CreditTable => {
  const sums = numbers(0, 27);
  const width = { pickerContentItemBox: "pcddPickerContent" } as const;

  const mixed = picker("混合", "HH", coded(...sumForms), width);
  // `plain` turns the sums into text, so the colour is taken from the index, which equals the sum
  // because the list starts at 0.
  const special = picker(
    "特码",
    "TM",
    plain(sums).map((option, sum) => ({ ...option, color: waveOf(sum) })),
    { contentStyle: "pcddBall", ...width },
  );
  // One option with one odds code; the sums to choose from are in `pickerData`.
  const threeSums = picker("特码包三", "TMBS", [
    { content: "0 1 2", oddsCode: "TMBS", pickerData: sums },
  ]);
  const colours = picker(
    "波色",
    "BS",
    coded(["红波", "HB"], ["绿波", "LVB"], ["蓝波", "LB"]),
    width,
  );
  const forms = picker(
    "豹子、顺子、对子",
    "BZ",
    coded(["豹子", "BZ"], ["顺子", "SZ"], ["对子", "DZ"]),
    width,
  );
  return [
    playType("混合", "HH", [mixed]),
    playType("特码", "TM", [special, mixed, threeSums, colours, forms]),
    playType("整合", "ZH", [mixed, colours, forms]),
    playType("特码包三", "TMBS", [threeSums]),
    playType("波色", "BS", [colours]),
    playType("豹子", "BZ", [forms]),
  ];
};
