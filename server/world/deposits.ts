import { randomUUID } from "node:crypto";
import { roundDecimals } from "@/common/logic/decimal";
import type { OnlinePayOrder, RechargeRecord } from "@/net/catalogue";
import { type Fields, Refusal, text } from "../call";
import { onlineOffer } from "./depositOffer";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { centsOf, yuan } from "./money";
import { wallClock } from "./periods";
import type { World } from "./world";

/** What the platform calls the ways to deposit. */
type Way = 1 | 2 | 3 | 5 | typeof DIRECT | typeof EXCHANGE;

/** A withdrawal that goes back into the wallet. */
const DIRECT = 99;

/** Paid to another member. */
export const EXCHANGE = 1000;

/** The app tells members to ask the service about a payment that takes longer. */
const PAID_WITHIN = 5 * 60_000;

export interface Deposit {
  id: number;
  /** Known to the outside cashier alone. */
  secret: string;
  member: Member;
  way: Way;
  cents: number;
  currencyType: string;
  remark: string;
  /** Paid on a page of the outside cashier. Codes are only scanned, which nobody can do here. */
  isAtCashier?: boolean;
  /** 1 waits, 3 paid, 4 refused. */
  status: 1 | 3 | 4;
  at: number;
}

export class Deposits {
  private readonly made: Deposit[] = [];
  /** What the members hold in the wallets that the platform keeps itself, in hundredths. */
  private readonly ownWallets = new Map<string, number>();

  constructor(private readonly world: World) {}

  /** Amounts derived from a foreign currency have more decimals than are booked: they are rounded. */
  private cents(amount: unknown, { minAmount, maxAmount }: Limits): number {
    const cents = centsOf(text(amount).replace(/^\d+\.\d{3,}$/, (exact) => roundDecimals(exact)));
    if (cents < Number(minAmount ?? 0) * 100 || cents > Number(maxAmount ?? 1e9) * 100) {
      throw new Refusal(40410, "充值金额超出限额");
    }
    return cents;
  }

  order(
    member: Member,
    way: Way,
    account: (Limits & { currencyType?: unknown }) | undefined,
    params: Fields,
  ) {
    if (!account) throw new Refusal(40411, "该收款账户已停用");
    const deposit: Deposit = {
      id: 70_001 + this.made.length,
      secret: randomUUID(),
      member,
      way,
      cents: this.cents(params.amount, account),
      currencyType: text(account.currencyType) || "CNY",
      remark: text(params.memberRemark),
      status: 1,
      at: this.world.now(),
    };
    this.made.push(deposit);
    return { rechargeRecordId: deposit.id, orderNo: `R${deposit.id}`, deposit };
  }

  /** Orders an online payment, or moves money out of a wallet that the platform keeps. */
  payOnline(member: Member, params: Fields, origin: string): OnlinePayOrder & Fields {
    const found = onlineOffer
      .flatMap(({ channels }) => channels)
      .find(({ payChannelId }) => text(payChannelId) === text(params.payChannelId));
    if (!found) throw new Refusal(40412, "该支付通道已关闭");
    const { cashier, ...channel } = found;
    const limits = { minAmount: channel.payAmountMin, maxAmount: channel.payAmountMax };
    if (cashier === "own") return this.ownWallet(member, { ...limits, ...channel }, params, origin);

    const { deposit, orderNo } = this.order(member, 1, { ...channel, ...limits }, params);
    deposit.isAtCashier = cashier !== "picture" && cashier !== "code";
    const page = `${origin}/outside/cashier`;
    const fields = { order: deposit.secret, note: `"${channel.payChannelDesc}" & <${orderNo}>` };
    const ways = {
      link: { isDirectJump: 1, codeUrl: `${page}?order=${deposit.secret}` },
      picture: { isImgCodeUrl: 1, codeUrl: `${origin}/receipt/qrcode-${orderNo}.png` },
      form: {
        codeUrl: `<form method="post" action="${page}"><input type="hidden" name="order" value="${deposit.secret}"></form>`,
      },
      builtForm: { isActionForm: "1", actionFormUrl: page, formMap: fields },
      code: { codeUrl: `${page}?order=${deposit.secret}` },
    };
    return {
      rechargeOrderNo: orderNo,
      memberRechargeRecordId: deposit.id,
      payChannel: channel,
      ...ways[cashier],
    };
  }

  /** Brings a withdrawal back as a recharge. */
  bookBack(member: Member, cents: number): void {
    this.settle(this.order(member, DIRECT, {}, { amount: yuan(cents) }).deposit, true);
  }

  private ownWallet(
    member: Member,
    channel: Limits & { payTypeCode?: string },
    params: Fields,
    origin: string,
  ) {
    const key = `${member.memberId}/${channel.payTypeCode}`;
    const held = this.ownWallets.get(key) ?? 500_000;
    const asked = (params.payExtraParamVo ?? {}) as Fields;
    let left = held;
    if (asked.neipay_reqAction === "zhifu") {
      const needsPassword = channel.payTypeCode === "ONLINE_VIPNEIPAY";
      if (needsPassword && text(asked.neipay_password) !== "123456") {
        throw new Refusal(40413, "钱包密码错误");
      }
      const cents = this.cents(params.amount, channel);
      if (cents > held) throw new Refusal(40414, "钱包余额不足");
      const { deposit } = this.order(member, 1, channel, params);
      this.settle(deposit, true);
      left = held - cents;
      this.ownWallets.set(key, left);
    }
    return {
      payNeiWalletBalance: yuan(left),
      payNeiWalletAddress: `${text(channel.payTypeCode).slice(7)}${member.memberId}`,
      payNeiWalletJumpurl: `${origin}/outside/wallet`,
      codeUrl: `${origin}/outside/wallet`,
    };
  }

  /** The order that an outside cashier was given. */
  bySecret(secret: string): Deposit | undefined {
    return this.made.find((one) => one.secret === secret);
  }

  settle(deposit: Deposit, isPaid: boolean): void {
    if (deposit.status !== 1) return;
    deposit.status = isPaid ? 3 : 4;
    if (!isPaid) return;
    const orderNo = `R${deposit.id}`;
    this.world.part(Ledger).move(deposit.member, "deposit", deposit.cents, { orderNo });
    deposit.member.totalRechargeAmount += Math.floor(deposit.cents / 100);
  }

  /**
   * Confirms or refuses every deposit that waits for the site, or for the page of a cashier. Where
   * those are left to the cashier, one that nobody has paid in time is refused.
   */
  decide(isPaid: boolean, { alsoAtCashier = true } = {}): void {
    const now = this.world.now();
    for (const deposit of this.made) {
      if (deposit.way === EXCHANGE) continue;
      if (!deposit.isAtCashier || alsoAtCashier) this.settle(deposit, isPaid);
      else if (now >= deposit.at + PAID_WITHIN) this.settle(deposit, false);
    }
  }

  /** A member's records, newest first. */
  recordsOf(member: Member): RechargeRecord[] {
    return this.made
      .filter((one) => one.member === member)
      .reverse()
      .map(({ id, way, cents, currencyType, remark, status, at }) => ({
        rechargeRecordId: id,
        orderNo: `R${id}`,
        rechargeType: way,
        status,
        rechargeAmount: yuan(cents),
        creationTime: wallClock(at),
        memberRemark: remark,
        currencyType,
      }));
  }
}

interface Limits {
  minAmount?: unknown;
  maxAmount?: unknown;
}
