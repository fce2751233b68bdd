/*
 * Lays out a lobby's filters as a row of titles that scrolls sideways. It holds no state: the
 * selected place comes in and the pressed one goes out, and the parent turns it into a query.
 */
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import type { Lobby } from "./lobbies";

export function LobbyFilters({
  filters,
  selected,
  onSelect,
}: {
  /**
   * The titles serve as keys, so no two filters of one lobby may share a title.
   */
  filters: Lobby["filters"];
  selected: number;
  /**
   * Called for the selected filter too, which the lobby takes as a wish to reload.
   */
  onSelect: (place: number) => void;
}) {
  const { themeColor, text757575 } = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {filters.map(({ title }, place) => (
        <Pressable
          key={title}
          testID={`lobby-filter-${place}`}
          style={styles.filter}
          onPress={() => onSelect(place)}
        >
          <Text
            style={[
              styles.title,
              { color: text757575 },
              place === selected && [styles.selected, { color: themeColor }],
            ]}
          >
            {title}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The row has a fixed height, so a title that grows from 28 to 34 when selected does not shift
 * what lies below.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: Screen.width(8), height: Screen.width(84), alignItems: "center" },
  filter: { height: "100%", paddingHorizontal: Screen.width(20), justifyContent: "center" },
  title: { fontSize: Screen.size(28) },
  selected: { fontSize: Screen.size(34), fontWeight: "bold" },
});
