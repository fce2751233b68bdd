/*
 * Builds the rule texts of the ten-car race, keyed by picker code. The first five places each get
 * a text of their own, the place's sides followed by its duel. `ruleOf` tries these exact keys
 * first, so "D#M" is left to serve D6M to D10M.
 */
import type { CreditHelp } from "./types";

/** The places that race each other: the earlier one is the dragon. */
export const duels = [
  { code: "GJ", name: "冠军", rival: "第十名" },
  { code: "YJ", name: "亚军", rival: "第九名" },
  { code: "D3M", name: "第三名", rival: "第八名" },
  { code: "D4M", name: "第四名", rival: "第七名" },
  { code: "D5M", name: "第五名", rival: "第六名" },
] as const;

export const duelRule = ({ name, rival }: { name: string; rival: string }): string =>
  `${name}的号码大于${rival}为龙，小于${rival}为虎。`;

export const placeSides = "该名次的号码为单数是单，双数是双；6或以上为大，5或以下为小。";

/**
 * "D#M#" covers D3M2 to D10M2. GJ2 and YJ2 need keys of their own, because replacing their digit
 * gives GJ# and YJ#.
 */
export const pk10Help = (): CreditHelp => ({
  GYHE: {
    rule: "冠军和亚军的号码相加，和从3到19。\n大小：3至11为小，12至19为大。\n单双：3、5、7、9、11、13、15、17、19为单，4、6、8、10、12、14、16、18为双。",
  },
  ...Object.fromEntries(
    duels.map((duel) => [
      duel.code,
      { rule: `${placeSides}\n${duel.name}龙虎：${duelRule(duel)}` },
    ]),
  ),
  "D#M": { rule: placeSides },
  ...Object.fromEntries(
    ["GJ2", "YJ2", "D#M#"].map((code) => [
      code,
      { rule: "所选的名次开出所选的号码即中奖，每个号码为一注。" },
    ]),
  ),
  GYHZ2: { rule: "冠军和亚军的号码相加，与所选和值相同即中奖。从3到19，每个和值为一注。" },
  "GYHZ2_DXDS@XY": {
    rule: "冠军和亚军的号码相加，看和值：3至10为小，12至19为大；3、5、7、9、13、15、17、19为单，4、6、8、10、12、14、16、18为双。",
    // Stands apart where it can be coloured.
    example: "和值为11时打和，退还本金。",
  },
  GYZH: { rule: "选择两个号码，组成一注。冠军和亚军就是这两个号码即中奖，先后不限。" },
});
