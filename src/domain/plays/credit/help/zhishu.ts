/*
 * Builds the rule texts of the index plays, which take the index's two decimals as the numbers of
 * 冠军 and 亚军.
 */
import type { CreditHelp } from "./types";

const base = "买入规则：指数小数点后的两位数字为基准值，";

const place = (which: string, name: string) => ({
  rule: `${base}${which}是${name}号码。\n${name}号码大于4为涨（不含4），4或以下为跌；单数为单（单股），双数为双（双股）。`,
});

export const zhishuHelp = (): CreditHelp => ({
  "LM_GUANJUN@XY": place("第一位", "冠军"),
  "LM_YAJUN@XY": place("第二位", "亚军"),
  "LM_NIUXIONG@XY": {
    rule: `${base}第一位是冠军号码，第二位是亚军号码。\n冠军号码大于亚军号码为牛，小于亚军号码为熊；两个号码相同为和，退还本金。`,
  },
});
