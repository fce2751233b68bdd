import { coded, picker, playType } from "./build";
import type { CreditTable } from "./types";

/** The index lottery: the two digits after the point of a market index. */
export const zhishuTable = (): CreditTable => {
  const sides = coded(["涨", "ZHANG"], ["跌", "DIE"], ["单股", "DAN"], ["双股", "SHUANG"]);
  return [
    playType("两面", "LM@XY", [
      picker("冠军", "LM_GUANJUN@XY", sides),
      picker("亚军", "LM_YAJUN@XY", sides),
      picker("牛熊", "LM_NIUXIONG@XY", coded(["牛", "NIU"], ["熊", "XIONG"])),
    ]),
  ];
};
