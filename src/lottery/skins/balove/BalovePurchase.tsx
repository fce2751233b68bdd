/*
 * Builds the official bet screen of one lottery. The route's parameters lead to a core and the
 * core to a picker, which the number picker, the bet bar and the basket button share.
 */
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { openBasket } from "@/lottery/official/basket/openBasket";
import { LotteryNumbPicker } from "@/lottery/official/picker/LotteryNumbPicker";
import { officialPlays } from "@/lottery/official/picker/officialPlays";
import { useOfficialPicker } from "@/lottery/official/picker/useOfficialPicker";
import type { ScreenProps } from "@/shell/routes";
import { BetBar } from "./bar/BetBar";
import { BaloveFrame } from "./frame/BaloveFrame";
import { look } from "./look";
import { BaloveOption } from "./picker/BaloveOption";
import { RowHead } from "./picker/RowHead";

const pieces = { Option: BaloveOption, RowHead };

/** Official play on one lottery. */
export function BalovePurchase({ route }: ScreenProps<"LotteryPurchase">) {
  const core = useBetCore({ lottery: lotteryOf(route.params), playsOf: officialPlays, look });
  // Needs the core above. The basket button asks it for its state at the press, not at render, so
  // the basket opens with the picks of that moment.
  const picker = useOfficialPicker(core, route.params);
  return (
    <BaloveFrame
      core={core}
      betType="official"
      openBasket={() => openBasket(picker.get())}
      bottom={<BetBar core={core} picker={picker} />}
    >
      <LotteryNumbPicker picker={picker} playwayTree={core.plays} pieces={pieces} />
    </BaloveFrame>
  );
}
