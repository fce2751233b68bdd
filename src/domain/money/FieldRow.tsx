/*
 * Lays out the lines of a form, with the label in a column of fixed width on the left. A line
 * holds a text field unless it is given children; the line for a choice uses this to put a text
 * and an arrow there, and makes the whole line pressable.
 */
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

/**
 * Whatever the text field accepts can be given here and is handed on to it. With children there is
 * no field, and these props go unused.
 */
type FieldRowProps = { label: string; children?: ReactNode } & ComponentProps<typeof TextInput>;

/** A line of a form: what is asked, and the field for it, or what stands in its place. */
export function FieldRow({ label, children, ...field }: FieldRowProps) {
  const { borderColor } = useTheme();
  // The field's style comes after the spread props, so a style from the caller has no effect.
  return (
    <View style={[styles.row, { borderBottomColor: borderColor }]}>
      <Text style={styles.label}>{label}</Text>
      {children ?? <TextInput {...field} style={styles.field} />}
    </View>
  );
}

/** A line of a form whose value is chosen elsewhere. */
export const ChoiceRow = ({
  label,
  value,
  placeholder,
  onPress,
}: {
  label: string;
  /**
   * Empty while nothing is chosen: then the placeholder stands here in grey.
   */
  value: string;
  placeholder: string;
  onPress: () => void;
}) => (
  <TouchableOpacity accessible={false} activeOpacity={0.8} onPress={onPress}>
    <FieldRow label={label}>
      <Text style={[styles.value, !value && styles.missing]}>{value || placeholder}</Text>
      <Icon name="chevron-forward" size={Screen.width(28)} color="#b3b3b3" />
    </FieldRow>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff",
    borderBottomWidth: 1,
  },
  label: { width: Screen.width(190), color: "#333", fontSize: Screen.size(28) },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    color: "#333",
    fontSize: Screen.size(28),
  },
  value: { flex: 1, color: "#333", fontSize: Screen.size(28) },
  missing: { color: "#999" },
});
