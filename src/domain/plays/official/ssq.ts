/*
 * Builds the SSQ play table of four plays, each alone in its group. The rows take their options
 * from two lists, 1 to 33 for red and 1 to 16 for blue, made once at import and shared by all
 * tables built here. The plays themselves arise only when `ssqTable` is called.
 */
import { twoDigits } from "../numberTexts";
import { buildTable, play, solo } from "./build";
import { ssqHelp } from "./help/twoZones";
import { bankers, chooseAndOne, exactly, sizes } from "./makers";
import type { BetCountRule, PickerRow, PlayTable } from "./types";

const reds = twoDigits(1, 33);
const blues = twoDigits(1, 16);

const red = (title: string): PickerRow => ({ title, ballList: reds });
const blue = (title: string): PickerRow => ({ title, ballList: blues, ballcolor: "blue" });

/**
 * Group and play get the same code, so a lookup of DTTZ passes "DTTZ" for both. What the picker
 * leaves out here, such as `filterHandle`, comes from the table's defaults.
 */
const only = (code: string, name: string, pickerTitle: PickerRow[], rule: BetCountRule) =>
  solo(code, name, [play(code, name, { pickerTitle, template: "ssqBall" }, rule)]);

export const ssqTable = (): PlayTable =>
  buildTable({
    defaults: { type: "ball", filterHandle: ["清"], position: null },
    model: 0,
    texts: ssqHelp(),
    groups: [
      only("BZTZ", "标准投注", [red("红球选区"), blue("蓝球选区")], exactly(6, 1)),
      only(
        "DTTZ",
        "胆拖投注",
        [red("红球胆码"), red("红球拖码"), blue("蓝球选区")],
        bankers([{ size: 6, leastBankers: 1, leastOthers: 2 }], true),
      ),
      // More than a single ticket in both zones: at least seven red and two blue balls.
      only("FSTZ", "复式投注", [red("红球选区"), blue("蓝球选区")], chooseAndOne(6, 7, 2)),
      only("DDSH", "定胆杀号", [red("红球杀号"), blue("蓝球杀号")], sizes(2)),
    ],
  });
