/*
 * Lists the member's applications for activities as cards, narrowed by status and by a span of
 * dates. `StatusRecords` gets the choices of status, a loader and a card renderer; the loader
 * turns the span into wall-clock texts and asks for ten records a page.
 */
import { wallText } from "@/common/logic/dates";
import { ApiActiveCenterApplyList, type Application } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useMember } from "@/shell/member";
import { RecordCard, RecordLine, recordColours, StatusRecords } from "../StatusRecords";

/**
 * Statuses 10 and 12 are one choice here and share one text in `marks`, so a status added to one
 * table belongs in the other too.
 */
const states = [
  { title: "全部", query: [] },
  { title: "申请中", query: [10, 12] },
  { title: "已通过", query: [30] },
  { title: "未通过", query: [20] },
];

/**
 * Looked up by `application.status`; a status that is not listed yields no mark.
 */
const marks: Record<string, { text: string; color: string }> = {
  10: { text: "申请中", color: recordColours.open },
  12: { text: "申请中", color: recordColours.open },
  20: { text: "未通过", color: recordColours.bad },
  30: { text: "已通过", color: recordColours.good },
};

/** What the member has applied for, and what became of it. */
export function ApplicationRecords() {
  const { memberAccount: ma } = useMember();
  return (
    <StatusRecords
      states={states}
      empty="没有更多的数据了"
      load={async (page, status, { start, end }) =>
        dataOf(
          await ApiActiveCenterApplyList({
            ...{ status, page, limit: 10, ma },
            ...{ startDate: wallText(start), endDate: wallText(end) },
          }),
        )
      }
      renderRecord={(application) => <ApplicationCard application={application} />}
    />
  );
}

function ApplicationCard({ application }: { application: Application }) {
  // Anything that `Number` turns into 0 is shown as a grey dash: 0, "0", "0.00", an empty text and
  // null. Undefined gives NaN instead and needs its own check. Ordinary text gives NaN as well and
  // is shown as it is.
  const lines: [label: string, value: Application[keyof Application]][] = [
    ["活动类型:", application.activityGroupName],
    ["赠送金额:", application.approvalGiveMoney],
    ["申请内容:", application.applyContent],
    ["申请时间:", application.applyTime],
    ["审批内容:", application.approvalContent],
    ["审批时间:", application.approvalTime],
  ];
  return (
    <RecordCard>
      <RecordLine
        isHead
        label="活动标题:"
        value={application.activityTitle}
        mark={marks[application.status]}
      />
      {lines.map(([label, value]) => (
        <RecordLine
          key={label}
          label={label}
          value={Number(value) === 0 || value === undefined ? "-" : value}
          color={Number(value) === 0 || value === undefined ? "#999" : undefined}
        />
      ))}
    </RecordCard>
  );
}
