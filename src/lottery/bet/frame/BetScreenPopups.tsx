/*
 * Mounts the popups of a bet screen side by side and gives each its own `visible` and `close` from
 * the shared popup state. Since that state holds one name, at most one of them is visible. The
 * help menu can lead on to the road maps by writing the next name into it.
 */
import type { ComponentType } from "react";
import { PullPanel } from "@/common/overlay/PullPanel";
import { useCloseScreen } from "@/shell/useCloseScreen";
import type { BetCore } from "../core/useBetCore";
import { HelpMenu } from "../help/HelpMenu";
import { LotteryListLeftPop, type LotteryPanelProps } from "../lotteries/LotteryListLeftPop";
import { RoadMapPanel } from "../roadMap/RoadMapPanel";
import { PlaywayGroup } from "./PlaywayGroup";
import type { BetType } from "./playKinds";
import type { BetPopups } from "./useBetPopups";

interface BetScreenPopupsProps {
  core: BetCore;
  betType: BetType;
  popups: BetPopups;
  /** What slides in from the left to switch the lottery. */
  Lotteries?: ComponentType<LotteryPanelProps>;
}

/** Kinds of play, help, road maps and other lotteries, over whichever bet screen opens them. */
export function BetScreenPopups({
  core,
  betType,
  popups,
  Lotteries = LotteryListLeftPop,
}: BetScreenPopupsProps) {
  // Taken out once, as the panel and its content both need `close`: a touch outside and the list
  // itself can end it.
  const lotteries = popups.of("lotteries");
  // Handed to the list apart from `close`, which only hides the panel and leaves the screen.
  const leave = useCloseScreen();
  return (
    <>
      <PlaywayGroup core={core} betType={betType} {...popups.of("plays")} />
      <HelpMenu
        core={core}
        betType={betType}
        showRoadMap={() => popups.open("roadMap")}
        {...popups.of("help")}
      />
      <RoadMapPanel core={core} {...popups.of("roadMap")} />
      <PullPanel visible={lotteries.visible} side="left" onTouchOutside={lotteries.close}>
        <Lotteries core={core} betType={betType} close={lotteries.close} leave={leave} />
      </PullPanel>
    </>
  );
}
