import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { type Theme, useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { HomeHeader } from "../sections/HomeHeader";
import { HomeQuickBetBox } from "../sections/HomeQuickBetBox";
import { HomeRetry } from "../sections/HomeRetry";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { WinnersList } from "../sections/WinnersList";

/** The home of operators who chose no other. Each section stands as soon as it has its data. */
export function DefaultHome() {
  const theme = useTheme();
  return (
    <HomeFrame failure="section" floating={<FloatingEntries />}>
      <HomeHeader />
      <HomeGames
        look={{
          isCard: true,
          ground: "#f5f3f8",
          lotteries: {
            ...(theme.isDark ? darkTiles(theme) : tiles),
            barColor: "#757575",
            flame: { size: 42, color: theme.headerBgColor },
          },
        }}
        headerComp={
          <>
            <View style={styles.fullWidth}>
              <HomeBanners />
            </View>
            <NoticeMarqueeBar />
            <HomeQuickEntryBar place={720} linkContainer={styles.entries} />
            <HomeRecommendGrid
              containerStyles={[styles.recommended, { backgroundColor: theme.bg1 }]}
            />
            <HomeRetry tellsReason />
          </>
        }
        bottomComp={
          <View style={styles.bottom}>
            <HomeQuickBetBox />
            <WinnersList />
          </View>
        }
      />
    </HomeFrame>
  );
}

const darkTiles = ({ bg4, borderColor }: Theme) => ({
  gameItemStyle: [tiles.gameItemStyle, { backgroundColor: bg4, borderColor }],
  textBox: tiles.textBox,
});

const tiles = StyleSheet.create({
  gameItemStyle: {
    margin: Screen.width(6),
    backgroundColor: "#f5f3f8",
    borderWidth: 1,
    borderColor: "#e6e6e6",
  },
  textBox: { marginLeft: Screen.width(24) },
  titleStyle: { color: "#666" },
  desStyle: { color: "#666" },
});

const styles = StyleSheet.create({
  entries: { marginBottom: Screen.width(24) },
  fullWidth: { marginHorizontal: -Screen.width(15) },
  recommended: {
    borderRadius: Screen.width(12),
    padding: Screen.width(12),
    marginBottom: Screen.width(24),
  },
  bottom: { rowGap: Screen.width(24), marginBottom: Screen.width(24) },
});
