import type { OfferQuery } from "@/net/catalogue";

export interface OfferTab {
  key: string;
  title: string;
  /** What the tab adds to the request. */
  query: Pick<OfferQuery, "activityDateType" | "groupName">;
}

const all: OfferTab = { key: "all", title: "全部活动", query: {} };

const byDate = (title: string, activityDateType: number): OfferTab => ({
  key: `activityDateType${activityDateType}`,
  title,
  query: { activityDateType },
});

export const dateTabs: readonly OfferTab[] = [
  all,
  byDate("正在进行", 2),
  byDate("即将开启", 1),
  byDate("长期活动", 4),
  byDate("已结束", 3),
];

/** The operator's groups. What stands before an "@" only sorts them in the back office. */
export const groupTabs = (names: readonly string[]): OfferTab[] => [
  all,
  ...names.map((groupName) => {
    const parts = groupName.split("@");
    const title = (parts.length === 2 && parts[1]) || groupName;
    return { key: groupName, title, query: { groupName } };
  }),
];
