/*
 * Answers the requests about a member's savings and their income by handing them to the Savings
 * part of the world. The handlers keep nothing themselves: they take member and params from the
 * call, narrow the list that Savings returns, and let page cut it. The two lists of records and
 * approvals compare whole days as text, while the income list compares points in time as numbers.
 */
import { type Call, forMembers, type Operations, page, text } from "../call";
import { approvalStates, incomeRules, Savings, savingsChanges } from "../world/savings";

/** Bounds that name days count with the whole last day. */
const isOnDays = ({ params }: Call, time: string): boolean =>
  (!params.startDate || time.slice(0, 10) >= text(params.startDate)) &&
  (!params.endDate || time.slice(0, 10) <= text(params.endDate));

/**
 * An empty filter lets every record through. Otherwise both sides go through text, so that a code
 * held as a number can match one that arrives as a string.
 */
const isAsked = (asked: unknown, code: unknown): boolean =>
  text(asked) === "" || text(asked) === text(code);

/**
 * Both directions of a transfer share one method and differ only in the code, 10 for in and 20 for
 * out. Filters run before page, so that pages are cut from the matching records alone.
 */
export const savingsOperations: Operations = {
  "yeb/yebSummary": ({ world, member }) => world.part(Savings).summaryOf(member),
  "yeb/yebTransferIn": forMembers(({ world, member, params }) =>
    world.part(Savings).transfer(member, 10, params.transferMoney),
  ),
  "yeb/yebTransferOut": forMembers(({ world, member, params }) =>
    world.part(Savings).transfer(member, 20, params.transferMoney),
  ),
  "yeb/yebCrQueryPage": (call) =>
    page(
      call.world
        .part(Savings)
        .recordsOf(call.member)
        .filter(({ creationTime }) => isOnDays(call, creationTime)),
      call.params,
    ),
  "yeb/getChangeTypes": () => savingsChanges,
  "yeb/getApproveStatus": () => approvalStates,
  "yeb/yebCarQueryPage": (call) =>
    page(
      call.world
        .part(Savings)
        .approvalsOf(call.member)
        .filter(
          ({ changeType, status, creationTime }) =>
            isAsked(call.params.changeType, changeType) &&
            isAsked(call.params.status, status) &&
            isOnDays(call, creationTime),
        ),
      call.params,
    ),

  "balanceincomeconfig/queryByMu": () => incomeRules,
  "balanceincomerecord/incomeSummary": ({ world, member }) =>
    world.part(Savings).incomeSummaryOf(member),
  "balanceincomerecord/queryPage": ({ world, member, params }) =>
    page(
      world
        .part(Savings)
        .incomesOf(member)
        .filter(
          ({ at }) =>
            (!params.startDate || at >= Number(params.startDate)) &&
            (!params.endDate || at <= Number(params.endDate)),
        ),
      params,
    ),
};
