/*
 * Sets a padded block around either a plain text or whatever children it is given.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Screen } from "./Screen";
import { Text } from "./Text";

/** The small grey note between the cards of a form. */
export const HintTextBlock = ({
  text,
  textStyle,
  containerStyle,
  children,
}: {
  /**
   * Drawn only while `children` is null or undefined. A child of `false` or an empty string still
   * counts as given and leaves the block without text.
   */
  text?: ReactNode;
  /**
   * Reaches `text` alone; children bring their own style.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Takes the text's place. */
  children?: ReactNode;
}) => (
  <View style={[styles.block, containerStyle]}>
    {children ?? <Text style={[styles.text, textStyle]}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: Screen.width(24), paddingVertical: Screen.width(12) },
  text: { color: "#b3b3b3", fontSize: Screen.size(24) },
});
