import type { ComponentProps } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../../frame/homeState";
import { openBannerJumpUrl } from "./openBannerJump";

/** Sizes are design units. */
interface HomeBannersProps {
  width?: number;
  height?: number;
  radius?: number;
  /** They are cut to their place, not pressed into it. */
  isCut?: boolean;
  /** False: a tap does nothing. */
  opens?: boolean;
  /** Drawn over them, in the place of the usual marks. */
  renderMarks?: ComponentProps<typeof Carousel>["renderMarks"];
}

/** The operator's banners, which turn by themselves. Until they come, their place is kept. */
export function HomeBanners({
  width = 750,
  height = 284,
  radius = 0,
  isCut = false,
  opens = true,
  renderMarks,
}: HomeBannersProps) {
  const { themeColor } = useTheme();
  const banners = useHomeState((home) => home.bannerList);
  const loaded = useHomeState((home) => home.loadStatu === 2);
  const size = { width: Screen.width(width), height: Screen.width(height) };
  const slide = [size, { borderRadius: Screen.width(radius) }];
  if (banners.length === 0) {
    // An operator without banners leaves nothing to wait for.
    return loaded ? null : (
      <View style={[size, styles.waiting]}>
        <ActivityIndicator size="large" color={themeColor} />
      </View>
    );
  }
  return (
    <Carousel
      items={banners}
      {...size}
      interval={4000}
      renderMarks={renderMarks}
      renderItem={({ imgUrl, jumpUrl }, place) => (
        <Pressable
          testID={`banner-${place}`}
          disabled={!opens}
          onPress={() => openBannerJumpUrl(jumpUrl)}
        >
          <PlaceholderImage
            source={{ uri: imgUrl }}
            resizeMode={isCut ? "cover" : "stretch"}
            placeholderColor="#cfd8dc"
            style={slide}
          />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: "center", justifyContent: "center" } });
