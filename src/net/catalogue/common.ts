/** The platform sends identifiers, amounts and flags as number or as text. */
export type Num = number | string;

export interface PageQuery {
  /** From 1. */
  page?: number;
  limit?: number;
}

/** Bounds as the operation wants them: milliseconds, or date texts. */
export interface DateQuery {
  startDate?: Num;
  endDate?: Num;
}

/** Whether sub-accounts are asked for ("1"), and by which account name. */
export interface LowerQuery {
  isQueryLower?: Num;
  maOn?: string;
}

export interface MoneyRecordQuery extends PageQuery, DateQuery {
  status?: Num;
}
