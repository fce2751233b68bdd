/*
 * Lists a member's records page by page under a bar of states and a bar of days, and offers the
 * card and line to draw a record with. The server's clock is asked first, and the list is mounted
 * only afterwards, because its days start from that clock. State, days and the caller's `about`
 * together form the list's filter, and each request is made from the chosen state's query and the
 * range.
 */
import { type ReactElement, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { TabBar } from "@/common/ui/TabBar";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { useActivityColours } from "@/domain/activities/activityColours";
import { DayRangeBar } from "@/domain/days/DayRangeBar";
import type { DayRange } from "@/domain/days/dayRange";
import { useDayRange } from "@/domain/days/useDayRange";
import { ApirefreshServerTime, type Page } from "@/net/catalogue";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch } from "@/store";
import { getServerTime } from "@/store/app/operations";
import { useTheme } from "@/store/config/theme";

interface StatusRecordsProps<Item, Query> {
  /**
   * The selection is a position in this list, so it needs at least one state. Titles double as the
   * keys of the tabs and have to differ.
   */
  states: readonly { title: string; query: Query }[];
  /** Anything else that the records depend on. */
  about?: string | number;
  /**
   * `query` is handed over just as it stands in the chosen state; nothing here looks into it.
   */
  load: (page: number, query: Query, days: DayRange) => Promise<Page<Item> | undefined>;
  renderRecord: (record: Item) => ReactElement;
  empty: string;
}

/** Where no answer comes, the time that the app knows serves. */
const refreshClock = () =>
  dispatch(getServerTime(ApirefreshServerTime)).catch(() => ({ code: "" }));

/** What a member has done, by its state and by day: today's when it opens. */
export function StatusRecords<Item, Query>(props: StatusRecordsProps<Item, Query>) {
  // `refreshClock` turns a rejected request into an ordinary answer, so `usePage` doesn't see a
  // failure of the clock as one of its own.
  const clock = usePage({ load: refreshClock });
  // `Records` has to stay a component of its own: its hooks, `useDayRange` among them, first run
  // when the clock has been dealt with.
  return clock.pageState === 2 ? <Records {...props} /> : <LoadingView />;
}

function Records<Item, Query>({
  states,
  about,
  load,
  renderRecord,
  empty,
}: StatusRecordsProps<Item, Query>) {
  const colours = useActivityColours();
  const { themeColor } = useTheme();
  const days = useDayRange();
  const [selected, setSelected] = useState(0);
  // Until days are chosen, both ends are the same `now`, which makes the range a single day.
  const range = days.range ?? { start: days.now, end: days.now };
  // The filter names what the answer depends on: `selected` and `range` are used by `load` below,
  // and `about` stands for what the caller's own `load` draws on. Anything new that `load` reads
  // belongs here as well.
  const records = usePagedList({
    filter: { about, selected, range },
    // The cast holds because `selected` starts at 0 and then comes only from presses on tabs made
    // from the same `states`.
    load: (page) => load(page, (states[selected] as (typeof states)[number]).query, range),
    end: "totalCount",
  });
  // The member may have drawn on a wheel that was opened from here, or the site decided something.
  useReturn(records.refreshQuietly);
  // Setting the same position again changes neither state nor filter, so a press on the lit tab
  // has to ask for the reload itself. For another tab the changed filter is enough.
  const choose = (position: number) => {
    if (position === selected) records.reload();
    setSelected(position);
  };
  // Records are of any type and have no known id, so a row's key is its place. After a refresh
  // that puts a new record on top, each row is reused for a different record; a record's view
  // should therefore keep no state of its own.
  return (
    <View style={[styles.fill, { backgroundColor: colours.appBg }]}>
      <TabBar
        tabs={states.map(({ title }) => ({ key: title, title }))}
        selected={selected}
        onSelect={choose}
        look={{
          height: 88,
          background: colours.tabContainerStyle,
          color: colours.tabTextCl,
          selectedColor: themeColor,
          mark: { color: themeColor, height: 2 },
          shareBar: true,
        }}
      />
      <DayRangeBar
        days={days}
        look={{ background: colours.tabContainerStyle, color: colours.tabTextCl }}
      />
      <PagedList
        testID="status-records"
        list={records}
        empty={empty}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => renderRecord(item)}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * Fixed values, unlike the other colours here, which come from the activity colours and the theme.
 */
export const recordColours = { good: "#11B682", bad: "#E6472B", open: "#FF9F33" };

/**
 * The card has the same ground as the tab bar, which sets it off from the `appBg` behind the list.
 */
export const RecordCard = ({ children }: { children: ReactNode }) => {
  const { tabContainerStyle } = useActivityColours();
  return (
    <View testID="record" style={[styles.card, { backgroundColor: tabContainerStyle }]}>
      {children}
    </View>
  );
};

interface RecordLineProps {
  label: string;
  /**
   * With null or undefined the label stands alone; 0 is still written out.
   */
  value: string | number | null | undefined;
  /** Of the value, in place of the usual colour. */
  color?: string;
  /** At the right end. */
  mark?: { text: string; color: string };
  /** Under the value. */
  note?: string;
  /** A line between this one and the next. */
  isHead?: boolean;
}

export const RecordLine = ({ label, value, color, mark, note, isHead }: RecordLineProps) => {
  const { appBg, t3, t4, t9 } = useActivityColours();
  // The value takes all the room between label and mark, which pushes the mark to the right end. A
  // head's border has the colour of the ground behind the cards, so it looks like a cut through
  // the card. An empty `note` takes up no line.
  return (
    <View style={[styles.line, isHead && [styles.head, { borderBottomColor: appBg }]]}>
      <Text style={[styles.label, { color: t9 }]}>{label}</Text>
      <View style={styles.value}>
        <Text style={[styles.text, { color: color ?? t3 }]}>{value}</Text>
        {note ? <Text style={[styles.note, { color: t4 }]}>{note}</Text> : null}
      </View>
      {mark ? <Text style={[styles.text, { color: mark.color }]}>{mark.text}</Text> : null}
    </View>
  );
};

/**
 * The label's fixed width makes the values of successive lines start at the same place.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingVertical: Screen.width(12) },
  card: {
    marginHorizontal: Screen.width(24),
    marginVertical: Screen.width(10),
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(12),
    borderRadius: Screen.width(12),
  },
  line: { flexDirection: "row", paddingVertical: Screen.width(10) },
  head: {
    marginBottom: Screen.width(8),
    paddingBottom: Screen.width(18),
    borderBottomWidth: 1,
  },
  label: { width: Screen.width(150), fontSize: Screen.size(28), lineHeight: Screen.size(40) },
  value: { flex: 1 },
  text: { fontSize: Screen.size(28), lineHeight: Screen.size(40) },
  note: { marginTop: Screen.width(6), fontSize: Screen.size(22) },
});
