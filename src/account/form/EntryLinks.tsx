import { Fragment } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface EntryLink {
  label: string;
  /** Stands before the label and does not react. */
  lead?: string;
  /** In place of that of all links. */
  colour?: string;
  onPress: () => void;
  testID: string;
}

interface EntryLinksProps {
  /** What is not on offer is left out, and its separator with it. */
  links: (EntryLink | undefined)[];
  colour: string;
  leadColour?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Ways to other screens, side by side. */
export function EntryLinks({ links, colour, leadColour, textStyle, style }: EntryLinksProps) {
  const shown = links.filter((link) => link !== undefined);
  return (
    <View style={[styles.row, style]}>
      {shown.map(({ label, lead, colour: own, onPress, testID }, place) => (
        <Fragment key={testID}>
          {place > 0 ? <View style={[styles.separator, { backgroundColor: colour }]} /> : null}
          {lead ? <Text style={[styles.lead, { color: leadColour ?? colour }]}>{lead}</Text> : null}
          <TouchableOpacity testID={testID} style={styles.link} onPress={onPress}>
            <Text style={[styles.label, { color: own ?? colour }, textStyle]}>{label}</Text>
          </TouchableOpacity>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  link: { height: Screen.width(80), justifyContent: "center" },
  label: { fontSize: Screen.size(30), fontWeight: "600" },
  lead: { fontSize: Screen.size(28) },
  separator: {
    width: 1,
    height: Screen.width(28),
    marginHorizontal: Screen.width(22),
    opacity: 0.5,
  },
});
