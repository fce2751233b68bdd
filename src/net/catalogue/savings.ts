import type { DateQuery, Num, PageQuery } from "./common";
import { post, unshaped } from "./operation";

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

export const ApigetApproveStatus = post("yeb/getApproveStatus").gives(
  unshaped<Record<string, string>>(),
);
export const ApigetChangeTypes = post("yeb/getChangeTypes").gives(
  unshaped<Record<string, string>>(),
);
export const ApiyebCarQueryPage = post<YebQuery>("yeb/yebCarQueryPage").page(
  unshaped<YebApproveRecord>(),
);
export const ApigetYebRecordList = post<YebQuery>("yeb/yebCrQueryPage").page(unshaped<YebRecord>());
export const ApigetYebBalance = post("yeb/yebSummary").gives(unshaped<YebBalance>());
export const ApiyebTransferIn = post<{ transferMoney: string }>("yeb/yebTransferIn");
export const ApiyebTransferOut = post<{ transferMoney: string }>("yeb/yebTransferOut");
export const ApigetbalanceincomerecordQueryByMu = post("balanceincomeconfig/queryByMu").gives(
  unshaped<BalanceIncomeRules>(),
);
export const ApigetIncomeSummary = post("balanceincomerecord/incomeSummary").gives(
  unshaped<BalanceIncome>(),
);
export const ApigetbalanceincomerecordQueryPage = post<PageQuery & DateQuery>(
  "balanceincomerecord/queryPage",
).page(unshaped<BalanceIncomeRecord>());
