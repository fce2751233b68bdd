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
  if (!path) return <RedBagGround colours={picture.colours} height={picture.height} />;
  const uri = `${cdn}${path}`;
  if (picture.fitsItself) return <AutoHeightImage source={{ uri }} />;
  return (
    <PlaceholderImage
      source={uri}
      style={{ width: Screen.width(750), height: Screen.width(picture.height) }}
    />
  );
}
