/*
 * Lays out a round picture beside a column of texts, the common look of bank cards, coin addresses
 * and online channels in the deposit forms. The title is drawn in any case, the note when it has
 * text, and the children below both, inside the same column.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

/** An account or channel on one line: its picture, its name, and what else there is to say. */
export const AccountLabel = ({
  icon,
  title,
  note,
  children,
}: {
  icon: string;
  title: string;
  /**
   * Undefined and the empty string both leave the line out. A line break inside splits it in two,
   * as the coin accounts do with rate and address.
   */
  note?: string;
  children?: ReactNode;
}) => (
  <View style={styles.row}>
    <PlaceholderImage
      source={icon}
      resizeMode="contain"
      placeholderColor="#eceff1"
      style={styles.icon}
    />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
      {children}
    </View>
  </View>
);

/**
 * The icon's radius of 30 is half its side of 60, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  icon: {
    width: Screen.width(60),
    height: Screen.width(60),
    marginRight: Screen.width(20),
    borderRadius: Screen.width(30),
  },
  texts: { flex: 1 },
  title: { color: "#333", fontSize: Screen.size(28), lineHeight: Screen.size(40) },
  note: { color: quietText, fontSize: Screen.size(24), lineHeight: Screen.size(34) },
});
