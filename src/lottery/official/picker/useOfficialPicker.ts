import { useEffect, useState } from "react";
import { RT } from "@/common/overlay/RT";
import { loseBasket } from "@/domain/betting/basket";
import type { SelectArr } from "@/domain/plays/official/types";
import { pickerPlace } from "@/lottery/bet/core/pickerPlace";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { officialPlay } from "@/lottery/bet/help/officialPlay";
import { ApigetMemRewardSeekBarVo } from "@/net/catalogue";
import type { BetScreenParams } from "@/shell/routes";
import { getCommonConfig } from "@/store/config/read";
import { watchMember } from "@/store/member";
import { createNumberPicker, type NumberPicker } from "./numberPicker";
import { openingPlay } from "./officialPlays";
import { offeredPicks, type PickerState } from "./picks";

/** The picker of the open bet screen with official play, for routes above it. */
export const officialPicker = pickerPlace<NumberPicker>();

/** The number picker of a bet screen. It opens the first play of its lottery, or the one asked for. */
export function useOfficialPicker(
  { lottery, plays, look }: BetCore,
  asked: BetScreenParams = {},
): NumberPicker {
  const [picker] = useState(() =>
    createNumberPicker(
      {
        ...lottery,
        unitAmount: getCommonConfig("lotteryDefPurchaseAmount"),
        selectArr: (asked.selectArr ?? []) as SelectArr,
        creditSelectArr: (asked.creditSelectArr ?? []) as PickerState["creditSelectArr"],
      },
      { look, askOdds: ApigetMemRewardSeekBarVo, toast: (message) => RT.toast(message) },
    ),
  );
  useEffect(() => officialPicker.offer(picker), [picker]);
  useEffect(() => officialPlay.offer(picker), [picker]);

  useEffect(() => picker.turnTo(lottery), [picker, lottery]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first play opens once for each load
  useEffect(() => {
    const isAskedFor = lottery.lotteryCode === asked.lotteryCode;
    const { group, play } = openingPlay(plays, isAskedFor ? asked : {});
    if (!group) return;
    picker.change((held) => offeredPicks(held, plays, play, asked.playwayCurr?.playwayCode));
    picker.open(group, play);
  }, [plays]);

  // The basket belongs to the lottery that it was filled for; that of another screen may lie below.
  const { lotteryCode } = lottery;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes and goes with its lottery
  useEffect(() => {
    loseBasket();
    const isAnothers = watchMember();
    return () => loseBasket(!isAnothers());
  }, [lotteryCode]);

  return picker;
}
