/*
 * Gives the parts of the forum a common frame: a title bar that can load the list anew, and a foot
 * below the rows. Both read the same list state, so the spinner, the sign and the foot's words
 * change together. The section using them draws the rows in between.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import type { FooterState } from "@/common/ui/pagedList";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/** What a section needs of its list. */
interface SectionList {
  /**
   * As used here, 1 is loading and 3 is failed.
   */
  footer: FooterState;
  /**
   * Only their number counts here, so any kind of item will do.
   */
  items: readonly unknown[];
  /**
   * Called from the sign in the title bar, while retry is called from the foot after a failure.
   */
  reload: () => Promise<void>;
  retry: () => Promise<void>;
}

interface ForumSectionProps {
  /**
   * Goes into the test ids: "hall" gives "forum-hall" and "reload-hall".
   */
  name: string;
  title: string;
  /** Of the mark before the title. */
  colour: string;
  /** What a press on the sign beside the title loads anew. */
  list?: SectionList;
  children: ReactNode;
}

/** A part of the forum on a home, under its title. */
export function ForumSection({ name, title, colour, list, children }: ForumSectionProps) {
  const { themeColor } = useTheme();
  // The operator's switch governs the spinner as well as the sign.
  const canReload = isOn(useConfig("forum_config").showHomePlateRefreshBtn);
  // Without a list this is false, and neither spinner nor sign appears.
  const isLoading = list?.footer === 1;
  return (
    <View testID={`forum-${name}`} style={styles.section}>
      <View style={styles.bar}>
        <View style={[styles.mark, { backgroundColor: colour }]} />
        <Text style={styles.title}>{title}</Text>
        {canReload && isLoading ? <ActivityIndicator size="small" color={themeColor} /> : null}
        {canReload && list && !isLoading ? (
          <TouchableOpacity testID={`reload-${name}`} hitSlop={14} onPress={list.reload}>
            <Icon name="shuaxin" size={Screen.width(36)} color={themeColor} />
          </TouchableOpacity>
        ) : null}
      </View>
      {children}
    </View>
  );
}

interface SectionFootProps {
  list: SectionList;
  moreText: string;
  /**
   * Said when the list has no items and has not failed.
   */
  empty: string;
  /** Where all of the list is. */
  more: () => void;
}

/** Below a section's rows: how far they are, or the way to all of them. */
export function SectionFoot({ list, moreText, empty, more }: SectionFootProps) {
  const { themeColor } = useTheme();
  const hasItems = list.items.length > 0;
  // Just for a first load. With rows already there, a reload keeps them and the foot says so in
  // words.
  if (list.footer === 1 && !hasItems) {
    return <ActivityIndicator size="small" color="#999" style={styles.foot} />;
  }
  // No items: a retry after a failure, otherwise the empty text without a press. With items: a
  // note while loading, otherwise the way to the whole list, even after a failed reload.
  const line = (): [text: string, press?: () => void] => {
    if (!hasItems) return list.footer === 3 ? ["加载失败 点击重试", list.retry] : [empty];
    return list.footer === 1 ? ["正在刷新..."] : [moreText, more];
  };
  // Without a press the foot is disabled. Comparing press with more gives the theme colour to the
  // way onward but not to a retry.
  const [text, press] = line();
  return (
    <TouchableOpacity testID="forum-foot" disabled={!press} style={styles.foot} onPress={press}>
      <Text style={[styles.footText, press === more && { color: themeColor }]}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: "#fff" },
  bar: {
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#eee",
  },
  mark: { width: Screen.width(8), height: Screen.width(32), borderRadius: Screen.width(4) },
  title: { flex: 1, color: "#333", fontSize: Screen.size(32), fontWeight: "bold" },
  foot: { height: Screen.width(88), alignItems: "center", justifyContent: "center" },
  footText: { color: quietText, fontSize: Screen.size(28) },
});
