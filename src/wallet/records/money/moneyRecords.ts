import type { ListPage } from "@/common/ui/pagedList";
import {
  getRechargeStatusLabelByValue,
  getWithdrawalStatusLabelByValue,
  getWithdrawTypes,
} from "@/domain/money/labels";
import {
  ApirechargeList,
  ApiwithdrawalList,
  type MoneyRecordQuery,
  type Num,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";

export type MoneyKind = "recharge" | "withdrawal";

/** A deposit or a withdrawal, as the list shows it. */
export interface MoneyRecord {
  recordId?: Num;
  orderNo?: string;
  /** "1000": an order of the exchange between members, which has a state of its own. */
  type: Num;
  title: string;
  state: string;
  amount: Num;
  creationTime: string;
}

interface MoneyPage extends ListPage<MoneyRecord> {
  /** Of all pages, as the server adds them up. */
  total?: Num;
}

type Load = (query: MoneyRecordQuery) => Promise<MoneyPage>;

const loadRecharges: Load = async (query) => {
  const page = dataOf(await ApirechargeList(query));
  return {
    totalCount: page?.totalCount,
    total: page?.sum?.rechargeAmount,
    list: page?.list?.map((record) => ({
      ...record,
      recordId: record.rechargeRecordId,
      type: record.rechargeType,
      title: "充值",
      state: getRechargeStatusLabelByValue(record.status),
      amount: record.rechargeAmount,
    })),
  };
};

const bracketed = (label: string): string => label && `(${label})`;

const loadWithdrawals: Load = async (query) => {
  const page = dataOf(await ApiwithdrawalList(query));
  return {
    totalCount: page?.totalCount,
    total: page?.sum?.withdrawalAmount,
    list: page?.list?.map((record) => ({
      ...record,
      recordId: record.withdrawalRecordId,
      type: record.withdrawalType,
      title: getWithdrawTypes(record.withdrawalType),
      state: bracketed(getWithdrawalStatusLabelByValue(record.status)),
      amount: record.withdrawalAmount,
    })),
  };
};

export const loadMoneyRecords = { recharge: loadRecharges, withdrawal: loadWithdrawals };

/** The server's total, which comes with every page. */
export const totalOf = (page: MoneyPage | undefined): Num =>
  Number(page?.total) ? (page?.total as Num) : 0;
