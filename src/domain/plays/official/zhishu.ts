import { numbers } from "../numberTexts";
import { buildTable, play, rowsOf, solo } from "./build";
import { zhishuHelp } from "./help/zhishu";
import { sizes } from "./makers";
import type { PlayTable } from "./types";

/** The index lottery: the first two digits after the decimal point of a market index. */
export const zhishuTable = (): PlayTable =>
  buildTable({
    model: 0,
    texts: zhishuHelp(),
    groups: [
      solo("DWD", "定位胆", [
        play(
          "DWD",
          "定位胆",
          {
            ...rowsOf(numbers(0, 9), "冠军", "亚军"),
            filterHandle: ["全", "大", "小", "奇", "偶", "清"],
            template: "normalBall",
          },
          sizes(),
        ),
      ]),
    ],
  });
