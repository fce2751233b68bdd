/*
 * Lists transfers between the wallet and the game platforms, filtered by state. The chosen tab is
 * translated through a table into the statuses to ask for, and a change of tab changes the filter.
 * A press hands the whole record to the detail screen, which therefore needs no request.
 */
import { useState } from "react";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { transRecordStatus } from "@/domain/money/labels";
import { ApiqueryPage } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { RecordList } from "../RecordList";
import { MoneyRow } from "./MoneyRow";
import { StatusTabs } from "./StatusTabs";
import { transferTitle } from "./transferTitle";

/**
 * The values are keys of the table below, not statuses as sent. They also differ from those of the
 * deposit list, where "失败" is 4.
 */
const states = [
  { label: "全部", value: 0 },
  { label: "已完成", value: 3 },
  { label: "失败", value: 2 },
];

/** What a tab asks for. Transfers that the platform's checks have refused count as failed. */
const sent: Partial<Record<number, number | number[]>> = { 3: 3, 2: [2, 5] };

/** Transfers between the wallet and the game platforms. */
export function TransferRecord() {
  // Tab 2 asks for [2, 5] and tab 3 for 3. Tab 0 has no entry in the table, so its status is
  // undefined and all transfers are meant.
  const [status, setStatus] = useState(0);
  const transfers = usePagedList({
    filter: { status: sent[status] },
    load: async (page, filter) => dataOf(await ApiqueryPage({ ...filter, page, limit: 50 })),
    end: "totalCount",
    // One without a number of its own may be any transfer.
    keyOf: ({ orderNo }) => (["", "-", "0"].includes(orderNo) ? undefined : orderNo),
  });
  useAppReturn(transfers.refreshQuietly);
  return (
    <PageView title="转账记录" content="normal">
      <StatusTabs
        states={states}
        chosen={status}
        onChoose={(chosen) => {
          // Choosing the same tab leaves state and filter unchanged, so the reload has to be asked
          // for here.
          if (chosen === status) transfers.reload();
          setStatus(chosen);
        }}
      />
      <RecordList
        list={transfers}
        keyExtractor={({ orderNo }, place) => `${orderNo}/${place}`}
        renderItem={({ item }) => (
          <MoneyRow
            title={transferTitle(item)}
            state={`(${transRecordStatus(item.status)})`}
            amount={item.amount}
            time={item.creationTime}
            timeColor="#b3b3b3"
            onPress={() => NavigationUtil.goPage("transferRecordDetail", { record: item })}
          />
        )}
      />
    </PageView>
  );
}
