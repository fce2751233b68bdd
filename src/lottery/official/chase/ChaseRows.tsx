/*
 * Draws a chase plan as a table: a head whose box ticks or clears the rows together, and under it
 * a line per period with its tick, multiple and cost. Neither component keeps state. Presses and
 * typing go out through the controller's functions, and the result shows once the parent passes in
 * new rows.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { accMul, checkNumber, toFixed2 } from "@/common/logic/decimal";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type ChaseRow, highestMultiple } from "@/domain/betting/chasePlan";
import { TickBox } from "@/shell/ui/TickBox";
import { useTranslateText } from "@/store/config/read";
import type { ChaseController } from "./chaseController";

export function ChaseListHead({
  controller,
  rows,
}: {
  controller: ChaseController;
  rows: readonly ChaseRow[];
}) {
  const texts = useTranslateText();
  // `every` is true for an empty list, so without rows the box shows as ticked. One unticked row
  // makes it false, and the next press then ticks them all.
  const all = rows.every(({ checked }) => checked);
  return (
    <View style={[styles.row, styles.head]}>
      <TouchableOpacity
        testID="check-all"
        style={styles.period}
        onPress={() => controller.checkAll(!all)}
      >
        <TickBox isTicked={all} />
        <Text style={styles.title}>追号{texts.allotedName.name}次</Text>
      </TouchableOpacity>
      <Text style={[styles.title, styles.multiple]}>倍数</Text>
      <Text style={[styles.title, styles.amount]}>{texts.amount.name}</Text>
    </View>
  );
}

interface ChaseListRowProps {
  row: ChaseRow;
  /**
   * Index in the list, from 0. `change` finds the row by it, not by the period number, and odd
   * places get the grey stripe.
   */
  place: number;
  /** The least that the minus button leaves. */
  lowest: number;
  /** What the basket costs once. */
  price: number;
  /**
   * Called detached from its controller, so it must not rely on `this`.
   */
  change: ChaseController["changeRow"];
}

export function ChaseListRow({ row, place, lowest, price, change }: ChaseListRowProps) {
  const { periodsNumber, checked, first } = row;
  // The multiple can be text from the field, so it is made a number for the sums below, while the
  // field goes on showing the raw value.
  const multiple = Number(row.chaseMultiplier);
  // Sends the multiple alone, leaving the tick out of the change. The minus button stops at
  // `lowest` but never raises a smaller value: with `lowest` 1, 5 becomes 4 and 1 stays 1, while a
  // typed 0 gives max(min(1, 0), -1) = 0.
  const set = (chaseMultiplier: number | string) => change(place, { chaseMultiplier });
  // Turns the plus button off at the limit, since its press adds 1 without a check of its own.
  const atLimit = multiple >= highestMultiple;
  return (
    <>
      {first ? <Text style={styles.limit}> 已达上限，后续不再翻倍 </Text> : null}
      <View style={[styles.row, place % 2 === 1 && styles.odd]} testID="chase-row">
        <TouchableOpacity
          style={styles.period}
          onPress={() => change(place, { checked: !checked })}
        >
          <TickBox isTicked={checked} />
          <Text style={styles.number}>{periodsNumber}</Text>
        </TouchableOpacity>
        <View style={[styles.multiple, styles.control]}>
          <TouchableOpacity
            style={styles.step}
            onPress={() => set(Math.max(Math.min(lowest, multiple), multiple - 1))}
          >
            <Text style={styles.stepText}>-</Text>
          </TouchableOpacity>
          <MoneyField
            decimals={0}
            testID="row-multiple"
            style={styles.field}
            maxLength={9}
            value={String(row.chaseMultiplier)}
            onChangeText={(text) => set(checkNumber(text, 0, highestMultiple))}
          />
          <TouchableOpacity
            style={styles.step}
            disabled={atLimit}
            onPress={() => set(multiple + 1)}
          >
            <Text style={[styles.stepText, atLimit && styles.off]}>+</Text>
          </TouchableOpacity>
          <Text style={styles.unit}>倍</Text>
        </View>
        <Text numberOfLines={1} style={[styles.number, styles.amount]}>
          ￥{toFixed2(accMul(price, multiple))}
        </Text>
      </View>
    </>
  );
}

/**
 * Head and rows share the widths of `period` and `multiple`, which keeps the columns in line.
 * `multiple` and `amount` must come after `title` or `number` in a style array, because their zero
 * margin has to win.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
  },
  odd: { backgroundColor: "#f7f7f7" },
  head: { height: Screen.width(72), backgroundColor: "#f0f0f0" },
  title: { marginLeft: Screen.width(12), color: "#666", fontSize: Screen.size(26) },
  period: { width: Screen.width(240), flexDirection: "row", alignItems: "center" },
  number: { marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(26) },
  multiple: { width: Screen.width(262), marginLeft: 0, textAlign: "center" },
  control: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  amount: { flex: 1, marginLeft: 0, textAlign: "right" },
  step: {
    width: Screen.width(52),
    height: Screen.width(56),
    borderRadius: Screen.width(6),
    backgroundColor: "#ececec",
    alignItems: "center",
    justifyContent: "center",
  },
  stepText: { color: "#555", fontSize: Screen.size(32) },
  off: { color: "#bbb" },
  field: {
    width: Screen.width(100),
    height: Screen.width(56),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  unit: { marginLeft: Screen.width(8), color: "#666", fontSize: Screen.size(26) },
  limit: {
    paddingVertical: Screen.width(12),
    backgroundColor: "#fff0e0",
    color: "#e07a00",
    fontSize: Screen.size(24),
    textAlign: "center",
  },
});
