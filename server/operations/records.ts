/*
 * Searches the records of bets, deposits, withdrawals, transfers and account changes and returns
 * them in pages. The handlers share small tests for time, status and search words, each of which
 * lets a record through when the request doesn't ask for it. Several handlers first settle whose
 * records count, the member's own or those of the members below, and filter afterwards. Whatever
 * is summed or paged comes after the filters. The time test also serves the reports.
 */
import { type Call, type Operations, page, pageOf, Refusal, text } from "../call";
import { BetBook } from "../world/betBook";
import { Deposits } from "../world/deposits";
import { GameBets, type GameKind } from "../world/gameBets";
import { changes, Ledger } from "../world/ledger";
import type { Member } from "../world/members";
import { yuan } from "../world/money";
import { wallClock } from "../world/periods";
import { PlatformWallets } from "../world/wallets";
import { Withdrawals } from "../world/withdrawals";

/** Whose records are asked for: the member's own, or those of everybody below. */
const askedMembers = ({ world, member, params }: Call): Member[] =>
  text(params.isQueryLower) === "1" ? world.members.below(member) : [member];

/** Whether a record was made in the days asked for. Both are compared as wall-clock texts. */
export const isInTime = ({ params }: Call, time = ""): boolean =>
  (!params.startDate || time >= wallClock(Number(params.startDate))) &&
  (!params.endDate || time <= wallClock(Number(params.endDate)));

/** Whether a record has the state asked for: one, several or any. */
function hasStatus({ params }: Call, status: unknown): boolean {
  // Flattening lets a single status and a list of them take the same path: 2 becomes ["2"], and
  // [1, 2] becomes ["1", "2"]. Text comes before the filter, because a status of 0 is falsy as a
  // number but not as "0".
  const asked = [params.status].flat().map(text).filter(Boolean);
  return asked.length === 0 || asked.includes(text(status));
}

/** What members search for is an account or an order number. */
function isSought({ params }: Call, ...names: unknown[]): boolean {
  // A search word counts only when the members below are asked for. Otherwise it is dropped, and
  // every record passes.
  const sought = text(params.isQueryLower) === "1" ? text(params.maOn).trim() : "";
  // The word must equal a name as a whole; part of an account or number finds nothing.
  return !sought || names.map(text).includes(sought);
}

/** Deposits or withdrawals, newest first, with their sum over all pages. */
function moneyRecords<Field extends string>(
  call: Call,
  amount: Field,
  all: ({ [F in Field]: unknown } & { status: unknown; creationTime: string })[],
) {
  // The filter makes a new array, so the sorting doesn't disturb the list that was passed in.
  const records = all
    .filter((one) => hasStatus(call, one.status) && isInTime(call, one.creationTime))
    .sort((a, b) => b.creationTime.localeCompare(a.creationTime));
  // Each amount is rounded to whole cents before it is added. 19.99 times 100 is
  // 1998.9999999999998 in floating point and becomes 1999. Without the rounding such errors would
  // pile up in the sum.
  const sum = records.reduce((total, one) => total + Math.round(Number(one[amount]) * 100), 0);
  // The sum is taken from all matching records and goes out under the name of the amount field,
  // beside the page.
  return { ...page(records, call.params), sum: { [amount]: yuan(sum) } };
}

/**
 * Takes the kind first and returns the handler. One handler thus serves all four kinds, and a
 * filter added here holds for each of them.
 */
const gameBets = (kind: GameKind) => (call: Call) =>
  page(
    call.world
      .part(GameBets)
      .of(kind, askedMembers(call))
      .filter(
        (bet) =>
          isInTime(call, bet.betTime) &&
          (!call.params.platformCode || bet.platformCode === call.params.platformCode) &&
          isSought(call, bet.memberAccount, bet.dsfBetId),
      ),
    call.params,
  );

export const recordOperations: Operations = {
  "/orderDetail/queryPage": (call) => {
    const { world, params } = call;
    const book = world.part(BetBook);
    // Worked out once, ahead of the filter, and not again for each bet.
    const members = askedMembers(call);
    // Matching bets are turned round so that those added to the book last come first; reverse
    // works on the filtered copy and leaves the book in order. A search word may be an account, an
    // order id or a detail id with an L before it: detail 42 is sought as L42.
    const found = book.booked
      .filter(
        (bet) =>
          members.includes(bet.member) &&
          hasStatus(call, bet.status) &&
          isInTime(call, wallClock(bet.bookedAt)) &&
          (!params.orderId || text(bet.orderId) === text(params.orderId)) &&
          (!params.lotteryCode || bet.lottery.lotteryCode === params.lotteryCode) &&
          isSought(call, bet.member.memberAccount, bet.orderId, `L${bet.orderDetailId}`),
      )
      .reverse();
    // Only the count and a way to make a row are handed over, so rows needn't be built for the
    // whole result. The cast holds as long as the index stays below that count.
    return pageOf(found.length, params, (index) => book.rowOf(found[index] as (typeof found)[0]));
  },
  "lotterybet/queryPage": (call) => {
    const book = call.world.part(BetBook);
    const bet = book.booked.find(
      (one) => text(one.orderDetailId) === text(call.params.orderDetailId),
    );
    // Members below are included whether or not isQueryLower was sent, unlike in the lists.
    const mayRead = [call.member, ...call.world.members.below(call.member)];
    // A bet that doesn't exist and one that belongs to somebody else get the same refusal, so the
    // answer doesn't tell them apart.
    if (!bet || !mayRead.includes(bet.member)) throw new Refusal(33330, "注单不存在");
    return page(book.linesOf(bet), call.params);
  },
  "lotteryorder/listChase": (call) => {
    const book = call.world.part(BetBook);
    const members = askedMembers(call);
    // The first bet of the order that belongs to the members asked for. It only serves to find the
    // chase.
    const asked = book.booked.find(
      (bet) => members.includes(bet.member) && text(bet.orderId) === text(call.params.orderId),
    );
    // Covers two cases at once: no such order, and an order that is not part of a chase. Both give
    // an empty list. Otherwise the whole chase is returned, not just the order named.
    return asked?.chaseId === undefined ? [] : book.chaseOf(asked.chaseId);
  },
  "lotteryorder/memCancelOrderDetail": ({ world, member, params }) =>
    world
      .part(BetBook)
      .cancel(member, text(params.lotteryOrderId), text(params.lotteryOrderDetailId)),

  "recharge/queryPage": (call) =>
    moneyRecords(call, "rechargeAmount", call.world.part(Deposits).recordsOf(call.member)),
  "withdrawal/queryPage": (call) =>
    moneyRecords(call, "withdrawalAmount", call.world.part(Withdrawals).recordsOf(call.member)),
  "dsftransferrecord/queryPage": (call) =>
    page(
      call.world
        .part(PlatformWallets)
        .transfersOf(call.member)
        .filter(({ status }) => hasStatus(call, status)),
      call.params,
    ),

  "accountchange/getAccountType": () => Object.values(changes),
  "accountchange/queryPage": (call) => {
    const { changeTypeList } = call.params;
    // Anything but a list counts as no types, and then changes of every type pass.
    const types = Array.isArray(changeTypeList) ? changeTypeList.map(text) : [];
    // The types are compared as texts, so a client may send them as numbers or strings.
    const found = call.world
      .part(Ledger)
      .changesOf(askedMembers(call))
      .filter(
        (one) =>
          isInTime(call, one.creationTime) &&
          (types.length === 0 || types.includes(text(one.changeType))) &&
          isSought(call, one.memberAccount, one.changeOrderNo),
      );
    return page(found, call.params);
  },
  "accountchange/getById": ({ world, member, params }) => {
    // Looks among the member's own changes and those of everybody below, so a change outside that
    // circle is refused as not found.
    const found = world
      .part(Ledger)
      .changesOf([member, ...world.members.below(member)])
      .find(({ accountChangeId }) => text(accountChangeId) === text(params.accountChangeId));
    if (!found) throw new Refusal(40404, "记录不存在");
    return found;
  },

  "dsfbet/queryPageRealman": gameBets("realman"),
  "dsfbet/queryPageChess": gameBets("chess"),
  "dsfbet/queryPageElegame": gameBets("elegame"),
  "dsfbet/queryPageSports": gameBets("sports"),
};
