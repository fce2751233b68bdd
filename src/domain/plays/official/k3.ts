/*
 * Describes the K3 plays as a table of groups, subgroups and plays, each play with its picker
 * settings and the rule that counts its bets. The settings of a play add to the shared defaults,
 * which offer the numbers 1 to 6. The operator's words go to two places, the help texts and the
 * options of DXDS, so both must get the same `words`. The rule has to suit the rows of the picker:
 * ETHDX shows two rows and uses `product(2)`, so 1 and 2 against 3 and 4 make 4 bets, while a rule
 * for one row would count 0.
 */
import { type DxdsWords, defaultDxds } from "@/domain/draws/dxds";
import { numbers } from "../numberTexts";
import { buildTable, group, options, play, rowsOf, solo, sub } from "./build";
import { k3Texts } from "./help/k3";
import { choose, each, exactly, product } from "./makers";
import type { PickConfig, PickerRow, PlayTable } from "./types";

/**
 * Each argument becomes one row, in the given order. The number of rows must match what the play's
 * rule expects, as `each` and `choose` count 0 for anything but a single row.
 */
const dice = (...pickerTitle: PickerRow[]): Partial<PickConfig> => ({
  type: "dice",
  template: "dice",
  pickerTitle,
});

/** A play with a single option that stands for all its draws. */
const allInOne = (title: string, option: string): Partial<PickConfig> => ({
  type: "text",
  template: "text",
  ...rowsOf(options([option]), title),
});

/** K3 draws three dice. The operator may have words of its own for big, small, odd and even. */
export const k3Table = (words: DxdsWords = defaultDxds): PlayTable =>
  buildTable({
    defaults: {
      ballList: numbers(1, 6),
      type: "ball",
      template: "ball",
      filterHandle: [],
      position: null,
    },
    texts: k3Texts(words),
    groups: [
      group("TH", "同号", [
        sub("STH", "三同号", [
          play("STHTX", "三同号通选", allInOne("三同号通选", "三同号通选"), exactly(1)),
          play("STHDX", "三同号单选", dice({ title: "三同号单选", loop: 3 }), each(1, 6)),
        ]),
        sub("ETH", "二同号", [
          play("ETHFX", "二同号复选", dice({ title: "二同号复选", loop: 2 }), each(1, 6)),
          play(
            "ETHDX",
            "二同号单选",
            dice(
              { title: "同号", loop: 2, mutex: true },
              { title: "不同号", loop: 1, mutex: true },
            ),
            product(2),
          ),
        ]),
      ]),
      solo("HZ", "和值", [play("HZ", "和值", rowsOf(numbers(3, 18), "和值"), each())]),
      solo("SLH", "三连号", [play("SLH", "三连号", allInOne("三连号", "三连号通选"), exactly(1))]),
      solo("BTH", "不同号", [
        play("SBTH", "三不同号", dice({ title: "标准", loop: 1 }), choose(3)),
        play("EBTH", "二不同号", dice({ title: "标准", loop: 1 }), choose(2)),
      ]),
      solo("DXDS", "大小单双", [
        play(
          "DXDS",
          "大小单双",
          {
            template: "text",
            filterHandle: ["全", "清"],
            pickBallStyle: "pickBallStyle4",
            ...rowsOf(
              [words.k3DA, words.k3XIAO, words.k3DAN, words.k3SHUANG],
              words.k3DXDSPickerTitle,
            ),
          },
          each(),
        ),
      ]),
    ],
  });
