import { useLiveState } from "@/common/ui/useLiveState";
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetFrame } from "@/lottery/bet/frame/BetFrame";
import type { ScreenProps } from "@/shell/routes";
import { openBasket } from "../basket/openBasket";
import { LotteryNumbPicker } from "../picker/LotteryNumbPicker";
import { officialPlays } from "../picker/officialPlays";
import { useOfficialPicker } from "../picker/useOfficialPicker";
import { BottomBar } from "./BottomBar";

/** Official play on one lottery: draws, plays, picks, and the way to an order. */
export function LotteryBetOfficial({ route }: ScreenProps<"LotteryPurchase">) {
  const core = useBetCore({ lottery: lotteryOf(route.params), playsOf: officialPlays });
  const picker = useOfficialPicker(core, route.params);
  const playName = useLiveState(picker, (state) => state.playwayCurr?.playwayName);
  return (
    <BetFrame
      core={core}
      betType="official"
      playName={playName}
      openBasket={() => openBasket(picker.get())}
      bottom={<BottomBar picker={picker} />}
    >
      <LotteryNumbPicker picker={picker} playwayTree={core.plays} />
    </BetFrame>
  );
}
