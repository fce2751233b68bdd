/*
 * Builds the screen for betting on credit in the lottery that the route names. One core supplies
 * the frame, the picker and the bar, and the slip made from that core joins the picker to the bar.
 * Rows leave the slip for the basket through the bar. The basket is plain state of this component,
 * so it is gone once the screen unmounts.
 */
import { useState } from "react";
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { CreditPickerGroup } from "@/lottery/credit/picker/CreditPickerGroup";
import type { CreditRow } from "@/lottery/credit/slip/bets";
import { creditPlays } from "@/lottery/credit/slip/plays";
import { useCreditSlip } from "@/lottery/credit/slip/useCreditSlip";
import type { ScreenProps } from "@/shell/routes";
import { CreditBar } from "./bar/CreditBar";
import { QusaroFrame } from "./frame/QusaroFrame";
import { useSkinLook } from "./look";
import { QusaroNumbers, QusaroTile } from "./picker/CreditTile";
import { useBasketFarewell } from "./sheets/useBasketFarewell";

const pieces = { Option: QusaroTile, Numbers: QusaroNumbers };

/** Credit play on one lottery: at one amount for all bets, and with a basket. */
export function QusaroCredit({ route }: ScreenProps<"LotteryCredit">) {
  const look = useSkinLook();
  const core = useBetCore({
    lottery: lotteryOf(route.params),
    playsOf: creditPlays,
    look,
    drawLimit: 15,
  });
  const slip = useCreditSlip(core, route.params, 0);
  const [basket, setBasket] = useState<readonly CreditRow[]>([]);
  // The function sees the basket of the render that made it, so a fresh one is handed over at each
  // render.
  useBasketFarewell(() => basket.length > 0);
  return (
    <QusaroFrame
      core={core}
      look={look}
      betType="credit"
      bottom={
        <CreditBar core={core} look={look} slip={slip} basket={basket} setBasket={setBasket} />
      }
    >
      <CreditPickerGroup slip={slip} playwayTree={core.plays} pieces={pieces} />
    </QusaroFrame>
  );
}
