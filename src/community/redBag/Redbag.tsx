import { useConfig } from "@/store/config/read";
import { CarouselRedBag } from "./CarouselRedBag";
import { redBagLook } from "./looks";
import { TilesRedBag } from "./TilesRedBag";
import { useRedBag } from "./useRedBag";

/** Red bags that can be grabbed for some time, in the clothes that the operator chose. */
export function Redbag() {
  const look = redBagLook(useConfig("app_config").template?.redbag);
  const redBag = useRedBag();
  const Arranged = look.arrangement === "tiles" ? TilesRedBag : CarouselRedBag;
  return <Arranged look={look} redBag={redBag} />;
}
