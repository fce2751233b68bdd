/*
 * Draws one row for both lists of the message centre: a mark for the kind, a title, and a line of
 * plain text taken from the HTML. The optional properties decide what else appears, so the notice
 * list passes neither `isRead` nor `checked` and gets a row without dot or circle. The row keeps
 * no state; taps go back to the list.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { NoticeMark } from "./NoticeMark";
import { summaryOf } from "./summary";

interface NoticeListItemProps {
  kind: "notice" | "message";
  title?: string;
  /** HTML; its words stand under the title. */
  desc?: string;
  /**
   * Counts as true when left out, so only an explicit false gives the dot and the bold title.
   */
  isRead?: boolean;
  /** In edit mode, whether the row is marked. */
  checked?: boolean;
  onClick: () => void;
  onLongPress?: () => void;
}

/** A row of the message centre. */
export function NoticeListItem({
  kind,
  title,
  desc,
  isRead = true,
  checked,
  onClick,
  onLongPress,
}: NoticeListItemProps) {
  const theme = useTheme();
  // The body `<p>甲</p><p>乙</p>` becomes "甲 乙"; one with only pictures becomes an empty string, and
  // the second line is dropped.
  const summary = summaryOf(desc);
  // Built once and placed in one of two spots: at the end of the summary line or, without a
  // summary, beside the title.
  const dot = isRead ? null : <View testID="unread-dot" style={styles.dot} />;
  return (
    <TouchableOpacity
      testID={`${kind}-row`}
      activeOpacity={0.7}
      style={[styles.row, { backgroundColor: theme.bg3 }]}
      onPress={onClick}
      onLongPress={onLongPress}
    >
      {checked === undefined ? null : (
        <View
          testID={checked ? "checked" : "unchecked"}
          style={[styles.check, checked && styles.checked]}
        >
          {checked ? <Icon name="U+E659" size={Screen.width(28)} color="#fff" /> : null}
        </View>
      )}
      <NoticeMark kind={kind} />
      <View style={[styles.texts, { borderBottomColor: theme.borderColor }]}>
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            style={[styles.title, { color: theme.text333 }, !isRead && styles.unread]}
          >
            {title}
          </Text>
          {summary ? null : dot}
        </View>
        {summary ? (
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.summary, { color: theme.text757575 }]}>
              {summary}
            </Text>
            {dot}
          </View>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The title only shrinks, so a dot beside it follows the words directly, while the summary fills
 * its line and pushes the dot to the right edge. The radii are half the widths, which makes the
 * circle and the dot round.
 */
const styles = StyleSheet.create({
  row: {
    height: Screen.width(160),
    paddingLeft: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
  },
  check: {
    width: Screen.width(42),
    height: Screen.width(42),
    marginRight: Screen.width(24),
    borderRadius: Screen.width(21),
    borderWidth: 1,
    borderColor: "#f33",
    alignItems: "center",
    justifyContent: "center",
  },
  checked: { backgroundColor: "#f33" },
  texts: {
    flex: 1,
    height: "100%",
    marginLeft: Screen.width(24),
    paddingRight: Screen.width(24),
    justifyContent: "center",
    rowGap: Screen.width(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  title: { flexShrink: 1, fontSize: Screen.size(30) },
  unread: { fontWeight: "600" },
  summary: { flex: 1, fontSize: Screen.size(26) },
  dot: {
    width: Screen.width(18),
    height: Screen.width(18),
    borderRadius: Screen.width(9),
    backgroundColor: "#f33",
  },
});
