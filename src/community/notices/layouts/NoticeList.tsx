/*
 * Shows the titles as cards and reports the index of the one pressed. It keeps no state: the popup
 * stores the index and puts the notice in place of this list. A card shows either the day before
 * the title or, if the configuration allows, the full time below it.
 */
import { FlatList, StyleSheet, TouchableOpacity } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Notice } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { showsTimes } from "../noticeRules";

interface NoticeListProps {
  /**
   * A notice without an id is keyed by its place, which holds as long as the order stays the same.
   */
  notices: readonly Notice[];
  /**
   * The index refers to the array passed in, and the popup looks the notice up by it. Filtering or
   * sorting in here would open the wrong one.
   */
  choose: (place: number) => void;
  /** Each title stands behind its day; else when it was written stands below. */
  withDates: boolean;
}

/** The titles, to choose one from. */
export function NoticeList({ notices, choose, withDates }: NoticeListProps) {
  const { showNoticePopupCreatTime } = useConfig("notice_config");
  // Day and time never appear together: with dates the setting isn't even consulted. Without
  // dates, a setting of 0 leaves the title alone.
  const withTime = !withDates && showsTimes(showNoticePopupCreatTime);
  return (
    <FlatList
      data={notices}
      keyExtractor={(notice, place) => String(notice.id ?? place)}
      contentContainerStyle={styles.list}
      renderItem={({ item: { noticeTitle, creationTime }, index }) => (
        <TouchableOpacity
          testID="notice-title"
          style={[styles.row, withDates && styles.inLine]}
          onPress={() => choose(index)}
        >
          {withDates ? (
            <Text style={styles.day}>{Format(strToDate(creationTime), "MM月dd日")}</Text>
          ) : null}
          <Text numberOfLines={2} style={styles.title}>
            {noticeTitle}
          </Text>
          {withTime ? <Text style={styles.time}>{creationTime}</Text> : null}
        </TouchableOpacity>
      )}
    />
  );
}

/**
 * The day keeps its full width in the row form, while the title shrinks and wraps beside it.
 */
const styles = StyleSheet.create({
  list: { padding: Screen.width(20), rowGap: Screen.width(16) },
  row: {
    padding: Screen.width(30),
    rowGap: Screen.width(10),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    boxShadow: "0 1px 5px rgba(0,0,0,0.12)",
  },
  inLine: { flexDirection: "row", columnGap: Screen.width(24) },
  day: { flexShrink: 0, color: quietText, fontSize: Screen.size(28) },
  title: { flexShrink: 1, color: "#3f3f3f", fontSize: Screen.size(28), fontWeight: "bold" },
  time: { color: "#999", fontSize: Screen.size(24) },
});
