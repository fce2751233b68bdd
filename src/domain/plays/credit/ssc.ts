/*
 * Builds the credit table of a lottery with five digit places. Option lists are made first, then
 * the pickers from them, and last the play types that group the pickers. The same picker objects
 * stand in a play type of their own and again in 整合, so a change to one shows in both.
 */
import { digitTexts } from "../numberTexts";
import { coded, picker, plain, playType } from "./build";
import type { CreditPicker, CreditTable } from "./types";

const places = ["万", "千", "百", "十", "个"];
const placeCodes = ["W", "Q", "B", "S", "G"];
const ballNames = ["第一球", "第二球", "第三球", "第四球", "第五球"];

/**
 * Five digits. The pickers of 整合 are groups of their own as well, which the app adds to the
 * server's (`groups.ts`).
 */
export const sscTable = (): CreditTable => {
  const digits = plain(digitTexts);
  const sides = coded(["大", "D"], ["小", "X"], ["单", "DAN"], ["双", "S"]);
  // 4 words and 10 digits make 14 options. The words carry the style "text" themselves because the
  // picker's own style is "sscBall".
  const onPlace = [...sides.map((side) => ({ ...side, contentStyle: "text" as const })), ...digits];
  const ofSum = coded(["总大", "D"], ["总小", "X"], ["总单", "DAN"], ["总双", "S"]);
  const ofThree = coded(
    ["豹子", "BAOZ"],
    ["顺子", "SHUNZ"],
    ["对子", "DUIZ"],
    ["杂六", "ZAL"],
    ["半顺", "BANS"],
  );
  const duel = coded(["龙", "L"], ["和", "HE"], ["虎", "HU"]);

  const width = { pickerContentItemBox: "sscPickerContent" } as const;
  const balls = { ...width, contentStyle: "sscBall" } as const;

  const positions = places.map((place, i) =>
    picker(`${place}位`, `${placeCodes[i]}W`, onPlace, balls),
  );
  const sum = picker("总和", "ZH", ofSum);
  const threes = [
    picker("前三", "QSAN", ofThree, width),
    picker("中三", "ZSAN", ofThree, width),
    picker("后三", "HSAN", ofThree, width),
  ];
  const duels = places.flatMap((first, i) =>
    places.slice(i + 1).map((second, next) => {
      // `next` counts from the place after `first`, so 百 (i = 2) with next = 0 gives j = 3: "百十
      // 第三球VS第四球" with code BSLHD.
      const j = i + 1 + next;
      return picker(
        `${first}${second} ${ballNames[i]}VS${ballNames[j]}`,
        `${placeCodes[i]}${placeCodes[j]}LHD`,
        duel,
        width,
      );
    }),
  );
  const alone = (one: CreditPicker) => playType(one.title, one.code, [one]);
  return [
    alone(sum),
    playType("全5中1", "Q5Z1", [picker("全5中1", "Q5Z1", digits, balls)]),
    ...positions.map(alone),
    ...threes.map(alone),
    playType("整合", "ZHENGHE", [...positions, { ...sum, ...width }, ...threes]),
    playType("龙虎斗", "LHD", duels),
  ];
};
