import { same } from "@/common/logic/isOn";
import type { PayChannel } from "@/net/catalogue";
import { MultiWallet, type PayWallet } from "./payWallets";
import type { WithdrawType } from "./withdrawTypes";

export const walletByType = (walletType: unknown): PayWallet | undefined =>
  MultiWallet.find((wallet) => wallet.walletType && same(wallet.walletType, walletType));

export const walletByPayTypeCode = (payTypeCode: unknown): PayWallet | undefined =>
  MultiWallet.find((wallet) => wallet.payTypeCode === payTypeCode);

/** The wallet of an entry in `pay_type`. */
export const walletByEntryType = (type: string): PayWallet | undefined =>
  MultiWallet.find(({ name }) => name.toLowerCase() === type);

const networkWallets = MultiWallet.filter(
  ({ walletType, isAggregate, purseType, nameInCn, nameDesInCn = "" }) =>
    walletType !== undefined &&
    !isAggregate &&
    purseType !== "nei" &&
    !/[(（]内[)）]/.test(nameInCn + nameDesInCn),
);

/** The wallets of the outside world: neither the platform's own nor the one that stands for them. */
export const getNetworkWallets = (): readonly PayWallet[] => networkWallets;

/** The network wallets that pay out in CNY. */
export const getMultiWallets = (): readonly PayWallet[] =>
  networkWallets.filter(({ currencyType = "CNY" }) => currencyType === "CNY");

export type BindableWallet = PayWallet & { displayName: string };

/** The wallets that a member may bind for withdrawals, named and ordered as the operator has them. */
export const getMultiWalletWithdrawWallets = (types: readonly WithdrawType[]): BindableWallet[] =>
  types.flatMap(({ code, name }) => {
    const wallet = getMultiWallets().find(({ walletType }) => same(walletType, code));
    return wallet ? [{ ...wallet, displayName: name }] : [];
  });

/** What is left of a name when everything that all wallets share is taken out. */
const nameKey = (name = ""): string =>
  name
    .toLowerCase()
    .replace(/^online_/, "")
    .replace(/pay|钱包|提现|[\s_-]/g, "");

/** The network wallet that a channel of the aggregate wallet leads to, by its codes or its name. */
export function getWalletByRechargeChannel(channel: Partial<PayChannel>): PayWallet | undefined {
  const byCode = [
    channel.walletType ? walletByType(channel.walletType) : undefined,
    channel.payTypeIcon ? walletByPayTypeCode(channel.payTypeIcon) : undefined,
    channel.payTypeCode ? walletByPayTypeCode(channel.payTypeCode) : undefined,
  ].find((wallet) => wallet && !wallet.isAggregate);
  if (byCode) return networkWallets.includes(byCode) ? byCode : undefined;

  const key = nameKey(channel.payChannelDesc || channel.payChannelName);
  if (!key) return undefined;
  return networkWallets.find(({ name, nameInCn, nameDesInCn, payTypeCode, limitKey }) =>
    [name, nameInCn, nameDesInCn, payTypeCode, limitKey?.[0].replace(/^min/, "")].some(
      (one) => nameKey(one) === key,
    ),
  );
}
