/*
 * Draws a portrait as a circle by laying its own size and radius over the fallback picture, which
 * works through the hosts and gets the default portrait as its placeholder.
 */
import type { ImageStyle, StyleProp } from "react-native";
import { DomainFallbackImage } from "./DomainFallbackImage";
import { PortraitImages } from "./portraitImages";

/** A round portrait; `size` is its diameter in layout units. */
export const HeadIcon = ({
  size,
  style,
  source,
  domains,
}: {
  size: number;
  /**
   * Comes after the circle's own style and so wins over it; a new width here leaves the radius at
   * half of `size`.
   */
  style?: StyleProp<ImageStyle>;
  source: string | null | undefined;
  domains?: readonly string[];
}) => (
  <DomainFallbackImage
    source={source}
    domains={domains}
    placeholder={PortraitImages.default}
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: "#cfd8dc" },
      style,
    ]}
  />
);
