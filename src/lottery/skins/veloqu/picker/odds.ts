import { accMul } from "@/common/logic/decimal";
import { oddsFactor, prizeFactor } from "@/lottery/official/picker/odds";
import type { PickerState } from "@/lottery/official/picker/picks";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { getCommonConfig } from "@/store/config/read";
import { lotteryOddsCut } from "@/store/money";
import { skinLook } from "../look";
import { isSizes } from "../plays/groups";

/** Official odds are those of the bet's price; of one yuan where the member types what it costs. */
export const shownFactor = (lotteryTypeCode: string): number =>
  skinLook(lotteryTypeCode).betsAtOnce
    ? prizeFactor(lotteryTypeCode, 1)
    : oddsFactor(lotteryTypeCode, getCommonConfig("lotteryPurchaseOddsAmount"));

/** The odds of official play as they are shown. Nobody takes a rebate on this screen. */
export const oddsText = (lotteryTypeCode: string, { maxMemOdds }: MemRewardSeekBarVo): string =>
  String(lotteryOddsCut(accMul(maxMemOdds, shownFactor(lotteryTypeCode))));

/** One record told for big, small, odd and even holds for each of them. */
export const sharedRecord = ({
  playwayCurr,
  MemRewardSeekArrOrigin: records,
}: Pick<PickerState, "playwayCurr" | "MemRewardSeekArrOrigin">): MemRewardSeekBarVo | undefined =>
  isSizes(playwayCurr) && records.length === 1 ? records[0] : undefined;
