import { useState } from "react";
import { View } from "react-native";
import { AutoHeightImage } from "@/common/ui/AutoHeightImage";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { useConfig } from "@/store/config/read";
import type { RedBagLook } from "./looks";
import { RedBagGround } from "./pictures";

/** The colour behind the page: the skin's, or else the operator's. */
export const useGround = (look: RedBagLook): string => {
  const configured = useConfig("red_bag")?.backgroundColorApp;
  return look.ground ?? (configured || "#ff9c00");
};

/** The picture at the top: the operator's, or else the skin's. */
export function TopPicture({ picture }: Pick<RedBagLook, "picture">) {
  const path = useConfig("red_bag")?.backgroundApp;
  const { cdn } = useConfig("site_config");
  const uri = `${cdn}${path}`;
  const [failed, setFailed] = useState<string>();
  if (!path || failed === uri) {
    return <RedBagGround colours={picture.colours} height={picture.height} />;
  }
  const height = Screen.width(picture.height);
  if (picture.fitsItself) {
    // What follows lies over the lower part of the picture, so there must be one.
    return (
      <View style={{ minHeight: height }}>
        <AutoHeightImage
          source={{ uri }}
          defaultHeight={height}
          showPlaceholder={false}
          onError={() => setFailed(uri)}
        />
      </View>
    );
  }
  return <PlaceholderImage source={uri} style={{ width: Screen.width(750), height }} />;
}
