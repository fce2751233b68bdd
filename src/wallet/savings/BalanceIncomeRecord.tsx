/*
 * Lists income records for a chosen range of days, loaded page by page. Both day bars work on the
 * same days object, and its sent value is the filter of the list, so a choice in either bar
 * reaches the request by that one way. Each record becomes a RecordLine with its amount in red.
 */
import { Format, strToDate } from "@/common/logic/dates";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayPresetBar, DayRangeBar } from "@/domain/days/DayRangeBar";
import { useDayRange } from "@/domain/days/useDayRange";
import { ApigetbalanceincomerecordQueryPage } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { gained, RecordLine, red } from "./RecordLine";

/** What the balance has earned, day by day. */
export function BalanceIncomeRecord() {
  const days = useDayRange("all");
  const records = usePagedList({
    filter: days.sent,
    // The filter is spread first, so page and limit win should it ever hold fields of the same
    // names. With 20 records to a page, page 3 is asked for with limit 20 as well.
    load: async (page, filter) =>
      dataOf(await ApigetbalanceincomerecordQueryPage({ ...filter, page, limit: 20 })),
    end: "totalCount",
  });
  useAppReturn(records.refreshQuietly);
  return (
    <PageView title="收益账单" content="normal">
      <DayPresetBar days={days} />
      <DayRangeBar days={days} />
      <PagedList
        testID="income-records"
        list={records}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => (
          <RecordLine
            icon="trending-up"
            badgeColor={red}
            title="余额生金-收益"
            amount={gained(item.incomeAmount)}
            amountColor={red}
            details={[
              [`产生收益余额:¥${item.balance}`, `收益利率(‱):${item.incomeScale}`],
              [Format(strToDate(item.ownDate), "yyyy-MM-dd"), `当日打码量:${item.betAmount ?? ""}`],
            ]}
          />
        )}
      />
    </PageView>
  );
}
