import { type ComponentProps, isValidElement, type ReactNode, type Ref } from "react";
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

/**
 * Whether React can draw this. A server may send a record where a text belongs: drawing it would end
 * the whole page.
 */
const isDrawable = (child: unknown): boolean =>
  Array.isArray(child)
    ? child.every(isDrawable)
    : typeof child === "object"
      ? child === null || isValidElement(child)
      : !Number.isNaN(child);

const drawable = (children: ReactNode): ReactNode => {
  if (isDrawable(children)) return children;
  return Array.isArray(children) ? children.map(drawable) : null;
};

/**
 * In a browser a click into a field also presses what lies around it; on a phone it doesn't. That
 * would take the focus away again, where a press beside the field closes the keyboard.
 */
const fieldClick = Platform.select({
  web: { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() } as object,
});

/** Text that ignores the phone's font-size setting. What is no text draws nothing. */
export const Text = ({ style, children, ...rest }: ComponentProps<typeof PlainText>) => (
  <PlainText allowFontScaling={false} {...rest} style={[styles.text, style]}>
    {drawable(children)}
  </PlainText>
);

export const TextInput = ({
  style,
  ...rest
}: ComponentProps<typeof PlainTextInput> & { ref?: Ref<TextInputHandle> }) => (
  <PlainTextInput
    allowFontScaling={false}
    placeholderTextColor="#999999"
    {...fieldClick}
    {...rest}
    style={[styles.input, style]}
  />
);

/** The field as a reference sees it: `focus()`, `blur()`, `clear()`. */
export type TextInputHandle = PlainTextInput;
