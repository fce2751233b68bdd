import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { ThemeScope } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { baloveGames } from "../looks/baloveGames";
import { lightSkin } from "../looks/colours";
import { AccountBar, GuestButtons } from "../sections/AccountBar";
import { AccountLinks } from "../sections/AccountLinks";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { SubBanner } from "../sections/banners/SubBanner";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { BoxedDrawHeader } from "../sections/forum/ForumDrawHeader";
import { HomeActivities } from "../sections/HomeActivities";
import { HomeGames } from "../sections/HomeGames";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { WinnersList } from "../sections/WinnersList";

const sky = ["#f1d5d0", "#dfe6f3"] as const;
const skin = lightSkin({
  themeColor: "#df0013",
  headerBgColor: "#c9504c",
  appBackgroundColor: sky[0],
  bg1: "rgba(255,255,255,0.5)",
  bg2: "rgba(255,255,255,0.2)",
});

/** Everything on glass over one picture, with activities and winners below the games. */
export const BaloveHome = () => (
  <ThemeScope value={skin}>
    <HomeFrame
      waits
      bar={<AccountBar guest={<GuestButtons />} member={<AccountLinks />} />}
      floating={<FloatingEntries />}
    >
      <LinearGradient colors={sky} style={styles.page}>
        <HomeGames
          look={baloveGames}
          headerComp={
            <>
              <HomeBanners />
              <NoticeMarqueeBar />
              <HomeQuickEntryBar
                place={722}
                linkContainer={styles.entries}
                linkItem={styles.entry}
                linkItemImage={styles.icon}
              />
              <SubBanner />
              <BoxedDrawHeader />
            </>
          }
          bottomComp={
            <View style={styles.bottom}>
              <HomeActivities />
              <WinnersList isTable />
            </View>
          }
        />
      </LinearGradient>
    </HomeFrame>
  </ThemeScope>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  entries: {
    width: Screen.width(722),
    paddingVertical: Screen.width(14),
    marginBottom: Screen.width(12),
    alignSelf: "center",
    boxShadow: "0 1px 6px rgba(120,60,60,0.12)",
  },
  entry: { height: Screen.width(112) },
  icon: { width: Screen.width(68), height: Screen.width(68), borderRadius: Screen.width(20) },
  bottom: { paddingHorizontal: Screen.width(12), paddingBottom: Screen.width(24) },
});
