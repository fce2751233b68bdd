import { type ComponentProps, type ReactNode, useState } from "react";
import {
  ActivityIndicator,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { isOn } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { HomeLotteryGrid } from "@/domain/lotteries/HomeLotteryGrid";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { GameTab, RecommendItem } from "@/store/config/types";
import { dsfTypes } from "./categories";
import { listGameTabs } from "./gameTabs";
import { PlatformTiles } from "./PlatformTiles";
import { RecommendCell } from "./RecommendCell";
import { recommendation } from "./recommend";

type LotteryLook = Omit<ComponentProps<typeof HomeLotteryGrid>, "section" | "isShowgameTabBtn">;

interface HomeGameTabsProps extends LotteryLook {
  /** Above the tabs and below their content; all of it scrolls together. */
  headerComp?: ReactNode;
  bottomComp?: ReactNode;
  /** The lotteries and platforms are still on their way. */
  loading?: boolean;
  /** The page has a background picture, which shows through. */
  isBgImg?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

const sections: Record<string, GridSection | undefined> = {
  lottery: "LotteryPurchase",
  credit: "LotteryCredit",
  hotLottery: "hotLottery",
  allLottery: "allLottery",
};

/** The body of a home page: the operator's categories of games, and what the page puts around them. */
export function HomeGameTabs({
  headerComp,
  bottomComp,
  loading = false,
  isBgImg = false,
  tabStyle,
  contentStyle,
  ...look
}: HomeGameTabsProps) {
  const theme = useTheme();
  const { gameTabRoutes, isShowgameTabBtn, isDarkMode } = useConfig("app_config");
  const [chosen, setChosen] = useState<string>();
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const { isDefault } = look;
  const tabs = listGameTabs(gameTabRoutes.value, lotteryList);
  const selected = tabs.find((tab) => nameOf(tab) === chosen) ?? tabs[0];
  const showsTabs = isOn(isShowgameTabBtn);
  // Nothing: the page's own, which is light on dark sites too.
  const ground = isDarkMode ? theme.bg2 : isDefault ? "#f5f3f8" : undefined;

  return (
    <ScrollView
      style={{ backgroundColor: isBgImg ? undefined : ground }}
      contentContainerStyle={[styles.page, isDefault && styles.inset]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {headerComp}
      {loading ? (
        <View style={[styles.loading, styles.topCorners, { backgroundColor: theme.bg3 }]}>
          <ActivityIndicator size="large" color={theme.themeColor} />
        </View>
      ) : (
        <>
          {showsTabs && selected ? (
            <TabRow
              tabs={tabs}
              selected={selected}
              onSelect={(tab) => setChosen(nameOf(tab))}
              // On a dark site the row has the colour of the header, which may be the theme's own.
              selectedColor={isDarkMode ? "#fff" : theme.themeColor}
              tabStyle={tabStyle}
              style={[
                styles.topCorners,
                { backgroundColor: isDarkMode ? theme.headerBgColor : "#fff" },
                isDefault && isBgImg && styles.beside,
              ]}
            />
          ) : null}
          <View
            testID={`games-${selected?.key}`}
            style={[{ backgroundColor: theme.bg3 }, isDefault && styles.lowerCorners]}
          >
            <View style={contentStyle}>
              {selected ? (
                <TabContent
                  key={nameOf(selected)}
                  tab={selected}
                  look={{ ...look, isShowgameTabBtn: showsTabs }}
                />
              ) : null}
            </View>
          </View>
        </>
      )}
      {bottomComp}
    </ScrollView>
  );
}

/** Two tabs of one kind may stand side by side, each with a list of its own. */
const nameOf = ({ key, title }: GameTab) => `${key} ${title}`;

function TabRow({
  tabs,
  selected,
  onSelect,
  selectedColor,
  tabStyle,
  style,
}: {
  tabs: readonly GameTab[];
  selected: GameTab;
  onSelect: (tab: GameTab) => void;
  selectedColor: string;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}) {
  const { text333 } = useTheme();
  const share = 100 / tabs.length;
  return (
    <View style={[styles.tabs, style]}>
      {tabs.map((tab) => (
        <Pressable
          key={nameOf(tab)}
          testID={`game-tab-${tab.key}`}
          style={({ pressed }) => [styles.tab, tabStyle, pressed && styles.pressed]}
          onPress={() => onSelect(tab)}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.title, { color: tab === selected ? selectedColor : text333 }]}
          >
            {tab.title}
          </Text>
        </Pressable>
      ))}
      <View
        style={[
          styles.indicator,
          {
            width: `${share}%`,
            left: `${share * tabs.indexOf(selected)}%`,
            backgroundColor: selectedColor,
          },
        ]}
      />
    </View>
  );
}

function TabContent({
  tab,
  look,
}: {
  tab: GameTab;
  look: LotteryLook & { isShowgameTabBtn: boolean };
}) {
  const section = sections[tab.key];
  if (section) return <HomeLotteryGrid {...look} section={section} />;
  if (dsfTypes.some((kind) => kind === tab.key)) return <PlatformTiles kind={tab.key} />;
  return tab.key === "hotRecommend" ? <Recommended items={tab.list ?? []} /> : null;
}

function Recommended({ items }: { items: readonly RecommendItem[] }) {
  const { cdn } = useConfig("site_config");
  const { appBackgroundColor } = useTheme();
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const platformList = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  return (
    <View style={[styles.recommended, { backgroundColor: appBackgroundColor }]}>
      {items.map((item, place) => {
        const shown = recommendation(item, { lotteryList, platformList }, cdn);
        return shown ? (
          <RecommendCell
            // biome-ignore lint/suspicious/noArrayIndexKey: a shortcut is known by its place
            key={place}
            shown={shown}
            isHot={item.isHot}
            style={styles.recommendation}
          />
        ) : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  inset: { paddingHorizontal: Screen.width(15) },
  topCorners: {
    borderTopLeftRadius: Screen.width(16),
    borderTopRightRadius: Screen.width(16),
  },
  lowerCorners: {
    borderBottomLeftRadius: Screen.width(16),
    borderBottomRightRadius: Screen.width(16),
    overflow: "hidden",
  },
  beside: { marginHorizontal: Screen.width(15) },
  loading: { height: Screen.width(360), alignItems: "center", justifyContent: "center" },
  tabs: { flexDirection: "row", height: Screen.width(88) },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.6 },
  title: { fontSize: Screen.size(28) },
  indicator: { position: "absolute", bottom: 0, height: Screen.width(4) },
  recommended: { flexDirection: "row", flexWrap: "wrap" },
  recommendation: {
    width: `${100 / 3}%`,
    paddingVertical: Screen.width(14),
    backgroundColor: "#fff",
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: "#ccc",
  },
});
