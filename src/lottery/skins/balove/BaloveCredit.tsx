/*
 * Builds the credit bet screen of one lottery. The route's parameters tell the core which lottery
 * it serves, and the core with the same parameters makes the slip. The bar and the picker group
 * both work on that one slip, so picks and amount come together there.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { IndexRule } from "@/lottery/bet/zhishu/IndexRule";
import { CreditPickerGroup } from "@/lottery/credit/picker/CreditPickerGroup";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { creditPlays } from "@/lottery/credit/slip/plays";
import { useCreditSlip } from "@/lottery/credit/slip/useCreditSlip";
import type { ScreenProps } from "@/shell/routes";
import { CreditBar } from "./bar/CreditBar";
import { BaloveFrame } from "./frame/BaloveFrame";
import { look } from "./look";
import { BaloveCreditOption, BaloveNumbers } from "./picker/BaloveCreditOption";

const Top = ({ slip }: { slip: CreditSlip }) => (
  <IndexRule lotteryTypeCode={slip.get().lotteryTypeCode} style={styles.rule} />
);

/**
 * Made once, outside the component: inside it, the picker group would get a new object on each
 * render.
 */
const pieces = { Top, Option: BaloveCreditOption, Numbers: BaloveNumbers };

/** Credit play on one lottery, at one amount for all bets. */
export function BaloveCredit({ route }: ScreenProps<"LotteryCredit">) {
  const core = useBetCore({ lottery: lotteryOf(route.params), playsOf: creditPlays, look });
  // Built on the core, so it has to come after it.
  const slip = useCreditSlip(core, route.params, 0);
  return (
    <BaloveFrame core={core} betType="credit" bottom={<CreditBar core={core} slip={slip} />}>
      <CreditPickerGroup slip={slip} playwayTree={core.plays} pieces={pieces} />
    </BaloveFrame>
  );
}

const styles = StyleSheet.create({ rule: { margin: Screen.width(16) } });
