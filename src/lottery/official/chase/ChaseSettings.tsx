/*
 * Lets the user set what a chase is planned from: the start period, how many periods, the
 * multiples, the interval and whether a win ends it. Values are read live from the sheet's state
 * and each edit goes straight back to the sheet, so no field has a copy here that could fall
 * behind. The periods still ahead limit both the count and the quick buttons. The one piece of
 * local state is whether the list of start periods is open.
 */
import { type ReactNode, useState } from "react";
import {
  ActivityIndicator,
  Pressable,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
} from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { highestMultiple, periodsAhead } from "@/domain/betting/chasePlan";
import type { BetLook } from "@/lottery/bet/core/look";
import { Stepper } from "@/lottery/bet/stake/Stepper";
import { TickBox } from "@/shell/ui/TickBox";
import { useConfig, useTranslateText } from "@/store/config/read";
import { type ChaseSheet, shownCount } from "./chaseSheet";

/**
 * `Start` takes the same props, as it reads and changes the same sheet.
 */
interface ChaseSettingsProps {
  sheet: ChaseSheet;
  look: BetLook;
}

/**
 * Caps the interval alone; the starting multiple and the factor go up to `highestMultiple`.
 */
const mostInterval = 29;

/** What the plan of a chase is made of. */
export function ChaseSettings({ sheet, look }: ChaseSettingsProps) {
  const state = useLiveState(sheet.state);
  const period = useTranslateText().allotedName.name;
  // The counts double as React keys below, so each should occur once in the config.
  const quickCounts = useConfig("common_config").lotteryChasePeriods;
  // With 12 periods ahead, quick counts of 5, 10 and 20 would leave the buttons 5 and 10. Counts
  // above 20 get no button however many periods there are. Before any period has come this is 0,
  // and `Math.max` then keeps the stepper's upper bound at 1.
  const ahead = periodsAhead(state).length;
  // Spread first into the four steppers, so a prop written after it wins.
  const field = { width: 120, height: 60, refill: "1" };
  // The plan's fields are kept as text, so a quick button stores `String(count)` and is outlined
  // by comparing text as well. Both the outline and the stepper go by `shownCount`, not by the raw
  // field, so they agree on the number.
  return (
    <View style={styles.settings}>
      <Start sheet={sheet} look={look} />
      <Setting label={`追号${period}数`} unit={period}>
        <Stepper
          {...field}
          testID="chase-count"
          value={shownCount(state)}
          most={Math.max(1, ahead)}
          change={(count) => sheet.change({ count })}
        />
      </Setting>
      <View style={styles.quick}>
        {quickCounts
          .filter((count) => count <= 20 && count <= ahead)
          .map((count) => (
            <TouchableOpacity
              key={count}
              testID={`chase-${count}`}
              style={[
                styles.count,
                shownCount(state) === String(count) && { borderColor: look.accent },
              ]}
              onPress={() => sheet.change({ count: String(count) })}
            >
              <Text style={styles.text}>{count}期</Text>
            </TouchableOpacity>
          ))}
      </View>
      <Setting label="起始倍数" unit="倍">
        <Stepper
          {...field}
          testID="chase-multiple"
          value={state.multiple}
          most={highestMultiple}
          change={(multiple) => sheet.change({ multiple })}
        />
      </Setting>
      <Setting label={`间隔${period}数`} unit={period}>
        <Stepper
          {...field}
          testID="chase-interval"
          value={state.interval}
          most={mostInterval}
          change={(interval) => sheet.change({ interval })}
        />
      </Setting>
      <Setting label="每期翻倍" unit="倍">
        <Stepper
          {...field}
          testID="chase-factor"
          value={state.factor}
          most={highestMultiple}
          change={(factor) => sheet.change({ factor })}
        />
      </Setting>
      <Text style={styles.hint}>
        提示：间隔1{period}每{period}增加1倍即为同倍追号
      </Text>
      <View style={styles.setting}>
        <Text style={styles.text}>停追方式：</Text>
        <TickBox
          testID="stop-after-win"
          isTicked={state.stopAfterWin}
          colour={look.accent}
          label="中奖即停"
          onPress={() => sheet.state.set({ stopAfterWin: !state.stopAfterWin })}
        />
      </View>
    </View>
  );
}

/** The period that the chase begins with, and the others on offer. */
function Start({ sheet, look }: ChaseSettingsProps) {
  const state = useLiveState(sheet.state);
  const period = useTranslateText().allotedName.name;
  // Kept out of the sheet, because an open list says nothing about the plan.
  const [choosing, setChoosing] = useState(false);
  // Undefined while no period is ahead. The line then shows a spinner during loading, and
  // otherwise the text that offers a retry.
  const [first] = periodsAhead(state);
  // Compares with the head of the whole list, not with the chosen start. With periods 100 to 102
  // and a start at 102, the badge leaves the top line but stays beside 100 in the open list. An
  // empty list matches no number.
  const isNow = (number: string) => number === state.periods[0]?.periodsNumber;
  // One element for both places, the top line and the list.
  const badge = (
    <Text style={[styles.badge, { backgroundColor: look.faint, color: look.accent }]}>
      当前{period}
    </Text>
  );
  return (
    <>
      <Pressable
        testID="chase-start"
        style={styles.setting}
        onPress={() => {
          // Without a start period there is nothing to choose from, so the same press fetches the
          // periods instead.
          if (first) setChoosing(!choosing);
          else void sheet.load();
        }}
      >
        <Text style={styles.text}>起始{period}号</Text>
        <View style={styles.control}>
          {first && isNow(first.periodsNumber) && badge}
          {first ? (
            <Text style={styles.text}>{first.periodsNumber}</Text>
          ) : state.isLoading ? (
            <ActivityIndicator color={look.accent} />
          ) : (
            <Text style={{ color: look.accent, fontSize: Screen.size(28) }}>点击重试</Text>
          )}
          <Icon
            name={choosing ? "chevron-up" : "chevron-down"}
            size={Screen.width(28)}
            color="#999"
          />
        </View>
      </Pressable>
      {choosing && (
        <ScrollView style={styles.periods} nestedScrollEnabled keyboardShouldPersistTaps="handled">
          {state.periods.map(({ periodsNumber }) => (
            <Pressable
              key={periodsNumber}
              testID={`start-${periodsNumber}`}
              style={styles.period}
              onPress={() => {
                setChoosing(false);
                // Passes the number rather than the place in the list, so the choice still means
                // the same period if the list moves on.
                sheet.startWith(periodsNumber);
              }}
            >
              {isNow(periodsNumber) && badge}
              <Text style={styles.text}>{periodsNumber}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </>
  );
}

/**
 * Layout only: the label on the left, the control and its unit on the right. The value stays with
 * the caller.
 */
const Setting = ({
  label,
  unit,
  children,
}: {
  label: string;
  unit: string;
  children: ReactNode;
}) => (
  <View style={styles.setting}>
    <Text style={styles.text}>{label}</Text>
    <View style={styles.control}>
      {children}
      <Text style={[styles.text, styles.unit]}>{unit}</Text>
    </View>
  </View>
);

/**
 * `unit` has a fixed width so that the steppers line up whatever the unit's text. `periods` caps
 * its height and scrolls within itself, for which Android needs `nestedScrollEnabled` inside
 * another scroll view.
 */
const styles = StyleSheet.create({
  settings: { paddingHorizontal: Screen.width(28) },
  setting: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: Screen.width(80),
  },
  control: { flexDirection: "row", alignItems: "center", gap: Screen.width(12) },
  text: { color: "#333", fontSize: Screen.size(28) },
  unit: { width: Screen.width(34) },
  badge: {
    paddingVertical: Screen.width(4),
    paddingHorizontal: Screen.width(10),
    borderRadius: Screen.width(6),
    fontSize: Screen.size(22),
    overflow: "hidden",
  },
  periods: {
    maxHeight: Screen.height(300),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(12),
  },
  period: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Screen.width(12),
    height: Screen.width(68),
    paddingHorizontal: Screen.width(24),
  },
  quick: { flexDirection: "row", justifyContent: "flex-end", gap: Screen.width(16) },
  count: {
    height: Screen.width(56),
    paddingHorizontal: Screen.width(24),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(28),
    justifyContent: "center",
  },
  hint: {
    paddingVertical: Screen.width(12),
    color: quietText,
    fontSize: Screen.size(24),
    textAlign: "center",
  },
});
