import { randomArray } from "@/common/logic/random";
import {
  ApigetActivityList,
  ApigetAdminlooprewardList,
  ApigetByscroll,
  ApigetLoopimgList,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { dispatch } from "@/store";
import { configValue } from "@/store/config/read";
import { getPlatformList } from "@/store/dsf/operations";
import { getLotteryList } from "@/store/lottery/operations";
import { isGuest } from "@/store/member";
import { getlevelList } from "@/store/user/operations";
import { homeState } from "./homeState";
import { homeTexts } from "./homeTexts";
import type { InitTask } from "./runLoads";

async function dataOf<Data>(asked: Promise<Answer<Data>>): Promise<Data | undefined> {
  const answer = await asked;
  if (!isSuccess(answer)) throw answer;
  return answer.data;
}

async function getLoopimgList() {
  homeState.set({ bannerList: (await dataOf(ApigetLoopimgList())) ?? [] });
}

async function getByscroll() {
  const notices = (await dataOf(ApigetByscroll())) ?? [];
  homeState.set({
    noticeScrolList: notices.map(({ noticeTitle, noticeText }, label) => ({
      label,
      value: `${noticeTitle}: ${noticeText ?? ""}`,
    })),
  });
}

/** Banners and notices, behind what is shown: what fails leaves them as they are. */
export const repeatNews = (): void => {
  for (const load of [getLoopimgList, getByscroll]) load().catch(() => undefined);
};

async function getWinners() {
  // The operator may want every winner, in an order that changes from visit to visit.
  const all = Boolean(configValue("app_config").template?.isHeroListCustom);
  const asked = ApigetAdminlooprewardList(all ? { limit: 999, page: 1 } : undefined);
  const winners = (await dataOf(asked))?.list ?? [];
  homeState.set({ looprewardList: all ? randomArray(winners) : winners });
}

async function getActivityList() {
  if (!homeTexts(configValue("app_config")).isShowHomeFirstActivty) return;
  const [firstActivity] = (await dataOf(ApigetActivityList({ limit: 1 })))?.list ?? [];
  homeState.set({ firstActivity });
}

/** For homes that show the newest activity. */
export const firstActivityLoad: InitTask = { key: "getActivityList", run: getActivityList };

async function getUserLevelList() {
  const answer = await dispatch(getlevelList());
  if (!isSuccess(answer)) throw answer;
}

/** For homes that tell the member's level. */
export const memberLevelsLoad: InitTask = {
  key: "getUserLevelList",
  run: async () => (isGuest() ? undefined : getUserLevelList()),
};

/** Behind what is shown: a failure leaves the levels as they are known. */
export const repeatMemberLevels = (): void => {
  memberLevelsLoad.run().catch(() => undefined);
};

/** What every home page loads. Lotteries and platforms land in the store, and are fetched only once. */
export const homeLoads = (withWinners: boolean): InitTask[] => [
  { key: "getLoopimgList", run: getLoopimgList },
  { key: "getLotteryList", run: () => dispatch(getLotteryList()) },
  { key: "getPlatformList", run: () => dispatch(getPlatformList()) },
  ...(withWinners ? [{ key: "ApigetAdminlooprewardList", run: getWinners }] : []),
  { key: "getByscroll", run: getByscroll },
];
