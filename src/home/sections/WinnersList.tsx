import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import type { Winner } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";

interface WinnersListProps {
  title: string;
  /** At least one. */
  winners: readonly Winner[];
  /** Stands before the amount, and the money unit behind it. */
  word: string;
  unit: string;
  amountColor?: string;
}

/** Latest winners as the server names them, running by. */
export function WinnersList({
  title,
  winners,
  word,
  unit,
  amountColor = "#ffa800",
}: WinnersListProps) {
  const theme = useTheme();
  const text = [styles.text, { color: theme.text757575 }];
  return (
    <View testID="winners" style={[styles.box, { backgroundColor: theme.bg3 }]}>
      <View
        style={[styles.bar, { backgroundColor: theme.bg4, borderBottomColor: theme.borderColor }]}
      >
        <View style={styles.mark} />
        <Text style={[styles.title, { color: theme.text333 }]}>{title}</Text>
      </View>
      <VerticalLoopScroller
        data={winners}
        height={Screen.width(320)}
        slidesPerView={8}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <View style={[styles.column, styles.account]}>
              <Icon name="trophy-outline" size={Screen.size(24)} color="#888" />
              <Text numberOfLines={1} style={text}>
                {String(item.memberAccount ?? "").slice(0, 4)}***
              </Text>
            </View>
            <Text numberOfLines={1} style={[styles.column, styles.text, { color: amountColor }]}>
              {item.amount == null ? "" : `${word}${item.amount}${unit}`}
            </Text>
            <Text numberOfLines={1} style={[styles.column, text, styles.reward]}>
              {item.rewardName}
            </Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: Screen.width(12), overflow: "hidden" },
  bar: {
    height: Screen.width(72),
    paddingLeft: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  mark: {
    width: Screen.width(4),
    height: Screen.width(24),
    marginRight: Screen.width(24),
    backgroundColor: "#e71516",
  },
  title: { fontSize: Screen.size(32) },
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  column: { flex: 1 },
  account: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    paddingLeft: Screen.width(24),
  },
  text: { fontSize: Screen.size(24) },
  reward: { textAlign: "center" },
});
