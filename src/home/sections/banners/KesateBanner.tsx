/*
 * Lays a gradient in the theme's colour behind the home's banners and puts its own marks over
 * them. The carousel reports which banner is shown, and that number goes on to the marks.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Color } from "@/common/logic/colour";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { BannerMarks } from "./BannerMarks";
import { HomeBanners } from "./HomeBanners";

/** Banners on a ground of their own, which stays without them, under the marks for each. */
export function KesateBanner() {
  // The games below shall have room for two rows.
  const isLow = useWindowDimensions().height < 700;
  // In design units, and shared by box, ground and banners. On low windows the banners lose a
  // third of their height, so they are cut there; stretching would flatten them.
  const height = isLow ? 226 : 339;
  const { themeColor } = useTheme();
  return (
    <View style={[styles.box, { minHeight: Screen.width(height) }]}>
      <LinearGradient
        colors={[themeColor, Color(themeColor, 25)]}
        style={[styles.ground, { height: Screen.width(height) }]}
      />
      <HomeBanners
        height={height}
        isCut={isLow}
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
}

/**
 * The ground takes no part in the layout, so the box needs its minimum height to enclose it when
 * no banners are drawn.
 */
const styles = StyleSheet.create({
  box: { paddingTop: Screen.width(40) },
  ground: { position: "absolute", top: 0, left: 0, right: 0 },
  marks: {
    top: -Screen.width(24),
    right: Screen.width(24),
  },
});
