/*
 * Shows entries as full-width rows below a gradient bar, and pressing the bar hides or shows them.
 * The list holds its own open state, and the caller supplies title, entries and colours.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { LayoutAnimation, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import type { Entry } from "@/domain/member/entries";
import { leftToRight } from "@/shell/header/gradient";
import type { DeskLook } from "../deskLooks";

interface FoldingListProps {
  title: string;
  entries: readonly Entry[];
  /**
   * The records look is optional in DeskLook, so the caller has to check that it is there before
   * using this list.
   */
  look: NonNullable<DeskLook["records"]>;
}

/** Entries as rows under a bar that folds them away. */
export function FoldingList({ title, entries, look }: FoldingListProps) {
  const [isOpen, setIsOpen] = useState(true);
  const fold = () => {
    // This has to run before the state is set, because it animates the next layout change only. It
    // must be called anew for each fold; otherwise the rows would appear or vanish at once.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  // Folded rows are not rendered at all rather than hidden. A line is drawn above each row but the
  // first, and only if the look has a line colour, so three rows get two lines and none touches
  // the bar.
  return (
    <View style={[styles.list, { backgroundColor: look.ground }]}>
      <TouchableOpacity testID="fold-records" activeOpacity={0.8} onPress={fold}>
        <LinearGradient colors={look.bar} {...leftToRight} style={styles.bar}>
          <Text style={[styles.title, { color: look.title }]}>{title}</Text>
          <Icon
            name={isOpen ? "chevron-down" : "chevron-forward"}
            size={Screen.width(30)}
            color={look.title}
          />
        </LinearGradient>
      </TouchableOpacity>
      {isOpen
        ? entries.map(({ key, icon, label, action }, place) => (
            <TouchableOpacity
              key={key}
              testID={`entry-${key}`}
              style={[
                styles.row,
                look.line !== undefined &&
                  place > 0 && {
                    borderTopWidth: StyleSheet.hairlineWidth,
                    borderTopColor: look.line,
                  },
              ]}
              onPress={() => act(action)}
            >
              <Icon name={icon} size={Screen.width(40)} color={look.icon} />
              <Text style={[styles.label, { color: look.label }]}>{label}</Text>
              <Icon name="chevron-forward" size={Screen.width(28)} color={look.icon} />
            </TouchableOpacity>
          ))
        : null}
    </View>
  );
}

/**
 * Hiding the overflow clips the bar's square corners to the rounded ones of the list. The label
 * takes all free width, which pushes the arrow to the right end of its row.
 */
const styles = StyleSheet.create({
  list: {
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(24),
    borderRadius: Screen.width(16),
    overflow: "hidden",
  },
  bar: {
    height: Screen.width(84),
    paddingHorizontal: Screen.width(28),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { fontSize: Screen.size(30), fontWeight: "600" },
  row: {
    height: Screen.width(88),
    marginHorizontal: Screen.width(28),
    flexDirection: "row",
    alignItems: "center",
  },
  label: { flex: 1, marginLeft: Screen.width(22), fontSize: Screen.size(28) },
});
