/*
 * Draws a word as a touchable for one of the header's slots, coloured by the theme so that it
 * matches the page title.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

interface HeaderTextButtonProps {
  title: string;
  onPress: () => void;
  testID: string;
}

/** A word at the edge of a page's header that does something. */
export function HeaderTextButton({ title, onPress, testID }: HeaderTextButtonProps) {
  const { headerColor } = useTheme();
  return (
    <TouchableOpacity testID={testID} style={styles.button} onPress={onPress}>
      <Text style={[styles.text, { color: headerColor }]}>{title}</Text>
    </TouchableOpacity>
  );
}

/**
 * The height equals the default of `HeaderBar`, 88 design units, so the whole depth of the bar
 * takes the tap.
 */
const styles = StyleSheet.create({
  button: {
    height: Screen.height(88),
    paddingHorizontal: Screen.width(24),
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(28) },
});
