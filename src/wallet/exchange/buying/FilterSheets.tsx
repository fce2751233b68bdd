/*
 * Lets a buyer narrow the offers by receiving method or by amount, in two sheets built on the same
 * frame. Both sheets copy the applied filter into a local draft, change that draft on presses and
 * typing, and hand it over through answer on confirmation. Closing calls answer without a value,
 * so the draft is dropped and the caller's filter stays. The frame supplies header, reset and
 * confirm, while the sheets decide what these do.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { usePendConfig } from "@/domain/exchange/pendConfig";
import { useTheme } from "@/store/config/theme";
import { pendSupportRechargeType, type ReceivingMethod } from "../methods";
import { type AmountBounds, presetBounds, sameBounds, turnedBounds } from "./filters";

interface SheetProps<Filter> {
  applied: Filter;
  /** Closes the sheet; with a filter, that one holds from now on. */
  answer: (filter?: Filter) => void;
}

export function MethodSheet({ applied, answer }: SheetProps<readonly ReceivingMethod[]>) {
  // A draft: applied seeds it once, and PendBuyList learns of changes when answer is called with
  // them.
  const [chosen, setChosen] = useState(applied);
  // Comparing lengths is enough as long as the draft holds distinct entries of
  // pendSupportRechargeType. The presses below keep to that, since a method is added just when
  // includes doesn't find it. includes compares by identity, so applied must hold the very objects
  // of that list, not copies.
  const hasAll = chosen.length === pendSupportRechargeType.length;
  return (
    <Sheet
      title="收款方式"
      onClose={() => answer()}
      onReset={() => setChosen([])}
      onConfirm={() => answer(chosen)}
    >
      <View style={styles.choices}>
        <Choice
          label="全部"
          isChosen={hasAll}
          onPress={() => setChosen(hasAll ? [] : pendSupportRechargeType)}
        />
        {pendSupportRechargeType.map((method) => (
          <Choice
            key={method.code}
            label={method.label}
            isChosen={chosen.includes(method)}
            onPress={() =>
              setChosen(
                chosen.includes(method)
                  ? chosen.filter((one) => one !== method)
                  : [...chosen, method],
              )
            }
          />
        ))}
      </View>
    </Sheet>
  );
}

export function AmountSheet({ applied, answer }: SheetProps<AmountBounds>) {
  const [bounds, setBounds] = useState(applied);
  // Until the configuration is there, or if it has no pendAmount, the sheet offers the two fields
  // without presets.
  const presets = usePendConfig()?.pendAmount ?? [];
  // One input for either end, with the end as key into the draft. A falsy result of checkNumber is
  // stored as undefined, not as an empty string, because sameBounds, turnedBounds and amountLabel
  // recognise an open end by undefined. The input itself needs a string, hence the fallback in
  // value.
  const field = (end: keyof AmountBounds, placeholder: string) => (
    <TextInput
      testID={`amount-${end}`}
      keyboardType="number-pad"
      placeholder={placeholder}
      placeholderTextColor="#b3b3b3"
      value={bounds[end] ?? ""}
      style={styles.field}
      onChangeText={(typed) => setBounds({ ...bounds, [end]: checkNumber(typed) || undefined })}
    />
  );
  return (
    <Sheet
      title="按金额区间搜索"
      onClose={() => answer()}
      onReset={() => setBounds({})}
      onConfirm={() => {
        // The member sees them turned before they count.
        const turned = turnedBounds(bounds);
        // With 500 as minimum and 100 as maximum, the first press puts 100 and 500 into the fields
        // and leaves the sheet open. The second press finds them in order and answers. Equal
        // bounds, or a single one, are answered at the first press.
        if (turned) setBounds(turned);
        else answer(bounds);
      }}
    >
      <View style={styles.bounds}>
        {field("min", "请输入最小金额")}
        <Text style={styles.unit}>-</Text>
        {field("max", "请输入最大金额")}
        <Text style={styles.unit}>CNY</Text>
      </View>
      <View style={styles.choices}>
        {presets.map((preset) => (
          <Choice
            key={preset.label}
            label={preset.label}
            isChosen={sameBounds(bounds, presetBounds(preset))}
            onPress={() => setBounds(presetBounds(preset))}
          />
        ))}
      </View>
    </Sheet>
  );
}

/**
 * The frame shared by both sheets. Reset doesn't close it: it empties the draft, and the list
 * keeps its old filter until the member confirms the emptied one.
 */
function Sheet({
  title,
  children,
  onClose,
  onReset,
  onConfirm,
}: {
  title: string;
  children: ReactNode;
  onClose: () => void;
  onReset: () => void;
  onConfirm: () => void;
}) {
  const { buttonColor, buttonFrontColor } = useTheme();
  return (
    <View testID="filter-sheet">
      <PanelHeader title={title} onClose={onClose} />
      {children}
      <View style={styles.buttons}>
        <TouchableOpacity style={styles.button} onPress={onReset}>
          <Text style={styles.reset}>重置</Text>
        </TouchableOpacity>
        <TouchableOpacity
          style={[styles.button, { backgroundColor: buttonColor }]}
          onPress={onConfirm}
        >
          <Text style={[styles.reset, { color: buttonFrontColor }]}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The testID changes with the state, so a lookup by id tells chosen options from the others. Which
 * one is meant has to be told by its label.
 */
function Choice({
  label,
  isChosen,
  onPress,
}: {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}) {
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity
      testID={isChosen ? "filter-chosen" : "filter-choice"}
      style={[styles.choice, isChosen && { borderColor: themeColor }]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.choiceText, isChosen && { color: themeColor }]}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * An unchosen option has a border in the colour of its own ground. Choosing it changes the colour
 * and not the width, so the label doesn't shift.
 */
const styles = StyleSheet.create({
  bounds: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(16),
    paddingTop: Screen.width(32),
    paddingHorizontal: Screen.width(24),
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: Screen.width(76),
    paddingHorizontal: Screen.width(16),
    paddingVertical: 0,
    borderRadius: Screen.width(8),
    backgroundColor: "#f5f5f5",
    color: "#333",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  unit: { color: "#666", fontSize: Screen.size(26) },
  choices: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(20),
    paddingVertical: Screen.width(32),
    paddingHorizontal: Screen.width(24),
  },
  choice: {
    width: Screen.width(220),
    height: Screen.width(72),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "#f5f5f5",
    borderRadius: Screen.width(8),
    backgroundColor: "#f5f5f5",
  },
  choiceText: { color: "#333", fontSize: Screen.size(26) },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: "#eee" },
  button: {
    flex: 1,
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
  },
  reset: { color: "#333", fontSize: Screen.size(30) },
});
