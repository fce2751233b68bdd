/*
 * Lists the member's messages and, while they are edited, puts a bar with bulk actions under them.
 * It holds no state of its own: marks, loading and requests come from the `messages` object that
 * the parent passes in. Whether `checked` is defined decides what a tap on a row does and whether
 * the bar shows.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PagedList } from "@/shell/ui/PagedList";
import { useTheme } from "@/store/config/theme";
import { NoticeListItem } from "./NoticeListItem";
import type { Messages } from "./useMessages";

/** What the operator has written to this member. */
export function MessageList({ messages }: { messages: Messages }) {
  // Outside edit mode `checked` is undefined, and so is the row's own `checked`, which makes the
  // row leave out its circle. A tap then opens the message, and a long press begins editing with
  // that row already marked. `extraData` hands the marks to the list, since they aren't part of
  // its items.
  const { checked, toggle, open, edit } = messages;
  const isEdited = checked !== undefined;
  return (
    <View style={styles.page}>
      <PagedList
        list={messages.list}
        keyExtractor={({ messageId }) => String(messageId)}
        extraData={checked}
        renderItem={({ item }) => (
          <NoticeListItem
            kind="message"
            title={item.messageTitle}
            desc={item.content}
            isRead={same(item.isRead, 1)}
            checked={checked?.includes(item.messageId)}
            onClick={() => (isEdited ? toggle(item.messageId) : open(item))}
            onLongPress={isEdited ? undefined : () => edit([item.messageId])}
          />
        )}
      />
      {isEdited ? <EditBar messages={messages} /> : null}
    </View>
  );
}

function EditBar({ messages }: { messages: Messages }) {
  const theme = useTheme();
  // With two of three loaded messages marked the first button reads "全选" and marks all three;
  // pressed again, as "全不选", it leaves none marked but stays in edit mode.
  const buttons = [
    {
      key: "toggle-all",
      title: messages.isAllChecked ? "全不选" : "全选",
      press: messages.toggleAll,
    },
    { key: "read-checked", title: "标记已读", press: messages.readChecked },
    { key: "delete-checked", title: "删除", press: messages.deleteChecked },
  ];
  return (
    <View style={[styles.bar, { backgroundColor: theme.bg3, borderTopColor: theme.borderColor }]}>
      {buttons.map(({ key, title, press }) => (
        <TouchableOpacity key={key} testID={key} style={styles.button} onPress={press}>
          <Text style={[styles.text, { color: theme.themeColor }]}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: Screen.width(100),
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
  text: { fontSize: Screen.size(30) },
});
