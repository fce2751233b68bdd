import { useEffect } from "react";
import { View } from "react-native";
import type { ScreenProps } from "@/shell/routes";
import { dispatch } from "@/store";
import { getAppConfig } from "@/store/app/operations";
import { useConfig } from "@/store/config/read";
import { RechargeChannelList } from "./RechargeChannelList";
import { WalletTabbedPage } from "./WalletTabbedPage";

/** The way into the wallet, in the arrangement that the operator chose. */
export function Wallet({ route }: ScreenProps<"Wallet">) {
  const { wallet } = useConfig("app_config").template;
  // Ways to pay change often.
  useEffect(() => {
    dispatch(getAppConfig()).catch(() => undefined);
  }, []);
  const startsAt = route.params?.type === "withdrawal" ? "withdrawal" : "recharge";
  switch (wallet || "default0") {
    case "default0":
    case "sasani1":
      return <RechargeChannelList startsAt={startsAt} />;
    case "default2":
      return <WalletTabbedPage startsAt={startsAt} />;
    default:
      return <View style={{ flex: 1 }} />;
  }
}
