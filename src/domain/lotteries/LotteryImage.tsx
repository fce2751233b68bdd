import type { ComponentProps } from "react";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { lotteryPictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import { lotteryIconUrl } from "./lotteryIcon";

interface LotteryImageProps
  extends Pick<
    ComponentProps<typeof PlaceholderImage>,
    "style" | "resizeMode" | "placeholderColor" | "cachePolicy"
  > {
  /** The lottery whose icon is shown; `source` names any other picture. */
  lottery?: { iconCode?: string | null; lotteryCode?: string };
  source?: { uri?: string };
  /** Any other kind than "lottery" has no placeholder picture. */
  imageType?: string;
}

/** A lottery's icon, over the lottery placeholder until it has loaded. */
export function LotteryImage({
  lottery,
  source,
  style = square,
  imageType = "lottery",
  ...look
}: LotteryImageProps) {
  const { cdn } = useConfig("site_config");
  const { lotteryUrl } = useConfig("app_config");
  return (
    <PlaceholderImage
      source={lottery ? { uri: lotteryIconUrl(lotteryPictures(cdn, lotteryUrl), lottery) } : source}
      style={style}
      {...look}
      placeholder={
        imageType === "lottery" ? { uri: `${cdn}/app/lottery_images/DEFAULT.png` } : undefined
      }
    />
  );
}

const square = { width: Screen.width(100), height: Screen.width(100) };
