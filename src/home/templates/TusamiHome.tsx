import { StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { tusamiGames } from "../looks/tusamiGames";
import { HomeBanners } from "../sections/banners/HomeBanners";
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
export function TusamiHome() {
  const { text757575 } = useTheme();
  return (
    <HomeFrame
      header={homeHeaderSlots}
      loadsWinners={false}
      refreshesMember="opening"
      failure="section"
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={tusamiGames}
        headerComp={
          <>
            <HomeBanners />
            <NoticeMarqueeBar
              leftIcon={<Icon name="laba" size={Screen.width(32)} color="#8b93a3" />}
              textStyle={[styles.notice, { color: text757575 }]}
            />
            <MemberStrip look={memberLook} guest={["您还未登录", "请登录/注册后查看"]}>
              <HomeQuickEntryBar
                defTabs={tusamiEntries}
                isBeside
                gap={24}
                linkItem={styles.entry}
                linkItemImage={styles.icon}
              />
            </MemberStrip>
            <JackpotRoller />
          </>
        }
        bottomComp={<HomeRetry />}
      />
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  notice: { fontSize: Screen.size(24) },
  entry: { height: Screen.width(104) },
  icon: { width: Screen.width(64), height: Screen.width(64), borderRadius: Screen.width(20) },
});

const memberLook = {
  balance: "#e8413a",
  currency: "￥",
  waiting: "刷新中",
  eye: "#8b93a3",
};
