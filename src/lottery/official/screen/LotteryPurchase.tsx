import type { ComponentType } from "react";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import { LotteryBetOfficial } from "./LotteryBetOfficial";

type BetScreen = ComponentType<ScreenProps<"LotteryPurchase">>;

/** Bet screens of lottery-hall templates. Every other template has the default one. */
const skins: Record<string, (() => BetScreen) | undefined> = {};

/**
 * Official play on one lottery, in the operator's clothes. The route may be opened again for
 * another lottery while it stands: that closes the screen of the first and all that it held.
 */
export function LotteryPurchase(props: ScreenProps<"LotteryPurchase">) {
  const hall = useConfig("lotteryHall");
  const Skin = skins[hall?.templateApp || hall?.template || ""]?.() ?? LotteryBetOfficial;
  return <Skin key={props.route.params?.lotteryCode} {...props} />;
}
