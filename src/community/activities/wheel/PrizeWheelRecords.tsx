/*
 * Shows a member's wheel draws as a paged list of cards, or a login prompt to a guest. The chosen
 * state's query, the page, the time range and an optional activityId are merged into one request,
 * whose reply is unwrapped by dataOf and drawn by DrawCard. Login status decides both the header
 * and the body, so a guest gets a plain title and no record request is made from here.
 */
import { Format } from "@/common/logic/dates";
import { isOn, same } from "@/common/logic/isOn";
import { EmptyText } from "@/common/ui/EmptyText";
import { useActivityColours } from "@/domain/activities/activityColours";
import { activityTime } from "@/domain/activities/activityTimes";
import {
  ApiprizeWheelGetRecordList,
  type Num,
  type PrizeRecord,
  type PrizeRecordQuery,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { HeaderSegments, HeaderTitle } from "../HeaderSegments";
import { RecordCard, RecordLine, recordColours, StatusRecords } from "../StatusRecords";

/**
 * Each query is spread into the request as it stands. The empty one sends no isRewardSent, while
 * page 2 of the second state sends isRewardSent 1, page 2 and limit 10.
 */
const states: { title: string; query: PrizeRecordQuery }[] = [
  { title: "全部", query: {} },
  { title: "已发放", query: { isRewardSent: 1 } },
  { title: "未发放", query: { isRewardSent: 0 } },
];

const forMembers = "请登录后操作";

/**
 * Runs only for position 0 of the header segments; position 1 is this screen, so pressing it does
 * nothing.
 */
const openWheels = () => NavigationUtil.goPage("PrizeWheel", { back: true });

/** The member's draws, of one wheel or of all. */
export function PrizeWheelRecords({ route: { params } }: ScreenProps<"PrizeWheelRecords">) {
  const colours = useActivityColours();
  const isLoggedIn = useIsLoggedIn();
  // May be undefined, as params are optional. The key is then left out of the request altogether
  // rather than sent with an undefined value.
  const activityId = params?.activityId;
  return (
    <PageView
      content="normal"
      appBackgroundColor={colours.appBg}
      headerBgColor={colours.headerBg}
      left={params?.back ? undefined : null}
      center={
        isLoggedIn ? (
          <HeaderSegments
            titles={["抽奖中心", "抽奖记录"]}
            selected={1}
            onSelect={(position) => position === 0 && openWheels()}
          />
        ) : (
          <HeaderTitle title="抽奖记录" />
        )
      }
    >
      {isLoggedIn ? (
        <StatusRecords
          states={states}
          about={activityId}
          empty="暂无抽奖记录"
          load={async (page, query, { start, end }) =>
            dataOf(
              await ApiprizeWheelGetRecordList({
                ...{ ...query, page, limit: 10, startTime: start, endTime: end },
                ...(activityId === undefined ? {} : { activityId }),
              }),
            )
          }
          renderRecord={(record) => <DrawCard record={record} />}
        />
      ) : (
        <EmptyText>{forMembers}</EmptyText>
      )}
    </PageView>
  );
}

const time = (given: Num | undefined) =>
  Format(new Date(activityTime(given)), "yyyy-MM-dd hh:mm:ss");

/**
 * The lines depend on the outcome: a lost draw has no sending lines. A won prize shows its sending
 * time once sent, or its expiry time while unsent, and either line is dropped when its time is
 * missing or zero. A nameless prize reads as a consolation when isDraw is 2, and as unknown
 * otherwise.
 */
function DrawCard({ record }: { record: PrizeRecord }) {
  const { activityName, prizeName, winningTime, rewardSentTime, expiryTime } = record;
  const isWon = isOn(record.isDraw);
  const isSent = isOn(record.isRewardSent);
  const { good, bad } = recordColours;
  return (
    <RecordCard>
      <RecordLine
        isHead
        label="中奖状态"
        value={isWon ? "已中奖" : "未中奖"}
        color={isWon ? good : bad}
      />
      <RecordLine label="活动名称" value={activityName || "抽奖活动"} />
      <RecordLine
        label="奖品名称"
        value={prizeName || (same(record.isDraw, 2) ? "谢谢惠顾" : "未知奖品")}
      />
      <RecordLine label={isWon ? "中奖时间" : "抽奖时间"} value={time(winningTime)} />
      {isWon ? (
        <RecordLine
          label="是否发放"
          value={isSent ? "已发放" : "未发放"}
          color={isSent ? good : bad}
        />
      ) : null}
      {isWon && isSent && rewardSentTime ? (
        <RecordLine label="发放时间" value={time(rewardSentTime)} />
      ) : null}
      {isWon && !isSent && expiryTime ? (
        <RecordLine label="有效时间" value={time(expiryTime)} note="请在此时间前兑换,过期失效" />
      ) : null}
    </RecordCard>
  );
}
