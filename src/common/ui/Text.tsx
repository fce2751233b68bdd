import type { ComponentProps, Ref } from "react";
import {
  // biome-ignore lint/style/noRestrictedImports: here the app's own text is made of it
  Text as PlainText,
  // biome-ignore lint/style/noRestrictedImports: here the app's own field is made of it
  TextInput as PlainTextInput,
  Platform,
  StyleSheet,
} from "react-native";

const styles = StyleSheet.create({
  text: Platform.select({
    android: { fontFamily: "Roboto-Regular", fontWeight: "normal", includeFontPadding: false },
    default: { fontWeight: "normal" },
  }),
  input: Platform.select({
    // A browser draws a frame of its own around the field that has the focus.
    web: { fontWeight: "normal", outlineStyle: "none" } as object,
    default: { fontWeight: "normal" },
  }),
});

/** Text that ignores the phone's font-size setting. */
export const Text = ({ style, ...rest }: ComponentProps<typeof PlainText>) => (
  <PlainText allowFontScaling={false} accessible={false} {...rest} style={[styles.text, style]} />
);

export const TextInput = ({
  style,
  ...rest
}: ComponentProps<typeof PlainTextInput> & { ref?: Ref<TextInputHandle> }) => (
  <PlainTextInput
    allowFontScaling={false}
    placeholderTextColor="#999999"
    {...rest}
    style={[styles.input, style]}
  />
);

/** The field as a reference sees it: `focus()`, `blur()`, `clear()`. */
export type TextInputHandle = PlainTextInput;
