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
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { QuickEntry } from "@/store/config/types";
import { builtInEntries, type EntryExceptions } from "./quickEntries";
import { useQuickEntries } from "./useQuickEntries";

interface EntryView {
  item: QuickEntry;
  index: number;
  onPress: () => void;
  defaultNode: ReactNode;
  iconUrl: string;
  isFromConfig: boolean;
}

interface HomeQuickEntryBarProps {
  /** Shown where the operator lists no entries. */
  defTabs?: readonly QuickEntry[];
  exceptions?: EntryExceptions;
  /** Directory of the icons on the content host. */
  iconUri?: string;
  /** Draws a button in the place of the usual one. */
  renderItem?: (view: EntryView) => ReactNode;
  linkContainer?: StyleProp<ViewStyle>;
  linkItem?: StyleProp<ViewStyle>;
  linkItemImage?: StyleProp<ImageStyle>;
  linkItemText?: StyleProp<TextStyle>;
}

/** The shortcuts under a home page's banners. */
export function HomeQuickEntryBar({
  defTabs = builtInEntries,
  exceptions,
  iconUri = "/app/home/",
  renderItem,
  linkContainer,
  linkItem,
  linkItemImage,
  linkItemText,
}: HomeQuickEntryBarProps) {
  const theme = useTheme();
  const { cdn } = useConfig("site_config");
  const { entries, isFromConfig } = useQuickEntries(defTabs, exceptions);
  return (
    <View
      testID="quick-entries"
      style={
        renderItem ? linkContainer : [styles.row, { backgroundColor: theme.bg1 }, linkContainer]
      }
    >
      {entries.map(({ entry: item, open: onPress }, index) => {
        const iconUrl = `${cdn}${iconUri}${item.iconPath}`;
        const defaultNode = (
          <Pressable
            testID={`entry-${item.key}`}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed, linkItem]}
            onPress={onPress}
          >
            <PlaceholderImage
              source={{ uri: iconUrl }}
              resizeMode="contain"
              placeholderColor="#cfd8dc"
              style={[styles.icon, linkItemImage]}
            />
            <Text numberOfLines={1} style={[styles.text, { color: theme.text333 }, linkItemText]}>
              {item.text}
            </Text>
          </Pressable>
        );
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: operators may list an entry twice
          <Fragment key={index}>
            {renderItem
              ? renderItem({ item, index, onPress, defaultNode, iconUrl, isFromConfig })
              : defaultNode}
          </Fragment>
        );
      })}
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
  icon: { width: Screen.width(108), height: Screen.width(108), borderRadius: Screen.width(27) },
  text: { fontSize: Screen.size(24) },
});
