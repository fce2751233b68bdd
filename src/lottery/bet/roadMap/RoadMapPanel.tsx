import { PullPanel } from "@/common/overlay/PullPanel";
import type { BetCore } from "../core/useBetCore";
import { LotteryLuzi } from "./LotteryLuzi";

interface RoadMapPanelProps {
  core: BetCore;
  visible: boolean;
  close: () => void;
}

/** The lottery's road maps, pulled up over the bet screen. */
export const RoadMapPanel = ({ core, visible, close }: RoadMapPanelProps) => (
  <PullPanel visible={visible} onTouchOutside={close}>
    <LotteryLuzi core={core} close={close} />
  </PullPanel>
);
