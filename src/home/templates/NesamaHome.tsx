import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { gameTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { GroupedLotteries } from "@/domain/lotteries/GroupedLotteries";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { CategoryTabs } from "../sections/CategoryTabs";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { nesamaEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { RegisterBadge } from "../sections/floating/RegisterBadge";
import { HomeGames } from "../sections/HomeGames";
import { titledHeaderSlots } from "../sections/headerCorners";
import { MemberStrip } from "../sections/MemberStrip";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

const blue = "#4a64d8";

/** What the member has, over cards for the categories of games. */
export const NesamaHome = () => (
  <HomeFrame
    waits
    header={titledHeaderSlots}
    refreshesMember="return"
    floating={
      <>
        <FloatingEntries />
        <RegisterBadge />
      </>
    }
  >
    <HomeGames
      look={look}
      headerComp={
        <>
          <View style={styles.banners}>
            <HomeBanners width={726} height={333} radius={16} />
          </View>
          <NoticeMarqueeBar leftIcon={<Icon name="laba" size={Screen.width(34)} color={blue} />} />
          <MemberStrip look={memberLook} title="总资产" guest={["登录后查看"]}>
            <HomeQuickEntryBar
              defTabs={nesamaEntries}
              linkContainer={styles.entries}
              linkItem={styles.entry}
              linkItemImage={styles.icon}
            />
          </MemberStrip>
        </>
      }
    />
  </HomeFrame>
);

const styles = StyleSheet.create({
  banners: { padding: Screen.width(12) },
  entries: {
    height: "auto",
    columnGap: Screen.width(10),
    backgroundColor: "transparent",
  },
  entry: { height: Screen.width(106) },
  icon: { width: Screen.width(74), height: Screen.width(64), borderRadius: Screen.width(16) },
});

const memberLook = {
  badge: { colours: ["#ffd45c", "#ff9d3c"], text: "#fff" },
} as const;

const Tabs = (row: GameTabRowProps) => (
  <CategoryTabs
    {...row}
    look={{
      columns: 3,
      height: 76,
      icon: 38,
      gap: 16,
      radius: 12,
      beside: true,
      hasEnTitle: true,
      rest: { text: "#6d7796", icon: "#8fa0d8", ground: ["#fff", "#eef1fb"] },
      chosen: { text: "#fff", icon: "#fff", ground: ["#6f8bf5", blue] },
    }}
  />
);

const Lotteries = ({ section }: { section: GridSection }) => (
  <GroupedLotteries section={section} pictures="nesama" look={groupTabs} />
);

const groupTabs = {
  rest: { text: "#6d7796", fill: ["#fff", "#eef1fb"], border: "#dfe4f5" },
  chosen: { text: "#fff", fill: ["#6f8bf5", blue], border: blue },
} as const;

const named = { caption: "over", captionColor: "#fff" } as const;
const look: GamesLook = {
  TabRow: Tabs,
  Lotteries,
  keepsEmpty: true,
  alwaysTabs: true,
  tabs: gameTabs({
    lottery: "彩票",
    credit: "彩票",
    hotLottery: "热门",
    realman: "真人",
    sports: "体育",
    fish: "捕鱼",
    elegameSports: "电竞",
  }),
  platforms: { pictures: "nesama", height: 260 },
  platformsOf: { realman: named, sports: named },
};
