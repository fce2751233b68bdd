/*
 * Draws a pressable row with the caller's content at the left and, unless told otherwise, an arrow
 * at the right. It keeps no state: a press goes straight to the caller's handler, and the bottom
 * line takes its colour from the theme.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";

interface ListRowProps {
  children?: ReactNode;
  /**
   * May be absent: the row still lights up under a finger, but the press leads nowhere.
   */
  onPress?: () => void;
  /**
   * True unless given, whether or not there is an `onPress`, so a row that opens nothing must pass
   * false to lose its arrow.
   */
  showIcon?: boolean;
  /** In place of the arrow. */
  icon?: ReactNode;
  /**
   * Comes last in the row's styles, so it can replace even the theme's border colour.
   */
  itemBoxStyle?: StyleProp<ViewStyle>;
  contentBoxStyle?: StyleProp<ViewStyle>;
  iconBoxStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of menus, record details and filter forms. */
export const ListRow = ({
  children,
  onPress,
  showIcon = true,
  icon,
  itemBoxStyle,
  contentBoxStyle,
  iconBoxStyle,
  testID,
}: ListRowProps) => {
  const { borderColor } = useTheme();
  return (
    <TouchableHighlight testID={testID} underlayColor="#dddddd" onPress={() => onPress?.()}>
      <View style={[styles.row, { borderBottomColor: borderColor }, itemBoxStyle]}>
        <View style={[styles.content, contentBoxStyle]}>{children}</View>
        {showIcon && (
          <View style={[styles.icon, iconBoxStyle]}>
            {icon ?? <Icon name="U+E61F" size={Screen.width(24)} color="#B3B3B3" />}
          </View>
        )}
      </View>
    </TouchableHighlight>
  );
};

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
