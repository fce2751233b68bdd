/*
 * Brings the lottery catalogue from the network into the store and hands it to callers in order of
 * position. A call is served from the held list, else from the request under way, else by a new
 * request; forcing skips both shortcuts.
 */
import { same } from "@/common/logic/isOn";
import { ApigetAllGroup, ApigetLotteryList } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { configValue } from "../config/read";
import type { AppThunk } from "../index";
import { sortByOrderNum } from "./order";
import { setLotteryGroupRes, setLotteryList } from "./state";
import type { LotteryItem } from "./types";

export {
  getAllLotteryList,
  holdLatestPeriods,
  useLatestPeriods,
  usePeriodsState,
} from "./latestPeriods";

const fetchLotteries = (): AppThunk<Promise<LotteryItem[]>> => async (dispatch) => {
  const answer = await ApigetLotteryList();
  if (!isSuccess(answer)) throw undefined;
  if (same(configValue("lotteryHall").lotteryGroupMode, 1)) {
    const groups = await ApigetAllGroup();
    // Refused groups leave those in the store as they were, and the lottery list is still
    // published.
    if (isSuccess(groups)) dispatch(setLotteryGroupRes(groups.data ?? []));
  }
  const list = sortByOrderNum(answer.data ?? []);
  dispatch(setLotteryList(list));
  return list;
};

let loading: Promise<LotteryItem[]> | undefined;

/** Every lottery by `orderNum`: fetched once, then served from the store. */
export const getLotteryList =
  (force = false): AppThunk<Promise<LotteryItem[]>> =>
  async (dispatch, getState) => {
    const held = getState().Lottery.lotteryList;
    if (!force && held.length > 0) return held;
    // The pieces of a home page all ask at once: one request serves them.
    if (!force && loading) return loading;
    const request = dispatch(fetchLotteries()).finally(() => {
      // A forced request may have taken this one's place in `loading`; the older one must not
      // clear it.
      if (loading === request) loading = undefined;
    });
    loading = request;
    return request;
  };
