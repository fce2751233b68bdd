/*
 * Drops a menu of help entries from the top right of a bet screen. `useHelpEntries` decides what
 * is in it from the core, the kind of play and the way to the road maps; the menu draws an item
 * for each entry and runs its `open` on a press. The item is exported and knows nothing of the
 * menu, so it can be used with another size or style.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { same } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryMenuEntry } from "@/store/config/types";
import type { BetCore } from "../core/useBetCore";
import type { BetType } from "../frame/playKinds";
import { useHelpEntries } from "./useHelpEntries";

interface HelpMenuProps {
  core: BetCore;
  visible: boolean;
  close: () => void;
  /** Of the play in view. */
  betType: BetType;
  /**
   * Passed on to the entries; the menu never calls it itself.
   */
  showRoadMap: () => void;
}

/** What helps with betting, dropped down from the button at the top right. */
export function HelpMenu({ core, visible, close, betType, showRoadMap }: HelpMenuProps) {
  // Worked out on every render, also while the menu is hidden, since hooks can't be called
  // conditionally.
  const entries = useHelpEntries(core, betType, showRoadMap);
  const { top } = useSafeAreaInsets();
  // Entries are keyed by their label, so two with the same label must not meet in one menu. The
  // one of type "guide" goes without a bottom line.
  return (
    <PopView
      visible={visible}
      testID="help-menu"
      overlayOpacity={0.3}
      KeyboardViewStyles={[styles.place, { paddingTop: top + Screen.height(84) }]}
      onTouchOutside={close}
    >
      <View style={styles.tip} />
      <View style={styles.panel}>
        {entries.map((entry) => (
          <LotteryHelpItem
            key={entry.label}
            entry={entry}
            style={same(entry.type, "guide") && styles.last}
            iconColor={core.look.accent}
            onPress={() => {
              // Closing comes first: where the entry opens the road maps, both calls write the
              // same popup state, and the later one leaves the road maps open.
              close();
              entry.open();
            }}
          />
        ))}
      </View>
    </PopView>
  );
}

/**
 * `style` follows the item's own style and can override it; a plain `false` adds nothing. The icon
 * size is in design units and is scaled to the screen here, so callers pass it unscaled.
 */
export const LotteryHelpItem = ({
  entry,
  onPress,
  style,
  iconColor,
  iconSize = 36,
}: {
  entry: Pick<LotteryMenuEntry, "icon" | "label" | "type">;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconColor: string;
  iconSize?: number;
}) => (
  <TouchableOpacity testID={`help-${entry.type}`} style={[styles.item, style]} onPress={onPress}>
    <View style={styles.icon}>
      <Icon name={entry.icon} size={Screen.width(iconSize)} color={iconColor} />
    </View>
    <Text style={styles.label}>{entry.label}</Text>
  </TouchableOpacity>
);

/**
 * The tip is a square of 24 units turned by 45 degrees, about 34 across; the panel is drawn after
 * it and covers the part that overlaps. The fixed width around the icons keeps the labels in line
 * whatever the icon size.
 */
const styles = StyleSheet.create({
  place: {
    alignItems: "flex-end",
    justifyContent: "flex-start",
    paddingRight: Screen.width(16),
  },
  tip: {
    position: "absolute",
    top: -Screen.width(8),
    right: Screen.width(52),
    width: Screen.width(24),
    height: Screen.width(24),
    backgroundColor: "#fff",
    transform: [{ rotate: "45deg" }],
  },
  panel: {
    minWidth: Screen.width(270),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  item: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(80),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#e0e0e0",
  },
  last: { borderBottomWidth: 0 },
  icon: { width: Screen.width(48), marginRight: Screen.width(12), alignItems: "center" },
  label: { color: "#333", fontSize: Screen.size(28) },
});
