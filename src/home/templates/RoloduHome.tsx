import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ThemeScope } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { memberLevelsLoad } from "../frame/homeLoads";
import { roloduGames, roloduSkin } from "../looks/roloduGames";
import { AccountBar } from "../sections/AccountBar";
import { BalancePill, LoginPill } from "../sections/BalancePill";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { roloduEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { JackpotBand } from "../sections/jackpot/JackpotBand";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { WinnersPodium } from "../sections/WinnersPodium";

/** Dark and gold: the balance at the top, the jackpot over the games, a podium below. */
export const RoloduHome = () => (
  <ThemeScope value={roloduSkin}>
    <HomeFrame
      waits
      bar={<AccountBar guest={<LoginPill />} member={<BalancePill />} />}
      failure="reasons"
      furtherLoads={[memberLevelsLoad]}
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={roloduGames}
        headerComp={
          <>
            <HomeBanners />
            <NoticeMarqueeBar
              leftIcon={<Text style={styles.notice}>公告：</Text>}
              rightIcon={<Text style={styles.notice}>查看</Text>}
              textStyle={styles.notice}
              MarqueeWidth={Screen.width(560)}
            />
            <HomeQuickEntryBar
              defTabs={roloduEntries}
              iconUri="app/template/rolodu/images"
              linkContainer={styles.entries}
              linkItemImage={styles.icon}
              linkItemText={styles.caption}
            />
            <JackpotBand />
          </>
        }
        bottomComp={
          <View style={styles.bottom}>
            <WinnersPodium look={podium} />
          </View>
        }
      />
    </HomeFrame>
  </ThemeScope>
);

const styles = StyleSheet.create({
  notice: { flexShrink: 0, fontSize: Screen.size(24), color: "#fff" },
  entries: { paddingVertical: Screen.width(17), borderRadius: 0 },
  icon: { width: Screen.width(110), height: Screen.width(110) },
  caption: { fontSize: Screen.size(28), color: "#fcf3d5" },
  bottom: { paddingBottom: Screen.width(24) },
});

const podium = {
  ground: "#303030",
  ribbon: { colours: ["#f6d69b", "#e3b675"], text: "#5d2f01" },
  place: { colours: ["#4a4640", "#383531"], border: "#5d564a" },
  text: "#fff",
  amount: "#ffc978",
} as const;
