import { useEffect, useRef, useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useLiveState } from "@/common/ui/useLiveState";
import { basketRecords, setBasket } from "@/domain/betting/basket";
import { saleNumber } from "@/domain/betting/useSubmission";
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetFrame } from "@/lottery/bet/frame/BetFrame";
import { ApigetMemRewardSeekBarVo } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import type { ScreenProps } from "@/shell/routes";
import { getCommonConfig } from "@/store/config/read";
import { LotteryNumbPicker } from "../picker/LotteryNumbPicker";
import { createNumberPicker, type NumberPicker } from "../picker/numberPicker";
import { clearPicks, type PickerState, randomBets } from "../picker/picks";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import type { BetSettingHandle } from "../settings/types";
import { BottomBar } from "./BottomBar";
import { officialPlays, openingPlay } from "./officialPlays";

/** Official play on one lottery: draws, plays, picks, and the way to an order. */
export function LotteryBetOfficial({ route }: ScreenProps<"LotteryPurchase">) {
  const given = route.params ?? {};
  const lottery = lotteryOf(given);
  const core = useBetCore({ lottery, playsOf: officialPlays });
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  const settings = useRef<BetSettingHandle>(null);

  const [picker] = useState(() =>
    createNumberPicker(
      {
        lotteryCode,
        lotteryTypeCode,
        unitAmount: getCommonConfig("lotteryDefPurchaseAmount") ?? "",
        selectArr: (given.selectArr ?? []) as PickerState["selectArr"],
        creditSelectArr: (given.creditSelectArr ?? []) as PickerState["creditSelectArr"],
      },
      { askOdds: ApigetMemRewardSeekBarVo, toast: (message) => RT.toast(message) },
    ),
  );
  const playName = useLiveState(picker, (state) => state.playwayCurr?.playwayName);

  const { plays } = core;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first play opens once for each load
  useEffect(() => {
    const { group, play } = openingPlay(plays, given);
    if (group) picker.open(group, play);
  }, [plays]);

  // The basket belongs to the lottery that it was filled for.
  useEffect(() => () => setBasket([]), []);

  const openBasket = () => {
    const { playwayGroupCurr, playwayCurr, pickConfig, position, minPosition } = picker.get();
    NavigationUtil.goPage("LotteryOrderList", {
      ...lottery,
      playwayGroupCurr,
      playwayCurr,
      pickConfig,
      position,
      minPosition,
    });
  };
  const addRandomBets = (n: number) => {
    const records = randomBets(picker.get(), n);
    if (records.length === 0) return;
    picker.change(clearPicks);
    setBasket([...basketRecords(), ...records]);
    openBasket();
  };
  const confirm = () => {
    const periodsNumber = saleNumber(lotteryCode);
    if (periodsNumber === undefined) RT.toast("该彩种暂停销售");
    else settings.current?.switchPop({ periodsNumber });
  };

  return (
    <>
      <BetFrame
        core={core}
        betType="official"
        playName={playName}
        openBasket={openBasket}
        bottom={
          <BottomBar
            picker={picker}
            addRandomBets={plays.length > 0 ? addRandomBets : undefined}
            confirm={confirm}
          />
        }
      >
        <LotteryNumbPicker picker={picker} playwayTree={plays} />
      </BetFrame>
      <Settings ref={settings} picker={picker} lotteryName={lotteryName} />
    </>
  );
}

/** The settings popup follows the picks by itself, so that a tap on a ball leaves the screen alone. */
function Settings({
  ref,
  picker,
  lotteryName,
}: {
  ref: React.Ref<BetSettingHandle>;
  picker: NumberPicker;
  lotteryName: string;
}) {
  const state = useLiveState(picker, (whole) => whole);
  return (
    <LotteryBetSetting ref={ref} {...state} lotteryName={lotteryName} updateMyState={picker.set} />
  );
}
