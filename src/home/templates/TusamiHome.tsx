import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { gameTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { SectionLotteries } from "@/domain/lotteries/SectionLotteries";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { CategoryTabs } from "../sections/CategoryTabs";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { tusamiEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { homeHeaderSlots } from "../sections/HomeHeader";
import { HomeRetry } from "../sections/HomeRetry";
import { JackpotRoller } from "../sections/jackpot/JackpotRoller";
import { MemberStrip } from "../sections/MemberStrip";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

/** The member and the jackpot over games, whose categories stand at the left. */
export const TusamiHome = () => (
  <HomeFrame
    header={homeHeaderSlots}
    refreshesMember="opening"
    failure="section"
    floating={<FloatingEntries />}
  >
    <HomeGames
      look={look}
      headerComp={
        <>
          <HomeBanners />
          <NoticeMarqueeBar
            leftIcon={<Icon name="laba" size={Screen.width(32)} color="#8b93a3" />}
            textStyle={styles.notice}
          />
          <MemberStrip look={memberLook} guest={["您还未登录", "请登录/注册后查看"]}>
            <HomeQuickEntryBar
              defTabs={tusamiEntries}
              linkContainer={styles.entries}
              linkItem={styles.entry}
              linkItemImage={styles.icon}
            />
          </MemberStrip>
          <View style={styles.jackpot}>
            <JackpotRoller />
          </View>
        </>
      }
      bottomComp={<HomeRetry />}
    />
  </HomeFrame>
);

const styles = StyleSheet.create({
  notice: { fontSize: Screen.size(24), color: "#8b93a3" },
  entries: { width: Screen.width(370), height: "auto", backgroundColor: "transparent" },
  entry: { height: Screen.width(104) },
  icon: { width: Screen.width(64), height: Screen.width(64), borderRadius: Screen.width(20) },
  jackpot: { padding: Screen.width(12) },
  tabs: { width: Screen.width(152) },
  card: { flexDirection: "row-reverse", height: Screen.width(158) },
  shortcut: { height: "100%", borderRadius: Screen.width(16) },
  cardWords: { marginLeft: 0 },
  cardName: { fontWeight: "bold" },
});

const memberLook = {
  balance: "#e8413a",
  currency: "￥",
  waiting: "刷新中",
  eye: "#8b93a3",
};

const Tabs = (row: GameTabRowProps) => (
  <View style={styles.tabs}>
    <CategoryTabs
      {...row}
      look={{
        columns: 1,
        height: 128,
        icon: 52,
        gap: 12,
        radius: 16,
        rest: { text: "#7b8395", icon: "#9aa3b5", ground: ["#f5f7fb", "#e6eaf2"] },
        chosen: { text: "#fff", icon: "#fff", ground: ["#ff9d5c", "#f2603c"] },
      }}
    />
  </View>
);

const Lotteries = ({ section }: { section: GridSection }) => (
  <SectionLotteries
    section={section}
    look={{ columns: 2, iconSize: 84, beside: true, periods: "wholeMinutes" }}
    tileStyles={{
      gameItemStyle: styles.card,
      textBox: styles.cardWords,
      titleStyle: styles.cardName,
    }}
  />
);

const wide = { columns: 1, height: 286 };
const look: GamesLook = {
  TabRow: Tabs,
  Lotteries,
  isBeside: true,
  keepsEmpty: true,
  alwaysTabs: true,
  tabs: gameTabs({
    lottery: "彩票",
    credit: "彩票",
    hotLottery: "热门",
    realman: "真人",
    elegame: "电游",
    chess: "棋牌",
    sports: "体育",
    elegameSports: "电竞",
    fish: "捕鱼",
  }),
  platforms: { pictures: "tusami01", height: 170 },
  platformsOf: { sports: wide, elegameSports: wide, fish: wide },
  shortcuts: {
    columns: 2,
    rowHeight: 170,
    picture: "fills",
    cell: styles.shortcut,
    hidesHotMark: true,
    gone: { lottery: "gap", dsf: "nothing" },
  },
};
