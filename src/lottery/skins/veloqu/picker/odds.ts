import { accMul } from "@/common/logic/decimal";
import { oddsFactor } from "@/lottery/official/picker/odds";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { getCommonConfig } from "@/store/config/read";
import { lotteryOddsCut } from "@/store/money";

/** The odds of official play as they are shown. Nobody takes a rebate on this screen. */
export const oddsText = (lotteryTypeCode: string, { maxMemOdds }: MemRewardSeekBarVo): string =>
  String(
    lotteryOddsCut(
      accMul(maxMemOdds, oddsFactor(lotteryTypeCode, getCommonConfig("lotteryPurchaseOddsAmount"))),
    ),
  );
