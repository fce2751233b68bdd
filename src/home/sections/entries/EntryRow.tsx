import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { fittingSize, lineWidth } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { columnWidth, evenColumns } from "../columns";
import type { HomeEntry } from "./useHomeEntries";

export interface EntryRowLook {
  /** It stands beside something else, and is no wider than its entries need. */
  isBeside?: boolean;
  /** How wide a line may be, in design units; as wide as the page, or as it is between its margins. */
  place?: number;
  /** Between two pictures, at least. */
  gap?: number;
  linkContainer?: StyleProp<ViewStyle>;
  linkItem?: StyleProp<ViewStyle>;
  linkItemImage?: StyleProp<ImageStyle>;
  linkItemText?: StyleProp<TextStyle>;
}

/** Between the words of two of them. */
const wordGap = Screen.width(10);

/** Buttons of a home side by side, on as many lines as they need: a picture over a word. */
export function EntryRow({
  entries,
  isBeside = false,
  place = isBeside ? 702 : 750,
  gap = 10,
  linkContainer,
  linkItem,
  linkItemImage,
  linkItemText,
}: EntryRowLook & { entries: readonly HomeEntry[] }) {
  const { bg1, text333 } = useTheme();
  if (entries.length === 0) return null;
  const picture = [styles.picture, linkItemImage];
  const { fontSize: letters = 0 } = StyleSheet.flatten([styles.text, linkItemText]);
  // Beyond five characters a word has smaller letters rather than more room.
  const words = entries.map(({ text }) => Math.min(lineWidth(text, letters), 5 * letters));
  const { width = 0 } = StyleSheet.flatten(picture);
  const widest = Math.max(Number(width) + Screen.width(gap), Math.max(...words) + wordGap);
  const room = Screen.width(place);
  const columns = evenColumns(entries.length, room / widest);
  const line = isBeside ? columns * widest : room;
  return (
    <View
      testID="quick-entries"
      style={[
        styles.row,
        isBeside ? [styles.beside, { width: line }] : { backgroundColor: bg1 },
        linkContainer,
      ]}
    >
      {entries.map((entry, at) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: operators may list an entry twice
          key={at}
          testID={`entry-${entry.key}`}
          style={({ pressed }) => [
            styles.entry,
            { width: columnWidth(columns) },
            linkItem,
            pressed && styles.pressed,
          ]}
          onPress={entry.open}
        >
          {entry.icon ? (
            <Drawing name={entry.icon} color={entry.textColor} style={picture} />
          ) : (
            <PlaceholderImage
              source={{ uri: entry.picture }}
              resizeMode="contain"
              placeholderColor="#cfd8dc"
              style={picture}
            />
          )}
          <Text
            numberOfLines={1}
            style={[
              styles.text,
              { color: entry.textColor || text333 },
              linkItemText,
              { fontSize: fittingSize(entry.text, letters, line / columns - wordGap) },
            ]}
          >
            {entry.text}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/** A picture that the app brings itself: white on a disc. */
function Drawing({
  name,
  color = "#ff9d3c",
  style,
}: {
  name: string;
  color?: string;
  style: StyleProp<ImageStyle>;
}) {
  const { width } = StyleSheet.flatten(style);
  return (
    <View style={[style as StyleProp<ViewStyle>, styles.drawing, { backgroundColor: color }]}>
      <Icon name={name} size={Number(width) * 0.55} color="#fff" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    maxWidth: "100%",
    paddingVertical: Screen.width(32),
    rowGap: Screen.width(16),
    borderRadius: Screen.width(16),
    flexDirection: "row",
    flexWrap: "wrap",
  },
  // On a line of its own it has all of that.
  beside: { flexGrow: 1, paddingVertical: 0 },
  entry: { height: Screen.width(166), alignItems: "center", justifyContent: "space-between" },
  pressed: { opacity: 0.6 },
  picture: { width: Screen.width(108), height: Screen.width(108), borderRadius: Screen.width(27) },
  text: { fontSize: Screen.size(24) },
  drawing: { alignItems: "center", justifyContent: "center" },
});
