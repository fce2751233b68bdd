/*
 * Puts the name of the current entry in the header as a button and opens a menu of the entries
 * under it. A tap on the name sets the local isOpen flag, and a tap outside or on an item clears
 * it. The choice itself isn't kept here: onOpen hands it to the owner, whose next entry changes
 * the name and the coloured item. With fewer than two entries there is nothing to choose, and the
 * logo stands instead.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useTheme } from "@/store/config/theme";
import type { TabLink } from "@/store/config/types";

/**
 * Serves both as the React key and as the test for the current item, so it must differ between
 * entries. The address steps in for a null or undefined key; an empty key stays empty.
 */
const nameOf = ({ key, href }: TabLink) => key ?? href;

/** In the header: the logo over a single page; of several, the name of this one and the way to others. */
export function EntrySwitch({
  entry,
  entries,
  onOpen,
}: {
  entry: TabLink;
  entries: readonly TabLink[];
  onOpen: (entry: TabLink) => void;
}) {
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  // Has to stay below the hooks: React wants them in the same order at each render, and the list
  // may grow from one entry to two.
  if (entries.length < 2) return <SiteLogo widest={350} />;
  return (
    <>
      <TouchableOpacity testID="entry-switch" style={styles.label} onPress={() => setIsOpen(true)}>
        <Text numberOfLines={1} style={[styles.title, { color: theme.headerColor }]}>
          {entry.label}
        </Text>
        <Icon name="chevron-down" size={Screen.size(30)} color={theme.headerColor} />
      </TouchableOpacity>
      <PopView
        visible={isOpen}
        onTouchOutside={() => setIsOpen(false)}
        overlayOpacity={0.3}
        KeyboardViewStyles={[styles.place, { paddingTop: top + Screen.width(100) }]}
      >
        <View testID="entries" style={styles.menu}>
          {entries.map((one, place) => (
            <TouchableOpacity
              key={nameOf(one)}
              testID={`entry-page-${place}`}
              style={[styles.item, place > 0 && styles.divided]}
              onPress={() => {
                // The menu closes first, also when the current entry is tapped; onOpen is called
                // then too.
                setIsOpen(false);
                onOpen(one);
              }}
            >
              <Text
                numberOfLines={1}
                style={[
                  styles.itemTitle,
                  nameOf(one) === nameOf(entry) && { color: theme.themeColor },
                ]}
              >
                {one.label}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      </PopView>
    </>
  );
}

const styles = StyleSheet.create({
  label: {
    maxWidth: Screen.width(400),
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
  },
  title: { flexShrink: 1, fontSize: Screen.size(34) },
  place: { justifyContent: "flex-start" },
  menu: {
    minWidth: Screen.width(240),
    maxWidth: Screen.width(600),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  item: {
    height: Screen.width(72),
    paddingHorizontal: Screen.width(30),
    alignItems: "center",
    justifyContent: "center",
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: "#ddd" },
  itemTitle: { color: "#333", fontSize: Screen.size(28) },
});
