import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { leftToRight } from "@/shell/header/gradient";
import { KefuButton } from "@/shell/header/KefuButton";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { AccountCard } from "../sections/AccountCard";
import { BannerMarks } from "../sections/banners/BannerMarks";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { basaveOptions } from "../sections/entries/forumOptions";
import { HomeMenuOptions } from "../sections/entries/HomeMenuOptions";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumScroll } from "../sections/forum/ForumScroll";
import { useForumState } from "../sections/forum/forumState";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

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
            linkContainer={styles.links}
            linkItem={styles.link}
            linkItemImage={styles.picture}
          />
        </AccountCard>
        <Notices />
        <Recommended />
      </ForumScroll>
    </HomeFrame>
  );
}

const Notices = () => (
  <View style={[styles.card, styles.notices]}>
    <View style={styles.running}>
      <NoticeMarqueeBar
        showLeftIcon={false}
        MarqueeWidth={Screen.width(500)}
        textStyle={styles.dark}
      />
    </View>
    <TouchableOpacity testID="kefu-notice" accessible={false} onPress={() => openKefuUrl()}>
      <LinearGradient colors={["#fb7f7f", "#fb3232"]} {...leftToRight} style={styles.service}>
        <Icon name="kefu" size={Screen.width(30)} color="#fff" />
        <Text style={styles.serviceText}>客服</Text>
      </LinearGradient>
    </TouchableOpacity>
  </View>
);

const Recommended = () =>
  useConfig("app_config").recommend.value?.length ? (
    <>
      <Text style={styles.title}>热门游戏推荐</Text>
      <View style={styles.card}>
        <HomeRecommendGrid
          gone={{ lottery: "gap", dsf: "nothing" }}
          picture={110}
          label="#333"
          perPage={8}
          rowHeight={190}
          containerStyles={styles.pages}
        />
      </View>
    </>
  ) : null;

const styles = StyleSheet.create({
  // The account lies over its foot.
  banners: {
    paddingTop: Screen.width(20),
    paddingBottom: Screen.width(125),
    alignItems: "center",
  },
  marks: { alignSelf: "center", bottom: -Screen.width(40) },
  links: { height: "auto", columnGap: Screen.width(24), backgroundColor: "transparent" },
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
  notices: { height: Screen.width(70), flexDirection: "row", alignItems: "center" },
  running: { flex: 1 },
  dark: { color: "#333" },
  service: {
    height: Screen.width(50),
    marginRight: Screen.width(16),
    paddingHorizontal: Screen.width(18),
    borderRadius: Screen.width(25),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
  },
  serviceText: { color: "#fff", fontSize: Screen.size(26) },
  title: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(30),
    color: "#333",
    fontSize: Screen.size(32),
    fontWeight: "bold",
  },
  pages: { width: Screen.width(690) },
});
