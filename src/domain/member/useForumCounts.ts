/*
 * Gathers the figures that a member's page shows about the forum, and opens the page behind each.
 * The operator's configuration says which figures there are and in what order; two separate
 * requests supply the numbers, one for tips and one for the rest. The keys of the configuration
 * tie it together: they pick the number from the reply and, on a press, the page to open.
 */
import { isOn } from "@/common/logic/isOn";
import { dataOf } from "@/common/logic/reply";
import { usePage } from "@/common/ui/usePage";
import { tipCount } from "@/domain/forum/tipCount";
import { ApiForumMyCountInfo, ApiForumPostTipUserList, type Num } from "@/net/catalogue";
import { ofThisLogin } from "@/net/login";
import { useMember } from "@/shell/member";
import { _navigateTo } from "@/shell/navigation";
import { TipRecord } from "@/shell/routes";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";

export interface ForumCount {
  key: string;
  name: string;
  unit: string;
  count: Num;
}

const loadCounts = () => ofThisLogin(async () => dataOf(await ApiForumMyCountInfo()));
/**
 * One entry of the first page is enough, as the reply serves only to work out the tip count.
 */
const loadTips = () =>
  ofThisLogin(async () => dataOf(await ApiForumPostTipUserList({ page: 1, pageSize: 1 })));

/**
 * What the member has in the forum: posts, followers, tips. Nothing for guests and where the operator
 * doesn't show it. Each member sees their own.
 */
export function useForumCounts(): ForumCount[] {
  const { showCount, countTypes } = useConfig("app_config").myPageForumConfig;
  const hasTips = useAppSelector((state) => isOn(state.App.serviceConfig.forum_post_is_tip));
  const { memberAccount } = useMember();
  const isShown = isOn(showCount) && Boolean(memberAccount);
  const counts = usePage({
    question: memberAccount,
    load: loadCounts,
    enabled: isShown,
    reload: "focus",
  });
  // Tips have a switch of their own. Where it is off, this request is disabled and the entry is
  // filtered out below.
  const tips = usePage({
    question: memberAccount,
    load: loadTips,
    enabled: isShown && hasTips,
    reload: "focus",
  });
  // Stands after the hooks, because React needs them to run in the same order on every render.
  if (!isShown) return [];
  // A count that has not arrived, or that the reply lacks, shows as 0.
  return countTypes
    .filter(({ key }) => key !== "tipRecord" || hasTips)
    .map((type) => ({
      ...type,
      count: type.key === "tipRecord" ? tipCount(tips.data) : (counts.data?.[type.key] ?? 0),
    }));
}

/** Opens what a count is about. */
export function openForumCount(key: string): void {
  // The keys exclude each other, so at most one page opens. An unknown key does nothing.
  if (key === "postCount") _navigateTo("ForumList", { tabKey: 999999999 });
  if (key === "likeFansPostCount") _navigateTo("ForumList", { tabKey: 999999998 });
  if (key === "likeFansCount") _navigateTo("ForumLikeList", { type: "like" });
  if (key === "fansCount") _navigateTo("ForumLikeList", { type: "fans" });
  if (key === "tipRecord") _navigateTo(TipRecord);
}
