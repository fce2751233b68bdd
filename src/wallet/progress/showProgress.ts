import type { Num } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import type { OrderKind } from "./outcome";

/** Every deposit and withdrawal ends here. One that came without a number is found among the others. */
export const showProgress = (type: OrderKind, recordId: Num | undefined): void => {
  if (recordId) NavigationUtil.goPage("WalletProgress", { type, recordId, backToPage: "Wallet" });
  else NavigationUtil.goPage("PayOrWithdrawal", { type });
};
