import { isOn } from "@/common/logic/isOn";
import { useAppSelector } from "@/store";
import type { BetCore } from "../core/useBetCore";

/** Whether the operator shows road maps, and the lottery has some. */
export const useHasRoadMap = ({ roadMaps }: Pick<BetCore, "roadMaps">): boolean =>
  useAppSelector((state) => isOn(state.App.serviceConfig.lottery_is_show_luzi)) &&
  roadMaps.length > 0;
