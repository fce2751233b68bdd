/*
 * Shows one group's activities as a paged list, with a row of filter buttons above it for
 * logged-in members. The chosen position and the number of applications sent together form the
 * list's filter, so a change in either asks a new question. The counts on the state buttons come
 * from a request of their own, while the first button's count is taken from the list's own
 * answers. Coming back to the screen refreshes both.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { ActivityCard } from "@/domain/activities/ActivityCard";
import { useActivityColours } from "@/domain/activities/activityColours";
import { pictureHosts } from "@/domain/activities/pictureHosts";
import { ApiActiveCenterList, ApiGetIngCanCompletedNum } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn } from "@/shell/member";
import { PagedList } from "@/shell/ui/PagedList";
import { useApplicationsSent } from "../detail/applications";

/**
 * Positions tie this table to the rest: `load` reads the state by position, the `counts` array
 * passed to `FilterRow` follows the same order, and position 0 has to stay the entry without a
 * state, because only its answers feed `total`.
 */
const filters = [
  { label: "全部", state: null },
  { label: "可申请", state: "can" },
  { label: "申请中", state: "ing" },
  { label: "已完成", state: "completed" },
] as const;

/** The activities of one group; members narrow them to those that they can still apply for, say. */
export function ActivityGroup({ groupName }: { groupName: string }) {
  const isLoggedIn = useIsLoggedIn();
  const applications = useApplicationsSent();
  const [selected, setSelected] = useState(0);
  // Stays undefined until an unfiltered page has answered; the button shows 0 until then. It is
  // kept apart from the list so that it survives a change of filter.
  const [total, setTotal] = useState<number>();

  const activities = usePagedList({
    filter: { selected, applications },
    load: async (page) => {
      const ingCanCompletedType = filters[selected]?.state ?? null;
      const answer = dataOf(
        await ApiActiveCenterList({ limit: 10, page, ingCanCompletedType, groupName }),
      );
      // The page is handed to the list only after this has resolved for its pictures. An empty
      // `titleImgH5` falls through to `titleImg`.
      await pictureHosts.ready(
        (answer?.list ?? []).map(({ titleImgH5, titleImg }) => titleImgH5 || titleImg),
      );
      return answer;
    },
    keyOf: ({ activityId }) => activityId,
  });
  const counts = usePage({
    question: applications,
    load: async () => dataOf(await ApiGetIngCanCompletedNum({ activityId: "", groupName })),
    enabled: isLoggedIn,
  });

  // Applications are decided, and new days begin, while the member is elsewhere.
  useReturn(() => {
    activities.refreshQuietly();
    if (isLoggedIn) counts.reload();
  });

  // The other filters' totals say nothing about the whole group.
  const listed = selected === 0 ? Number(activities.lastPage?.totalCount ?? total) : total;
  // Setting state while rendering makes React render again at once, so the condition has to turn
  // false by itself. With `total` 12 and an answer of "15", `listed` is 15, `total` becomes 15,
  // and the next pass finds them equal. Before the first answer `listed` is NaN, which differs
  // even from itself; without the second check the renders would never end.
  if (listed !== total && !Number.isNaN(listed)) setTotal(listed);
  const { can = 0, ing = 0, completed = 0 } = counts.data ?? {};

  return (
    <>
      {isLoggedIn ? (
        <FilterRow
          counts={[total ?? 0, can, ing, completed]}
          selected={selected}
          onSelect={(position) => {
            // Choosing the same position again changes no state and so would load nothing; the
            // reload is therefore asked for by hand.
            if (position === selected) activities.reload();
            setSelected(position);
          }}
        />
      ) : null}
      <PagedList
        testID="activities"
        list={activities}
        empty="没有更多的数据了"
        keyExtractor={({ activityId }) => String(activityId)}
        renderItem={({ item }) => <ActivityCard activity={item} />}
      />
    </>
  );
}

interface FilterRowProps {
  counts: readonly number[];
  selected: number;
  onSelect: (position: number) => void;
}

function FilterRow({ counts, selected, onSelect }: FilterRowProps) {
  const { mainCl, t1, t2, tabContainerStyle } = useActivityColours();
  return (
    <View style={styles.filters}>
      {filters.map(({ label }, position) => {
        const isSelected = position === selected;
        return (
          <TouchableOpacity
            key={label}
            testID={`activity-filter-${position}`}
            style={[styles.filter, { backgroundColor: isSelected ? mainCl : tabContainerStyle }]}
            onPress={() => onSelect(position)}
          >
            <Text numberOfLines={1} style={[styles.text, { color: isSelected ? t1 : t2 }]}>
              {`${label}(${counts[position]})`}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  filters: {
    flexDirection: "row",
    columnGap: Screen.width(16),
    paddingHorizontal: Screen.width(24),
    paddingTop: Screen.width(20),
    paddingBottom: Screen.width(10),
  },
  filter: {
    flex: 1,
    height: Screen.width(56),
    borderRadius: Screen.width(28),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(25) },
});
