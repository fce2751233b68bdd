import { useRoute } from "@react-navigation/native";
import { same } from "@/common/logic/isOn";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { _navigateTo, NavigationUtil } from "@/shell/navigation";
import type { GuideRoute } from "@/shell/routes";
import { useLotteryDropMenu } from "@/shell/useLotteryDropMenu";
import type { LotteryMenuEntry } from "@/store/config/types";
import type { BetCore } from "../core/useBetCore";
import type { BetType } from "../frame/playKinds";
import { useHasRoadMap } from "../roadMap/useHasRoadMap";
import { officialPlay } from "./officialPlay";

export interface HelpEntry extends LotteryMenuEntry {
  open: () => void;
}

/**
 * What helps with betting on the lottery: records, draws, trends, road map, long dragons and rules.
 * Entries that it lacks are left out.
 */
export function useHelpEntries(
  core: BetCore,
  /** Of the play in view: its guides are opened. */
  betType: BetType,
  showRoadMap: () => void,
): HelpEntry[] {
  const { lottery } = core;
  const menu = useLotteryDropMenu(core.item);
  const hasRoadMap = useHasRoadMap(core);
  const { lotteryCode, lotteryTypeCode } = lottery;
  const isCredit = betType === "credit";
  // Not the play in view: one skin has a screen for both kinds, which stands under either route.
  const jumpType = useRoute().name === "LotteryCredit" ? "credit" : "lottery";

  const actionOf = ({ type, navigate }: LotteryMenuEntry): (() => void) | undefined => {
    switch (type) {
      case "link":
        return () => navigate && _navigateTo<string>(navigate);
      case "drawrecords":
        return () => NavigationUtil.goPage("OpenRecords", { back: true, ...lottery, jumpType });
      case "trend":
        return lotteryTraits(lotteryTypeCode).hasTrend
          ? () => NavigationUtil.goPage("Trend", { back: true, lotteryCode })
          : undefined;
      case "luzi":
        return hasRoadMap ? showRoadMap : undefined;
      case "changlong":
        return () => {
          const isAtOdds = isCredit || same(officialPlay.find()?.get().playwayCurr?.model, 1);
          NavigationUtil.goPage("Changlong", { ...lottery, playwayModel: isAtOdds ? 1 : 0 });
        };
      case "guide":
        return () =>
          NavigationUtil.goPage(
            `Playway${isCredit ? "Credit" : ""}${lotteryTypeCode}` as GuideRoute,
          );
      default:
        return undefined;
    }
  };
  return menu.flatMap((entry) => {
    const open = actionOf(entry);
    return open ? [{ ...entry, open }] : [];
  });
}
