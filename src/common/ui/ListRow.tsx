/*
 * Lays out a pressable row with its content on the left and an icon box on the right. The outer
 * touchable takes the press for the whole row, and each of the three boxes accepts a style that is
 * applied after its own.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from "react-native";
import { Icon } from "./Icon";
import { Screen } from "./Screen";

interface ListRowProps {
  children?: ReactNode;
  /**
   * May be missing: the row then still lights up under a finger, but nothing is called.
   */
  onPress?: () => void;
  /**
   * Colours the bottom line only, black when not given; a `borderBottomColor` in `itemBoxStyle`
   * wins over it.
   */
  theme?: { borderColor?: string };
  /**
   * False drops the whole icon box, its padding and a given `icon` included, and the content takes
   * the room.
   */
  showIcon?: boolean;
  /** In place of the arrow. */
  icon?: ReactNode;
  itemBoxStyle?: StyleProp<ViewStyle>;
  contentBoxStyle?: StyleProp<ViewStyle>;
  iconBoxStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of menus, record details and filter forms. */
export const ListRow = ({
  children,
  onPress,
  theme,
  showIcon = true,
  icon,
  itemBoxStyle,
  contentBoxStyle,
  iconBoxStyle,
  testID,
}: ListRowProps) => (
  <TouchableHighlight
    testID={testID}
    accessible={false}
    underlayColor="#dddddd"
    onPress={() => onPress?.()}
  >
    <View style={[styles.row, { borderBottomColor: theme?.borderColor ?? "#000" }, itemBoxStyle]}>
      <View style={[styles.content, contentBoxStyle]}>{children}</View>
      {showIcon && (
        <View style={[styles.icon, iconBoxStyle]}>
          {icon ?? <Icon name="U+E61F" size={Screen.width(24)} color="#B3B3B3" />}
        </View>
      )}
    </View>
  </TouchableHighlight>
);

/**
 * `content` takes what width is left, while `icon` doesn't shrink, so long content can't squeeze
 * the arrow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "#fff",
    borderBottomWidth: 1,
  },
  content: { flex: 1, padding: Screen.width(24) },
  icon: { flexShrink: 0, padding: Screen.width(24) },
});
