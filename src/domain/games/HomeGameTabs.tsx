import { type ComponentType, type ReactNode, useEffect, useRef, useState } from "react";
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
import { coverTouched } from "@/common/overlay/hastyTap";
import { sharedSize } from "@/common/ui/fittingSize";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryLook } from "@/domain/lotteries/FlatLotteryGrid";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { HomeLotteryGrid } from "@/domain/lotteries/HomeLotteryGrid";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { GameTab, RecommendItem } from "@/store/config/types";
import { gameCategory, listGameTabs } from "./gameTabs";
import { type PlatformLook, PlatformTiles } from "./PlatformTiles";
import { RecommendGrid, type RecommendGridLook } from "./RecommendGrid";
import type { GoneRule } from "./recommend";
import { useRecommendPlaces } from "./useRecommendPlaces";

/** What a row of categories is given. */
export interface GameTabRowProps {
  tabs: readonly GameTab[];
  selected: GameTab;
  onSelect: (tab: GameTab) => void;
}

/** How a home dresses its games. */
export interface GamesLook {
  /** Draws the categories to choose from, in the place of the usual row of titles. */
  TabRow?: ComponentType<GameTabRowProps>;
  /** They stand left of the games, not above. */
  isBeside?: boolean;
  /** Categories where the operator lists none. */
  tabs?: readonly GameTab[];
  /** Keys of categories that never stand here. */
  leavesOut?: readonly string[];
  /** Categories of lotteries stay without any. */
  keepsEmpty?: boolean;
  /** Members choose a category even where the operator hides the tabs of other homes. */
  alwaysTabs?: boolean;
  /** Whoever chooses one sees its games from the top of the page. */
  scrollsToTabs?: boolean;
  /** The games stand off from the edges of the page, with round corners. */
  isCard?: boolean;
  /** Behind everything. */
  ground?: string;
  /** On dark sites, too. */
  keepsGround?: boolean;
  content?: StyleProp<ViewStyle>;
  lotteries?: LotteryLook;
  /** Draws the lotteries of a section, whatever style the operator chose for homes. */
  Lotteries?: ComponentType<{ section: GridSection }>;
  platforms?: PlatformLook;
  /** Where a kind's platforms look otherwise. */
  platformsOf?: Partial<Record<string, PlatformLook>>;
  recommended?: RecommendGridLook;
}

interface HomeGameTabsProps {
  /** Above the tabs and below their content; all of it scrolls together. */
  headerComp?: ReactNode;
  bottomComp?: ReactNode;
  /** The lotteries and platforms are still on their way. */
  loading?: boolean;
  look?: GamesLook;
}

/** The body of a home page: the operator's categories of games, and what the page puts around them. */
export function HomeGameTabs({
  headerComp,
  bottomComp,
  loading = false,
  look = {},
}: HomeGameTabsProps) {
  const theme = useTheme();
  const { gameTabRoutes, isShowgameTabBtn } = useConfig("app_config");
  const [chosen, setChosen] = useState<string>();
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const { TabRow = TitleRow, isBeside, isCard, ground } = look;
  const offered = look.keepsEmpty
    ? (gameTabRoutes.value ?? look.tabs ?? [])
    : listGameTabs(gameTabRoutes.value, lotteryList, look.tabs);
  const recommended = useRecommended(look);
  const tabs = offered.filter(
    (tab) => !look.leavesOut?.includes(tab.key) && !recommended(tab)?.isEmpty,
  );
  const selected = tabs.find((tab) => nameOf(tab) === chosen) ?? tabs[0];
  const showsTabs = look.alwaysTabs || isOn(isShowgameTabBtn);

  const page = useRef<ScrollView>(null);
  const tabsTop = useRef(0);
  /** Another kind may scroll the page, also by being shorter: nothing must be pressed by that. */
  const hasChosen = useRef(false);
  useEffect(() => {
    if (!chosen) return;
    hasChosen.current = true;
    if (look.scrollsToTabs) page.current?.scrollTo({ y: tabsTop.current });
  }, [chosen, look.scrollsToTabs]);

  return (
    <ScrollView
      ref={page}
      style={{ backgroundColor: theme.isDark && !look.keepsGround ? theme.bg2 : ground }}
      contentContainerStyle={[styles.page, isCard && styles.inset]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={100}
      onScroll={() => {
        if (hasChosen.current) coverTouched();
        hasChosen.current = false;
      }}
    >
      {headerComp}
      {loading ? (
        <View style={[styles.loading, styles.topCorners, { backgroundColor: theme.bg3 }]}>
          <ActivityIndicator size="large" color={theme.themeColor} />
        </View>
      ) : (
        <View
          style={isBeside && styles.sideBySide}
          onLayout={({ nativeEvent }) => {
            tabsTop.current = nativeEvent.layout.y;
          }}
        >
          {showsTabs && selected ? (
            <TabRow tabs={tabs} selected={selected} onSelect={(tab) => setChosen(nameOf(tab))} />
          ) : null}
          <View
            testID={`games-${selected?.key}`}
            style={[
              { backgroundColor: theme.bg3 },
              isBeside && styles.rest,
              isCard && styles.lowerCorners,
              isCard && !showsTabs && styles.topCorners,
              look.content,
            ]}
          >
            {selected ? (
              <TabContent
                key={nameOf(selected)}
                tab={selected}
                recommended={recommended(selected)?.items ?? []}
                look={look}
                isShowgameTabBtn={showsTabs}
              />
            ) : null}
          </View>
        </View>
      )}
      {bottomComp}
    </ScrollView>
  );
}

/** Two tabs of one kind may stand side by side, each with a list of its own. */
const nameOf = ({ key, title }: GameTab) => `${key} ${title}`;

/** The categories' titles in a row. */
function TitleRow({ tabs, selected, onSelect }: GameTabRowProps) {
  const { isDark, text333, themeColor, headerBgColor } = useTheme();
  // On a dark site the row has the colour of the header, which may be the theme's own.
  const selectedColor = isDark ? "#fff" : themeColor;
  const share = 100 / tabs.length;
  const fontSize = sharedSize(
    tabs.map(({ title }) => title),
    Screen.size(28),
    Screen.width(720 / tabs.length - 8),
  );
  return (
    <View
      style={[styles.tabs, styles.topCorners, { backgroundColor: isDark ? headerBgColor : "#fff" }]}
    >
      {tabs.map((tab) => (
        <Pressable
          key={nameOf(tab)}
          testID={`game-tab-${tab.key}`}
          style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
          onPress={() => onSelect(tab)}
        >
          <Text
            numberOfLines={1}
            style={{ color: tab === selected ? selectedColor : text333, fontSize }}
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

/** What a category recommends, if that is what it is for. */
function useRecommended({ recommended: look }: GamesLook) {
  const { recommend, gameTabRecommend } = useConfig("app_config");
  const placesOf = useRecommendPlaces(look?.gone ?? nothingGone);
  return ({ key, list = [] }: GameTab) => {
    const lists: Partial<Record<string, readonly RecommendItem[]>> = {
      hotRecommend: list,
      hot: recommend.value ?? [],
      recommend: gameTabRecommend.value ?? [],
    };
    const items = lists[key];
    return items && { items, isEmpty: placesOf(items).length === 0 };
  };
}

interface TabContentProps {
  tab: GameTab;
  recommended: readonly RecommendItem[];
  look: GamesLook;
  isShowgameTabBtn: boolean;
}

function TabContent({ tab, recommended, look, isShowgameTabBtn }: TabContentProps) {
  const { isDark, bg4, borderColor } = useTheme();
  const { section, kind } = gameCategory(tab.key);
  if (section && look.Lotteries) return <look.Lotteries section={section} />;
  if (section) return <HomeLotteryGrid {...{ section, isShowgameTabBtn }} look={look.lotteries} />;
  if (kind)
    return <PlatformTiles kind={kind} look={{ ...look.platforms, ...look.platformsOf?.[kind] }} />;
  const cell = isDark ? { backgroundColor: bg4, borderColor } : null;
  return (
    <RecommendGrid
      columns={3}
      cell={[styles.recommended, cell]}
      gone={nothingGone}
      {...look.recommended}
      items={recommended}
    />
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
  loading: { height: Screen.width(360), alignItems: "center", justifyContent: "center" },
  tabs: { flexDirection: "row", height: Screen.width(88) },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.6 },
  indicator: { position: "absolute", bottom: 0, height: Screen.width(4) },
  sideBySide: { flexDirection: "row" },
  rest: { flex: 1 },
  recommended: {
    height: "100%",
    paddingVertical: Screen.width(14),
    backgroundColor: "#fff",
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: "#ccc",
  },
});

const nothingGone: GoneRule = { lottery: "nothing", dsf: "nothing" };
