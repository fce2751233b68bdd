/*
 * Gives the single play DWD a help text, without question or example.
 */
import type { PlayTextTable } from "../types";

export const zhishuHelp = (): PlayTextTable => ({
  DWD: {
    help: "看本期收盘指数的小数部分：小数点后第一位是冠军，第二位是亚军。例如指数为3021.58，冠军是5，亚军是8。该名次开出所选的号码即中奖，每个号码为一注。",
  },
});
