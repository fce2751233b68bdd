import { HomeFrame } from "../frame/HomeFrame";
import { HomeScroll } from "../frame/HomeScroll";
import { firstActivityLoad } from "../frame/homeLoads";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { misapaEntries, misapaOptions, trial } from "../sections/entries/ownEntries";
import { FirstActivity } from "../sections/FirstActivity";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeLotteries } from "../sections/HomeLotteries";
import { menuHeaderSlots } from "../sections/HomeMenu";
import { HomeRetry } from "../sections/HomeRetry";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";
import { WinnersList } from "../sections/WinnersList";

/** One page of everything, which also stands for every template that nobody knows. */
export const MisapaHome = () => (
  <HomeFrame
    header={menuHeaderSlots}
    furtherLoads={[firstActivityLoad]}
    refreshesMember="login"
    failure="section"
    floating={<FloatingEntries />}
  >
    <HomeScroll>
      <HomeBanners height={333} />
      <NoticeMarqueeBar leftIcon={<NoticeTag />} />
      <HomeMenuOptions
        {...cells}
        own={misapaOptions}
        trial={trial}
        orEntries={{ defTabs: misapaEntries, isColoured: true }}
      />
      <FirstActivity />
      <HomeRecommendGrid gone={{ lottery: "gap", dsf: "nothing" }} />
      <HomeLotteries count={9} playMark />
      <WinnersList amountColor="#ec282a" />
      <HomeRetry />
    </HomeScroll>
  </HomeFrame>
);
