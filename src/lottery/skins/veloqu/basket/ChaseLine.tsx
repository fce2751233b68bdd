/*
 * Lays out one row where the member sets how many times over and for how many periods the bets are
 * placed, and whether to stop after a win. It holds no state of its own: values come in through
 * `chase`, and each edit goes back through `chase.change` with just the field that changed, which
 * is merged over the others. Both numbers travel as strings, so a box can stand empty while it is
 * being typed in.
 */
import { StyleSheet, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { highestMultiple } from "@/domain/betting/chasePlan";
import { TickBox } from "@/shell/ui/TickBox";
import type { SkinLook } from "../look";
import type { Chase } from "./useChase";

/** How the bets in the basket are chased. */
export const ChaseLine = ({ chase, look }: { chase: Chase; look: SkinLook }) => (
  <View style={styles.line}>
    <Text style={styles.text}>投</Text>
    <Field
      testID="chase-multiple"
      value={chase.multiple}
      most={highestMultiple}
      change={(multiple) => chase.change({ multiple })}
    />
    <Text style={styles.text}>倍</Text>
    <Text style={styles.text}>追</Text>
    <Field
      testID="chase-periods"
      value={chase.periods}
      most={chase.most}
      change={(periods) => chase.change({ periods })}
    />
    <Text style={styles.text}>期</Text>
    <View style={styles.fill} />
    <TickBox
      testID="stop-after-win"
      isTicked={chase.stopAfterWin}
      colour={look.accent}
      label="中奖即停"
      labelStyle={styles.label}
      onPress={() => chase.change({ stopAfterWin: !chase.stopAfterWin })}
    />
  </View>
);

interface FieldProps {
  testID: string;
  value: string;
  most: number;
  change: (value: string) => void;
}

/**
 * Typed text passes through `checkNumber` with `most` before it reaches the state. An empty box is
 * left alone until focus leaves it, and then "1" is written: "5" cleared to "" becomes "1" on
 * blur. `useChase` already counts "" as 1 meanwhile, so the amount doesn't drop to zero.
 */
const Field = ({ testID, value, most, change }: FieldProps) => (
  <MoneyField
    decimals={0}
    testID={testID}
    style={styles.field}
    selectTextOnFocus
    value={value}
    onChangeText={(text) => change(checkNumber(text, "", most))}
    onBlur={() => change(value || "1")}
  />
);

/**
 * `fill` takes the spare width and so pushes the tick box to the right end.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(10),
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
    borderTopWidth: 1,
    borderTopColor: "#eee",
    backgroundColor: "#fff",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  label: { marginLeft: Screen.width(10), color: "#333", fontSize: Screen.size(26) },
  field: {
    width: Screen.width(110),
    height: Screen.width(58),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
});
