import type { Ref } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";

interface StepperProps {
  value: string | number;
  change: (value: string) => void;
  /** What is typed or stepped to ends here. */
  most?: number;
  /** Of the field; the buttons have it with "-" and "+". */
  testID: string;
  /** Design units across the field. */
  width?: number;
  height?: number;
  field?: Ref<TextInputHandle>;
  /** An empty field gets this back when it is left. */
  refill?: string;
}

/** A whole number, typed or counted up and down from 1. It may be empty while it is typed. */
export function Stepper({
  value,
  change,
  most = 9999999,
  testID,
  width = 160,
  height = 68,
  field,
  refill,
}: StepperProps) {
  const step = (by: number) =>
    change(checkNumber(Math.max(1, Math.floor(Number(value)) + by), "1", most));
  return (
    <View style={[styles.stepper, { height: Screen.width(height) }]}>
      <TouchableOpacity testID={`${testID}-`} style={styles.step} onPress={() => step(-1)}>
        <Text style={styles.stepText}>-</Text>
      </TouchableOpacity>
      <MoneyField
        decimals={0}
        ref={field}
        testID={testID}
        style={[styles.field, { width: Screen.width(width) }]}
        value={String(value)}
        onChangeText={(text) => change(checkNumber(text, "", most))}
        onBlur={() => {
          if (refill !== undefined && value === "") change(refill);
        }}
      />
      <TouchableOpacity testID={`${testID}+`} style={styles.step} onPress={() => step(1)}>
        <Text style={styles.stepText}>+</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: "row",
    borderWidth: 1,
    borderColor: "#e6e6e6",
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  field: {
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(30),
    textAlign: "center",
  },
  step: {
    width: Screen.width(60),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  stepText: { color: "#666", fontSize: Screen.size(36) },
});
