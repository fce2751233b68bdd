/*
 * Takes members' withdrawal requests, checks them against the rules and keeps them in memory until
 * they are decided. `make` finds the payee, runs the checks, then records the request and books
 * the money out of the central wallet; `settle` closes it and books the money back if it is
 * refused. The list `made` only grows, and ids, daily counts and the members' records all come
 * from it. Amounts are in hundredths inside, but in yuan in the rules and in the records.
 */
import { dividedBy, roundDecimals } from "@/common/logic/decimal";
import { walletByType } from "@/domain/money/walletRules";
import type { AmountLimit, DrawFee, DrawFeeStrategy, WithdrawalRecord } from "@/net/catalogue";
import { type Fields, Refusal, text } from "../call";
import { BetBook } from "./betBook";
import { Deposits } from "./deposits";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { centsOf, yuan } from "./money";
import { PayoutAccounts } from "./payoutAccounts";
import { wallClock } from "./periods";
import { systemParameters } from "./systemParameters";
import type { World } from "./world";

export interface Withdrawal {
  id: number;
  member: Member;
  type: string;
  /**
   * The whole amount that leaves the wallet, in hundredths. The fee is part of it and doesn't come
   * on top.
   */
  cents: number;
  feeCents: number;
  payee: Pick<WithdrawalRecord, "bankName" | "bankcardNo" | "currencyType">;
  /** Booked back as a recharge, not paid out. */
  isMtzc: boolean;
  /** 0 waits for the site, 3 paid, 4 refused. */
  status: 0 | 3 | 4;
  /**
   * An instant by the world's clock, which the tests can shift. It decides the day that the
   * withdrawal counts for.
   */
  at: number;
}

/** The type of withdrawals that other members pay. */
const EXCHANGE = "1000";

/** What a withdrawal may be and costs; tests lay their own over it. */
export interface WithdrawalRules {
  limits: AmountLimit;
  /**
   * With null no withdrawal costs anything.
   */
  fee: DrawFeeStrategy | null;
  /** What has to be staked before money may leave, in yuan. */
  turnover: number;
}

/**
 * The limits are in yuan. All instances start from this one object, so it must not be changed in
 * place.
 */
const usualRules: WithdrawalRules = {
  limits: {
    min: 100,
    max: 50_000,
    everyDayWithdrawalTimes: 10,
    everyDayMtzcWithdrawalTimes: 3,
    minMtzc: 100,
    maxMtzc: 20_000,
    minBank: 100,
    maxBank: 50_000,
    minTwd: 200,
    maxTwd: 20_000,
    minUsdt: 100,
    maxUsdt: 50_000,
    minZfb: 100,
    maxZfb: 10_000,
    minWx: 100,
    maxWx: 5000,
    minMULTI: 100,
    maxMULTI: 20_000,
  },
  fee: null,
  turnover: 0,
};

export class Withdrawals {
  rules = usualRules;
  private readonly made: Withdrawal[] = [];

  constructor(private readonly world: World) {}

  /**
   * Lays the given rules over the present ones. `limits` is merged field by field, so a limit that
   * isn't named keeps its value. New objects are built each time, which leaves `usualRules` as it
   * was for other worlds.
   */
  setRules({ limits, ...rules }: Partial<WithdrawalRules>): void {
    this.rules = { ...this.rules, ...rules, limits: { ...this.rules.limits, ...limits } };
  }

  /**
   * Counts the member's withdrawals of one kind on the present day. Refused ones are left out, so
   * a refusal gives the attempt back.
   */
  private today(member: Member, isMtzc: boolean): number {
    const dayOf = (instant: number) => wallClock(instant).slice(0, 10);
    const today = dayOf(this.world.now());
    return this.made.filter(
      (one) =>
        one.member === member &&
        one.isMtzc === isMtzc &&
        one.status !== 4 &&
        dayOf(one.at) === today,
    ).length;
  }

  feeOf(member: Member): DrawFee {
    return {
      drawFeeStrategy: this.rules.fee,
      todayDrawalCount: this.today(member, false),
      todayMtzcDrawalCount: this.today(member, true),
    };
  }

  /** Every settled bet counts; one that was taken back doesn't. */
  turnoverOf(member: Member) {
    // The sum runs over all the bets of the member, with no starting day, and earlier withdrawals
    // don't use any of it up.
    const staked = this.world
      .part(BetBook)
      .booked.filter((bet) => bet.member === member && (bet.status === 1 || bet.status === 4))
      .reduce((sum, { cents }) => sum + cents, 0);
    return { latestDamaValue: yuan(staked), needDamaValue: this.rules.turnover };
  }

  /**
   * Must run before the new withdrawal joins `made`, as the count of today is that of the earlier
   * ones.
   */
  private feeCents(member: Member, cents: number): number {
    const { fee } = this.rules;
    // The first `drawNum` withdrawals of a day are free: with 2, the third is the first to cost
    // something. Without `drawNum` the fee starts at once.
    if (!fee || this.today(member, false) < Number(fee.drawNum ?? 0)) return 0;
    const value = Number(fee.feeValue);
    // Type 1 is a fixed fee in yuan, and the two limits don't touch it: 2.5 gives 250 hundredths.
    if (Number(fee.feeType) === 1) return Math.round(value * 100);
    // Otherwise the value is a percentage: 1.5 on 20,000 hundredths gives 300.
    const share = Math.round((cents * value) / 100);
    const lowest = Number(fee.lowerLimit ?? 0) * 100;
    const highest = Number(fee.upperLimit ?? 0) * 100;
    // An upper limit of 0 or none means no cap. The lower limit is applied last: with a lower
    // limit of 5 yuan, a share of 300 becomes 500.
    return Math.max(lowest, highest ? Math.min(share, highest) : share);
  }

  /**
   * Finds where the money goes, or refuses. The types that need no account are answered first,
   * because `id` may be missing for them.
   */
  private payee(member: Member, type: string, id: unknown): Withdrawal["payee"] {
    if (type === EXCHANGE) return { bankName: "挂单提现", currencyType: "CNY" };
    const own = walletByType(type);
    if (own?.withoutAccount) return { bankName: own.nameInCn, currencyType: "CNY" };
    const { cards, wallets } = this.world.part(PayoutAccounts).of(member);
    // These two types are paid to a bank card, and the rest to a wallet. Ids are compared as text,
    // since the request may bring them in another form than the stored ones.
    if (type === "2" || type === "1010") {
      const card = cards.find(({ bankcardId }) => text(bankcardId) === text(id));
      if (!card) throw new Refusal(40330, "请选择收款银行卡");
      return card;
    }
    const wallet = wallets.find(({ withdrawalWalletId }) => text(withdrawalWalletId) === text(id));
    if (!wallet) throw new Refusal(40331, "请选择收款钱包");
    if (!wallet.isApproveSuc) throw new Refusal(40332, "该提现钱包正在审核中");
    // A `coinType` of "USDT" is what later makes `recordsOf` add the converted amount. A wallet
    // without a coin type counts as CNY.
    return {
      bankName: wallet.protocolName ? `${wallet.coinType}-${wallet.protocolName}` : "钱包",
      bankcardNo: wallet.receiveAddress,
      currencyType: wallet.coinType || "CNY",
    };
  }

  /** Takes the money from the wallet and waits for the site's decision, or for a buyer. */
  make(member: Member, params: Fields): Withdrawal {
    const { limits } = this.rules;
    const type = text(params.withdrawalType);
    const payee = this.payee(member, type, params.withdrawalAccId);
    const cents = centsOf(params.withdrawalAmount);
    const isMtzc = text(params.isMtzc) === "1";
    const { latestDamaValue, needDamaValue } = this.turnoverOf(member);
    // The turnover only has to reach the needed value, not pass it. Members of type 4 are let off.
    if (member.memberType !== 4 && Number(latestDamaValue) < needDamaValue) {
      throw new Refusal(40333, "打码量不足");
    }
    if (cents > member.cents) throw new Refusal(40201, "余额不足");
    // Both limits are themselves allowed. By the usual rules that is 10,000 to 5,000,000
    // hundredths.
    if (cents < Number(limits.min) * 100 || cents > Number(limits.max) * 100) {
      throw new Refusal(40334, "提现金额超出限额");
    }
    // The two kinds have separate counts. With 10 allowed, the tenth passes because nine came
    // before it.
    const allowed = isMtzc ? limits.everyDayMtzcWithdrawalTimes : limits.everyDayWithdrawalTimes;
    if (this.today(member, isMtzc) >= Number(allowed)) {
      throw new Refusal(40335, "今日提款次数已用完");
    }
    // Unique as long as nothing is removed from `made`: the first is 90,001, the second 90,002.
    const id = 90_001 + this.made.length;
    // One that is booked back starts as paid and without a fee, so neither `settle` nor `decide`
    // changes it afterwards.
    const one: Withdrawal = {
      id,
      member,
      type,
      cents,
      feeCents: isMtzc ? 0 : this.feeCents(member, cents),
      payee,
      isMtzc,
      status: isMtzc ? 3 : 0,
      at: this.world.now(),
    };
    // The checks above come before this, so a request that they refuse leaves no record and uses
    // up no attempt.
    this.made.push(one);
    this.world.part(Ledger).move(member, "withdrawal", -cents, { orderNo: `W${id}` });
    if (isMtzc) this.world.part(Deposits).bookBack(member, cents);
    return one;
  }

  settle(one: Withdrawal, isPaid: boolean): void {
    // Only a waiting withdrawal can be decided. A second call does nothing, so the money can't
    // come back twice.
    if (one.status !== 0) return;
    one.status = isPaid ? 3 : 4;
    const orderNo = `W${one.id}`;
    // Paying out books nothing more, since the money left the wallet in `make`. A refusal returns
    // the whole amount, including the part meant as the fee.
    if (!isPaid) this.world.part(Ledger).move(one.member, "withdrawalBack", one.cents, { orderNo });
  }

  /** Pays out or refuses every withdrawal that waits for the site. */
  decide(isPaid: boolean): void {
    // Those that wait for a buyer are passed over and have to be settled one by one.
    for (const one of this.made) if (one.type !== EXCHANGE) this.settle(one, isPaid);
  }

  /** A member's records, newest first. */
  recordsOf(member: Member): WithdrawalRecord[] {
    // The present rate is used for old records too. At 7.10, a withdrawal of 710 yuan without a
    // fee shows 100 USDT. `reverse` below works on the filtered copy and leaves `made` in order.
    const rate = Number(systemParameters(this.world).usdt_withdrawal_exchange_rate);
    return this.made
      .filter((one) => one.member === member)
      .reverse()
      .map(({ id, type, cents, feeCents, payee, isMtzc, status, at }) => ({
        withdrawalRecordId: id,
        orderNo: `W${id}`,
        withdrawalType: type,
        status,
        withdrawalAmount: yuan(cents),
        drawalFee: yuan(feeCents),
        creationTime: wallClock(at),
        bankName: payee.bankName,
        bankcardNo: payee.bankcardNo,
        currencyType: payee.currencyType,
        ...(payee.currencyType === "USDT" && {
          exchangeRate: rate,
          vcWithdrawalAmount: roundDecimals(dividedBy(yuan(cents - feeCents), rate)),
        }),
        isMtzc: isMtzc ? 1 : 0,
      }));
  }
}
