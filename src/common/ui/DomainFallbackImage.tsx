import { useState } from "react";
import type { ImageStyle, StyleProp } from "react-native";
import { candidateAddresses } from "../logic/imageHosts";
import { AutoHeightImage } from "./AutoHeightImage";
import { PlaceholderImage, type ResizeMode } from "./PlaceholderImage";
import { Screen } from "./Screen";

export interface DomainFallbackImageProps {
  /** The picture's path on the upload hosts, or a full address. */
  source: string | null | undefined;
  /** Host origins, tried in this order. */
  domains?: readonly string[];
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  useAutoHeightImg?: boolean;
  /** In layout units. */
  autoHeightImgWidth?: number;
  /** In place of a picture that there isn't. */
  placeholder?: number;
  testID?: string;
}

/** A picture that is stored on several hosts: when one fails, the next is asked. */
export function DomainFallbackImage({
  source,
  domains,
  style,
  resizeMode = "stretch",
  useAutoHeightImg = false,
  autoHeightImgWidth = Screen.width(750),
  placeholder,
  testID,
}: DomainFallbackImageProps) {
  const candidates = candidateAddresses(source, domains);
  const place = candidates.join();
  const [tried, setTried] = useState({ place, host: 0 });
  const host = tried.place === place ? tried.host : 0;
  const uri = candidates[host] ?? "";
  const tryNext = () => {
    if (host + 1 < candidates.length) setTried({ place, host: host + 1 });
  };

  return useAutoHeightImg ? (
    <AutoHeightImage
      source={{ uri }}
      width={autoHeightImgWidth}
      resizeMode={resizeMode}
      onError={tryNext}
    />
  ) : (
    <PlaceholderImage
      key={uri}
      testID={testID}
      source={uri}
      resizeMode={resizeMode}
      placeholder={placeholder}
      placeholderColor="#cfd8dc"
      style={[{ backgroundColor: "rgba(255,255,255,0.3)" }, style]}
      onError={tryNext}
    />
  );
}
