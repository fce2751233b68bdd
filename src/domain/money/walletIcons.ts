import { walletName } from "./labels";
import { walletByType } from "./walletRules";

/** Methods that are no wallets, by the name of their icon. */
const methodIcons: Record<string, string> = {
  2: "银行卡",
  10: "USDT",
  20: "支付宝",
  30: "微信",
  1000: "gd",
  1010: "gd",
};

/** The icon of a way to withdraw, by its code; the empty text for one that isn't known. */
export function walletIcon(cdn: string, code: unknown): string {
  const wallet = walletByType(code);
  if (wallet) return entryIcon(cdn, wallet.name);
  const method = methodIcons[Number(code)];
  return method ? kindIcon(cdn, method) : "";
}

const kindIcon = (cdn: string, name: string): string =>
  `${cdn}/pay_icon/ww/${encodeURIComponent(name)}.png`;

/** The icon of a kind of account, which lies under the kind's name. */
export const accountKindIcon = (cdn: string, code: unknown): string =>
  kindIcon(cdn, walletName(code));

/** The icon of a way to deposit, by its type in `pay_type` or its wallet's name. */
export const entryIcon = (cdn: string, name: string, currency = ""): string =>
  `${cdn}/pay_icon/deposit/${name.toLowerCase()}${currency}.png`;
