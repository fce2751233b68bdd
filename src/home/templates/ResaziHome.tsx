import { HomeFrame } from "../frame/HomeFrame";
import { firstActivityLoad } from "../frame/homeLoads";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { resaziOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FirstActivity } from "../sections/FirstActivity";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumScroll } from "../sections/forum/ForumScroll";
import { HomeLotteries } from "../sections/HomeLotteries";
import { menuHeaderSlots } from "../sections/HomeMenu";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";

/** Shortcuts and lotteries above the forum. */
export const ResaziHome = () => (
  <HomeFrame
    header={menuHeaderSlots("#fff")}
    furtherLoads={[firstActivityLoad]}
    loadsWinners={false}
    refreshesMember="login"
    failure="section"
    floating={<FloatingEntries />}
  >
    <ForumScroll look={{ moreText: "查看更多帖子", hasMemberCards: true }}>
      <HomeBanners height={333} />
      <NoticeMarqueeBar leftIcon={<NoticeTag />} />
      <HomeMenuOptions {...cells} own={resaziOptions} />
      <FirstActivity />
      <HomeRecommendGrid gone={{ lottery: "gap", dsf: "nothing" }} />
      <HomeLotteries count={9} playMark />
    </ForumScroll>
  </HomeFrame>
);
