/*
 * Shows a single picture set in the app's configuration and opens its link on a tap. The picture's
 * address is built from the content host in the site's configuration.
 */
import { Pressable, StyleSheet } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { hostedPicture } from "@/shell/imageUrls";
import { openURLasync } from "@/shell/links";
import { useConfig } from "@/store/config/read";

/** One more picture of the operator, with a link behind it. */
export function SubBanner() {
  const { cdn } = useConfig("site_config");
  const { imgSrc, linkUrl } = useConfig("app_config").homeSubBannerConfig;
  // The picture alone decides whether anything is drawn; the link isn't looked at until the tap.
  if (!imgSrc) return null;
  return (
    <Pressable testID="sub-banner" style={styles.banner} onPress={() => openURLasync(linkUrl)}>
      <PlaceholderImage
        source={{ uri: hostedPicture(cdn, imgSrc) }}
        resizeMode="stretch"
        style={styles.picture}
      />
    </Pressable>
  );
}

/**
 * 722 of the page's 750 design units, centred, leaves 14 on each side.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: "center", marginBottom: Screen.width(12) },
  picture: { width: Screen.width(722), height: Screen.width(145), borderRadius: Screen.width(16) },
});
