/*
 * Draws one row of a form, with an icon or label, a divider, a text input and buttons at the
 * right, and below it an optional hint. The caller owns the text: typing and the clear button both
 * go out through onChange and show only once they come back as value. Focus, masking and the
 * measured width are kept here; focus picks the colours and allows the clear button, and the width
 * sets the placeholder's font size.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { keepFocus } from "@/common/ui/keepFocus";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { fieldIcon } from "./fieldIcons";
import type { FieldLook } from "./look";

interface EntryFieldProps {
  look: FieldLook;
  /** Names the drawing at the left, and the field for tests. */
  field: string;
  /** In place of the drawing. */
  label?: string;
  /**
   * Left out, it counts as empty, so the input stays controlled and shows the placeholder.
   */
  value?: string;
  placeholder?: string;
  onChange: (text: string) => void;
  onBlur?: () => void;
  /** The keyboard's enter key. */
  onSubmit?: () => void;
  /** Hidden until the member opens the eye beside it. */
  isSecret?: boolean;
  editable?: boolean;
  /** Red line under the field. */
  hint?: string;
  /**
   * Falls back to "field-" and the name, such as "field-verifyCode". The clear and eye buttons
   * build theirs from the name and ignore this one.
   */
  testID?: string;
  /** At the right end. */
  children?: ReactNode;
}

export function EntryField({
  look,
  field,
  label,
  value = "",
  placeholder = "",
  onChange,
  onBlur,
  onSubmit,
  isSecret = false,
  editable = true,
  hint,
  testID = `field-${field}`,
  children,
}: EntryFieldProps) {
  const [hasFocus, setHasFocus] = useState(false);
  // Matters only with isSecret, because secureTextEntry needs both. A secret starts masked, and is
  // masked again after a remount.
  const [isHidden, setIsHidden] = useState(true);
  // Zero until the first onLayout, so the first render sizes the placeholder without a real width
  // and the layout event brings the render that has one.
  const [width, setWidth] = useState(0);
  // A look without focused colours falls through to its usual ones, so focus changes nothing in
  // such a row.
  const colours = (hasFocus && look.focused) || look.colours;
  const textSize = Screen.size(look.textSize);
  // Looks without focused colours never offer the clear button. With them, "abc" in a focused,
  // editable field shows it, and it goes again once the caller passes back "".
  const canClear = hasFocus && look.focused !== undefined && value !== "" && editable;

  return (
    <View>
      <View style={[styles.row, look.style, { backgroundColor: colours.ground }]}>
        {label === undefined ? (
          <Icon name={fieldIcon(field)} size={Screen.width(look.iconSize)} color={colours.icon} />
        ) : (
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        )}
        <View style={[styles.divider, { backgroundColor: colours.divider }]} />
        <TextInput
          testID={testID}
          style={[
            styles.input,
            {
              color: colours.text,
              // The rules of a new account stand in its field: they must be readable to the end.
              fontSize: value === "" ? fittingSize(placeholder, textSize, width) : textSize,
            },
          ]}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          placeholderTextColor={colours.placeholder}
          secureTextEntry={isSecret && isHidden}
          editable={editable}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          importantForAutofill="no"
          textContentType="oneTimeCode"
          onSubmitEditing={onSubmit}
          onFocus={() => setHasFocus(true)}
          onBlur={() => {
            // The input has a single blur handler, so the row's own state is reset here before the
            // caller is told. Handing onBlur straight to the input would leave the row in its
            // focused colours.
            setHasFocus(false);
            onBlur?.();
          }}
        />
        {canClear ? (
          <TouchableOpacity
            {...keepFocus}
            testID={`clear-${field}`}
            style={styles.button}
            onPress={() => onChange("")}
          >
            <Icon name="close-circle" size={Screen.width(36)} color={colours.icon} />
          </TouchableOpacity>
        ) : null}
        {isSecret ? (
          <TouchableOpacity
            {...keepFocus}
            testID={`eye-${field}`}
            style={styles.button}
            onPress={() => setIsHidden(!isHidden)}
          >
            <Icon
              name={isHidden ? "yincang" : "yanjing-zheng"}
              size={Screen.width(42)}
              color={hasFocus && look.focused ? colours.icon : look.eye}
            />
          </TouchableOpacity>
        ) : null}
        {children}
      </View>
      {hint ? (
        <Text
          style={[
            styles.hint,
            { paddingHorizontal: look.style.paddingHorizontal },
            look.hint && { color: look.hint },
          ]}
        >
          {hint}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The input takes what the rest of the row leaves; minWidth 0 lets it shrink, so that buttons and
 * children keep their place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { width: Screen.width(153), fontSize: Screen.size(30), color: "#333333" },
  divider: { width: 1, height: Screen.width(36), marginHorizontal: Screen.width(18) },
  input: { flex: 1, minWidth: 0, height: "100%", padding: 0 },
  button: {
    height: "100%",
    minWidth: Screen.width(64),
    alignItems: "center",
    justifyContent: "center",
  },
  hint: {
    marginVertical: Screen.width(8),
    fontSize: Screen.size(22),
    lineHeight: Screen.size(30),
    color: "#db443c",
  },
});
