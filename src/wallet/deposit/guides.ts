import type { PayType } from "@/domain/money/payTypes";
import type { PayWallet } from "@/domain/money/payWallets";
import { openURLasync } from "@/shell/links";
import { walletGuides } from "../outsideSites";

/** Where a wallet explains itself; nothing when nobody has said where. */
export const guideOf = (cdn: string, { name, course }: PayWallet): string | undefined =>
  course ? cdn + course : walletGuides[name];

/** The guide of a wallet, or the one that the operator sets for its entry. */
export function channelGuide(
  cdn: string,
  payType: PayType | undefined,
  wallet: PayWallet | undefined,
  walletName = wallet?.nameDesInCn || wallet?.nameInCn,
) {
  const address = wallet && (payType?.manualUrl || guideOf(cdn, wallet));
  if (!address) return undefined;
  return {
    title: payType?.manualTitle || `${walletName} 使用指南`,
    onPress: () => {
      openURLasync(address);
    },
  };
}

export const openUSDTguide = (cdn: string, payType?: PayType): void => {
  openURLasync(payType?.manualUrl || `${cdn}/app/help/okx/h5/help.html`);
};
