import { amount, code, loose, record, table, text, type Value } from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { post } from "./operation";
import { shownAmount } from "./pages";

const savings = record({
  yebBalance: amount,
  /** Yesterday's income of 10 000 yuan. */
  incomeAmountWanDay: amount,
  incomeMoneyYes: amount,
  incomeTotal: amount,
  incomeRate7Day: amount,
  fixYearRate: amount,
}).optional;
export type YebBalance = Value<typeof savings>;

export interface YebQuery extends PageQuery {
  changeType?: Num;
  status?: Num;
  /** "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
}

const savingsRecord = record({
  changeType: code.or(""),
  changeMoney: shownAmount,
  isApproveSuc: loose,
  yearRate: amount,
  incomeWithdrawDamaMultiple: amount,
  incomeOwnDate: text,
  creationTime: text.or(""),
  newBalance: amount,
});
export type YebRecord = Value<typeof savingsRecord>;

const approval = record({
  recordId: code,
  changeType: code.or(""),
  changeMoney: shownAmount,
  status: code.or(""),
  creationTime: text.or(""),
});
export type YebApproveRecord = Value<typeof approval>;

const balanceIncome = record({
  incomeAmountHisTotal: amount,
  incomeAmountWanMonth: amount,
  incomeAmountWanYear: amount,
  incomeAmountYes: amount,
  incomeScaleYear: amount,
}).optional;
export type BalanceIncome = Value<typeof balanceIncome>;

const incomeRules = record({
  minBalance: amount,
  incomeBetMultiple: amount,
  balanceBetMultiple: amount,
  moreMinScale: amount,
  moreMaxScale: amount,
  lessMinScale: amount,
  lessMaxScale: amount,
});
export type BalanceIncomeRules = Value<typeof incomeRules>;

const incomeRecord = record({
  incomeAmount: shownAmount,
  balance: shownAmount,
  incomeScale: shownAmount,
  ownDate: text,
  betAmount: amount,
});
export type BalanceIncomeRecord = Value<typeof incomeRecord>;

export const ApigetApproveStatus = post("yeb/getApproveStatus").gives(table(text).or({}));
export const ApigetChangeTypes = post("yeb/getChangeTypes").gives(table(text).or({}));
export const ApiyebCarQueryPage = post<YebQuery>("yeb/yebCarQueryPage").ownPage(approval);
export const ApigetYebRecordList = post<YebQuery>("yeb/yebCrQueryPage").ownPage(savingsRecord);
export const ApigetYebBalance = post("yeb/yebSummary").gives(savings);
export const ApiyebTransferIn = post<{ transferMoney: string }>("yeb/yebTransferIn");
export const ApiyebTransferOut = post<{ transferMoney: string }>("yeb/yebTransferOut");
export const ApigetbalanceincomerecordQueryByMu = post("balanceincomeconfig/queryByMu").gives(
  incomeRules,
);
export const ApigetIncomeSummary = post("balanceincomerecord/incomeSummary").gives(balanceIncome);
export const ApigetbalanceincomerecordQueryPage = post<PageQuery & DateQuery>(
  "balanceincomerecord/queryPage",
).ownPage(incomeRecord);
