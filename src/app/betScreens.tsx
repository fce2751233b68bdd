import type { ComponentType } from "react";
import { LotteryCreditDefault } from "@/lottery/credit/screen/LotteryCreditDefault";
import { LotteryBetOfficial } from "@/lottery/official/screen/LotteryBetOfficial";
import { BaloveCredit } from "@/lottery/skins/balove/BaloveCredit";
import { BalovePurchase } from "@/lottery/skins/balove/BalovePurchase";
import { NilosiCredit } from "@/lottery/skins/nilosi/NilosiCredit";
import { NilosiPurchase } from "@/lottery/skins/nilosi/NilosiPurchase";
import { QusaroCredit } from "@/lottery/skins/qusaro/QusaroCredit";
import { QusaroPurchase } from "@/lottery/skins/qusaro/QusaroPurchase";
import { VeloquBet } from "@/lottery/skins/veloqu/VeloquBet";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import type { betSkins } from "./betSkins";

interface BetSkin {
  official: ComponentType<ScreenProps<"LotteryPurchase">>;
  credit: ComponentType<ScreenProps<"LotteryCredit">>;
  /** It turns to the lottery that its route names by itself, and keeps what it holds of that one. */
  turns?: boolean;
}

const usual: BetSkin = { official: LotteryBetOfficial, credit: LotteryCreditDefault };

/** The bet screens of lottery-hall templates. Every other template has the usual ones. */
const skins: Partial<Record<string, Partial<BetSkin>>> = {
  // One skin in two colours.
  qusaro: { official: QusaroPurchase, credit: QusaroCredit },
  losafa: { official: QusaroPurchase, credit: QusaroCredit },
  nilosi: { official: NilosiPurchase, credit: NilosiCredit },
  balove: { official: BalovePurchase, credit: BaloveCredit },
  veloqu: { official: VeloquBet, credit: VeloquBet, turns: true },
} satisfies Record<(typeof betSkins)[number], Partial<BetSkin>>;

function useSkin(): BetSkin {
  const { templateApp, template } = useConfig("lotteryHall");
  return { ...usual, ...skins[templateApp || template || ""] };
}

/**
 * Official play on one lottery, in the operator's clothes. The route may be opened again for
 * another lottery while it stands: that closes the screen of the first and all that it held.
 */
export function LotteryPurchase(props: ScreenProps<"LotteryPurchase">) {
  const { official: Skin, turns } = useSkin();
  return <Skin key={turns ? undefined : props.route.params?.lotteryCode} {...props} />;
}

/** Credit play, in the same way. */
export function LotteryCredit(props: ScreenProps<"LotteryCredit">) {
  const { credit: Skin, turns } = useSkin();
  return <Skin key={turns ? undefined : props.route.params?.lotteryCode} {...props} />;
}
