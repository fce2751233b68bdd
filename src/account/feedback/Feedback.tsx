/*
 * Lists the feedback threads of a member for a chosen range of days, and leads to reading,
 * deleting and writing them. Feedback asks for the server's time and ties the page's loading state
 * to that request; Threads holds the range and the paged list. A change of range goes through the
 * list's filter into load, which fetches ten threads at a time. Deleting a thread or sending a new
 * one reloads the list, and coming back to the screen refreshes it quietly.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { wallText } from "@/common/logic/dates";
import { dataOf } from "@/common/logic/reply";
import { askConfirm } from "@/common/overlay/Confirm";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { SwipeRow } from "@/common/ui/SwipeRow";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useScreenReturn } from "@/common/ui/useReturn";
import { DayPresetBar, DayRangeBar } from "@/domain/days/DayRangeBar";
import { type DayRange, dayPresets } from "@/domain/days/dayRange";
import { useDayRange } from "@/domain/days/useDayRange";
import { ApifeedbackList, DeleteById, type FeedbackThread } from "@/net/catalogue";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch } from "@/store";
import { getServerTime } from "@/store/app/operations";
import { useTheme } from "@/store/config/theme";
import { tellOutcome } from "./outcome";
import { questionTypeName } from "./questionTypes";

const presets = [dayPresets.today, dayPresets.week, dayPresets.halfMonth, dayPresets.month];

/**
 * Without a range the spread adds nothing, so the request carries no dates at all. With one, both
 * ends are written out as text by wallText. The filter also holds memberAccount, which is not sent
 * from here.
 */
const load = async (page: number, { range }: { range: DayRange | undefined }) =>
  dataOf(
    await ApifeedbackList({
      ...(range && { startDate: wallText(range.start), endDate: wallText(range.end) }),
      page,
      limit: 10,
    }),
  );

/**
 * The thread's own id travels as rootFeedbackId and the other fields go along unchanged, so the
 * detail screen can show the opening message before it has loaded anything. For example, {
 * adminFeedbackId: 7, title: "A" } becomes { title: "A", rootFeedbackId: 7 }.
 */
const openThread = ({ adminFeedbackId, ...thread }: FeedbackThread) =>
  NavigationUtil.navigate("FeedbackDetail", { ...thread, rootFeedbackId: adminFeedbackId });

/** What the member has written to the operator's staff. */
export function Feedback() {
  // The days begin with the server's today, whatever the phone's clock says.
  const clock = usePage({ load: () => dispatch(getServerTime()) });
  // The loading state and the retry belong to the clock request alone; the list in Threads keeps
  // its own.
  return (
    <PageView
      title="意见反馈"
      content="normal"
      pageLoadingState={clock.pageState}
      reloadHandle={clock.retry}
    >
      <Threads />
    </PageView>
  );
}

/**
 * A component of its own, so that its hooks start when PageView mounts it and not together with
 * the clock request in Feedback.
 */
function Threads() {
  const theme = useTheme();
  // One range shared by both bars below and by the list's filter, so a preset and a hand-picked
  // range can't disagree.
  const days = useDayRange();
  const threads = usePagedList({
    // Somebody else may log in while the list stands.
    filter: { range: days.range, memberAccount: useMember().memberAccount },
    load,
    end: "totalCount",
    // The same id that keyExtractor uses below, where it has to be turned into a string.
    keyOf: ({ adminFeedbackId }) => adminFeedbackId,
  });

  // What was sent without an answer may stand there.
  useScreenReturn(threads.refreshQuietly);

  // Asks first, then deletes, then reloads. A cancelled question sends nothing, and a deletion
  // that tellOutcome does not report as done leaves the list as it stands.
  const remove = async ({ adminFeedbackId }: FeedbackThread) => {
    const isMeant = await askConfirm({
      title: "提示",
      text: "此操作将永久删除该反馈, 是否继续?",
      confirmText: "确认",
      cancelText: "取消",
    });
    if (!isMeant) return;
    const texts = { done: "删除成功", refused: "删除失败" };
    if (await tellOutcome(DeleteById({ adminFeedbackId }), texts)) await threads.reload();
  };

  // The form receives threads.reload as a route parameter and calls it after a successful
  // submission, so the list must still be mounted beneath the form for the new thread to show up.
  return (
    <>
      <DayPresetBar days={days} presets={presets} />
      <DayRangeBar days={days} />
      <PagedList
        list={threads}
        keyExtractor={({ adminFeedbackId }) => String(adminFeedbackId)}
        contentContainerStyle={styles.list}
        footerTexts={{ end: "没有更多了" }}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <SwipeRow title="删除" onPress={() => remove(item)}>
              <ThreadRow thread={item} />
            </SwipeRow>
          </View>
        )}
      />
      <TouchableOpacity
        testID="write-feedback"
        activeOpacity={0.8}
        style={[styles.write, { backgroundColor: theme.themeColor }]}
        onPress={() =>
          NavigationUtil.navigate("FeedbackForm", { onFeedbackSuccess: threads.reload })
        }
      >
        <Icon name="create-outline" size={Screen.width(34)} color="#fff" />
        <Text style={styles.writeText}>反馈</Text>
      </TouchableOpacity>
    </>
  );
}

/**
 * The whole row is the button, and it passes on the thread it was drawn from without asking the
 * server again.
 */
const ThreadRow = ({ thread }: { thread: FeedbackThread }) => (
  <TouchableOpacity
    testID="feedback"
    activeOpacity={0.8}
    style={styles.thread}
    onPress={() => openThread(thread)}
  >
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {thread.title}
      </Text>
      <Text style={styles.type}>{questionTypeName(thread.questionType)}</Text>
      <Icon name="jiantou-right" size={Screen.width(26)} color="#b3b3b3" />
    </View>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.content}>
        {thread.content}
      </Text>
      <Text style={styles.time}>{thread.creationTime}</Text>
    </View>
  </TouchableOpacity>
);

/**
 * The card clips its content so that the swipe row keeps the rounded corners. The button's radius
 * of 42 is half its height of 84, which makes its ends round.
 */
const styles = StyleSheet.create({
  // The last row can be scrolled out from under the button.
  list: { paddingTop: Screen.width(24), paddingBottom: Screen.width(140) },
  card: {
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(20),
    borderRadius: Screen.width(12),
    overflow: "hidden",
  },
  thread: { padding: Screen.width(26), rowGap: Screen.width(18), backgroundColor: "#fff" },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  title: { flex: 1, fontSize: Screen.size(30), fontWeight: "600", color: "#333" },
  type: { fontSize: Screen.size(24), color: quietText },
  content: { flex: 1, fontSize: Screen.size(26), color: "#666" },
  time: { fontSize: Screen.size(22), color: quietText },
  write: {
    position: "absolute",
    right: 24,
    bottom: 36,
    height: Screen.width(84),
    paddingHorizontal: Screen.width(32),
    borderRadius: Screen.width(42),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.25)",
  },
  writeText: { fontSize: Screen.size(30), color: "#fff" },
});
