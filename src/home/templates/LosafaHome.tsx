import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { GamesLook } from "@/domain/games/HomeGameTabs";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { EntryBands } from "../sections/entries/EntryBands";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { losafaEntries, losafaExceptions } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumDrawHeader } from "../sections/forum/ForumDrawHeader";
import { HomeGames } from "../sections/HomeGames";
import { optionalHeaderSlots } from "../sections/headerCorners";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

const red = "#dc3c41";

/** Shortcuts on two coloured bands, over games on a card. */
export function LosafaHome() {
  const grey = useTheme().text757575;
  return (
    <HomeFrame
      waits
      header={optionalHeaderSlots}
      loadsWinners={false}
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={gamesLook(grey)}
        headerComp={
          <View style={styles.top}>
            <HomeBanners width={720} />
            <NoticeMarqueeBar
              leftIcon={<Icon name="laba" size={Screen.width(36)} color={red} />}
              rightIcon={<Text style={[styles.more, { color: grey }]}>{"更多>"}</Text>}
              MarqueeWidth={Screen.width(530)}
            />
            <EntryBands defTabs={losafaEntries} exceptions={losafaExceptions} />
            <HomeRecommendGrid />
            <ForumDrawHeader />
          </View>
        }
      />
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: Screen.width(12) },
  more: { flexShrink: 0, fontSize: Screen.size(24) },
  tile: { margin: Screen.width(6), borderWidth: 1, borderColor: "rgba(128,128,128,0.25)" },
  words: { marginLeft: Screen.width(24) },
});

const gamesLook = (grey: string): GamesLook => ({
  isCard: true,
  ground: "#eee",
  lotteries: {
    flame: { color: red },
    barColor: grey,
    gameItemStyle: styles.tile,
    textBox: styles.words,
    titleStyle: { color: grey },
    desStyle: { color: grey },
  },
});
