/*
 * Lists the movements of the savings balance page by page, within a range of days that the two
 * bars above the list share. The chosen range becomes the filter of the paged list, which passes
 * it back to the request along with the page number. Each record is then turned into one line,
 * whose label, sign, colour and state follow from its code and its approval.
 */
import { Format, strToDate } from "@/common/logic/dates";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayPresetBar, DayRangeBar } from "@/domain/days/DayRangeBar";
import { dayPresets, lastDays } from "@/domain/days/dayRange";
import { useDayRange } from "@/domain/days/useDayRange";
import { ApigetYebRecordList, type YebRecord as MoneyMoved } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { gained, green, RecordLine, RecordState, red } from "./RecordLine";
import { daysSent } from "./recordDays";

/** What the codes of movements mean, and whether they add to savings. */
const kinds: Record<string, { label: string; adds?: boolean; done?: string }> = {
  10: { label: "余额转入", adds: true },
  20: { label: "转出到余额" },
  21: { label: "转出到余额[审批失败退回]", adds: true },
  30: { label: "收益", adds: true, done: "发放成功" },
  40: { label: "冻结" },
};

/**
 * Object.values keeps the order of the keys, so halfMonth comes last unless dayPresets already has
 * that key; then it replaces that entry in its place.
 */
const presets = Object.values({
  ...dayPresets,
  halfMonth: { label: "半月", range: (now: number) => lastDays(now, 16) },
});

/** Every movement of the savings balance, newest first. */
export function YebRecord() {
  const days = useDayRange("all");
  // Without a range daysSent gives an empty object, so the request carries no dates at all.
  const records = usePagedList({
    filter: daysSent(days.range),
    load: async (page, filter) => dataOf(await ApigetYebRecordList({ ...filter, page })),
  });
  useAppReturn(records.refreshQuietly);
  return (
    <PageView title="资金明细" content="normal">
      <DayPresetBar days={days} presets={presets} />
      <DayRangeBar days={days} />
      <PagedList
        testID="savings-records"
        list={records}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <Movement record={item} />}
      />
    </PageView>
  );
}

function Movement({ record }: { record: MoneyMoved }) {
  const { changeType, changeMoney, newBalance = "" } = record;
  // An unknown code falls back to an empty label, which leaves adds false and done at "成功": the
  // line is still drawn, green and without the mark of a gain.
  const { label, adds = false, done = "成功" } = kinds[changeType] ?? { label: "" };
  // Income is dated by the day it belongs to, without a time, and gets an extra row of details.
  const isIncome = Number(changeType) === 30;
  // Number lets both 1 and "1" pass; a missing value gives NaN and reads "待发放".
  const isDone = Number(record.isApproveSuc) === 1;
  const time = isIncome
    ? Format(strToDate(record.incomeOwnDate), "yyyy-MM-dd")
    : Format(strToDate(record.creationTime), "yyyy-MM-dd hh:mm");
  return (
    <RecordLine
      icon="receipt-outline"
      title={label}
      amount={adds ? gained(changeMoney) : String(changeMoney)}
      amountColor={adds ? red : green}
      side={<RecordState text={isDone ? done : "待发放"} color={isDone ? "#333" : green} />}
      details={[
        ...(isIncome
          ? [
              [
                `万分收益:￥${record.yearRate ?? ""}`,
                `打码倍数: ${record.incomeWithdrawDamaMultiple ?? ""}`,
              ] as const,
            ]
          : []),
        [time, String(newBalance)],
      ]}
    />
  );
}
