/*
 * Draws the round mark that tells a notice from a message, an icon in the theme's colour on a pale
 * disc of the same colour.
 */
import { colord } from "colord";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";

/**
 * The component's `kind` is typed from these keys, so a new kind starts with an entry here.
 */
const drawings = { notice: "megaphone-outline", message: "mail-outline" };

/** Stands before a notice of the operator, or a message to the member alone. */
export const NoticeMark = ({ kind }: { kind: keyof typeof drawings }) => {
  const { themeColor } = useTheme();
  return (
    <View style={[styles.mark, { backgroundColor: colord(themeColor).alpha(0.12).toRgbString() }]}>
      <Icon name={drawings[kind]} size={Screen.width(38)} color={themeColor} />
    </View>
  );
};

const styles = StyleSheet.create({
  mark: {
    width: Screen.width(70),
    height: Screen.width(70),
    borderRadius: Screen.width(35),
    alignItems: "center",
    justifyContent: "center",
  },
});
