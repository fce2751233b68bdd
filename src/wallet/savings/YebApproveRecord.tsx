/*
 * Lists savings transfers with their approval state, filtered by type, state and days. Two tables
 * of labels are loaded first and serve twice: as the options of the menus and to turn the codes in
 * each record into words. A choice in a menu or in the day bar changes the filter of the paged
 * list, which carries it to the request.
 */
import { useState } from "react";
import { Format, strToDate } from "@/common/logic/dates";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayRangeBar } from "@/domain/days/DayRangeBar";
import { useDayRange } from "@/domain/days/useDayRange";
import { ApigetApproveStatus, ApigetChangeTypes, ApiyebCarQueryPage } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { DropMenu } from "./DropMenu";
import { green, RecordLine, RecordState, red } from "./RecordLine";
import { daysSent } from "./recordDays";

/**
 * From a code to the words shown for it.
 */
type Labels = Record<string, string>;

/**
 * The two requests run side by side, and if either fails the whole load fails, so the page offers
 * its retry for both. A reply without data gives an empty table.
 */
async function loadLabels(): Promise<{ types: Labels; states: Labels }> {
  const [types, states] = await Promise.all([ApigetChangeTypes(), ApigetApproveStatus()]);
  return { types: dataOf(types) ?? {}, states: dataOf(states) ?? {} };
}

/** Movements that nobody has to approve: returns, income and freezing. */
const neverApproved = new Set(["21", "30", "40"]);

/**
 * Without labels only the entry for no restriction is left. Codes that are whole numbers come out
 * in ascending order, however the reply had them: 20 before 10 becomes "", 10, 20.
 */
const optionsOf = (labels: Labels = {}) => [
  { label: "不限", code: "" },
  ...Object.entries(labels).map(([code, label]) => ({ label, code })),
];

/**
 * A state without an entry gives undefined, and RecordState then falls back to its own dark grey.
 */
const stateColors: Record<string, string> = { 10: green, 20: red };

/** Transfers into and out of savings that the site approves or refuses. */
export function YebApproveRecord() {
  const days = useDayRange("all");
  // The turn goes up by one with each choice, so tapping the option already in force still changes
  // the filter: status "10" at turn 3 becomes "10" at turn 4. It is not sent.
  const [chosen, setChosen] = useState({ changeType: "", status: "", turn: 0 });
  const labels = usePage({ load: loadLabels });
  const records = usePagedList({
    // What is chosen again loads anew.
    filter: { chosen, dates: daysSent(days.range), chosenAt: days.now },
    // An empty code is falsy and spreads to nothing, so its field is left out of the request. With
    // no type and status "10", the request holds the dates, the status and the page.
    load: async (page, { chosen: { changeType, status }, dates }) =>
      dataOf(
        await ApiyebCarQueryPage({
          ...dates,
          ...(changeType && { changeType }),
          ...(status && { status }),
          page,
        }),
      ),
    keyOf: ({ recordId }) => recordId,
  });
  useAppReturn(records.refreshQuietly);
  const { types, states } = labels.data ?? {};
  // The types without approval are taken out of the menu only. Rows look their title up in the
  // full table, so such a record would still be named.
  const menus = [
    {
      key: "changeType",
      label: "审批类型",
      options: optionsOf(types).filter(({ code }) => !neverApproved.has(code)),
      chosen: chosen.changeType,
    },
    { key: "status", label: "审批状态", options: optionsOf(states), chosen: chosen.status },
  ];

  // Only the labels hold back the page as a whole, since the records have their own loading in the
  // list.
  return (
    <PageView
      title="审批记录"
      content="normal"
      pageLoadingState={labels.pageState}
      reloadHandle={labels.retry}
    >
      <DropMenu
        menus={menus}
        onChoose={(key, code) => setChosen({ ...chosen, [key]: code, turn: chosen.turn + 1 })}
      />
      <DayRangeBar days={days} />
      <PagedList
        testID="approvals"
        list={records}
        keyExtractor={({ recordId }, place) => String(recordId ?? place)}
        renderItem={({ item }) => (
          <RecordLine
            icon="document-text-outline"
            title={types?.[item.changeType] ?? ""}
            amount={`${item.changeMoney}元`}
            side={
              <RecordState text={states?.[item.status] ?? ""} color={stateColors[item.status]} />
            }
            details={[
              [
                Format(strToDate(item.creationTime), "yyyy-MM-dd hh:mm"),
                `单号:${item.recordId ?? ""}`,
              ],
            ]}
          />
        )}
      />
    </PageView>
  );
}
