import { useEffect } from "react";
import { RT } from "@/common/overlay/RT";
import { basketRecords } from "@/domain/betting/basket";

/** The basket goes with its screen: who leaves something in it is told. Called before the picker's. */
export function useBasketFarewell(): void {
  useEffect(
    () => () => {
      if (basketRecords().length > 0) RT.toast("购彩篮已清空");
    },
    [],
  );
}
