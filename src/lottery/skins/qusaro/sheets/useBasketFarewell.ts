import { useEffect, useEffectEvent } from "react";
import { RT } from "@/common/overlay/RT";
import { watchMember } from "@/store/member";

/** The basket goes with its screen: who leaves something in it is told. */
export function useBasketFarewell(hasBets: () => boolean): void {
  const tell = useEffectEvent(() => {
    if (hasBets()) RT.toast("购彩篮已清空");
  });
  useEffect(() => {
    const isAnothers = watchMember();
    return () => {
      if (!isAnothers()) tell();
    };
  }, []);
}
