/*
 * Brings the buyer's and the seller's orders into one shape for the page. Both views read the
 * accounts from JSON text through the same reader, turn the status into text and list the payment
 * methods, whose codes later lead back to an account.
 */
import { same } from "@/common/logic/isOn";
import { json, list, record, text, type Value } from "@/common/logic/shape";
import type { BuyOrder, Num, SellOrder } from "@/net/catalogue";
import { methodsOf, type ReceivingMethod, splitCodes } from "../methods";

/**
 * The type is needed because accountOf matches by it. SellerPart checks for the real name before
 * it shows any rows.
 */
const account = record({
  wgdAccType: text.needed,
  wgdAccRealName: text,
  wgdAccBankName: text,
  wgdAccBankcardNo: text,
  wgdAccQrCode: text,
});
const accounts = json(list(account));
export type ReceivingAccount = Value<typeof account>;

/** An order as its page shows it, whichever side the member is on. */
export interface TradeOrder {
  wgdId: Num;
  wgdNo: string;
  rgdNo?: string;
  status: string;
  money: Num;
  time?: string;
  accounts: ReceivingAccount[];
  /** The ways to pay, each a tab. */
  methods: ReceivingMethod[];
  fee?: Num;
  bonus?: Num;
}

/** Accounts come as JSON text; anything else holds none. */
export const readAccounts = (sent: string | undefined): ReceivingAccount[] =>
  accounts.fit(sent) ?? [];

/**
 * Takes the first account of the method's type, or undefined where the order lists a method but
 * brought no account for it.
 */
export const accountOf = ({ accounts }: TradeOrder, { code }: ReceivingMethod) =>
  accounts.find(({ wgdAccType }) => same(wgdAccType, code));

/**
 * The methods come from the order's own codes, so the tabs stand even when no account can be read.
 */
export const purchaseView = (order: BuyOrder): TradeOrder => ({
  ...order,
  status: String(order.rgdStatus),
  money: order.rgdMoney,
  time: order.creationTime,
  accounts: readAccounts(order.wgdAccs),
  methods: methodsOf(splitCodes(order.wgdAccTypes)),
});

/**
 * Here the tabs follow the accounts: types 2 and 30 give those two codes, and unreadable accounts
 * give none.
 */
export function saleView(order: SellOrder): TradeOrder {
  const accounts = readAccounts(order.wgdAccs);
  return {
    ...order,
    status: String(order.wgdStatus),
    money: order.wgdMoney,
    time: order.wgdTime,
    accounts,
    methods: methodsOf(accounts.map(({ wgdAccType }) => wgdAccType)),
    fee: order.wgdFee,
    bonus: order.wgdGiveMoney,
  };
}
