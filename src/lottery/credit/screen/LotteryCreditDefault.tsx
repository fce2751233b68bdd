/*
 * Puts the credit screen together from a core, a slip and an ordering, each built on the one
 * before. The frame, the picker, the two bars and the confirmation all get the same slip, so a tap
 * in one shows in the others without passing through this component. Skins can replace the play
 * list, the frame and the picker through props, while the bars and the confirmation stay.
 */
import { type ComponentType, useRef } from "react";
import { RT } from "@/common/overlay/RT";
import type { TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { type BetCoreOptions, lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetFrame, type BetFrameProps } from "@/lottery/bet/frame/BetFrame";
import type { ScreenProps } from "@/shell/routes";
import { useTranslateText } from "@/store/config/read";
import { LotteryCreditBetComfirm } from "../order/LotteryCreditBetComfirm";
import { type Missing, useCreditOrdering } from "../order/useCreditOrdering";
import { CreditPickerGroup, type CreditPickerGroupProps } from "../picker/CreditPickerGroup";
import { creditPlays } from "../slip/plays";
import { cleared, useCreditSlip } from "../slip/useCreditSlip";
import { AmountBar } from "./AmountBar";
import { BetBar } from "./BetBar";

/** What a skin has in place of the usual parts. */
export interface CreditParts {
  playsOf?: BetCoreOptions["playsOf"];
  Frame?: ComponentType<BetFrameProps>;
  Picker?: ComponentType<CreditPickerGroupProps>;
}

/** Credit play on one lottery: options at fixed odds, and the way to an order. */
export function LotteryCreditDefault({
  route,
  playsOf = creditPlays,
  Frame = BetFrame,
  Picker = CreditPickerGroup,
}: Pick<ScreenProps<"LotteryCredit">, "route"> & CreditParts) {
  const core = useBetCore({ lottery: lotteryOf(route.params), playsOf });
  const slip = useCreditSlip(core, route.params);
  const texts = useTranslateText();
  const amountField = useRef<TextInputHandle>(null);
  // Undefined until a group of plays is open.
  const playName = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeName);
  // Changing the mode sets cleared() in the same step. Picks made in mode 0 get no amount of their
  // own, which mode 1 would need.
  const mode = useLiveState(slip, (state) => state.creditMode);

  const ordering = useCreditOrdering(slip);
  const tell = (missing: Missing) => {
    if (missing === "sale") RT.toast("该彩种暂停销售");
    // Only a missing amount leads on to the field; every other reason ends here.
    if (missing !== "amount") return;
    RT.toast(`请输入${texts.amount.name}`);
    // The field exists in mode 0 only, hence the optional call.
    amountField.current?.focus();
  };

  return (
    <>
      <Frame
        core={core}
        betType="credit"
        playName={playName}
        credit={{ mode, choose: (creditMode) => slip.set({ creditMode, ...cleared() }) }}
        bottom={
          <>
            <AmountBar core={core} slip={slip} amountField={amountField} />
            <BetBar
              slip={slip}
              reset={() => slip.set(cleared())}
              confirm={() => ordering.start(tell)}
            />
          </>
        }
      >
        <Picker slip={slip} playwayTree={core.plays} />
      </Frame>
      <LotteryCreditBetComfirm
        lottery={core.lottery}
        slip={slip}
        periodsNumber={ordering.periodsNumber}
        close={ordering.close}
      />
    </>
  );
}
