import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

const textSize = Screen.size(28);
const labelWidth = Screen.width(206);
/** What a row leaves for its field: a prompt is written smaller rather than cut. */
const room = Screen.width(750 - 2 * 24) - labelWidth;

type FieldRowProps = { label: string; children?: ReactNode } & ComponentProps<typeof TextInput>;

/** A line of a form: what is asked, and the field for it, or what stands in its place. */
export function FieldRow({ label, children, ...field }: FieldRowProps) {
  const { borderColor } = useTheme();
  return (
    <View style={[styles.row, { borderBottomColor: borderColor }]}>
      <Text style={styles.label}>{label}</Text>
      {children ?? (
        <TextInput
          {...field}
          style={[
            styles.field,
            !field.value && { fontSize: fittingSize(field.placeholder ?? "", textSize, room) },
          ]}
        />
      )}
    </View>
  );
}

interface ChoiceRowProps {
  label: string;
  value: string;
  placeholder?: string;
  onPress: () => void;
  testID?: string;
}

/** A line of a form whose value is chosen from a wheel. */
export const ChoiceRow = ({ label, value, placeholder, onPress, testID }: ChoiceRowProps) => (
  <TouchableOpacity testID={testID} accessible={false} activeOpacity={0.8} onPress={onPress}>
    <FieldRow label={label}>
      <Text style={[styles.value, !value && styles.missing]}>{value || placeholder}</Text>
      <Icon name="U+E65B" size={Screen.width(28)} color="#b3b3b3" />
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
  label: { width: labelWidth, color: "#333", fontSize: textSize },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    color: "#333",
    fontSize: textSize,
  },
  value: { flex: 1, color: "#333", fontSize: textSize },
  missing: { color: "#999" },
});
