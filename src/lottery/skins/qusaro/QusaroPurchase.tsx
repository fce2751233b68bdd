/*
 * Builds the screen for official play in the lottery that the route names. The core comes first,
 * because the picker is made from it; the frame, the number picker and the bar then work on these
 * same two objects. No basket is held here, unlike on the credit screen: the bar gets it from its
 * own hook.
 */
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { LotteryNumbPicker } from "@/lottery/official/picker/LotteryNumbPicker";
import { officialPlays } from "@/lottery/official/picker/officialPlays";
import { FilterHead } from "@/lottery/official/picker/PickRows";
import { useOfficialPicker } from "@/lottery/official/picker/useOfficialPicker";
import type { ScreenProps } from "@/shell/routes";
import { BetBar } from "./bar/BetBar";
import { QusaroFrame } from "./frame/QusaroFrame";
import { useSkinLook } from "./look";
import { PlayHead } from "./picker/PlayHead";
import { QusaroOption } from "./picker/QusaroOption";

/**
 * Made once outside the component, so the picker gets the same object at each render.
 */
const pieces = { Option: QusaroOption, RowHead: FilterHead, Head: PlayHead };

/** Official play on one lottery. */
export function QusaroPurchase({ route }: ScreenProps<"LotteryPurchase">) {
  const look = useSkinLook();
  const core = useBetCore({
    lottery: lotteryOf(route.params),
    playsOf: officialPlays,
    look,
    drawLimit: 30,
  });
  const picker = useOfficialPicker(core, route.params);
  return (
    <QusaroFrame
      core={core}
      look={look}
      betType="official"
      bottom={<BetBar core={core} look={look} picker={picker} />}
    >
      <LotteryNumbPicker picker={picker} playwayTree={core.plays} pieces={pieces} />
    </QusaroFrame>
  );
}
