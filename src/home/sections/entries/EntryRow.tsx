import { Fragment, type ReactNode } from "react";
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import type { HomeEntry } from "./useHomeEntries";

export interface EntryRowLook {
  linkContainer?: StyleProp<ViewStyle>;
  linkItem?: StyleProp<ViewStyle>;
  linkItemImage?: StyleProp<ImageStyle>;
  linkItemText?: StyleProp<TextStyle>;
  /** Draws a button in the place of the usual one. */
  renderItem?: (entry: HomeEntry, place: number) => ReactNode;
}

/** Buttons of a home side by side: a picture over a word. */
export function EntryRow({
  entries,
  linkContainer,
  linkItem,
  linkItemImage,
  linkItemText,
  renderItem,
}: EntryRowLook & { entries: readonly HomeEntry[] }) {
  const { bg1, text333 } = useTheme();
  const picture = [styles.picture, linkItemImage];
  return (
    <View testID="quick-entries" style={[styles.row, { backgroundColor: bg1 }, linkContainer]}>
      {entries.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: operators may list an entry twice
        <Fragment key={place}>
          {renderItem?.(entry, place) ?? (
            <Pressable
              testID={`entry-${entry.key}`}
              style={({ pressed }) => [styles.entry, pressed && styles.pressed, linkItem]}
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
                style={[styles.text, { color: entry.textColor || text333 }, linkItemText]}
              >
                {entry.text}
              </Text>
            </Pressable>
          )}
        </Fragment>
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
    height: Screen.width(230),
    borderRadius: Screen.width(16),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-around",
  },
  entry: { height: Screen.width(166), alignItems: "center", justifyContent: "space-between" },
  pressed: { opacity: 0.6 },
  picture: { width: Screen.width(108), height: Screen.width(108), borderRadius: Screen.width(27) },
  text: { fontSize: Screen.size(24) },
  drawing: { alignItems: "center", justifyContent: "center" },
});
