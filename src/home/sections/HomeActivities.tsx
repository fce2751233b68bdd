/*
 * Shows a short list of activities or offers on a home, with a link to the page that has all of
 * them. The settings decide which of the two lists is loaded, and the other is never asked for.
 * Each list loads its entries, waits for the hosts of their pictures, and hands its cards to a
 * common frame. Both load again on focus.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { ActivityCard } from "@/domain/activities/ActivityCard";
import { OfferCard } from "@/domain/activities/OfferCard";
import { pictureHosts } from "@/domain/activities/pictureHosts";
import { ApiActiveCenterList, ApigetActivityList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * Bounds both lists, but in different ways: activities are cut after they arrive, offers are
 * limited in the request.
 */
const most = 5;

/** The newest activities of the centre, or else the newest offers, and the way to all of them. */
export function HomeActivities() {
  const isCentre = same(useConfig("app_config").home_activity_hall, 1);
  const { isShow } = useConfig("memberactivity_config");
  if (!isCentre) return <Offers />;
  // A zero hides the section altogether; it doesn't fall back to the offers. Both settings are
  // read above the first return, since hooks must run in the same order at each render.
  return same(isShow, 0) ? null : <Activities />;
}

interface CardsProps {
  title: string;
  /** Has all of them. */
  route: "ActivitiesHome" | "Activities";
  /**
   * An array, since its length decides whether the frame is drawn; a single element would have
   * none.
   */
  children: readonly ReactNode[];
}

/** One under the other on glass; without any there is nothing. */
function Cards({ title, route, children }: CardsProps) {
  const { text333, text757575 } = useTheme();
  // Takes the heading away too. This is also what shows before the first answer, when data is
  // still the empty default.
  if (children.length === 0) return null;
  return (
    <View testID="home-activities">
      <View style={styles.head}>
        <Icon name="gift" size={Screen.width(40)} color="#e5534b" />
        <Text style={[styles.title, { color: text333 }]}>{title}</Text>
        <Pressable
          testID="more-activities"
          hitSlop={10}
          onPress={() => NavigationUtil.goPage(route, { back: true })}
        >
          <Text style={[styles.more, { color: text757575 }]}>{"查看更多>>"}</Text>
        </Pressable>
      </View>
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

function Activities() {
  // What a member may still apply for is told with the list.
  const { data = [] } = usePage({
    question: useIsLoggedIn(),
    load: async () => {
      const page = dataOf(await ApiActiveCenterList({ limit: 10, page: 0 }));
      // Ten are asked for and at most five kept. A reply without a page or list gives an empty
      // array.
      const activities = (page?.list ?? []).slice(0, most);
      // Awaited before the list is returned, so no card is drawn ahead of it. The addresses passed
      // prefer titleImgH5 and fall back to titleImg when it is empty.
      await pictureHosts.ready(activities.map((one) => one.titleImgH5 || one.titleImg));
      return activities;
    },
    reload: "focus",
  });
  return (
    <Cards title="活动中心" route="ActivitiesHome">
      {data.map((activity) => (
        <ActivityCard key={activity.activityId} activity={activity} />
      ))}
    </Cards>
  );
}

function Offers() {
  const { data = [] } = usePage({
    load: async () => {
      // The limit is part of the request, so nothing is cut afterwards.
      const offers = dataOf(await ApigetActivityList({ limit: most, page: 0 }))?.list ?? [];
      await pictureHosts.ready(offers.map(({ titleImg }) => titleImg));
      return offers;
    },
    reload: "focus",
  });
  return (
    <Cards title="优惠活动" route="Activities">
      {data.map((offer) => (
        <OfferCard key={offer.activityId} offer={offer} />
      ))}
    </Cards>
  );
}

const styles = StyleSheet.create({
  head: {
    height: Screen.width(88),
    paddingHorizontal: Screen.width(12),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
  },
  title: { flex: 1, fontSize: Screen.size(32), fontWeight: "bold" },
  more: { fontSize: Screen.size(26) },
  cards: {
    paddingVertical: Screen.width(4),
    borderRadius: Screen.width(16),
    backgroundColor: "rgba(255,255,255,0.5)",
    marginBottom: Screen.width(24),
  },
});
