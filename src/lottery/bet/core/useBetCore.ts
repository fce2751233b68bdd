import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import type { PageState } from "@/common/ui/pagedList";
import { usePage } from "@/common/ui/usePage";
import { usePoll } from "@/common/ui/usePoll";
import { recordOf } from "@/domain/lotteries/recordOf";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { filterPlaywayByLotteryCode } from "@/domain/plays/playTree";
import {
  ApigetLotteryLuziConfig,
  ApigetLotteryTree,
  type DrawnPeriod,
  type PlaywayNode,
  type RoadMapPlay,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { LotteryParams } from "@/shell/routes";
import { dispatch, store, useAppSelector } from "@/store";
import { getAllLotteryList, getLotteryList } from "@/store/lottery/operations";
import type { LatelyPeriods, LotteryItem } from "@/store/lottery/types";
import { getUserBalanceThrottle } from "@/store/user/operations";
import { noDraws, phoneDraws, useRecentDraws } from "../draws/useRecentDraws";
import { type BetLook, usualLook } from "./look";

export type Lottery = Required<LotteryParams>;

export const lotteryOf = ({
  lotteryCode = "",
  lotteryTypeCode = "",
  lotteryName = "",
}: LotteryParams = {}): Lottery => ({ lotteryCode, lotteryTypeCode, lotteryName });

/** What a bet screen knows of its lottery, whichever kind of play it offers. */
export interface BetCore {
  lottery: Lottery;
  look: BetLook;
  /** Its entry in the list of all lotteries; nothing when it is no longer offered. */
  item: LotteryItem | undefined;
  /** Its latest periods. */
  record: LatelyPeriods | undefined;
  /** The play groups on offer: the same list from one load to the next. */
  plays: readonly PlaywayNode[];
  roadMaps: readonly RoadMapPlay[];
  /** Newest first; a period that awaits its draw stands at the head. */
  draws: readonly DrawnPeriod[];
  pageState: PageState;
  retry: () => Promise<unknown>;
  isFocused: boolean;
}

export interface BetCoreOptions {
  /** Another one may take its place while the screen stands: everything is loaded anew then. */
  lottery: Lottery;
  /** The groups of this kind of play, out of all that the lottery offers. */
  playsOf: (tree: readonly PlaywayNode[], lotteryTypeCode: string) => readonly PlaywayNode[];
  look?: BetLook;
  /** How many draws to list: as many as the operator sets when not given. */
  drawLimit?: number;
}

const nothing: readonly never[] = [];

/**
 * What every bet screen loads and keeps fresh: plays, road maps, draws, periods and the balance.
 *
 *     const core = useBetCore({ lottery: lotteryOf(route.params), playsOf: creditPlays });
 *     <BetFrame core={core} betType="credit" …> … the picker … </BetFrame>
 */
export function useBetCore({
  lottery,
  playsOf,
  look = usualLook,
  drawLimit,
}: BetCoreOptions): BetCore {
  const { lotteryCode, lotteryTypeCode } = lottery;
  const isFocused = useIsFocused();
  const item = useAppSelector((state) => recordOf(state.Lottery.lotteryList, lotteryCode));
  const listed = useAppSelector((state) => recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode));

  const page = usePage({
    question: lotteryCode,
    load: async () => {
      const recent = phoneDraws(lotteryCode, drawLimit);
      const [tree, roadMaps] = await Promise.all([
        ApigetLotteryTree({ lotteryTypeCode }),
        ApigetLotteryLuziConfig({ lotteryTypeCode }),
        dispatch(getLotteryList()),
        // While the screen stands, `useLivePeriods` keeps them fresh.
        recordOf(store.getState().Lottery.lotteryLatelyLpVo, lotteryCode) ??
          dispatch(getAllLotteryList()),
        recent.load(),
      ]);
      return {
        plays: playsOf(
          filterPlaywayByLotteryCode({ playwayTree: dataOf(tree) ?? [], lotteryCode }),
          lotteryTypeCode,
        ),
        roadMaps: dataOf(roadMaps)?.[0]?.luzituConfigList ?? [],
        recent,
      };
    },
  });
  const { plays = nothing, roadMaps = nothing, recent = noDraws } = page.data ?? {};
  // One that was taken off the list has no periods: every skin then says that it is off sale.
  const record: LatelyPeriods | undefined =
    listed ?? (page.pageState === 2 ? { ...lottery, status: "" } : undefined);
  const draws = useRecentDraws(recent, lotteryTypeCode, record, page.pageState === 2);
  useLivePeriods(isFocused);
  useBalancePoll();

  const { pageState, retry } = page;
  return { lottery, look, item, record, plays, roadMaps, draws, pageState, retry, isFocused };
}

const balanceEvery = 10_000;
const refreshBalance = () => {
  dispatch(getUserBalanceThrottle());
};

/** Also while other screens lie above: the basket and the chase show the balance too. */
function useBalancePoll() {
  useEffect(refreshBalance, []);
  usePoll(refreshBalance, balanceEvery);
}
