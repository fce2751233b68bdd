/*
 * Matches one member's withdrawal with another member's recharge and walks the pair through
 * approval, purchase, acceptance, payment and receipt. A sale wraps a withdrawal and a purchase
 * wraps a deposit; the two point at each other while the purchase stands, and their statuses have
 * to move together. No timer runs: most entry points first call advance, which applies whatever
 * has fallen due by the world's clock, and mine then checks the owner and the state before an
 * action changes anything. Changes of state are noted as steps on the sale, and those steps also
 * serve as data, since a voucher exists only as a step.
 */
import type { BuyOrder, OperationLogEntry, SellerConfig, SellOrder } from "@/net/catalogue";
import { type Fields, Refusal, text } from "../call";
import { type Deposit, Deposits, EXCHANGE } from "./deposits";
import { bringInSellers, tradedBefore } from "./exchangeSellers";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { centsOf, yuan } from "./money";
import { PayoutAccounts } from "./payoutAccounts";
import { wallClock } from "./periods";
import { type Withdrawal, Withdrawals } from "./withdrawals";
import type { World } from "./world";

/**
 * Serialised as it is into wgdAccs, so these keys are what the app reads. A card fills the bank
 * name and number, a wallet the QR code.
 */
interface Account {
  wgdAccType: string;
  wgdAccRealName?: string;
  wgdAccBankName?: string;
  wgdAccBankcardNo?: string;
  wgdAccQrCode?: string;
}

/**
 * The usual path is 10, 20, 22, 30, 40, 50. A purchase that ends early puts the sale back to 20,
 * and 98 is a sale that its seller cancelled. Everything below 50 counts as open.
 */
type SaleStatus = 10 | 20 | 22 | 30 | 40 | 50 | 98 | 99;
/**
 * The usual path is 5, 10, 20, 30, next to a sale at 22, 30, 40, 50. The buyer ends it with 98,
 * the time limit with 99. Everything below 30 counts as open and keeps the buyer from a second
 * purchase.
 */
type PurchaseStatus = 5 | 10 | 12 | 20 | 30 | 98 | 99;

interface Step {
  type: number;
  info: string;
  at: number;
  /** The purchase that it belongs to; none for what the seller did alone. */
  purchase?: Purchase;
}

interface Sale {
  withdrawal: Withdrawal;
  accounts: Account[];
  status: SaleStatus;
  /** The purchase that stands. */
  purchase?: Purchase;
  /**
   * Appended in order of events, which is the order that logOf returns.
   */
  steps: Step[];
}

interface Purchase {
  deposit: Deposit;
  sale: Sale;
  status: PurchaseStatus;
  /**
   * Set when the purchase is received or released; the statistics take the trading time from it.
   */
  endedAt?: number;
}

export interface OpenOrder {
  sale: Sale;
  /** None while nobody buys it. */
  purchase?: Purchase;
}

/**
 * Milliseconds after the withdrawal was made.
 */
const APPROVED_AFTER = 3000;
/**
 * Counted from the purchase, not from the seller's acceptance: an order accepted after 9 minutes
 * leaves the buyer 1 minute to send a voucher.
 */
const PAID_WITHIN = 10 * 60_000;

/**
 * Limits are in yuan while orders count cents, so sell multiplies them by 100. The scale is a
 * percentage.
 */
export const sellerConfig = {
  supportAccTypes: "2,20,30",
  minMoney: 100,
  maxMoney: "50000.00",
  giveMoneyScale: "1",
  memRemarks: "请使用本人账户收款，收到款后请及时确认",
} satisfies SellerConfig;

/** The app asks for the order again when it meets this code. */
const changed = () => new Refusal(500000, "订单状态已变更，请刷新后再试");

/** One member's withdrawal pays for another one's recharge. */
export class ExchangeOrders {
  /**
   * Sales and purchases are only appended and never removed, so their position gives their age and
   * finished ones stay available for logs and statistics.
   */
  private readonly sales: Sale[] = [];
  private readonly purchases: Purchase[] = [];

  constructor(private readonly world: World) {
    // Calls sell on this instance before the constructor has returned. That works because the
    // arrays and the world are already set by then.
    bringInSellers(world, this);
  }

  /** Carries out what has fallen due: approvals, and the end of orders that nobody paid. */
  private advance(): void {
    // One reading of the clock for both loops, so that all orders are judged at the same moment.
    const now = this.world.now();
    for (const sale of this.sales) {
      const { at } = sale.withdrawal;
      if (sale.status !== 10 || now < at + APPROVED_AFTER) continue;
      sale.status = 20;
      // Logged with the time at which it fell due, not the time at which somebody happened to
      // look.
      sale.steps.push({ type: 1010, info: "", at: at + APPROVED_AFTER });
    }
    for (const purchase of this.purchases) {
      // Status 12 is left out, so such a purchase does not run out.
      const isUnpaid = purchase.status === 5 || purchase.status === 10;
      if (!isUnpaid || now < purchase.deposit.at + PAID_WITHIN) continue;
      // Who has sent a voucher in time may tell the seller later.
      if (!this.hasVoucher(purchase)) this.release(purchase, 99, 2012);
    }
  }

  private hasVoucher(purchase: Purchase): boolean {
    // Compares the purchase as well as the type, because the steps of a sale may include vouchers
    // of an earlier buyer whose purchase has ended.
    return purchase.sale.steps.some((step) => step.purchase === purchase && step.type === 2020);
  }

  /**
   * The default is the purchase that stands at the moment of the call. So buy links the purchase
   * before it notes, and release, which unlinks it, passes it by name.
   */
  private note(sale: Sale, type: number, info = "", purchase = sale.purchase): void {
    sale.steps.push({ type, info, at: this.world.now(), purchase });
  }

  /** Ends a purchase, and offers the seller's order to others again. */
  private release(purchase: Purchase, status: 98 | 99, type: number): void {
    this.note(purchase.sale, type, "", purchase);
    purchase.status = status;
    purchase.endedAt = this.world.now();
    // Straight back to 20: the sale was approved once and does not wait again. Its withdrawal
    // stays unsettled, and only the buyer's deposit is closed as failed.
    purchase.sale.status = 20;
    purchase.sale.purchase = undefined;
    this.world.part(Deposits).settle(purchase.deposit, false);
  }

  /**
   * Turns the seller's choice into the details that a buyer will need. Type "2" means a bank card,
   * other types a wallet of exactly that type which has been approved. The details are copied into
   * the sale, so later lookups of the order do not go back to the payout accounts.
   */
  private accountOf(member: Member, { wgdAccId, wgdAccType }: Fields): Account {
    const { cards, wallets } = this.world.part(PayoutAccounts).of(member);
    const type = text(wgdAccType);
    const wgdAccRealName = member.profile.realName ?? member.memberAccount;
    const card = cards.find(({ bankcardId }) => text(bankcardId) === text(wgdAccId));
    if (type === "2" && card) {
      const { bankName: wgdAccBankName, bankcardNo: wgdAccBankcardNo } = card;
      return { wgdAccType: type, wgdAccRealName, wgdAccBankName, wgdAccBankcardNo };
    }
    const wallet = wallets.find(
      (one) =>
        text(one.withdrawalWalletId) === text(wgdAccId) &&
        text(one.walletType) === type &&
        one.isApproveSuc,
    );
    // Type "2" gets here only when no card matched, so it is refused even if a wallet has the same
    // identifier.
    if (!wallet || type === "2") throw new Refusal(40331, "请选择收款账户");
    // An empty code becomes undefined, which JSON.stringify leaves out.
    const wgdAccQrCode = wallet.receiveAddressQrcode || undefined;
    return { wgdAccType: type, wgdAccRealName, wgdAccQrCode };
  }

  sell(member: Member, params: Fields): Withdrawal {
    const chosen = Array.isArray(params.memberWgdAccList) ? params.memberWgdAccList : [];
    // A single unusable account refuses the whole sale.
    const accounts = chosen.map((one: Fields) => this.accountOf(member, one));
    if (accounts.length === 0) throw new Refusal(40331, "请选择收款账户");
    const cents = centsOf(params.withdrawalAmount);
    const { minMoney, maxMoney } = sellerConfig;
    // Both limits are allowed values: 10,000 cents and 5,000,000 cents pass, 9,999 does not.
    if (cents < minMoney * 100 || cents > Number(maxMoney) * 100) {
      throw new Refusal(40334, "出售金额超出限额");
    }
    // Comes after the checks, so that a sale refused by them leaves no withdrawal behind.
    const withdrawal = this.world.part(Withdrawals).make(member, params);
    const sale: Sale = { withdrawal, accounts, status: 10, steps: [] };
    this.sales.push(sale);
    this.note(sale, 1000);
    return withdrawal;
  }

  buy(member: Member, { wgdId, amount }: Fields): string {
    // Must come first: a purchase that has just run out would otherwise still block this buyer,
    // and a sale due for approval would look unavailable.
    this.advance();
    const open = this.openPurchases(member);
    if (open.length > 0) {
      const numbers = open.map(({ deposit }) => `R${deposit.id}`);
      throw new Refusal(500000, "您还有未完成的挂单充值订单，请先完成后再购买", numbers);
    }
    const sale = this.sales.find(({ withdrawal }) => text(withdrawal.id) === text(wgdId));
    // Covers an unknown order too, as its status is then undefined.
    if (sale?.status !== 20) throw new Refusal(40601, "该订单已被购买，请选择其他订单");
    if (sale.withdrawal.member === member) throw new Refusal(40602, "不能购买自己的订单");
    // An order is bought whole; a part of the amount is refused.
    if (centsOf(amount) !== sale.withdrawal.cents) throw new Refusal(40603, "购买金额错误");
    // The deposit is ordered only once nothing in the checks above can refuse the purchase.
    const { deposit } = this.world.part(Deposits).order(member, EXCHANGE, {}, { amount });
    const purchase: Purchase = { deposit, sale, status: 5 };
    this.purchases.push(purchase);
    sale.status = 22;
    sale.purchase = purchase;
    this.note(sale, 2000);
    return `R${deposit.id}`;
  }

  /** The member's order that an action names, in one of the states that allow it. */
  private mine(side: "seller" | "buyer", member: Member, wgdId: unknown, states: number[]) {
    this.advance();
    const sale = this.sales.find(({ withdrawal }) => text(withdrawal.id) === text(wgdId));
    const { purchase } = sale ?? {};
    // A buyer is matched against the standing purchase only, so someone whose purchase was
    // released can no longer act on the order.
    const isTheirs =
      side === "seller"
        ? sale?.withdrawal.member === member
        : purchase?.deposit.member === member && purchase !== undefined;
    const status = side === "seller" ? sale?.status : purchase?.status;
    // An unknown order, another member's order and a wrong state all get the same answer.
    if (!sale || !isTheirs || !status || !states.includes(status)) throw changed();
    // The cast holds for buyers and for sellers at 22 or 40. At 10 or 20 there is no purchase, and
    // cancelSale therefore takes only the sale.
    return { sale, purchase: purchase as Purchase };
  }

  cancelSale(member: Member, wgdId: unknown): void {
    // Possible only while nobody is buying, so there is no deposit to close.
    const { sale } = this.mine("seller", member, wgdId, [10, 20]);
    this.note(sale, 1020);
    sale.status = 98;
    this.world.part(Withdrawals).settle(sale.withdrawal, false);
  }

  accept(member: Member, wgdId: unknown): void {
    const { sale, purchase } = this.mine("seller", member, wgdId, [22]);
    sale.status = 30;
    // From here on common shows the buyer the full accounts.
    purchase.status = 10;
    this.note(sale, 1022);
  }

  cancelPurchase(member: Member, wgdId: unknown): void {
    // Not at 20: a buyer who has declared the payment has to take that back first.
    const { purchase } = this.mine("buyer", member, wgdId, [5, 10, 12]);
    this.release(purchase, 98, 2010);
  }

  submitVouchers(member: Member, { wgdId, paymentVoucher01, paymentVoucher02 }: Fields): void {
    const { sale } = this.mine("buyer", member, wgdId, [10]);
    const pictures = [paymentVoucher01, paymentVoucher02].map(text).filter(Boolean);
    if (pictures.length === 0) throw new Refusal(40604, "请上传凭证图片");
    // Changes no status, but the step keeps advance from ending the purchase and lets declarePaid
    // through.
    this.note(sale, 2020, pictures.join("|@#_#@|"));
  }

  declarePaid(member: Member, wgdId: unknown): void {
    const { sale, purchase } = this.mine("buyer", member, wgdId, [10]);
    if (!this.hasVoucher(purchase)) throw new Refusal(40605, "请先上传付款凭证");
    sale.status = 40;
    purchase.status = 20;
    this.note(sale, 2030);
  }

  takeBackPaid(member: Member, wgdId: unknown): void {
    const { sale, purchase } = this.mine("buyer", member, wgdId, [20]);
    // The voucher step stays, so the buyer can declare the payment again without a new one, and
    // the time limit no longer applies.
    sale.status = 30;
    purchase.status = 10;
    this.note(sale, 2040);
  }

  /** The seller has the money: both sides are booked, and the seller gets the bonus. */
  receive(member: Member, wgdId: unknown): void {
    const { sale, purchase } = this.mine("seller", member, wgdId, [40]);
    sale.status = 50;
    purchase.status = 30;
    purchase.endedAt = this.world.now();
    this.note(sale, 1030);
    // Receipt and completion are two steps of the log, though they happen at once.
    this.note(sale, 1090);
    this.world.part(Withdrawals).settle(sale.withdrawal, true);
    this.world.part(Deposits).settle(purchase.deposit, true);
    const orderNo = `W${sale.withdrawal.id}`;
    // The bonus is booked under the number of the sale's withdrawal, the one that saleOf looks up.
    this.world.part(Ledger).move(member, "exchangeBonus", this.bonus(sale), { orderNo });
  }

  complain(side: "seller" | "buyer", member: Member, params: Fields): void {
    const wgdId = text(params.wgdId);
    // The last match, because a member may buy the same order again after an earlier purchase
    // ended. Unlike the other actions this one does not go through mine: a complaint is possible
    // in any state and changes none.
    const purchase = this.purchases.findLast(
      (one) => text(one.sale.withdrawal.id) === wgdId && one.deposit.member === member,
    );
    const sale =
      side === "buyer"
        ? purchase?.sale
        : this.sales.find(
            ({ withdrawal }) => text(withdrawal.id) === wgdId && withdrawal.member === member,
          );
    if (!sale) throw changed();
    const info = `[${text(params.fankuitousuTitle)}],${text(params.fankuitousuContent)}`;
    // Named explicitly, since the buyer's purchase may have ended and another one may stand by
    // now.
    if (side === "buyer") this.note(sale, 2050, info, purchase);
    else this.note(sale, 1040, info);
  }

  /** A member's orders to which something may still happen: sales, then a purchase; the newest last. */
  openOrders(member: Member): OpenOrder[] {
    this.advance();
    return [
      ...this.sales
        .filter(({ withdrawal, status }) => withdrawal.member === member && status < 50)
        .map((sale) => ({ sale, purchase: sale.purchase })),
      ...this.openPurchases(member).map((purchase) => ({ sale: purchase.sale, purchase })),
    ];
  }

  private openPurchases(member: Member): Purchase[] {
    // Takes the statuses as they are; buy and openOrders bring them up to date beforehand.
    return this.purchases.filter(({ deposit, status }) => deposit.member === member && status < 30);
  }

  isBuying(member: Member): boolean {
    return this.openPurchases(member).length > 0;
  }

  private bonus({ withdrawal }: Sale): number {
    // At a scale of 1, a sale of 10,000 cents earns 100 cents.
    return Math.round((withdrawal.cents * Number(sellerConfig.giveMoneyScale)) / 100);
  }

  private statistics(member: Member) {
    const before = tradedBefore(member);
    const done = this.purchases.filter(
      ({ sale, status }) => status === 30 && sale.withdrawal.member === member,
    );
    const count = before.count + done.length;
    // Total minutes, starting from the earlier trades: 36 trades of 4 minutes give 144, and one
    // more of 9 minutes makes 153. Divided by 37 and rounded, that is 4.
    const spent = done.reduce(
      (sum, { deposit, endedAt = deposit.at }) => sum + (endedAt - deposit.at) / 60_000,
      before.count * before.minutes,
    );
    // With no trades the average is 0 and nothing is divided by zero; otherwise it is at least 1
    // minute.
    return { count, avgCompletedTimeSpend: count && Math.max(1, Math.round(spent / count)) };
  }

  /** What both sides are told. Only those who trade with each other see the accounts. */
  private common({ withdrawal, accounts }: Sale, purchase: Purchase | undefined) {
    // Leaves out 5, 98 and 99, so the accounts are hidden before acceptance and again once a
    // purchase has been released. Until then only the types are sent.
    const isAccepted = purchase !== undefined && [10, 12, 20, 30].includes(purchase.status);
    return {
      wgdId: withdrawal.id,
      wgdNo: `WG${withdrawal.id}`,
      rgdNo: purchase && `RG${purchase.deposit.id}`,
      wgdAccTypes: accounts.map(({ wgdAccType }) => wgdAccType).join(","),
      wgdAccs: JSON.stringify(
        isAccepted ? accounts : accounts.map(({ wgdAccType }) => ({ wgdAccType })),
      ),
    };
  }

  private saleRecord(sale: Sale): SellOrder {
    const { id, member, cents, feeCents, at } = sale.withdrawal;
    return {
      ...this.common(sale, sale.purchase),
      withdrawalId: id,
      wgdMoney: yuan(cents),
      wgdMa: `${member.memberAccount.slice(0, 2)}***${member.memberAccount.slice(-2)}`,
      wgdStatus: sale.status,
      wgdTime: wallClock(at),
      wgdFee: yuan(feeCents),
      wgdGiveMoney: yuan(this.bonus(sale)),
      isSplit: 0,
    };
  }

  /** What others offer, newest first. */
  offered(member: Member, { accTypes, minMoney, maxMoney }: Fields): SellOrder[] {
    this.advance();
    // No list or an empty one means that every method will do.
    const methods = Array.isArray(accTypes) ? accTypes.map(text) : [];
    return this.sales
      .filter(
        ({ status, withdrawal, accounts }) =>
          status === 20 &&
          withdrawal.member !== member &&
          (methods.length === 0 ||
            accounts.some(({ wgdAccType }) => methods.includes(wgdAccType))) &&
          withdrawal.cents >= Number(minMoney ?? 0) * 100 &&
          (!text(maxMoney) || withdrawal.cents <= Number(maxMoney) * 100),
      )
      .reverse()
      .map((sale) => {
        // The accounts are dropped altogether here; the methods remain in wgdAccTypes.
        const { wgdAccs: _hidden, ...record } = this.saleRecord(sale);
        return { ...record, wgdCountSpeed: this.statistics(sale.withdrawal.member) };
      });
  }

  saleOf(member: Member, orderNo: unknown): SellOrder {
    this.advance();
    const sale = this.sales.find(
      ({ withdrawal }) => withdrawal.member === member && `W${withdrawal.id}` === text(orderNo),
    );
    if (!sale) throw new Refusal(40404, "订单不存在");
    return this.saleRecord(sale);
  }

  purchaseOf(member: Member, orderNo: unknown): BuyOrder {
    this.advance();
    const purchase = this.purchases.find(
      ({ deposit }) => deposit.member === member && `R${deposit.id}` === text(orderNo),
    );
    if (!purchase) throw new Refusal(40404, "订单不存在");
    return {
      ...this.common(purchase.sale, purchase),
      rgdStatus: purchase.status,
      rgdMoney: yuan(purchase.deposit.cents),
      creationTime: wallClock(purchase.deposit.at),
    };
  }

  /** What has happened to an order that the member trades, oldest first. */
  logOf(member: Member, { wgdNo, rgdNo }: Fields): OperationLogEntry[] {
    this.advance();
    const sale = this.sales.find(({ withdrawal }) => `WG${withdrawal.id}` === text(wgdNo));
    const purchase = this.purchases.find(({ deposit }) => `RG${deposit.id}` === text(rgdNo));
    const isSeller = sale?.withdrawal.member === member;
    // Without a matching purchase the member comparison fails, so a stranger never reaches the
    // filter, where undefined would match the seller's own steps.
    if (!sale || (!isSeller && purchase?.deposit.member !== member)) {
      throw new Refusal(40404, "订单不存在");
    }
    // The seller sees every step, a buyer only those of the named purchase. Earlier buyers and the
    // approval stay out of a buyer's log.
    return sale.steps
      .filter((step) => isSeller || step.purchase === purchase)
      .map(({ type, info, at }) => ({ operType: type, operInfo: info, operTime: wallClock(at) }));
  }
}
