import { SiteLogo } from "@/shell/header/SiteLogo";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeScroll } from "../frame/HomeScroll";
import { firstActivityLoad } from "../frame/homeLoads";
import { lighter } from "../looks/colours";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { cells } from "../sections/entries/cells";
import { pasaneEntries, pasaneOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { membersBets } from "../sections/entries/ownEntries";
import { FirstActivity } from "../sections/FirstActivity";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { DarkDrawHeader } from "../sections/forum/ForumDrawHeader";
import { HomeLotteries } from "../sections/HomeLotteries";
import { HomeMenu } from "../sections/HomeMenu";
import { HomeRetry } from "../sections/HomeRetry";
import { JackpotRoller } from "../sections/jackpot/JackpotRoller";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { NoticeTag } from "../sections/NoticeTag";
import { WinnersList } from "../sections/WinnersList";

/** One page of everything, written in a light tone of the site's colour. */
export function PasaneHome() {
  const { themeColor, bgeee } = useTheme();
  const isCentred = useConfig("app_config").showLogoPosition === "center";
  const accent = lighter(themeColor, 20);
  const logo = <SiteLogo />;
  return (
    <HomeFrame
      header={{
        left: isCentred ? null : logo,
        center: isCentred ? logo : null,
        right: <HomeMenu />,
      }}
      furtherLoads={[firstActivityLoad]}
      refreshesMember="login"
      failure="section"
      floating={<FloatingEntries />}
    >
      <HomeScroll ground={bgeee}>
        <HomeBanners height={333} />
        <NoticeMarqueeBar leftIcon={<NoticeTag color={accent} />} textStyle={{ color: accent }} />
        <HomeMenuOptions
          {...cells}
          own={pasaneOptions}
          orEntries={{ defTabs: pasaneEntries, exceptions: membersBets }}
        />
        <JackpotRoller />
        <FirstActivity />
        <HomeRecommendGrid gone={{ lottery: "gap", dsf: "nothing" }} label={accent} />
        <DarkDrawHeader />
        <HomeLotteries count={9} playMark textColor={accent} />
        <WinnersList amountColor={accent} />
        <HomeRetry />
      </HomeScroll>
    </HomeFrame>
  );
}
