import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { keepFocus } from "@/common/ui/keepFocus";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";

const textSize = Screen.size(28);
const labelWidth = Screen.width(212);
/** What is left for a field and its clear button: a prompt is written smaller rather than cut. */
const room = Screen.width(750 - 2 * 24) - labelWidth;

interface FormRowProps {
  label: string;
  /** Draws the arrow of a row that opens something. */
  onPress?: () => void;
  /** In place of the arrow that leads on: one for a wheel, say. */
  icon?: string;
  testID?: string;
  children: ReactNode;
}

/** What a field is called at the left, and the field at the right. */
export function FormRow({ label, onPress, icon, testID, children }: FormRowProps) {
  const texts = (
    <>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.content}>{children}</View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{texts}</View>;
  return (
    <TouchableOpacity testID={testID} activeOpacity={0.8} style={styles.row} onPress={onPress}>
      {texts}
      <Icon name={icon ?? "U+E61F"} size={Screen.width(28)} color="#B3B3B3" />
    </TouchableOpacity>
  );
}

/** A row that says what is chosen, or what may be. */
export const ChoiceRow = ({
  value,
  placeholder,
  ...row
}: Omit<FormRowProps, "children"> & { value?: string; placeholder?: string }) => (
  <FormRow {...row}>
    <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
  </FormRow>
);

/** A row that is typed into, with a button that empties it. */
export const TypedRow = ({
  label,
  value = "",
  editable = true,
  onChangeText,
  ...field
}: { label: string } & ComponentProps<typeof TextInput>) => (
  <FormRow label={label}>
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
      value={value}
      editable={editable}
      onChangeText={onChangeText}
      style={[
        styles.text,
        styles.field,
        !editable && styles.fixed,
        value === "" && { fontSize: fittingSize(field.placeholder ?? "", textSize, room) },
      ]}
    />
    {editable && value !== "" && (
      <TouchableOpacity hitSlop={8} onPress={() => onChangeText?.("")} {...keepFocus}>
        <Icon name="close-circle" size={Screen.width(32)} color="#c1c1c1" />
      </TouchableOpacity>
    )}
  </FormRow>
);

const styles = StyleSheet.create({
  row: {
    minHeight: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  label: { width: labelWidth, color: "#333", fontSize: textSize },
  content: { flex: 1, minWidth: 0, flexDirection: "row", alignItems: "center" },
  text: { flex: 1, minWidth: 0, color: "#333", fontSize: textSize },
  placeholder: { color: "#999" },
  field: { height: Screen.width(94), paddingVertical: 0, paddingHorizontal: 0 },
  fixed: { color: "#c1c1c1" },
});
