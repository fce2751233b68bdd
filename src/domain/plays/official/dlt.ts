/*
 * Builds the play table of DLT, whose picks come from a blue zone of 1 to 35 and a yellow zone of
 * 1 to 12. Rules see rows by position and not by colour, so the order of the rows must match the
 * numbers given to the rule: `exactly(5, 2)` means five blue, then two yellow.
 */
import { twoDigits } from "../numberTexts";
import { buildTable, play, solo } from "./build";
import { dltHelp } from "./help/twoZones";
import { bankers, exactly, sizes } from "./makers";
import type { BetCountRule, FilterLabel, PickerRow, PlayTable } from "./types";

const fronts = twoDigits(1, 35);
const backs = twoDigits(1, 12);

const blue = (title: string): PickerRow => ({ title, ballList: fronts, ballcolor: "blue" });
const yellow = (title: string): PickerRow => ({ title, ballList: backs, ballcolor: "yellow" });

/**
 * Group, sub-group and play all carry the same code, and the help text is found by it too.
 */
const only = (
  code: string,
  name: string,
  pickerTitle: PickerRow[],
  filterHandle: FilterLabel[],
  rule: BetCountRule,
) => solo(code, name, [play(code, name, { pickerTitle, filterHandle, template: "dltBall" }, rule)]);

export const dltTable = (): PlayTable =>
  buildTable({
    defaults: { type: "ball", position: null },
    model: 0,
    texts: dltHelp(),
    groups: [
      only("BZTZ", "标准投注", [blue("蓝球选区"), yellow("黄球选区")], ["清"], exactly(5, 2)),
      only(
        "DTTZ",
        "胆拖投注",
        [blue("蓝球胆码"), blue("蓝球拖码"), yellow("黄球胆码"), yellow("黄球拖码")],
        ["清"],
        bankers([
          { size: 5, leastBankers: 1, leastOthers: 2 },
          { size: 2, leastBankers: 1, leastOthers: 1 },
        ]),
      ),
      only(
        "DDSH",
        "定胆杀号",
        [blue("蓝球杀号"), yellow("黄球杀号")],
        ["大", "小", "奇", "偶", "清"],
        sizes(2),
      ),
    ],
  });
