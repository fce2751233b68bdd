import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useScreenReturn } from "@/common/ui/useReturn";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { memberLevelsLoad, repeatMemberLevels } from "../frame/homeLoads";
import { posagaGames } from "../looks/posagaGames";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { posagaEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { homeHeaderSlots } from "../sections/HomeHeader";
import { MemberStrip } from "../sections/MemberStrip";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

const gold = "#b98a4c";

/** The member over small cards for the categories of games. */
export function PosagaHome() {
  const { text757575 } = useTheme();
  useScreenReturn(repeatMemberLevels);
  return (
    <HomeFrame
      waits
      header={homeHeaderSlots}
      furtherLoads={[memberLevelsLoad]}
      loadsWinners={false}
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={posagaGames}
        headerComp={
          <>
            <View style={styles.banners}>
              <HomeBanners width={702} height={294} radius={16} />
            </View>
            <NoticeMarqueeBar
              leftIcon={<Icon name="laba" size={Screen.width(36)} color={gold} />}
              rightIcon={<Text style={[styles.more, { color: text757575 }]}>查看</Text>}
              MarqueeWidth={Screen.width(570)}
            />
            <MemberStrip look={memberLook} guest={["登录后查看"]}>
              <HomeQuickEntryBar
                defTabs={posagaEntries}
                isBeside
                gap={6}
                linkItem={styles.entry}
                linkItemImage={styles.icon}
              />
            </MemberStrip>
          </>
        }
      />
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  banners: { paddingTop: Screen.width(16), alignItems: "center" },
  more: { flexShrink: 0, fontSize: Screen.size(26) },
  entry: { height: Screen.width(106) },
  icon: { width: Screen.width(76), height: Screen.width(64), borderRadius: Screen.width(16) },
});

const memberLook = {
  guest: gold,
  nameSize: 26,
  badge: { colours: ["#ffd45c", "#ff9d3c"], text: "#fff", isSecondary: true, unlisted: "own" },
  envelope: gold,
  messagesIcon: "vesaqu-notify",
} as const;
