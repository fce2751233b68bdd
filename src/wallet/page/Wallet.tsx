import { useEffect, useState } from "react";
import { View } from "react-native";
import type { ScreenProps } from "@/shell/routes";
import { dispatch } from "@/store";
import { getAppConfig } from "@/store/app/operations";
import { useConfig } from "@/store/config/read";
import { useFreshRates } from "../deposit/useConversion";
import { RechargeChannelList } from "./RechargeChannelList";
import type { Direction } from "./usePermissions";
import { WalletTabbedPage } from "./WalletTabbedPage";

const directionOf = (type: string | undefined): Direction =>
  type === "withdrawal" ? "withdrawal" : "recharge";

export interface WalletPageProps {
  direction: Direction;
  turnTo: (direction: Direction) => void;
}

/** The way into the wallet, in the arrangement that the operator chose. */
export function Wallet({ route }: ScreenProps<"Wallet">) {
  const { wallet } = useConfig("app_config").template;
  // Ways to pay change often.
  useEffect(() => {
    dispatch(getAppConfig()).catch(() => undefined);
  }, []);
  useFreshRates();
  const { params } = route;
  const [told, setTold] = useState(params);
  const [direction, setDirection] = useState(() => directionOf(params?.type));
  // Opened again for a direction, it turns to that; otherwise it stays as it was left.
  if (params !== told) {
    setTold(params);
    if (params?.type) setDirection(directionOf(params.type));
  }
  const page = { direction, turnTo: setDirection };
  switch (wallet || "default0") {
    case "default0":
    case "sasani1":
      return <RechargeChannelList {...page} />;
    case "default2":
      return <WalletTabbedPage {...page} />;
    default:
      return <View style={{ flex: 1 }} />;
  }
}
