/*
 * Keeps the filter of a record list and shows it as a bar with two drop-downs, one for the lottery
 * or platform and one for the days. Two copies are held: what is marked in the date drop-down and
 * what the list shows. A choice in the list applies at once, while marks on dates wait for the
 * confirm button. Either way apply stores both copies, closes the drop-down and sends a query
 * through onFilter. A new visit sends the applied filter again through onVisit, reckoned from that
 * visit's moment.
 */
import { useEffect, useEffectEvent, useState } from "react";
import {
  LayoutAnimation,
  Pressable,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
} from "react-native";
import { Format } from "@/common/logic/dates";
import { useTapCover } from "@/common/overlay/hastyTap";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Visit } from "@/domain/days/useVisit";
import { serverMoment } from "@/store/app/clock";
import { ChoiceGrid } from "./ChoiceGrid";
import { DateDropDown } from "./DateDropDown";
import {
  datePreset,
  emptyFilter,
  type FilterQuery,
  filterQuery,
  type RecordFilter,
} from "./recordFilter";

interface RecordFilterPanelProps {
  /** Lotteries or platforms to choose from. */
  entries: readonly { code: string; name: string }[];
  /**
   * Its moment fixes the dates on show, and its number tells one visit from the next.
   */
  visit: Visit;
  /** Lottery bets are also chosen by their state. */
  hasStatus?: boolean;
  /**
   * Called on each choice or confirmation, even if the filter is the same as before.
   */
  onFilter: (query: FilterQuery) => void;
  /** Each visit, the first one included, tells what then applies. */
  onVisit: (query: FilterQuery) => void;
}

/** The bar above a list of bets. It covers the list with its drop-downs: both stand in one view. */
export function RecordFilterPanel({
  entries,
  visit,
  hasStatus = false,
  onFilter,
  onVisit,
}: RecordFilterPanelProps) {
  /** With what is marked in the date drop-down; a touch beside that leaves it marked. */
  const [filter, setFilter] = useState(emptyFilter);
  /** What the list shows. */
  const [applied, setApplied] = useState(filter);
  // Undefined while both are closed; a single value means the two can't be open together.
  const [open, setOpen] = useState<"list" | "date">();
  useTapCover(open);

  const show = (dropDown?: "list" | "date") => {
    // Stops before the animation is set up. It would find no layout change here and could be spent
    // on a later, unrelated one.
    if (dropDown === open) return;
    // Has to come before the state change, because it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(dropDown);
  };
  // A touch on the open handle closes its drop-down; a touch on the other handle switches straight
  // over.
  const toggle = (dropDown: "list" | "date") => show(open === dropDown ? undefined : dropDown);
  // Takes a second filter for the case where marks must outlive an application. Say "last7" is
  // marked but not confirmed while today applies: choosing a lottery sends today with that
  // lottery, and the date drop-down still has "last7" marked. On confirmation both are the same.
  const apply = (changed: RecordFilter, marked = changed) => {
    setFilter(marked);
    setApplied(changed);
    show();
    // A new day may have begun since the visit.
    onFilter(filterQuery(changed, serverMoment(), entries));
  };

  // An effect event sees the latest filter and entries without making the effect depend on them.
  // As dependencies they would cause an extra onVisit next to onFilter each time a filter is
  // applied.
  const report = useEffectEvent(() => onVisit(filterQuery(applied, visit.now, entries)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: every visit reports the filter anew
  useEffect(() => {
    report();
  }, [visit.number]);

  // Reads the applied filter, so the bar doesn't move with unconfirmed marks. The key is found
  // even with lower members, where "last30" isn't offered, because switchLower has already turned
  // it into "last7".
  const preset = datePreset(visit.now, applied, applied.dateKey);
  return (
    <>
      <View style={styles.bar}>
        <Handle testID="filter-list" isOpen={open === "list"} onPress={() => toggle("list")}>
          {entries.find(({ code }) => code === applied.chosen)?.name ?? "全部"}
        </Handle>
        <Handle testID="filter-date" isOpen={open === "date"} onPress={() => toggle("date")}>
          {preset.key === "custom"
            ? `${written(preset.startDate)}\n${written(preset.endDate)}`
            : preset.label}
        </Handle>
      </View>
      {open ? (
        <View style={styles.cover}>
          <Pressable
            testID="filter-outside"
            style={StyleSheet.absoluteFill}
            onPress={() => show()}
          />
          {open === "list" ? (
            <ScrollView style={styles.list}>
              <ChoiceGrid
                choices={[
                  { key: "", label: "全部" },
                  ...entries.map(({ code, name }) => ({ key: code, label: name })),
                ]}
                chosen={applied.chosen}
                onChoose={(chosen) => apply({ ...applied, chosen }, { ...filter, chosen })}
              />
            </ScrollView>
          ) : (
            <DateDropDown
              filter={filter}
              now={visit.now}
              hasStatus={hasStatus}
              onChange={setFilter}
              onCancel={() => {
                // Throws the marks away, unlike a touch beside the drop-down, which only closes
                // it.
                setFilter(applied);
                show();
              }}
              onConfirm={() => apply({ ...filter, dateKey: filter.popDateKey })}
            />
          )}
        </View>
      ) : null}
    </>
  );
}

const written = (time: number): string => Format(new Date(time), "yyyy-MM-dd");

interface HandleProps {
  /**
   * Plain text and not any node, since Handle looks for a line break in it to set two dates in
   * smaller type.
   */
  children: string;
  isOpen: boolean;
  onPress: () => void;
  testID: string;
}

const Handle = ({ children, isOpen, onPress, testID }: HandleProps) => (
  <TouchableOpacity testID={testID} style={styles.handle} onPress={onPress}>
    <Text
      numberOfLines={2}
      style={[styles.handleText, children.includes("\n") && styles.handleDates]}
    >
      {children}
    </Text>
    <View style={isOpen && styles.turned}>
      <Icon name="U+E65B" size={Screen.width(26)} color="#666" />
    </View>
  </TouchableOpacity>
);

/**
 * Used for the bar's height and for the cover's top edge, so the cover begins right below the bar
 * and the handles stay within reach.
 */
const barHeight = Screen.width(96);

const styles = StyleSheet.create({
  bar: {
    height: barHeight,
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff",
  },
  handle: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
    minWidth: Screen.width(170),
    maxWidth: Screen.width(330),
    height: Screen.width(64),
    paddingHorizontal: Screen.width(26),
    borderRadius: Screen.width(32),
    backgroundColor: "#f2f2f2",
    justifyContent: "center",
  },
  handleText: { flexShrink: 1, color: "#333", fontSize: Screen.size(28) },
  handleDates: { fontSize: Screen.size(22), lineHeight: Screen.size(27) },
  turned: { transform: [{ rotate: "180deg" }] },
  cover: {
    position: "absolute",
    top: barHeight,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    backgroundColor: "rgba(0,0,0,0.4)",
  },
  list: { flexGrow: 0, maxHeight: "70%", backgroundColor: "#fff" },
});
