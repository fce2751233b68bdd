/*
 * Derives the rule texts of the two seven-number games from the official ones, so shared rules are
 * worded in one place. `sameRule` leads from a credit code to an official code, and `markSixHelp`
 * copies the rule found there, without its example. The merged-sign plays have no counterpart in
 * that map and get their own text.
 */
import { sevenBallHelp } from "../../official/help/lhc";
import type { CreditHelp } from "./types";

/**
 * Plays that official play has under another code, and with the same rule. "#" stands for a number,
 * in the official code for the last ones.
 */
export const sameRule: Record<string, string> = {
  "TEMA@XY": "TM",
  "SEBO@XY": "TBB",
  "TEXIAO@XY": "TX",
  "ZHENGMA@XY": "ZM",
  "ZHENGMATE#@XY": "ZMT#",
  "ZHENGMA#-#_#@XY": "ZM#",
  "LIANMA_#ZHONG#@XY": "SZE",
  "LIANMA_4QUANZHONG@XY": "SIQZ",
  "LIANMA_3QUANZHONG3@XY": "SQZ",
  "LIANMA_2QUANZHONG@XY": "EQZ",
  "LIANMA_2ZHONGTE@XY": "EZT",
  "LIANMA_TECHUAN@XY": "TC",
  "YIXIAO@XY": "YX",
  "QISEBO@XY": "QSB",
  "WEISHU@XY": "WS",
  "ZIXUANBUZHONG_5@XY": "WBZ",
  "ZIXUANBUZHONG_6@XY": "LBZ",
  "ZIXUANBUZHONG_7@XY": "QBZ",
  "ZIXUANBUZHONG_8@XY": "BBZ",
  "ZIXUANBUZHONG_9@XY": "JBZ",
  "ZIXUANBUZHONG_10@XY": "SBZ",
  "ZIXUANBUZHONG_11@XY": "SYBZ",
  "ZIXUANBUZHONG_12@XY": "SEBZ",
  "LIANXIAO_2@XY": "ELX",
  "LIANXIAO_3@XY": "SLX",
  "LIANXIAO_4@XY": "SILX",
  "LIANXIAO_5@XY": "WLX",
  "LHD#V#@XY": "LHD#V#",
  "TEMA_DA_XIAO@XY": "TDX",
  "TEMA_DAN_SHUANG@XY": "TDS",
  "TEMA_HE_DA_XIAO@XY": "THDX",
  "TEMA_HE_DAN_SHUANG@XY": "THDS",
  "TEMA_WEI_DA_XIAO@XY": "TWDX",
  "TEMA_JIAQIN_YESOU@XY": "JQYS",
  "ZONGHE_DA_XIAO@XY": "ZHDX",
  "ZONGHE_DAN_SHUANG@XY": "ZHDS",
  "TEMA_HEWEI_DA_XIAO@XY": "HWDX",
  "TEMA_SEBO@XY": "TSB",
  "TEMA_DADAN_DASHUANG@XY": "TDADS",
  "TEMA_XIAODAN_XIAOSHUANG@XY": "TXDS",
  "JI_OU@XY": "JIO",
  "SHANG_XIA@XY": "SHANGX",
};

export function markSixHelp(game: "LHC" | "LSC"): CreditHelp {
  const texts = sevenBallHelp(game);
  // Only the LHC text mentions a tie on 49.
  const tie = game === "LHC" ? "特码开出49为和局，退还本金。" : "";
  const merged = {
    rule: `选择1至11个生肖，组成一注。投注“中”，特码属于其中一个生肖即中奖；投注“不中”，特码不属于其中任何一个即中奖。${tie}`,
  };
  return {
    ...Object.fromEntries(
      Object.entries(sameRule).flatMap(([code, official]) => {
        // A code whose official text is absent for this game gets no entry at all, so `ruleOf`
        // returns undefined for it. The play tables differ too: SHANG_XIA@XY is a picker of LHC
        // alone.
        const rule = texts[official];
        return rule ? [[code, { rule }]] : [];
      }),
    ),
    "HEXIAO_ZHONG_#@XY": merged,
    "HEXIAO_BUZHONG_#@XY": merged,
  };
}
