import { HomeFrame } from "../frame/HomeFrame";
import { HomeScroll } from "../frame/HomeScroll";
import { firstActivityLoad } from "../frame/homeLoads";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { vosareEntries, vosareExceptions } from "../sections/entries/ownEntries";
import { FirstActivity } from "../sections/FirstActivity";
import { HomeRedBagEntry } from "../sections/floating/HomeRedBagEntry";
import { HomeLotteries } from "../sections/HomeLotteries";
import { menuHeaderSlots } from "../sections/HomeMenu";
import { HomeRetry } from "../sections/HomeRetry";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";
import { WinnersList } from "../sections/WinnersList";

/** One page with fixed shortcuts, and with lotteries to choose from: the hot ones or all. */
export const VosareHome = () => (
  <HomeFrame
    header={menuHeaderSlots}
    furtherLoads={[firstActivityLoad]}
    refreshesMember="login"
    failure="section"
    floating={<HomeRedBagEntry isAlone />}
  >
    <HomeScroll>
      <HomeBanners height={333} opens={false} />
      <NoticeMarqueeBar leftIcon={<NoticeTag />} />
      <HomeQuickEntryBar {...cells} defTabs={vosareEntries} isFixed exceptions={vosareExceptions} />
      <FirstActivity height={200} />
      <HomeRecommendGrid gone={{ lottery: "gap", dsf: "dead" }} hidesHotMark lotteryIcons />
      <HomeLotteries count={13} chooses />
      <WinnersList amountColor="#ec282a" />
      <HomeRetry />
    </HomeScroll>
  </HomeFrame>
);
