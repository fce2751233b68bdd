import { same } from "@/common/logic/isOn";
import {
  ApiForumLikeList,
  ApiForumList,
  ApiForumMeList,
  type ForumArea,
  type Num,
} from "@/net/catalogue";

/** The tabs that every forum has. Links open them by these numbers. */
const fixedTabs = { all: 999999997, followed: 999999998, own: 999999999 };

export interface ForumTab {
  key: string;
  title: string;
  ask: typeof ApiForumList;
  /** How many posts the first page asks for. */
  pageSize: number;
  areaId?: Num;
  /** What is in it depends on who is logged in. */
  isPersonal?: boolean;
  /** Own posts tell what their review came to. */
  showsReview?: boolean;
}

/** All posts, then one tab for each area, then what belongs to the member. */
export const forumTabs = (areas: readonly ForumArea[]): ForumTab[] => [
  { key: String(fixedTabs.all), title: "全部", ask: ApiForumList, pageSize: 5 },
  ...areas.map(({ areaId, areaName }) => ({
    key: String(areaId),
    title: areaName,
    ask: ApiForumList,
    pageSize: 10,
    areaId,
  })),
  {
    key: String(fixedTabs.followed),
    title: "我的关注",
    ask: ApiForumLikeList,
    pageSize: 20,
    isPersonal: true,
  },
  {
    key: String(fixedTabs.own),
    title: "我的心水",
    ask: ApiForumMeList,
    pageSize: 20,
    isPersonal: true,
    showsReview: true,
  },
];

/** The place of the tab with this key; the first one for a key that no tab has. */
export const tabPlace = (tabs: readonly ForumTab[], key: Num | undefined): number =>
  Math.max(
    0,
    tabs.findIndex((tab) => same(tab.key, key)),
  );
