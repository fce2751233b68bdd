import { useEffect, useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useLiveState } from "@/common/ui/useLiveState";
import { loseBasket } from "@/domain/betting/basket";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useCreditSlip } from "@/lottery/credit/slip/useCreditSlip";
import { createNumberPicker } from "@/lottery/official/picker/numberPicker";
import { openingPlay } from "@/lottery/official/picker/officialPlays";
import { offeredPicks } from "@/lottery/official/picker/picks";
import { useOfficialPicker } from "@/lottery/official/picker/useOfficialPicker";
import { ApigetMemRewardSeekBarVo, type PlaywayNode } from "@/net/catalogue";
import type { BetScreenParams } from "@/shell/routes";
import { createDesk, type Desk } from "./desk";
import { chosenFrom, groupAskedFor } from "./groups";

const none: readonly PlaywayNode[] = [];

/** The play in view, and how another one takes its place. */
export interface PlayChoice {
  desk: Desk;
  groups: readonly PlaywayNode[];
  /** Nothing while the plays load, and where there are none. */
  group: PlaywayNode | undefined;
  choose: (group: PlaywayNode, play?: PlaywayNode) => void;
}

/** The picks of a screen for both kinds of play. It opens the first play, or the one asked for. */
export function useDesk(core: BetCore, asked: BetScreenParams = {}): PlayChoice {
  const { lottery, plays, look } = core;
  // Each of these would open a play of its own; here one is open for both.
  const withoutPlays = { ...core, plays: none };
  const picker = useOfficialPicker(withoutPlays, asked);
  const slip = useCreditSlip(withoutPlays, {}, 0);
  const [sizes] = useState(() =>
    createNumberPicker(lottery, {
      look,
      askOdds: ApigetMemRewardSeekBarVo,
      toast: (message) => RT.toast(message),
    }),
  );
  useEffect(() => sizes.turnTo(lottery), [sizes, lottery]);
  const [desk] = useState(() => createDesk({ picker, slip, sizes }));

  const groups = chosenFrom(plays, lottery.lotteryTypeCode);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first play opens once for each load
  useEffect(() => {
    const isAskedFor = lottery.lotteryCode === asked.lotteryCode;
    const playwayGroupCurr = groupAskedFor(lottery.lotteryTypeCode, asked.playwayGroupCurr);
    const { group, play } = openingPlay(groups, isAskedFor ? { ...asked, playwayGroupCurr } : {});
    if (!group) return;
    picker.change((held) => offeredPicks(held, plays, play, asked.playwayCurr?.playwayCode));
    desk.open(plays, group, play);
  }, [plays]);

  const shown = useLiveState(desk, ({ group }) => group);
  return {
    desk,
    groups,
    group: shown && plays.includes(shown) ? shown : undefined,
    choose(group, play) {
      // Random bets for the basket are those of one play: so it holds no others.
      loseBasket();
      desk.turnTo(plays, group, play);
    },
  };
}
