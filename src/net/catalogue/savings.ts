import type { DateQuery, Num, PageQuery } from "./common";
import { post } from "./operation";

export interface YebBalance {
  yebBalance?: Num;
  /** Yesterday's income of 10 000 yuan. */
  incomeAmountWanDay?: Num;
  incomeMoneyYes?: Num;
  incomeTotal?: Num;
  incomeRate7Day?: Num;
  fixYearRate?: Num;
  [field: string]: unknown;
}

export interface YebQuery extends PageQuery {
  changeType?: Num;
  status?: Num;
  /** "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
}

export interface YebRecord {
  changeType: Num;
  changeMoney: Num;
  isApproveSuc?: Num;
  yearRate?: Num;
  incomeWithdrawDamaMultiple?: Num;
  incomeOwnDate?: string;
  creationTime: string;
  newBalance?: Num;
}

export interface YebApproveRecord {
  recordId: Num;
  changeType: Num;
  changeMoney: Num;
  status: Num;
  creationTime: string;
}

export type BalanceIncome = Record<
  | "incomeAmountBefyes"
  | "incomeAmountHisTotal"
  | "incomeAmountMaxToday"
  | "incomeAmountMinToday"
  | "incomeAmountWanMonth"
  | "incomeAmountWanYear"
  | "incomeAmountYes"
  | "incomeScaleBefyes"
  | "incomeScaleMaxToday"
  | "incomeScaleMinToday"
  | "incomeScaleYear"
  | "incomeScaleYes",
  number
>;

export interface BalanceIncomeRules {
  minBalance?: Num;
  incomeBetMultiple?: Num;
  balanceBetMultiple?: Num;
  moreMinScale?: Num;
  moreMaxScale?: Num;
  lessMinScale?: Num;
  lessMaxScale?: Num;
}

export interface BalanceIncomeRecord {
  incomeAmount: Num;
  balance: Num;
  incomeScale: Num;
  ownDate: string;
  betAmount?: Num;
}

export const ApigetApproveStatus = post<Record<string, string>>("yeb/getApproveStatus");
export const ApigetChangeTypes = post<Record<string, string>>("yeb/getChangeTypes");
export const ApiyebCarQueryPage = post.page<YebApproveRecord, YebQuery>("yeb/yebCarQueryPage");
export const ApigetYebRecordList = post.page<YebRecord, YebQuery>("yeb/yebCrQueryPage");
export const ApigetYebBalance = post<YebBalance>("yeb/yebSummary");
export const ApiyebTransferIn = post<unknown, { transferMoney: string }>("yeb/yebTransferIn");
export const ApiyebTransferOut = post<unknown, { transferMoney: string }>("yeb/yebTransferOut");
export const ApigetbalanceincomerecordQueryByMu = post<BalanceIncomeRules>(
  "balanceincomeconfig/queryByMu",
);
export const ApigetIncomeSummary = post<BalanceIncome>("balanceincomerecord/incomeSummary");
export const ApigetbalanceincomerecordQueryPage = post.page<
  BalanceIncomeRecord,
  PageQuery & DateQuery
>("balanceincomerecord/queryPage");
