import type { ComponentType } from "react";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import { LotteryCreditDefault } from "./LotteryCreditDefault";

type CreditScreen = ComponentType<ScreenProps<"LotteryCredit">>;

/** Credit screens of lottery-hall templates. Every other template has the default one. */
const skins: Record<string, (() => CreditScreen) | undefined> = {};

/**
 * Credit play on one lottery, in the operator's clothes. Another lottery closes the screen of the
 * one before and all that it held.
 */
export function LotteryCredit(props: ScreenProps<"LotteryCredit">) {
  const hall = useConfig("lotteryHall");
  const Skin = skins[hall?.templateApp || hall?.template || ""]?.() ?? LotteryCreditDefault;
  return <Skin key={props.route.params?.lotteryCode} {...props} />;
}
