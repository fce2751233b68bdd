/*
 * Shows the notices as a column of titles that unfold in place. The only state is the index of the
 * open row, so opening one folds the other, and no more than one web view exists at a time. A body
 * is mounted when its row opens and removed when it folds.
 */
import { useState } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Notice } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { NoticeBody } from "../NoticeBody";
import { showsTimes } from "../noticeRules";

/** Titles under each other, of which one is open. */
export function AccordionNotices({
  notices,
  close,
}: {
  /**
   * A notice without a title draws nothing but keeps its index, so the open index refers to this
   * array as it stands.
   */
  notices: readonly Notice[];
  /**
   * Passed on to the body, which calls it when its page leads to a route of the app.
   */
  close: () => void;
}) {
  const { headerBgColor } = useTheme();
  // The time below an open notice is left out only when this setting equals 0.
  const { showNoticePopupCreatTime } = useConfig("notice_config");
  // Starts with the first row open; undefined means that all are folded. From 0, pressing row 2
  // gives 2, and pressing it again gives undefined. The list gets this value as extraData, since
  // its data stays the same and the rows would otherwise not redraw.
  const [open, setOpen] = useState<number | undefined>(0);
  return (
    <FlatList
      data={notices}
      extraData={open}
      keyExtractor={(notice, place) => String(notice.id ?? place)}
      initialNumToRender={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) =>
        item.noticeTitle ? (
          <View>
            <TouchableOpacity
              testID="notice-title"
              style={styles.row}
              onPress={() => setOpen(index === open ? undefined : index)}
            >
              <View style={[styles.bullet, { backgroundColor: headerBgColor || "#4A90E2" }]} />
              <Text numberOfLines={index === open ? undefined : 2} style={styles.title}>
                {item.noticeTitle}
              </Text>
            </TouchableOpacity>
            {index === open ? (
              <View testID="notice" style={styles.body}>
                <NoticeBody notice={item} close={close} width={Screen.width(650)} />
                {showsTimes(showNoticePopupCreatTime) ? (
                  <Text style={styles.time}>{item.creationTime}</Text>
                ) : null}
              </View>
            ) : null}
          </View>
        ) : null
      }
    />
  );
}

/**
 * Shared by the row and the body, so an open notice has one line under its title and another under
 * its text.
 */
const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: "#e6e6e6" };

/**
 * The side padding of the body belongs with the width given to the web view: a box of 700 less 2 ×
 * 25 leaves 650. Change them together.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: Screen.width(15) },
  row: {
    ...line,
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    paddingVertical: Screen.width(30),
    paddingHorizontal: Screen.width(25),
  },
  bullet: { width: Screen.width(20), height: Screen.width(20), borderRadius: Screen.width(10) },
  title: {
    flex: 1,
    color: "#333",
    fontSize: Screen.size(30),
    lineHeight: Screen.size(38),
    fontWeight: "bold",
  },
  body: { ...line, paddingTop: Screen.width(20), paddingHorizontal: Screen.width(25) },
  time: {
    paddingBottom: Screen.width(20),
    color: "#999",
    fontSize: Screen.size(22),
    textAlign: "right",
  },
});
