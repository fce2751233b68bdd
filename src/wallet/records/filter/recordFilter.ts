import { endOfDay, getSomeDay } from "@/common/logic/dates";
import type { Num } from "@/net/catalogue";

/** What the member has chosen, and what is marked in the open drop-down but doesn't apply yet. */
export interface RecordFilter {
  /** Code of a lottery or platform; empty for all. */
  chosen: string;
  dateKey: DateKey;
  popDateKey: DateKey;
  /** The range of "自定义", in whole days. Until one is picked it is today. */
  custom: { startDate: number; endDate: number } | undefined;
  isQueryLower: "0" | "1";
  /** Account or order number to look for among lower members. */
  maOn: string;
  /** Empty for all. */
  status: Num;
}

export type DateKey = "today" | "yesterday" | "last7" | "last30" | "custom";

export interface DatePreset {
  key: DateKey;
  label: string;
  startDate: number;
  endDate: number;
}

/** What a list asks the server for. */
export interface FilterQuery {
  chosen: string | undefined;
  startDate: number;
  endDate: number;
  isQueryLower: "0" | "1";
  maOn: string;
  status: Num;
}

export const emptyFilter: RecordFilter = {
  chosen: "",
  dateKey: "today",
  popDateKey: "today",
  custom: undefined,
  isQueryLower: "0",
  maOn: "",
  status: "",
};

const startOfDay = (now: number, days = 0): number => getSomeDay(now, days).getTime();

/** How many days back members may look, today included. */
const getQueryRangeDays = (isQueryLower: string): number => (isQueryLower === "1" ? 7 : 30);

export const getEarliestQueryTime = (now: number, isQueryLower: string): number =>
  startOfDay(now, 1 - getQueryRangeDays(isQueryLower));

/** Pulls a range into the days that may be asked for. */
function normalizeDateRange(
  now: number,
  isQueryLower: string,
  { startDate, endDate }: { startDate: number; endDate: number },
) {
  const earliest = getEarliestQueryTime(now, isQueryLower);
  const isInside = (time: number) => time >= earliest && time <= now;
  const start = isInside(startDate) ? startDate : earliest;
  const end = isInside(endDate) ? endDate : now;
  return start > end ? { startDate: earliest, endDate: now } : { startDate: start, endDate: end };
}

/** The ranges on offer. Lower members' records reach back seven days only. */
export function datePresets(now: number, { custom, isQueryLower }: RecordFilter): DatePreset[] {
  const today = { startDate: startOfDay(now), endDate: now };
  const presets: DatePreset[] = [
    { key: "today", label: "今日", ...today },
    {
      key: "yesterday",
      label: "昨日",
      startDate: startOfDay(now, -1),
      endDate: endOfDay(now, -1).getTime(),
    },
    { key: "last7", label: "近7日", startDate: startOfDay(now, -6), endDate: now },
    { key: "last30", label: "近30日", startDate: startOfDay(now, -29), endDate: now },
    {
      key: "custom",
      label: "自定义",
      ...(custom ? normalizeDateRange(now, isQueryLower, custom) : today),
    },
  ];
  return presets.filter(({ key }) => key !== "last30" || isQueryLower !== "1");
}

export const datePreset = (now: number, filter: RecordFilter, key: DateKey): DatePreset =>
  datePresets(now, filter).find((preset) => preset.key === key) as DatePreset;

/** Asks for lower members' records, or no longer. Thirty days become seven where there are no more. */
export function switchLower(filter: RecordFilter): RecordFilter {
  if (filter.isQueryLower === "1") return { ...filter, isQueryLower: "0" };
  const within = (key: DateKey) => (key === "last30" ? "last7" : key);
  return {
    ...filter,
    isQueryLower: "1",
    dateKey: within(filter.dateKey),
    popDateKey: within(filter.popDateKey),
  };
}

/** A picked day. One that passes the other bound takes it along. */
export function pickDay(
  filter: RecordFilter,
  now: number,
  bound: "startDate" | "endDate",
  day: Date,
): RecordFilter {
  const held = datePreset(now, filter, "custom");
  const [start, end] = [getSomeDay(day).getTime(), endOfDay(day).getTime()];
  const custom =
    bound === "startDate"
      ? { startDate: start, endDate: Math.max(endOfDay(held.endDate).getTime(), end) }
      : { startDate: Math.min(held.startDate, start), endDate: end };
  return { ...filter, custom };
}

export function filterQuery(
  filter: RecordFilter,
  now: number,
  entries: readonly { code: string }[],
): FilterQuery {
  const { isQueryLower, maOn, status, chosen } = filter;
  const range = datePreset(now, filter, filter.dateKey);
  return {
    // One that is no longer on offer counts as all.
    chosen: entries.some(({ code }) => code === chosen) ? chosen : undefined,
    ...normalizeDateRange(now, isQueryLower, range),
    isQueryLower,
    maOn,
    status,
  };
}
