import { useEffect, useEffectEvent } from "react";
import { RT } from "@/common/overlay/RT";

/** The basket goes with its screen: who leaves something in it is told. */
export function useBasketFarewell(hasBets: () => boolean): void {
  const tell = useEffectEvent(() => {
    if (hasBets()) RT.toast("购彩篮已清空");
  });
  useEffect(() => () => tell(), []);
}
