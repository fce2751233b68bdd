import { isOff } from "@/common/logic/isOn";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { resaziOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumScroll } from "../sections/forum/ForumScroll";
import { HeadlineTicker } from "../sections/forum/HeadlineTicker";
import { tickerLoad } from "../sections/forum/headlineTicker";
import { menuHeaderSlots } from "../sections/HomeMenu";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";

/** Headlines that run by, and shortcuts on pages, above the forum. */
export const Dusaly2Home = () => (
  <HomeFrame
    header={menuHeaderSlots("#fff")}
    furtherLoads={[tickerLoad]}
    loadsWinners={false}
    refreshesMember="login"
    failure="section"
    floating={<FloatingEntries />}
  >
    <ForumScroll look={{ moreText: "查看更多帖子", hasMemberCards: true }}>
      <HomeBanners height={333} />
      <NoticeMarqueeBar leftIcon={<NoticeTag />} />
      <HomeMenuOptions {...cells} own={resaziOptions} />
      <HeadlineTicker />
      <Recommended />
    </ForumScroll>
  </HomeFrame>
);

function Recommended() {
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
