import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { KefuButton } from "@/shell/header/KefuButton";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { AccountCard } from "../sections/AccountCard";
import { BannerMarks } from "../sections/banners/BannerMarks";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { basaveOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { RecommendCard } from "../sections/entries/RecommendCard";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumScroll } from "../sections/forum/ForumScroll";
import { useForumState } from "../sections/forum/forumState";
import { NoticeCard } from "../sections/NoticeCard";

/** Cards on white; the header has the colour around the banners until the page is scrolled. */
export function Basave3Home() {
  const { homeBannerBgColor: ground = "#0d1735" } = useTheme();
  const isScrolled = useForumState((state) => state.isScrolled);
  return (
    <HomeFrame
      header={{
        left: <KefuButton />,
        center: <SiteLogo />,
        headerBgColor: isScrolled ? undefined : ground,
        noShowColor: !isScrolled,
      }}
      loadsWinners={false}
      refreshesMember="login"
      failure="section"
      floating={<FloatingEntries />}
    >
      <ForumScroll look={{ isCards: true, moreText: "查看更多" }}>
        <View style={[styles.banners, { backgroundColor: ground }]}>
          <HomeBanners
            width={690}
            height={335}
            radius={16}
            renderMarks={(shown) => (
              <BannerMarks shown={shown} colour="#ddd" current="#ec3b2f" style={styles.marks} />
            )}
          />
        </View>
        <AccountCard>
          <HomeMenuOptions
            own={basaveOptions}
            isBeside
            place={650}
            gap={24}
            linkItem={styles.link}
            linkItemImage={styles.picture}
          />
        </AccountCard>
        <NoticeCard style={styles.card} />
        <RecommendCard style={styles.card} />
      </ForumScroll>
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  // The account lies over its foot.
  banners: {
    paddingTop: Screen.width(20),
    paddingBottom: Screen.width(125),
    alignItems: "center",
  },
  marks: { alignSelf: "center", bottom: -Screen.width(40) },
  link: { height: Screen.width(108) },
  picture: { width: Screen.width(70), height: Screen.width(70), borderRadius: Screen.width(16) },
  card: {
    marginTop: Screen.width(20),
    marginHorizontal: Screen.width(30),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    boxShadow: "0 2px 10px rgba(0,0,0,0.08)",
    overflow: "hidden",
  },
});
