import { Format, getSomeDay } from "@/common/logic/dates";

const weekdays = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"];

/** The day so many days after `now`, with its weekday: "12-26 星期五", or "12-26(星期五)". */
export function dayOfIncome(now: number, days: number, form?: "brackets"): string {
  const day = getSomeDay(now, days);
  const weekday = weekdays[day.getDay()];
  return `${Format(day, "MM-dd")}${form ? `(${weekday})` : ` ${weekday}`}`;
}
