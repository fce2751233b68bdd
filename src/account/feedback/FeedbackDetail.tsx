/*
 * Shows one feedback thread: the opening message from the route's parameters, then the entries
 * loaded by rootFeedbackId. The first card can therefore stand before the request has answered,
 * and the second appears once there are entries. The last entry carries the button that opens
 * FollowUp, which reloads the thread after a reply has been accepted.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { dataOf } from "@/common/logic/reply";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useFreshPage } from "@/common/ui/usePage";
import { ApifeedbackList } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useTheme } from "@/store/config/theme";
import { FollowUp } from "./FollowUp";
import { questionTypeName } from "./questionTypes";

/**
 * Taken from the route's parameters, so the loader and the navigation call can't drift apart in
 * the type of the id.
 */
type RootId = NonNullable<ScreenProps<"FeedbackDetail">["route"]["params"]>["rootFeedbackId"];

/**
 * Asks for one page of up to 100 entries and does not page further. A reply without data or
 * without a list becomes an empty list.
 */
const loadThread = async (rootFeedbackId: RootId) =>
  dataOf(await ApifeedbackList({ rootFeedbackId, limit: 100, page: 1 }))?.list ?? [];

/** What the member wrote, and all that followed. */
export function FeedbackDetail({ route }: ScreenProps<"FeedbackDetail">) {
  // The screen may be opened without parameters. Every field is then undefined, nothing is loaded
  // and FollowUp is not rendered.
  const { title, content, creationTime, questionType, rootFeedbackId } = route.params ?? {};
  const { buttonColor, buttonFrontColor } = useTheme();
  // Only steers the visibility of FollowUp. The component stays mounted while hidden, which is
  // what keeps a half-written reply between two openings.
  const [follows, setFollows] = useState(false);
  // The id is the question passed to loadThread, and enabled holds the request back while there is
  // none.
  const thread = useFreshPage({
    question: rootFeedbackId,
    load: loadThread,
    enabled: rootFeedbackId !== undefined,
  });
  // Empty until data arrives, which also keeps the second card from being drawn as a bare box.
  const entries = thread.data ?? [];
  // Without a type name an empty View takes its place in the foot below, because space-between
  // would otherwise move the lone time to the left.
  const type = questionTypeName(questionType);
  return (
    <PageView title="反馈详情">
      <View style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.divider} />
        <Text style={styles.content}>{content}</Text>
        <View style={styles.foot}>
          {type ? <Text style={styles.type}>{type}</Text> : <View />}
          <Text style={styles.time}>{creationTime}</Text>
        </View>
      </View>
      {entries.length > 0 ? (
        <View style={styles.card} testID="thread">
          {entries.map((entry, place) => {
            // Type 2 marks an entry of the staff; any other type is labelled as the member's own
            // and keeps the grey of the writer style.
            const isStaff = entry.feedbackType === 2;
            // Decides two things: the last entry has no line beneath it, and it alone has the
            // reply button. With three entries that is place 2.
            const isLast = place === entries.length - 1;
            return (
              <View
                key={entry.adminFeedbackId}
                style={[styles.entry, !isLast && styles.underlined]}
              >
                <Text style={[styles.writer, isStaff && { backgroundColor: buttonColor }]}>
                  {isStaff ? "客服回复" : "我的反馈"}
                </Text>
                <Text style={styles.content}>{entry.content}</Text>
                <View style={styles.foot}>
                  <Text style={styles.time}>{entry.creationTime}</Text>
                  {isLast ? (
                    <TouchableOpacity
                      testID="follow-up"
                      style={[styles.button, { backgroundColor: buttonColor }]}
                      onPress={() => setFollows(true)}
                    >
                      <Text style={[styles.buttonText, { color: buttonFrontColor }]}>反馈</Text>
                    </TouchableOpacity>
                  ) : null}
                </View>
              </View>
            );
          })}
        </View>
      ) : null}
      {rootFeedbackId === undefined ? null : (
        <FollowUp
          rootFeedbackId={rootFeedbackId}
          visible={follows}
          close={() => setFollows(false)}
          onSent={thread.reload}
        />
      )}
    </PageView>
  );
}

/**
 * The foot's minimum height gives entries without the button the same room as the last one. The
 * writer's label sets alignSelf so that its background hugs the words and doesn't fill the card's
 * width.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(24),
    paddingHorizontal: Screen.width(28),
    paddingVertical: Screen.width(24),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  title: {
    fontSize: Screen.size(34),
    lineHeight: Screen.size(48),
    fontWeight: "600",
    color: "#333",
  },
  divider: { height: 1, marginVertical: Screen.width(20), backgroundColor: "#eee" },
  content: { fontSize: Screen.size(28), lineHeight: Screen.size(44), color: "#444" },
  foot: {
    minHeight: Screen.width(56),
    marginTop: Screen.width(16),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  type: {
    paddingHorizontal: Screen.width(16),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(8),
    overflow: "hidden",
    backgroundColor: "#f0f0f0",
    fontSize: Screen.size(22),
    color: "#666",
  },
  time: { fontSize: Screen.size(22), color: quietText },
  entry: { paddingVertical: Screen.width(20) },
  underlined: { borderBottomWidth: 1, borderBottomColor: "#eee" },
  writer: {
    alignSelf: "flex-start",
    marginBottom: Screen.width(16),
    paddingHorizontal: Screen.width(14),
    paddingVertical: Screen.width(7),
    borderRadius: Screen.width(6),
    overflow: "hidden",
    backgroundColor: "#9aa4b2",
    fontSize: Screen.size(22),
    color: "#fff",
  },
  button: {
    paddingHorizontal: Screen.width(36),
    paddingVertical: Screen.width(12),
    borderRadius: Screen.width(30),
  },
  buttonText: { fontSize: Screen.size(26) },
});
