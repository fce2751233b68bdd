/*
 * Lays out the bet screen's picker in two parts: a narrow scrolling column of play groups and the
 * options of the open group. GroupColumn only arranges what it is handed, while GroupButton draws
 * one entry of the column. Neither keeps state: which group is open and which has bets come in as
 * props.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { PlaywayNode } from "@/net/catalogue";
import type { BetLook } from "../core/look";

/** How wide the options beside the column are, in design units. */
export const optionsWidth = 750 - 156;

/** The play groups of a lottery at the left, and the group in view beside them. */
export const GroupColumn = ({
  groups,
  look,
  children,
}: {
  /**
   * The buttons for the column, built by the caller.
   */
  groups: ReactNode;
  look: BetLook;
  children: ReactNode;
}) => (
  <View style={[styles.fill, { backgroundColor: look.ground }]}>
    <ScrollView
      style={[styles.groups, { backgroundColor: look.column }]}
      showsVerticalScrollIndicator={false}
      // Otherwise the first tap after an amount has been typed only closes the keyboard.
      keyboardShouldPersistTaps="handled"
    >
      {groups}
    </ScrollView>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * isOpen and hasBets are independent, so a button may show both at once.
 */
interface GroupButtonProps {
  group: PlaywayNode;
  look: BetLook;
  isOpen: boolean;
  hasBets: boolean;
  open: () => void;
}

export function GroupButton({ group, look, isOpen, hasBets, open }: GroupButtonProps) {
  // Three ways of drawing: "marked" has a pale ground and a coloured edge, "dotted" shows bets by
  // a dot, and any other value fills the open group with the accent.
  const isMarked = look.groups === "marked";
  const isDotted = look.groups === "dotted";
  // The open ground stands later in the style array and so covers the one for bets. For "marked"
  // both are look.faint, and the edge and the name's colour tell the open group apart.
  const ground = isMarked ? look.faint : look.accent;
  const name = isMarked ? look.accent : look.onAccent;
  return (
    <Pressable
      testID={`group-${group.playwayTypeCode}`}
      style={[
        styles.group,
        hasBets && !isDotted && { backgroundColor: isMarked ? look.faint : look.pale },
        isOpen && { backgroundColor: ground },
      ]}
      onPress={open}
    >
      {isOpen && isMarked && <View style={[styles.edge, { backgroundColor: look.accent }]} />}
      {hasBets && isDotted && (
        <View style={[styles.dot, { backgroundColor: isOpen ? look.onAccent : look.figure }]} />
      )}
      <Text style={[styles.name, isOpen && { color: name }]}>{group.playwayTypeName}</Text>
    </Pressable>
  );
}

/**
 * The column takes what the options leave: 750 - 594 = 156 design units. flexGrow 0 keeps the
 * ScrollView from stretching beyond that.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, flexDirection: "row" },
  groups: { flexGrow: 0, width: Screen.width(750 - optionsWidth) },
  content: { flex: 1 },
  group: {
    minHeight: Screen.width(84),
    paddingHorizontal: Screen.width(8),
    paddingVertical: Screen.width(12),
    borderBottomWidth: 1,
    borderBottomColor: "#ececec",
    alignItems: "center",
    justifyContent: "center",
  },
  edge: { position: "absolute", left: 0, top: 0, bottom: 0, width: Screen.width(6) },
  dot: {
    position: "absolute",
    left: Screen.width(5),
    width: Screen.width(10),
    height: Screen.width(10),
    borderRadius: Screen.width(5),
  },
  name: { color: "#333", fontSize: Screen.size(28), textAlign: "center" },
});
