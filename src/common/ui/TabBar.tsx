import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { CountBadge } from "./CountBadge";
import { sharedSize } from "./fittingSize";
import { PlaceholderImage } from "./PlaceholderImage";
import { Screen } from "./Screen";
import { Text } from "./Text";
import { useCentred } from "./useCentred";

export interface TabBarLook {
  /** Design units. */
  height: number;
  background: string;
  color: string;
  selectedColor: string;
  /** The mark under the selected tab; as wide as the tab without a width. */
  mark?: { color: string; height: number; width?: number; rounded?: boolean; bottom?: number };
  /** Each tab stands on a rounded ground of its own. */
  button?: { color: string; selectedColor: string; selectedFrame?: string };
  /** Each tab stands on a ground with a thick upper edge. */
  card?: { color: string; selectedColor: string; edge: string; selectedEdge: string };
  /** Tabs as wide as their titles. Otherwise four of them fill the screen. */
  fitTitles?: boolean;
  /** Design units of a tab, in the place of a quarter of the screen. */
  tabWidth?: number;
  /** A few tabs that fill the bar together. */
  shareBar?: boolean;
}

interface TabBarProps {
  /** `icon` is the address of a picture before the title. */
  tabs: readonly { key: string; title: string; unread?: number; icon?: string }[];
  /** Position of the selected tab. */
  selected: number;
  onSelect: (position: number) => void;
  look: TabBarLook;
}

const titleInset = Screen.width(8);

/** Tabs in a row, which scrolls where they don't fit. */
export function TabBar({ tabs, selected, onSelect, look }: TabBarProps) {
  const { row, item } = useCentred(tabs[selected]?.key);
  const letters = Screen.size(28);
  // Tabs that share the bar don't get wider for long titles.
  const fontSize = look.shareBar
    ? sharedSize(
        tabs.map(({ title }) => title),
        letters,
        Screen.width(750) / tabs.length - 2 * titleInset,
      )
    : letters;
  return (
    <ScrollView
      {...row}
      keyboardShouldPersistTaps="handled"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[look.shareBar && styles.whole, look.button && styles.buttons]}
      style={[styles.bar, { height: Screen.width(look.height), backgroundColor: look.background }]}
    >
      {tabs.map(({ key, title, unread = 0, icon }, position) => (
        <TouchableOpacity
          key={key}
          testID={`page-tab-${key}`}
          style={[
            styles.tab,
            icon !== undefined && styles.withIcon,
            look.shareBar ? styles.sharing : look.fitTitles ? styles.fitting : styles.quarter,
            !look.shareBar && look.tabWidth ? { width: Screen.width(look.tabWidth) } : null,
            look.button && [
              styles.button,
              {
                backgroundColor:
                  position === selected ? look.button.selectedColor : look.button.color,
              },
              look.button.selectedFrame && {
                borderWidth: 1,
                borderColor: position === selected ? look.button.selectedFrame : "transparent",
              },
            ],
            look.card && [
              styles.card,
              position === selected
                ? {
                    backgroundColor: look.card.selectedColor,
                    borderTopColor: look.card.selectedEdge,
                  }
                : { backgroundColor: look.card.color, borderTopColor: look.card.edge },
            ],
          ]}
          onLayout={item(key)}
          onPress={() => onSelect(position)}
        >
          {icon !== undefined && (
            <PlaceholderImage source={icon} resizeMode="contain" style={styles.icon} />
          )}
          <Text
            numberOfLines={1}
            style={[
              styles.title,
              { fontSize, color: position === selected ? look.selectedColor : look.color },
            ]}
          >
            {title}
          </Text>
          <CountBadge count={unread} style={styles.unread} />
          {position === selected && look.mark ? <Mark {...look.mark} /> : null}
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const Mark = ({ color, height, width, rounded, bottom = 0 }: NonNullable<TabBarLook["mark"]>) => (
  <View
    style={[
      styles.mark,
      rounded && styles.rounded,
      {
        // Over the tab's whole width, with what it leaves free at its sides.
        ...(width ? { width: Screen.width(width) } : { left: 0, right: 0 }),
        height: Math.max(1, Screen.width(height)),
        bottom: Screen.width(bottom),
        backgroundColor: color,
      },
    ]}
  />
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  whole: { minWidth: "100%" },
  buttons: { paddingRight: Screen.width(10) },
  tab: { alignItems: "center", justifyContent: "center" },
  withIcon: { flexDirection: "row" },
  icon: { width: Screen.width(36), height: Screen.width(36) },
  quarter: { width: Screen.width(187.5) },
  fitting: { paddingHorizontal: Screen.width(20) },
  sharing: { flex: 1 },
  button: {
    margin: Screen.width(10),
    marginRight: 0,
    borderRadius: Screen.width(30),
  },
  card: {
    borderTopWidth: Screen.width(8),
    borderTopLeftRadius: Screen.width(8),
    borderTopRightRadius: Screen.width(8),
  },
  title: { paddingHorizontal: titleInset },
  unread: { top: Screen.width(12), left: "50%", marginLeft: Screen.width(48) },
  mark: { position: "absolute" },
  rounded: { borderTopLeftRadius: Screen.width(6), borderTopRightRadius: Screen.width(6) },
});
