import { inOrder } from "@/common/logic/timing";
import { getForumLotteryList } from "@/domain/forum/forumLotteries";
import { ApiForumList, ApirefreshForumList, type ForumPost } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { store } from "@/store";
import type { InitTask } from "../../frame/runLoads";
import { forumState } from "./forumState";

const takeTurn = inOrder();

/** The newest headlines about each lottery of the forum. Lotteries without any are left out. */
async function loadTicker(ask: typeof ApiForumList): Promise<void> {
  const { App, Lottery } = store.getState();
  const lotteries = getForumLotteryList(
    App.serviceConfig.forum_support_lottery,
    Lottery.lotteryList,
  );
  const isNewest = takeTurn();
  const query = { type: 1, page: 1, limit: 5 };
  const lists = await Promise.all(
    lotteries.map(async ({ lotteryCode }): Promise<readonly ForumPost[]> => {
      return dataOf(await ask({ ...query, lotteryCode }))?.list ?? [];
    }),
  );
  if (isNewest()) forumState.set({ ticker: lists.filter((posts) => posts.length > 0) });
}

export const tickerLoad: InitTask = {
  key: "getAllForumList",
  run: () => loadTicker(ApiForumList),
};

/** Brings them up to date; when that fails, they stay as they are. */
export const refreshTicker = () => loadTicker(ApirefreshForumList).catch(() => undefined);
