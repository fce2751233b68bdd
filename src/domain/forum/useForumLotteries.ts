/*
 * Feeds the forum's lottery choice from the store, so screens follow changes to either source.
 */
import { useAppSelector } from "@/store";
import { getForumLotteryList } from "./forumLotteries";

export const useForumLotteries = () =>
  getForumLotteryList(
    useAppSelector((state) => state.App.serviceConfig.forum_support_lottery),
    useAppSelector((state) => state.Lottery.lotteryList),
  );
