/*
 * Joins the parts of the official bet screen around one core and one picker. `useBetCore` comes
 * first, because the picker is built from its lottery, plays and look; frame, picker view and
 * bottom bar then all work on these two objects.
 */
import type { ComponentType } from "react";
import { useLiveState } from "@/common/ui/useLiveState";
import { type BetCoreOptions, lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetFrame, type BetFrameProps } from "@/lottery/bet/frame/BetFrame";
import type { ScreenProps } from "@/shell/routes";
import { openBasket } from "../basket/openBasket";
import { LotteryNumbPicker, type LotteryNumbPickerProps } from "../picker/LotteryNumbPicker";
import { officialPlays } from "../picker/officialPlays";
import { useOfficialPicker } from "../picker/useOfficialPicker";
import { BottomBar, type Winning } from "./BottomBar";

/** What a skin has in place of the usual parts. */
export interface OfficialParts {
  /**
   * Decides both the tree that is shown and the plays among which the picker opens its first.
   */
  playsOf?: BetCoreOptions["playsOf"];
  Frame?: ComponentType<BetFrameProps>;
  Picker?: ComponentType<LotteryNumbPickerProps>;
  /**
   * When left out, undefined is passed on and `BottomBar` uses its own default.
   */
  winning?: Winning;
}

/** Official play on one lottery: draws, plays, picks, and the way to an order. */
export function LotteryBetOfficial({
  route,
  playsOf = officialPlays,
  Frame = BetFrame,
  Picker = LotteryNumbPicker,
  winning,
}: Pick<ScreenProps<"LotteryPurchase">, "route"> & OfficialParts) {
  const core = useBetCore({ lottery: lotteryOf(route.params), playsOf });
  // The route's params also carry the play and picks asked for.
  const picker = useOfficialPicker(core, route.params);
  const playName = useLiveState(picker, (state) => state.playwayCurr?.playwayName);
  return (
    <Frame
      core={core}
      betType="official"
      playName={playName}
      openBasket={() => openBasket(picker.get())}
      bottom={<BottomBar picker={picker} winning={winning} />}
    >
      <Picker picker={picker} playwayTree={core.plays} />
    </Frame>
  );
}
