import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ListRow } from "@/shell/ui/ListRow";
import { useTheme } from "@/store/config/theme";

interface LabelledRowProps {
  label: string;
  /** At the right: a word, or whatever else tells how things stand. */
  value?: ReactNode;
  /** Absent for a row that only tells something: it has no arrow either. */
  onPress?: () => void;
  hasArrow?: boolean;
  testID?: string;
}

/** A row of the settings and of the member's record, also for dark sites. */
export function LabelledRow({
  label,
  value,
  onPress,
  hasArrow = onPress !== undefined,
  testID,
}: LabelledRowProps) {
  const theme = useTheme();
  return (
    <ListRow
      testID={testID}
      onPress={onPress}
      showIcon={hasArrow}
      itemBoxStyle={{ backgroundColor: theme.bg3 }}
      contentBoxStyle={[styles.content, hasArrow && styles.besideArrow]}
    >
      <Text style={[styles.label, { color: theme.text333 }]}>{label}</Text>
      <View style={styles.value}>
        {typeof value === "string" ? (
          <Text numberOfLines={1} style={[styles.text, { color: theme.text757575 }]}>
            {value}
          </Text>
        ) : (
          value
        )}
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  content: {
    minHeight: Screen.width(96),
    paddingVertical: Screen.width(16),
    flexDirection: "row",
    alignItems: "center",
  },
  besideArrow: { paddingRight: 0 },
  label: { fontSize: Screen.size(30) },
  value: { flex: 1, marginLeft: Screen.width(24), alignItems: "flex-end" },
  text: { fontSize: Screen.size(28) },
});
