/*
 * Shows a list of banners given by its parent in a carousel that moves on every four seconds, and
 * hands a tapped banner back to the parent. It reads only the theme itself, so what a tap does is
 * decided outside.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import type { Banner } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";

/**
 * Shared by the waiting box, the carousel and each picture, so that what stands below doesn't move
 * when the banners arrive.
 */
const size = { width: Screen.width(750), height: Screen.width(284) };

/** The operator's banners, which turn by themselves. Until there are any, their place is kept. */
export function BannerCarousel({
  banners,
  onPress,
}: {
  banners: readonly Banner[];
  onPress: (banner: Banner) => void;
}) {
  const { themeColor } = useTheme();
  // An empty list counts as still loading: the spinner stays for as long as the list is empty.
  if (banners.length === 0) {
    return (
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
      renderItem={(banner, place) => (
        <Pressable testID={`banner-${place}`} onPress={() => onPress(banner)}>
          <PlaceholderImage
            source={{ uri: banner.imgUrl }}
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
