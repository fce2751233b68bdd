import type { QuickEntry } from "@/store/config/types";
import type { Drawn } from "./useHomeEntries";

type Entry = QuickEntry & Drawn;

export const entry = (
  key: string,
  text: string,
  jumpApp: string,
  more: Partial<Entry> = {},
): Entry => ({
  key,
  text,
  jumpApp,
  href: "",
  methods: "",
  ...more,
});

/** Each with its picture in a folder of the content host. */
export const pictured = (folder: string, entries: readonly [Entry, picture: string][]): Entry[] =>
  entries.map(([one, picture]) => ({ ...one, iconPath: `${folder}/${picture}.png` }));

export const deposit = entry("Deposit", "充值", "Wallet");
export const withdraw = entry("Withdraw", "提现", "Wallet", { query: { type: "withdrawal" } });
export const records = entry("BetRecord", "投注记录", "BettingPlatform");
export const offers = entry("Preferential", "优惠活动", "Activities");
export const service = entry("Service", "在线客服", "");
export const named = (text: string, one: Entry): Entry => ({ ...one, text });
export const coloured = (textColor: string, one: Entry): Entry => ({ ...one, textColor });

/** What the home offers where the operator lists nothing, and the home nothing of its own. */
export const builtInEntries = pictured("", [
  [named("充值/提款", deposit), "drawings@2x"],
  [records, "betRecord@2x"],
  [offers, "discounts@2x"],
  [service, "service@2x"],
]);
