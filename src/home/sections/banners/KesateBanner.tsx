import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useHomeState } from "../../frame/homeState";
import { HomeBanners } from "./HomeBanners";

/** Banners on a ground of their own, which stays without them, under the marks for each. */
export const KesateBanner = () => (
  <View style={styles.box}>
    <LinearGradient colors={["#6d6af0", "#b8b6fb"]} style={styles.ground} />
    <HomeBanners height={339} renderMarks={(shown) => <Marks shown={shown} />} />
  </View>
);

function Marks({ shown }: { shown: number }) {
  const banners = useHomeState((home) => home.bannerList);
  return (
    <View style={styles.marks}>
      {banners.map((_banner, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one mark for each place
        <View key={place} style={[styles.mark, place === shown && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: Screen.width(339), paddingTop: Screen.width(40) },
  ground: { position: "absolute", top: 0, left: 0, right: 0, height: Screen.width(339) },
  marks: {
    position: "absolute",
    top: -Screen.width(24),
    right: Screen.width(24),
    flexDirection: "row",
    columnGap: Screen.width(8),
  },
  mark: {
    width: Screen.width(8),
    height: Screen.width(6),
    borderRadius: Screen.width(3),
    backgroundColor: "rgba(255,255,255,0.4)",
  },
  current: { width: Screen.width(30), backgroundColor: "#fff" },
});
