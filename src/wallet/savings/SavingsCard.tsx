/*
 * Building blocks for the savings pages: a white card, a named figure, a button that shows or
 * hides figures, header icons and the orange they share with their users. None of them keeps
 * state, so values, visibility and handlers all come from the parent.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export const orange = "#fa6400";

export const SavingsCard = ({
  children,
  style,
}: {
  children: ReactNode;
  /**
   * Applied after the card's own style, so it overrides single properties, such as a margin, and
   * leaves the rest.
   */
  style?: StyleProp<ViewStyle>;
}) => <View style={[styles.card, style]}>{children}</View>;

interface FigureProps {
  label: string;
  /**
   * Shown on one line that shrinks to fit, so a long amount gets smaller rather than wrapping.
   */
  value: ReactNode;
  color?: string;
}

/** A figure under its name, in a row of them. */
export const Figure = ({ label, value, color = "#333" }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
      {value}
    </Text>
  </View>
);

/** Shows or hides the figures. */
export const EyeButton = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <TouchableOpacity testID="show-figures" hitSlop={10} onPress={onPress}>
    <Icon name={isOpen ? "yanjing-zheng" : "yincang"} size={Screen.size(36)} color="#999" />
  </TouchableOpacity>
);

interface HeaderIconsProps {
  color: string;
  /**
   * The name picks the icon and is the React key too, so the same icon cannot stand twice in one
   * row.
   */
  icons: readonly { name: string; testID: string; onPress: () => void }[];
}

/** Icons at the right edge of the page header. */
export const HeaderIcons = ({ color, icons }: HeaderIconsProps) => (
  <View style={styles.icons}>
    {icons.map(({ name, testID, onPress }) => (
      <TouchableOpacity key={name} testID={testID} style={styles.icon} onPress={onPress}>
        <Icon name={name} size={Screen.size(42)} color={color} />
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * Figures have flex 1 and so share their row evenly: three of them get a third each, however long
 * their values are.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Screen.width(24),
    marginTop: Screen.width(24),
    padding: Screen.width(28),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  figure: { flex: 1, alignItems: "center", rowGap: Screen.width(12) },
  label: { color: "#777", fontSize: Screen.size(24), textAlign: "center" },
  // Also while it is empty: what stands below must not move when it comes.
  value: { minHeight: Screen.size(40), fontSize: Screen.size(32) },
  icons: { flexDirection: "row", paddingRight: Screen.width(12) },
  icon: {
    width: Screen.width(72),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
});
