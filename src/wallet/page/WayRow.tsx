import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ListRow } from "@/shell/ui/ListRow";

/** A way to move money: its icon, its name, and what the operator adds to that. */
export const WayRow = ({
  icon,
  name,
  note,
  noteColor,
  right,
  depth = 0,
  dimmed = false,
  onPress,
}: {
  icon: string;
  name: string;
  note?: string;
  noteColor?: string;
  /** In place of the arrow. */
  right?: ReactNode;
  /** How far it stands under other rows. */
  depth?: number;
  dimmed?: boolean;
  onPress: () => void;
}) => (
  <ListRow
    testID="way"
    icon={right}
    contentBoxStyle={[styles.row, { paddingLeft: Screen.width(24 + depth * 48) }]}
    onPress={onPress}
  >
    <PlaceholderImage
      source={icon}
      resizeMode="contain"
      placeholderColor="#eceff1"
      style={[styles.icon, depth > 0 && styles.small, dimmed && styles.dimmed]}
    />
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {note ? <Text style={[styles.note, { color: noteColor || quietText }]}>{note}</Text> : null}
    </View>
  </ListRow>
);

/** At the end of a row that opens others below it. */
export const OpenMark = ({ isOpen }: { isOpen: boolean }) => (
  <Icon name={isOpen ? "chevron-up" : "chevron-down"} size={Screen.width(30)} color="#b3b3b3" />
);

export const RowSpinner = () => <ActivityIndicator size="small" color="#999" />;

/** In place of rows that there are none of. */
export const NoRows = ({ text }: { text: string }) => <Text style={styles.none}>{text}</Text>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  icon: { width: Screen.width(56), height: Screen.width(56), borderRadius: Screen.width(8) },
  small: { width: Screen.width(44), height: Screen.width(44) },
  dimmed: { opacity: 0.3 },
  texts: { flex: 1, marginLeft: Screen.width(20) },
  name: { color: "#333", fontSize: Screen.size(30) },
  note: { marginTop: Screen.width(6), fontSize: Screen.size(24) },
  none: {
    padding: Screen.width(28),
    backgroundColor: "#fff",
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(26),
  },
});
