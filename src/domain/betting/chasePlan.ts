/** One coming period of a chase: the server's record and what the plan makes of it. */
export interface ChaseRow {
  periodsNumber: string;
  /** The period belongs to the plan. */
  checked: boolean;
  chaseMultiplier: number | string;
  /** The plan reaches its limit here. */
  first?: boolean;
  [field: string]: unknown;
}
