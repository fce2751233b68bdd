import type { ReactNode } from "react";
import { isOff } from "@/common/logic/isOn";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { firstActivityLoad } from "../frame/homeLoads";
import type { InitTask } from "../frame/runLoads";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { resaziOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FirstActivity } from "../sections/FirstActivity";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumScroll } from "../sections/forum/ForumScroll";
import { HeadlineTicker } from "../sections/forum/HeadlineTicker";
import { tickerLoad } from "../sections/forum/tickerLoad";
import { HomeLotteries } from "../sections/HomeLotteries";
import { menuHeaderSlots } from "../sections/HomeMenu";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";

/** The forum below a menu and a few sections of the home's own, one of which needs a further load. */
const ForumHome = ({ load, children }: { load: InitTask; children: ReactNode }) => (
  <HomeFrame
    header={menuHeaderSlots}
    furtherLoads={[load]}
    loadsWinners={false}
    refreshesMember="login"
    failure="section"
    floating={<FloatingEntries />}
  >
    <ForumScroll look={{ moreText: "查看更多帖子", hasMemberCards: true }}>
      <HomeBanners height={333} />
      <NoticeMarqueeBar leftIcon={<NoticeTag />} />
      <HomeMenuOptions {...cells} own={resaziOptions} />
      {children}
    </ForumScroll>
  </HomeFrame>
);

export const ResaziHome = () => (
  <ForumHome load={firstActivityLoad}>
    <FirstActivity />
    <HomeRecommendGrid gone={{ lottery: "gap", dsf: "nothing" }} />
    <HomeLotteries count={9} playMark />
  </ForumHome>
);

export const Dusaly2Home = () => (
  <ForumHome load={tickerLoad}>
    <HeadlineTicker />
    <RecommendPages />
  </ForumHome>
);

function RecommendPages() {
  const { themeColor } = useTheme();
  const hasThreeRows = isOff(useConfig("app_config").recommendRowNums);
  return (
    <HomeRecommendGrid
      gone={{ lottery: "gap", dsf: "nothing" }}
      perPage={hasThreeRows ? 12 : 8}
      rowHeight={200}
      pageMark={themeColor}
    />
  );
}
