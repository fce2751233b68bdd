import { LinearGradient } from "expo-linear-gradient";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { sharedSize } from "@/common/ui/fittingSize";
import { hasDrawing, Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { gameCategory } from "@/domain/games/gameTabs";
import type { GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { hostedPicture } from "@/shell/imageUrls";
import { useConfig } from "@/store/config/read";
import { columnWidth } from "./columns";

interface TabColours {
  text: string;
  icon: string;
  /** From its top to its foot. */
  ground?: readonly [string, string];
  border?: string;
}

/** Sizes are design units. */
export interface CategoryTabsLook {
  rest: TabColours;
  chosen: TabColours;
  height: number;
  icon: number;
  /** How many stand in a row. Without it all share one. */
  columns?: number;
  /** Of each, where they stand in one row that scrolls. */
  width?: number;
  /** Of all together, where they don't reach over the whole page. */
  place?: number;
  /** Folder of the content host with a picture for each, in the place of the drawings. */
  pictures?: string;
  /** The words stand beside the drawing, not under it. */
  beside?: boolean;
  /** A second line, as the operator writes it or as the kind of game is called. */
  hasEnTitle?: boolean;
  /** Of its letters. */
  enSize?: number;
  gap?: number;
  radius?: number;
  /** Of the line under the chosen one. */
  mark?: string;
  /** Around them all. */
  ground?: string;
}

/** Before, between and after a drawing and the words beside it. */
const besideGaps = 24;

/** Categories of games as drawings with a word. */
export function CategoryTabs({
  tabs,
  selected,
  onSelect,
  look,
}: GameTabRowProps & { look: CategoryTabsLook }) {
  const { cdn } = useConfig("site_config");
  const gap = Screen.width(look.gap ?? 0);
  const columns = look.columns ?? tabs.length;
  const width = look.width ? Screen.width(look.width) : columnWidth(columns);
  const beside = look.beside ? look.icon + besideGaps : 0;
  const room = (look.width ?? (look.place ?? 750) / columns) - (look.gap ?? 0) - beside - 6;
  const fontSize = sharedSize(
    tabs.map(({ title }) => title),
    Screen.size(28),
    Screen.width(room),
  );
  const row = (
    <View
      style={[
        styles.tabs,
        look.width !== undefined && styles.inOneRow,
        tabs.length < (look.columns ?? 0) && styles.centred,
        { padding: gap / 2, backgroundColor: look.ground },
      ]}
    >
      {tabs.map((tab) => {
        const isChosen = tab === selected;
        const colours = isChosen ? look.chosen : look.rest;
        const { icon, enTitle } = gameCategory(tab.key);
        const subtitle = look.hasEnTitle && (tab.enTitle ?? enTitle);
        return (
          <Pressable
            key={`${tab.key} ${tab.title}`}
            testID={`game-tab-${tab.key}`}
            style={({ pressed }) => [{ width, padding: gap / 2 }, pressed && styles.pressed]}
            onPress={() => onSelect(tab)}
          >
            <LinearGradient
              colors={colours.ground ?? ["transparent", "transparent"]}
              style={[
                styles.tab,
                look.beside && styles.beside,
                { height: Screen.width(look.height), borderRadius: Screen.width(look.radius ?? 0) },
                colours.border ? { borderWidth: 1, borderColor: colours.border } : null,
                look.mark && isChosen
                  ? { borderBottomWidth: Screen.width(4), borderBottomColor: look.mark }
                  : null,
              ]}
            >
              {look.pictures ? (
                <PlaceholderImage
                  source={{ uri: hostedPicture(cdn, `${tab.key}.png`, look.pictures) }}
                  style={{ width: Screen.width(look.icon), height: Screen.width(look.icon) }}
                />
              ) : (
                <Icon
                  name={tab.icon && hasDrawing(tab.icon) ? tab.icon : icon}
                  size={Screen.width(isChosen ? look.icon * 1.1 : look.icon)}
                  color={colours.icon}
                />
              )}
              <View style={look.beside && styles.words}>
                <Text numberOfLines={1} style={{ color: colours.text, fontSize }}>
                  {tab.title}
                </Text>
                {subtitle ? (
                  <Text
                    numberOfLines={1}
                    style={[
                      styles.subtitle,
                      { color: colours.text, fontSize: Screen.size(look.enSize ?? 16) },
                    ]}
                  >
                    {subtitle}
                  </Text>
                ) : null}
              </View>
            </LinearGradient>
          </Pressable>
        );
      })}
    </View>
  );
  return look.width === undefined ? (
    row
  ) : (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ backgroundColor: look.ground }}
    >
      {row}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", flexWrap: "wrap" },
  inOneRow: { flexWrap: "nowrap" },
  centred: { justifyContent: "center" },
  pressed: { opacity: 0.6 },
  tab: {
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(6),
    overflow: "hidden",
  },
  beside: {
    flexDirection: "row",
    paddingHorizontal: Screen.width(besideGaps / 3),
    columnGap: Screen.width(besideGaps / 3),
  },
  words: { flexShrink: 1 },
  subtitle: { opacity: 0.8 },
});
