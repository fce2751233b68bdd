import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { ThemeScope } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeScroll } from "../frame/HomeScroll";
import { darkSkin } from "../looks/colours";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { GameStrip } from "../sections/GameStrip";
import { HomeRetry } from "../sections/HomeRetry";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

const skin = darkSkin({ bg1: "#151515", bg2: "#1c1c1c", text333: "#fff", text757575: "#999" });

/** Shortcuts and games on a dark page, under a header with the side menu. */
export const RosaduHome = () => (
  <ThemeScope value={skin}>
    <HomeFrame
      header={{ isIndexPage: true, center: <SiteLogo /> }}
      loadsWinners={false}
      failure="section"
      floating={<FloatingEntries />}
    >
      <HomeScroll ground={skin.bg2}>
        <HomeBanners />
        <NoticeMarqueeBar />
        <HomeRecommendGrid
          picture={110}
          label="#cacaca"
          cell={styles.cell}
          containerStyles={styles.panel}
          gone={{ lottery: "nothing", dsf: "nothing" }}
        />
        <HomeRetry />
        <GameStrip />
      </HomeScroll>
    </HomeFrame>
  </ThemeScope>
);

const styles = StyleSheet.create({
  cell: { paddingVertical: Screen.width(14) },
  panel: { marginBottom: Screen.width(24), backgroundColor: skin.bg1 },
});
