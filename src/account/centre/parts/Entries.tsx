/*
 * Lays out entries as tiles, either four to a row or all in one row. Entries works out the colours
 * for each place, and Tile draws them and runs the entry's action when pressed.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import { Unread } from "@/domain/member/Envelope";
import type { Entry } from "@/domain/member/entries";

export interface TileLook {
  /** Of the drawings; several take turns. */
  icon: string | readonly string[];
  label: string;
  /** Of the disc behind a drawing, in the same way. */
  disc?: string | readonly string[];
}

/**
 * A list is walked through by place and begins again at its end: with six colours, place 7 gets
 * index 1. A single colour is returned for each place, and undefined stays undefined, which later
 * means no disc.
 */
const turn = (colours: string | readonly string[] | undefined, place: number) =>
  typeof colours === "object" ? colours[place % colours.length] : colours;

interface EntriesProps {
  entries: readonly Entry[];
  look: TileLook;
  /** All in one row; otherwise four to a row. */
  inOneRow?: boolean;
}

/** Entries of the personal centre as drawings with a word under each. */
export const Entries = ({ entries, look, inOneRow = false }: EntriesProps) => (
  <View style={[styles.grid, inOneRow && styles.row]}>
    {entries.map((entry, place) => (
      <Tile
        key={entry.key}
        entry={entry}
        colours={{ icon: turn(look.icon, place), disc: turn(look.disc, place), label: look.label }}
        isShare={inOneRow}
      />
    ))}
  </View>
);

interface TileProps {
  entry: Entry;
  colours: { icon?: string; disc?: string; label: string };
  isShare: boolean;
}

/**
 * The box around the icon measures 76 with or without a disc, so labels stay level. With a disc
 * the icon shrinks from 54 to 42 to leave a rim around it. The messages entry also carries the
 * unread mark.
 */
const Tile = ({ entry: { key, label, icon, action }, colours, isShare }: TileProps) => (
  <TouchableOpacity
    testID={`entry-${key}`}
    style={isShare ? styles.share : styles.quarter}
    onPress={() => act(action)}
  >
    <View style={[styles.disc, { backgroundColor: colours.disc }]}>
      <Icon name={icon} size={Screen.width(colours.disc ? 42 : 54)} color={colours.icon} />
      {key === "messageCenter" ? <Unread /> : null}
    </View>
    <Text numberOfLines={1} style={[styles.label, { color: colours.label }]}>
      {label}
    </Text>
  </TouchableOpacity>
);

/**
 * A quarter of the width wraps after four tiles, so five entries make rows of four and one. In a
 * single row wrapping is off and each tile takes an equal share instead.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: Screen.width(30) },
  row: { flexWrap: "nowrap" },
  quarter: { width: "25%", alignItems: "center" },
  share: { flex: 1, alignItems: "center" },
  disc: {
    width: Screen.width(76),
    height: Screen.width(76),
    borderRadius: Screen.width(38),
    alignItems: "center",
    justifyContent: "center",
  },
  label: {
    maxWidth: "100%",
    marginTop: Screen.width(10),
    paddingHorizontal: Screen.width(4),
    fontSize: Screen.size(25),
  },
});
