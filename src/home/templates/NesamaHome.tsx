import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { HomeFrame } from "../frame/HomeFrame";
import { nesamaGames } from "../looks/nesamaGames";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { nesamaEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { RegisterBadge } from "../sections/floating/RegisterBadge";
import { HomeGames } from "../sections/HomeGames";
import { titledHeaderSlots } from "../sections/headerCorners";
import { MemberStrip } from "../sections/MemberStrip";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

const blue = "#4a64d8";

/** What the member has, over cards for the categories of games. */
export const NesamaHome = () => (
  <HomeFrame
    waits
    header={titledHeaderSlots}
    loadsWinners={false}
    refreshesMember="return"
    floating={
      <>
        <FloatingEntries />
        <RegisterBadge />
      </>
    }
  >
    <HomeGames
      look={nesamaGames}
      headerComp={
        <>
          <View style={styles.banners}>
            <HomeBanners width={726} height={333} radius={16} />
          </View>
          <NoticeMarqueeBar leftIcon={<Icon name="laba" size={Screen.width(34)} color={blue} />} />
          <MemberStrip look={memberLook} title="总资产" guest={["登录后查看"]}>
            <HomeQuickEntryBar
              defTabs={nesamaEntries}
              isBeside
              linkItem={styles.entry}
              linkItemImage={styles.icon}
            />
          </MemberStrip>
        </>
      }
    />
  </HomeFrame>
);

const styles = StyleSheet.create({
  banners: { padding: Screen.width(12) },
  entry: { height: Screen.width(106) },
  icon: { width: Screen.width(74), height: Screen.width(64), borderRadius: Screen.width(16) },
});

const memberLook = {
  asksWho: true,
  badge: { colours: ["#ffd45c", "#ff9d3c"], text: "#fff", unlisted: "unnamed" },
} as const;
