/*
 * Shows the offers in tabs, each with a paged list of its own. The tabs go by date unless the
 * service settings ask for groups and the group names have loaded. Choosing a tab raises a visit
 * number that is part of that tab's list filter, so its list starts afresh while the others keep
 * what they last showed.
 */
import { useState } from "react";
import { same } from "@/common/logic/isOn";
import { TabPages } from "@/common/ui/TabPages";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { OfferCard } from "@/domain/activities/OfferCard";
import { pictureHosts } from "@/domain/activities/pictureHosts";
import { ApiadminactivityGetAllGroupName, ApigetActivityList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps, TabScreenProps } from "@/shell/routes";
import { PagedList } from "@/shell/ui/PagedList";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { dateTabs, groupTabs, type OfferTab } from "./offerTabs";

/** What the operator offers to everybody, by date or by group. */
export function Activities({ route, routeConfig }: ScreenProps<"Activities"> & TabScreenProps) {
  const theme = useTheme();
  const hasGroups = useAppSelector(({ App }) =>
    same(App.serviceConfig.admin_activity_show_style, 1),
  );
  const groups = usePage({
    load: async () => dataOf(await ApiadminactivityGetAllGroupName()) ?? [],
    enabled: hasGroups,
  });
  // If the group names can't be loaded, the date tabs stand in for them.
  const tabs = hasGroups && groups.data ? groupTabs(groups.data) : dateTabs;
  // Each time a tab is chosen it starts again at its first page.
  const [{ position, visit }, setChosen] = useState({ position: 0, visit: 0 });
  // The number rises even when the same tab is pressed again: from position 2, visit 1, another
  // press gives position 2, visit 2, and the list restarts.
  const choose = (chosen: number) => setChosen({ position: chosen, visit: visit + 1 });

  // With a `routeConfig`, the back button has to be asked for; without one, it is there unless
  // `back` is false.
  const back = routeConfig ? Boolean(routeConfig.params?.back) : route?.params?.back !== false;
  return (
    <PageView
      title="优惠活动"
      content="normal"
      left={back ? undefined : null}
      pageLoadingState={hasGroups && groups.pageState === 1 ? 1 : 2}
    >
      <TabPages
        tabs={tabs}
        selected={Math.min(position, tabs.length - 1)}
        onSelect={choose}
        look={{ ...whiteTabLook(theme), fitTitles: true }}
        renderPage={(tab) => (
          <Offers query={tab.query} visit={tab === tabs[position] ? visit : undefined} />
        )}
      />
    </PageView>
  );
}

/** `visit` is missing while another tab is chosen: what stands then stays for the swipe back. */
function Offers({ query, visit }: { query: OfferTab["query"]; visit: number | undefined }) {
  const [shown, setShown] = useState(visit);
  // Takes over a new visit during rendering, so the list below doesn't first ask with the old one.
  // If a tab was last shown at visit 3, it keeps 3 while `visit` is undefined and moves to 5 when
  // chosen as visit 5. The comparison ends the repeated rendering.
  if (visit !== undefined && visit !== shown) setShown(visit);
  const offers = usePagedList({
    filter: { query, shown },
    // `shown` isn't sent; it only sets one visit's question apart from the next. The page is
    // returned once the hosts of its pictures are ready.
    load: async (page) => {
      const answer = dataOf(await ApigetActivityList({ limit: 10, page, ...query }));
      await pictureHosts.ready((answer?.list ?? []).map(({ titleImg }) => titleImg));
      return answer;
    },
    keyOf: ({ activityId }) => activityId,
  });
  // As a tab of the home, the page stays for days.
  useReturn(offers.refreshQuietly);
  return (
    <PagedList
      testID="offers"
      list={offers}
      empty="没有更多的数据了"
      keyExtractor={({ activityId }) => String(activityId)}
      renderItem={({ item }) => <OfferCard offer={item} />}
      windowSize={5}
    />
  );
}
