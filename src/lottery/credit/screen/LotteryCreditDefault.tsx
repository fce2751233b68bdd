import { useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import type { TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { saleNumber } from "@/domain/betting/useSubmission";
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetFrame } from "@/lottery/bet/frame/BetFrame";
import { getMemRewardSeekBarVoListMap } from "@/net/catalogue";
import type { ScreenProps } from "@/shell/routes";
import { configValue, getCommonConfig, useTranslateText } from "@/store/config/read";
import { LotteryCreditBetComfirm } from "../confirm/CentredConfirm";
import { CreditPickerGroup } from "../picker/CreditPickerGroup";
import { createCreditSlip } from "../slip/creditSlip";
import { creditPlays } from "../slip/plays";
import type { CreditPick, CreditState } from "../slip/state";
import { AmountBar } from "./AmountBar";
import { BetBar } from "./BetBar";

/** No picks, and the amount that the operator starts with. */
const cleared = (): Pick<CreditState, "selectArr" | "unitAmount"> => ({
  selectArr: [],
  unitAmount: getCommonConfig("lotteryDefPurchaseAmount") ?? "",
});

/** Credit play on one lottery: options at fixed odds, and the way to an order. */
export function LotteryCreditDefault({ route }: ScreenProps<"LotteryCredit">) {
  const lottery = lotteryOf(route.params);
  const core = useBetCore({ lottery, playsOf: creditPlays });
  const texts = useTranslateText();
  const amountField = useRef<TextInputHandle>(null);
  /** The period on sale when the member went to order. */
  const [ordered, setOrdered] = useState<string>();

  const [slip] = useState(() =>
    createCreditSlip(
      {
        lotteryCode: lottery.lotteryCode,
        lotteryTypeCode: lottery.lotteryTypeCode,
        creditMode: same(configValue("lottery_config").xyPlaywayDefaultBetAmountMode, 1) ? 1 : 0,
        ...cleared(),
        selectArr: (route.params?.selectArr ?? []) as CreditPick[],
      },
      { askOdds: getMemRewardSeekBarVoListMap, toast: (message) => RT.toast(message) },
    ),
  );
  const playName = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeName);
  const mode = useLiveState(slip, (state) => state.creditMode);

  const { plays } = core;
  useEffect(() => {
    const [first] = plays;
    if (first) slip.open(first);
  }, [plays, slip]);

  const reset = () => slip.set(cleared());
  const confirm = () => {
    const periodsNumber = saleNumber(lottery.lotteryCode);
    if (periodsNumber === undefined) {
      RT.toast("该彩种暂停销售");
    } else if (mode === 1 || Number(slip.get().unitAmount) > 0) {
      Keyboard.dismiss();
      setOrdered(periodsNumber);
    } else {
      RT.toast(`请输入${texts.amount.name}`);
      amountField.current?.focus();
    }
  };

  return (
    <>
      <BetFrame
        core={core}
        betType="credit"
        playName={playName}
        credit={{ mode, choose: (creditMode) => slip.set({ creditMode, ...cleared() }) }}
        bottom={
          <>
            <AmountBar core={core} slip={slip} amountField={amountField} />
            <BetBar slip={slip} look={core.look} reset={reset} confirm={confirm} />
          </>
        }
      >
        <CreditPickerGroup slip={slip} look={core.look} playwayTree={plays} />
      </BetFrame>
      <LotteryCreditBetComfirm
        lottery={lottery}
        slip={slip}
        periodsNumber={ordered}
        close={() => setOrdered(undefined)}
      />
    </>
  );
}
