import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../../frame/homeState";
import { openBannerJumpUrl } from "./openBannerJump";

/** The operator's banners, which turn by themselves. Until they come, their place is kept. */
export function HomeBanners({ width = 750, height = 284 }: { width?: number; height?: number }) {
  const { themeColor } = useTheme();
  const banners = useHomeState((home) => home.bannerList);
  const loaded = useHomeState((home) => home.loadStatu === 2);
  const size = { width: Screen.width(width), height: Screen.width(height) };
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
      renderItem={({ imgUrl, jumpUrl }, place) => (
        <Pressable testID={`banner-${place}`} onPress={() => openBannerJumpUrl(jumpUrl)}>
          <PlaceholderImage
            source={{ uri: imgUrl }}
            resizeMode="stretch"
            placeholderColor="#cfd8dc"
            style={size}
          />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: "center", justifyContent: "center" } });
