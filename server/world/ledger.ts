/*
 * Books the changes of the members' central balances and lists them as account records. move()
 * alters the balance and appends a movement in one go, and changesOf() reads those movements back
 * with the wording and number from `changes`. Amounts are in cents until they are formatted for
 * the records.
 */
import type { AccountChange, AccountType } from "@/net/catalogue";
import type { Member } from "./members";
import { yuan } from "./money";
import { wallClock } from "./periods";
import type { World } from "./world";

/** Why a balance changes. A new reason gets a line here; its `type` is a tab of the records. */
export const changes = {
  deposit: { value: 10, type: "充值", msg: "充值" },
  withdrawal: { value: 20, type: "提现", msg: "提现扣款" },
  withdrawalBack: { value: 21, type: "提现", msg: "提现退回" },
  exchangeBonus: { value: 22, type: "提现", msg: "挂单提现赠送" },
  bet: { value: 30, type: "彩票", msg: "投注扣款" },
  prize: { value: 31, type: "彩票", msg: "派发奖金" },
  betRebate: { value: 32, type: "彩票", msg: "投注返水" },
  betBack: { value: 33, type: "彩票", msg: "撤单返款" },
  commission: { value: 35, type: "佣金", msg: "代理佣金" },
  toMember: { value: 40, type: "转账", msg: "会员转出" },
  fromMember: { value: 41, type: "转账", msg: "会员转入" },
  toPlatform: { value: 50, type: "游戏平台", from: "dsf", msg: "转入游戏平台" },
  game: { value: 52, type: "游戏平台", from: "dsf", msg: "游戏输赢" },
  fromPlatform: { value: 51, type: "游戏平台", from: "dsf", msg: "游戏平台转出" },
  toSavings: { value: 60, type: "储蓄钱包", msg: "转入储蓄钱包" },
  fromSavings: { value: 61, type: "储蓄钱包", msg: "储蓄钱包转出" },
  savingsBack: { value: 62, type: "储蓄钱包", msg: "转入储蓄钱包退回" },
  tipGiven: { value: 80, type: "打赏", msg: "打赏帖子" },
  tipReceived: { value: 81, type: "打赏", msg: "收到打赏" },
  gift: { value: 90, type: "活动", msg: "活动彩金" },
  redBag: { value: 91, type: "活动", msg: "抢红包" },
  pointsExchanged: { value: 92, type: "活动", msg: "积分兑换" },
  balanceIncome: { value: 70, type: "余额生金", msg: "余额生金收益" },
} satisfies Record<string, AccountType>;

/**
 * `cents` bears the sign of the change, and `balance` is what the wallet held right after it.
 */
interface Movement {
  member: Member;
  change: keyof typeof changes;
  cents: number;
  balance: number;
  orderNo: string;
  remarks: string;
  at: number;
}

/** Every movement of money in the central wallets. A balance changes here, and nowhere else. */
export class Ledger {
  /**
   * Appended to and never reordered, because the ids in changesOf() are places in this list.
   */
  private readonly movements: Movement[] = [];

  constructor(private readonly world: World) {}

  /** Books money that comes in, or goes out when `cents` is negative. */
  move(
    member: Member,
    change: keyof typeof changes,
    cents: number,
    { orderNo = "", remarks = "" }: { orderNo?: string; remarks?: string } = {},
  ): void {
    // A change of nothing leaves no record. Whether the balance covers a payment is for the caller
    // to check beforehand, as Forum.tip() does.
    if (cents === 0) return;
    // The same object as the member under a type with a writable `cents`, so the new sum lands on
    // the member itself.
    const wallet: { cents: number } = member;
    wallet.cents += cents;
    const at = this.world.now();
    // Comes after the addition, so 10000 cents less 500 is recorded as -500 with a balance of
    // 9500.
    this.movements.push({ member, change, cents, balance: wallet.cents, orderNo, remarks, at });
  }

  /** The changes of these members' balances, newest first. */
  changesOf(members: readonly Member[]): (AccountChange & { memberAccount: string })[] {
    // Numbered before the filter, so a record keeps its id whichever members are asked for: the
    // third movement is 3 in each list. The filter may look up `movements` by place because map()
    // keeps length and order.
    return this.movements
      .map(({ member, change, cents, balance, orderNo, remarks, at }, place) => ({
        accountChangeId: place + 1,
        changeType: changes[change].value,
        changeAmount: yuan(cents),
        newBalance: yuan(balance),
        creationTime: wallClock(at),
        changeOrderNo: orderNo,
        remarks,
        memberAccount: member.memberAccount,
      }))
      .filter((_, place) => members.includes((this.movements[place] as Movement).member))
      .reverse();
  }
}
