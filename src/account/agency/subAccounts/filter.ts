/*
 * Turns the search fields for lower accounts into the server's query. filterQuery does not check
 * the order of the days, so filterProblem has to be asked first.
 */
import { endOfDay, getSomeDay, strToDate } from "@/common/logic/dates";
import type { LowerMemberQuery } from "@/net/catalogue";

/** Which accounts below the agent are listed. Days are written "YYYY-MM-DD"; empty: any. */
export interface SubAccountFilter {
  account: string;
  minBalance: string;
  maxBalance: string;
  firstLoginDay: string;
  lastLoginDay: string;
  /**
   * True sends isDirectly as 2, false as 1.
   */
  allLevels: boolean;
}

export const everyDirectAccount: SubAccountFilter = {
  account: "",
  minBalance: "",
  maxBalance: "",
  firstLoginDay: "",
  lastLoginDay: "",
  allLevels: false,
};

/**
 * Plain text comparison works because year, month and day stand in that order with fixed widths.
 * Equal days pass, and an empty first day sorts before any other.
 */
export const filterProblem = ({
  firstLoginDay,
  lastLoginDay,
}: SubAccountFilter): string | undefined =>
  lastLoginDay !== "" && firstLoginDay > lastLoginDay
    ? "登录开始时间必须在登录结束时间前"
    : undefined;

/** `now` ends a day that has not ended yet. */
export const filterQuery = (filter: SubAccountFilter, now: number): LowerMemberQuery => ({
  limit: 20,
  isDirectly: filter.allLevels ? 2 : 1,
  ma: filter.account,
  minBalance: filter.minBalance,
  maxBalance: filter.maxBalance,
  minRechargeAmount: "",
  maxRechargeAmount: "",
  orderBy: "",
  sort: "",
  startLoginDate: filter.firstLoginDay && getSomeDay(strToDate(filter.firstLoginDay)).getTime(),
  endLoginDate:
    filter.lastLoginDay && Math.min(endOfDay(strToDate(filter.lastLoginDay)).getTime(), now),
});
