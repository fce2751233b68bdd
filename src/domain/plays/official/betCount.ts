import { findPlay, playTable } from "./tables";
import type { Play, PlayTable, ReadonlySelection } from "./types";

interface PlayCodes {
  lotteryTypeCode: string;
  playwayTypeCode: string;
  playwayCode: string;
}

/** The play with this code in the group with this code. 0 without the group, nothing without the play. */
export function searchPickConfig({
  lotteryConfig,
  playwayTypeCode,
  playwayCode,
}: {
  lotteryConfig: PlayTable;
  playwayTypeCode: string;
  playwayCode: string;
}): Play | 0 | undefined {
  const group = lotteryConfig.find((node) => node.playwayTypeCode === playwayTypeCode);
  if (!group) return 0;
  for (const { subNodes } of group.subNodes) {
    const play = subNodes.find((node) => node.playwayCode === playwayCode);
    if (play) return play;
  }
  return undefined;
}

/** The play of a lottery type's official table. */
export function checkPickConfig({
  lotteryTypeCode,
  playwayTypeCode,
  playwayCode,
}: PlayCodes): Play | 0 | undefined {
  const lotteryConfig = playTable(lotteryTypeCode);
  if (!lotteryConfig) {
    console.log("未找到该玩法选号配置");
    return undefined;
  }
  return searchPickConfig({ lotteryConfig, playwayTypeCode, playwayCode });
}

/** The number of complete bets that a selection makes; 0 when it makes none. Never fails. */
export function checkBetCount({
  selectArr,
  count,
  lotteryTypeCode,
  playwayTypeCode,
  playwayCode,
}: PlayCodes & { selectArr: ReadonlySelection; count: number }): number {
  try {
    const rule = findPlay(lotteryTypeCode, playwayTypeCode, playwayCode)?.rule;
    if (rule) return rule.valid(selectArr, count);
  } catch {
    // a malformed selection makes no bet
  }
  console.log("计算注数异常，请检查");
  return 0;
}
