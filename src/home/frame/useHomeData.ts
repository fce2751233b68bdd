import { randomArray } from "@/common/logic/random";
import { useRefState } from "@/common/ui/useRefState";
import {
  ApigetAdminlooprewardList,
  ApigetByscroll,
  ApigetLoopimgList,
  type Banner,
  type Winner,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { dispatch } from "@/store";
import { configValue } from "@/store/config/read";
import { getPlatformList } from "@/store/dsf/operations";
import { getLotteryList } from "@/store/lottery/operations";
import { loadFailure } from "./loadFailures";
import type { LoadProgress } from "./startLoads";

/** A line of the running notices. */
export interface NoticeLine {
  label: number;
  value: string;
}

export interface HomeState extends LoadProgress {
  /** Why the page could not be loaded. */
  indexLoadStatuText: string;
  bannerList: Banner[];
  looprewardList: Winner[];
  noticeScrolList: NoticeLine[];
}

const nothingYet: HomeState = {
  loadStatu: 0,
  initLoadErrors: [],
  indexLoadStatuText: "",
  bannerList: [],
  looprewardList: [],
  noticeScrolList: [],
};

/** Keeps what a load brings as soon as it is there. A failed load leaves what was there before. */
async function keep<Data>(
  asked: Promise<Answer<Data>>,
  store: (data: Data | undefined) => void,
): Promise<Answer<Data>> {
  const answer = await asked.catch((reason) => {
    throw loadFailure(reason);
  });
  if (!isSuccess(answer)) throw loadFailure(answer);
  store(answer.data);
  return answer;
}

/**
 * What every home page shows, and the loads that fetch it. Nothing is loaded until the page asks.
 * Lotteries and platforms land in the store, and are fetched only once.
 */
export function useHomeData() {
  const [state, setState] = useRefState(nothingYet);
  const updateMyState = (part: Partial<HomeState>) => setState((held) => ({ ...held, ...part }));

  return {
    ...state,
    updateMyState,
    getLoopimgList: () =>
      keep(ApigetLoopimgList(), (bannerList = []) => updateMyState({ bannerList })),
    getByscroll: () =>
      keep(ApigetByscroll(), (notices = []) =>
        updateMyState({
          noticeScrolList: notices.map(({ noticeTitle, noticeText }, label) => ({
            label,
            value: `${noticeTitle}: ${noticeText ?? ""}`,
          })),
        }),
      ),
    ApigetAdminlooprewardList: () => {
      // The operator may want every winner, in an order that changes from visit to visit.
      const all = Boolean(configValue("app_config").template?.isHeroListCustom);
      const asked = ApigetAdminlooprewardList(all ? { limit: 999, page: 1 } : undefined);
      return keep(asked, (page) => {
        const winners = page?.list ?? [];
        updateMyState({ looprewardList: all ? randomArray(winners) : winners });
      });
    },
    getLotteryList: () =>
      dispatch(getLotteryList()).catch((reason) => {
        throw loadFailure(reason);
      }),
    getPlatformList: () =>
      dispatch(getPlatformList()).catch((reason) => {
        throw loadFailure(reason);
      }),
  };
}
