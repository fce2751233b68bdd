/*
 * Draws one month as a grid of seven columns and puts a stamp on the days found in the member's
 * marks. It keeps no state: month, cells and marks come from the sign-in state, and the arrows ask
 * that state to turn the month. Dates and marks arrive separately, so the grid can already be
 * drawn while the marks are still loading.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Format } from "@/common/logic/dates";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Stamp } from "./pictures";
import type { SignIn } from "./useSignIn";

/**
 * Sunday comes first. The names are matched to the dates by place alone, so the cells must start
 * on a Sunday too; reordering this list by itself would put dates under the wrong weekday.
 */
const week = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

interface MonthCalendarProps {
  signIn: SignIn;
  onOpenRecords: () => void;
}

/** A month with a stamp on every day that the member has signed. */
export function MonthCalendar({ signIn, onOpenRecords }: MonthCalendarProps) {
  const { month, cells, marks, turnMonth } = signIn;
  // Builds both arrows. The last argument is the step for turnMonth: -1 goes one month back, 1 one
  // month on.
  const arrow = (name: string, testID: string, months: number) => (
    <TouchableOpacity testID={testID} hitSlop={10} onPress={() => turnMonth(months)}>
      <Icon name={name} size={Screen.width(36)} color="#f0773c" />
    </TouchableOpacity>
  );
  // A failed load (3) replaces the grid with a text that retries on a press, as a grid without
  // stamps would look like a month without sign-ins. While loading (1) the dates stay and are
  // dimmed. Days from the neighbouring months are greyed, yet still get a stamp if the marks
  // contain them.
  return (
    <View style={styles.box}>
      <View style={styles.bar}>
        <Icon name="calendar-outline" size={Screen.width(38)} color="#f0773c" />
        {arrow("chevron-back", "month-before", -1)}
        <Text testID="month" style={styles.month}>
          {Format(month, "yyyy年MM月")}
        </Text>
        {arrow("chevron-forward", "month-after", 1)}
        <TouchableOpacity testID="my-sign-ins" style={styles.records} onPress={onOpenRecords}>
          <Text style={styles.recordsText}>我的签到</Text>
        </TouchableOpacity>
      </View>
      <View style={styles.row}>
        {week.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {marks.pageState === 3 ? (
        <Text testID="retry-month" style={styles.failed} onPress={marks.retry}>
          加载失败 点击重试！
        </Text>
      ) : (
        <View style={[styles.row, marks.pageState === 1 && styles.loading]}>
          {cells.map(({ day, date, isInMonth }) => (
            <View key={day} testID={`day-${day}`} style={styles.cell}>
              <Text style={[styles.date, !isInMonth && styles.outside]}>{date}</Text>
              {marks.data?.has(day) ? <Stamp style={styles.stamp} /> : null}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * A seventh of the width, about 14.29%, so that the row wraps after seven cells and the names
 * above line up with them. `as const` keeps the type a percentage; as a plain string it would not
 * be accepted as a width.
 */
const cell = `${100 / 7}%` as const;
/**
 * The stamp is positioned absolutely, so it lies over the date and does not push it aside. The
 * weekday names and the cells must go on sharing the same width.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(702),
    marginTop: Screen.width(30),
    padding: Screen.width(20),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  bar: {
    height: Screen.width(70),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(14),
  },
  month: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  records: {
    marginLeft: "auto",
    paddingHorizontal: Screen.width(22),
    paddingVertical: Screen.width(10),
    borderRadius: Screen.width(28),
    backgroundColor: "#f0773c",
  },
  recordsText: { color: "#fff", fontSize: Screen.size(26) },
  row: { flexDirection: "row", flexWrap: "wrap" },
  loading: { opacity: 0.5 },
  weekday: {
    width: cell,
    paddingVertical: Screen.width(14),
    color: quietText,
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  cell: { width: cell, height: Screen.width(90), alignItems: "center", justifyContent: "center" },
  date: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  outside: { color: "#ccc" },
  stamp: { position: "absolute" },
  failed: {
    paddingVertical: Screen.width(120),
    color: quietText,
    fontSize: Screen.size(28),
    textAlign: "center",
  },
});
