import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "./Screen";
import { Text } from "./Text";

interface CountBadgeProps {
  count: number;
  /** Stands for everything above 99. */
  many?: string;
  /** Diameter in design units. */
  size?: number;
  /** Where it stands over what it counts. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How much there is to read; nothing when there is nothing. */
export const CountBadge = ({
  count,
  many = "99+",
  size = 30,
  style,
  testID = "unread",
}: CountBadgeProps) =>
  count > 0 ? (
    <View
      testID={testID}
      style={[
        styles.badge,
        {
          minWidth: Screen.width(size),
          height: Screen.width(size),
          borderRadius: Screen.width(size / 2),
          paddingHorizontal: Screen.width(size / 5),
        },
        style,
      ]}
    >
      <Text style={[styles.count, { fontSize: Screen.size(size * 0.6) }]}>
        {count > 99 ? many : count}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    backgroundColor: "#f33",
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  count: { color: "#fff" },
});
