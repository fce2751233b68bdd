import type { ImageStyle, StyleProp } from "react-native";
import { HeadIcon } from "@/common/ui/HeadIcon";
import { _getPortraitsParseCdnImageUrl } from "../siteImages";

interface PortraitProps {
  /** As the platform keeps it: `headIcon` of a member. Without one there is a figure without a face. */
  path: string | null | undefined;
  /** Diameter in layout units. */
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A member's portrait, wherever it is stored. */
export const Portrait = ({ path, size, style }: PortraitProps) => {
  const { uploadCdn, urlMainProcessed } = _getPortraitsParseCdnImageUrl(path);
  return <HeadIcon size={size} source={urlMainProcessed} domains={uploadCdn} style={style} />;
};
