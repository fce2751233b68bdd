import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { BannerMarks } from "./BannerMarks";
import { HomeBanners } from "./HomeBanners";

/** Banners on a ground of their own, which stays without them, under the marks for each. */
export const KesateBanner = () => (
  <View style={styles.box}>
    <LinearGradient colors={["#6d6af0", "#b8b6fb"]} style={styles.ground} />
    <HomeBanners
      height={339}
      renderMarks={(shown) => (
        <BannerMarks
          shown={shown}
          colour="rgba(255,255,255,0.4)"
          current="#fff"
          style={styles.marks}
        />
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { minHeight: Screen.width(339), paddingTop: Screen.width(40) },
  ground: { position: "absolute", top: 0, left: 0, right: 0, height: Screen.width(339) },
  marks: {
    top: -Screen.width(24),
    right: Screen.width(24),
  },
});
