import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Format, type Moment } from "@/common/logic/dates";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppReturn } from "@/common/ui/useReturn";
import { serverMoment } from "@/store/app/clock";
import { useTheme } from "@/store/config/theme";
import { type DayPreset, dayPresets, sameRange, wholeDays } from "./dayRange";
import { useDayPicker } from "./useDayPicker";
import type { ChosenDays } from "./useDayRange";

/** Buttons for the usual ranges. The chosen one shows the theme's colour, however it was chosen. */
export function DayPresetBar({
  days,
  presets = Object.values(dayPresets),
}: {
  days: ChosenDays;
  presets?: readonly DayPreset[];
}) {
  const theme = useTheme();
  // What was today when it was chosen may be yesterday by now.
  const [returnedAt, setReturnedAt] = useState(0);
  useAppReturn(() => setReturnedAt(serverMoment()));
  const now = Math.max(days.now, returnedAt);
  return (
    <View style={[styles.bar, { borderBottomColor: theme.borderColor }]}>
      {presets.map(({ label, range }) => (
        <TouchableOpacity
          key={label}
          style={styles.preset}
          // A new day may have begun since the screen opened.
          onPress={() => days.choose(range(serverMoment()))}
        >
          <Text
            style={[styles.text, sameRange(days.range, range(now)) && { color: theme.themeColor }]}
          >
            {label}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** The first and the last day, each chosen with a wheel: neither passes the other, nor today. */
export function DayRangeBar({
  days: { now, range, choose },
  earliest,
  crosses = false,
  look = {},
}: {
  days: ChosenDays;
  /** The first day on offer. */
  earliest?: Moment;
  /** Both wheels offer every day: one that passes the other bound takes it along. */
  crosses?: boolean;
  /** For grounds of a colour of their own. */
  look?: { background?: string; color?: string };
}) {
  const theme = useTheme();
  const askDay = useDayPicker();
  const { start, end } = range ?? { start: now, end: now };
  const text = [styles.text, look.color !== undefined && { color: look.color }];

  const day = (testID: string, title: string, time: number | undefined, ask: () => void) => (
    <TouchableOpacity testID={testID} style={styles.day} onPress={ask}>
      <Text style={text}>
        {time === undefined ? `${title}：不限` : Format(new Date(time), "yyyy-MM-dd")}
      </Text>
      <View style={[styles.button, { borderColor: theme.borderColor }]}>
        <Icon name="U+E65B" size={Screen.width(22)} color={look.color ?? "#666"} />
      </View>
    </TouchableOpacity>
  );

  return (
    <View
      style={[
        styles.bar,
        { borderBottomColor: theme.borderColor },
        look.background !== undefined && { backgroundColor: look.background },
      ]}
    >
      {day("first-day", "开始时间", range?.start, () =>
        askDay({
          from: earliest,
          to: crosses ? serverMoment() : end,
          chosen: start,
          onChoose: (first) => choose(wholeDays(first, Math.max(first.getTime(), end))),
        }),
      )}
      <Text style={text}>至</Text>
      {day("last-day", "结束时间", range?.end, () =>
        askDay({
          from: range && !crosses ? start : earliest,
          // A new day may have begun since the screen opened.
          to: serverMoment(),
          chosen: end,
          onChoose: (last) =>
            choose(wholeDays(range ? Math.min(start, last.getTime()) : last, last)),
        }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: Screen.width(80),
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "#fff",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  preset: { flex: 1, height: "100%", alignItems: "center", justifyContent: "center" },
  day: {
    flex: 1,
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
  },
  button: {
    width: Screen.width(40),
    height: Screen.width(40),
    borderRadius: Screen.width(20),
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
});
