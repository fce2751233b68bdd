/*
 * Builds the address of a platform's logo from the site's CDN and the platform code, with a
 * "-min.png" ending. A site without a logo address passes no placeholder picture, which leaves the
 * grey placeholder colour for the wait.
 */
import type { ImageStyle, StyleProp } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { gamePictures, useLogoUrl } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";

/** A platform's own logo; the operator's stands in while it loads. */
export function PlatformLogo({
  platformCode,
  style,
}: {
  platformCode: string;
  style?: StyleProp<ImageStyle>;
}) {
  const { cdn } = useConfig("site_config");
  const placeholder = useLogoUrl();
  return (
    <PlaceholderImage
      source={{ uri: `${gamePictures(cdn)}/logo/${platformCode}-min.png` }}
      placeholder={placeholder ? { uri: placeholder } : undefined}
      placeholderColor="#e4e8ec"
      resizeMode="contain"
      style={style}
    />
  );
}
