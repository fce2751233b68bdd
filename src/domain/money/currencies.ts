import type { ServiceConfig } from "@/store/config/types";

/** A system parameter that holds a rate. */
type RateName = Extract<keyof ServiceConfig, `${string}exchange_rate${string}`>;

/** The system parameters that rates are read from. */
export type Rates = Readonly<Pick<ServiceConfig, RateName>>;

export interface Currency {
  currency: string;
  currencyCnName?: string;
  symbol: string;
  tips: string;
  fullName?: string;
  /** Which hold the rates: units for 1 CNY, and for USDT the CNY for one. */
  exchange_rate_recharge_key?: RateName;
  exchange_rate_withdrawal_key?: RateName;
}

const currencies = {
  TWD: {
    currency: "TWD",
    currencyCnName: "新台币",
    symbol: "NT$",
    tips: "(台幣)",
    fullName: "銀行轉賬(台幣)",
    exchange_rate_recharge_key: "twd_cny_exchange_rate_recharge",
    exchange_rate_withdrawal_key: "twd_cny_exchange_rate_withdrawal",
  },
  THB: {
    currency: "THB",
    currencyCnName: "泰铢",
    symbol: "฿",
    tips: "(泰铢)",
    fullName: "銀行轉賬(泰铢)",
    exchange_rate_recharge_key: "thb_cny_exchange_rate_recharge",
    exchange_rate_withdrawal_key: "thb_cny_exchange_rate_withdrawal",
  },
  USDT: {
    currency: "USDT",
    currencyCnName: "泰达币",
    symbol: "₮",
    tips: "(泰达币)",
    fullName: "USDT",
    exchange_rate_recharge_key: "usdt_recharge_exchange_rate",
    exchange_rate_withdrawal_key: "usdt_withdrawal_exchange_rate",
  },
  CNY: { currency: "CNY", symbol: "¥", tips: "" },
} satisfies Record<string, Currency>;

/** By the code that the server writes into `currencyType`; nothing for a code that isn't known. */
export const CurrencyTable: Readonly<Partial<Record<string, Currency>>> = currencies;
