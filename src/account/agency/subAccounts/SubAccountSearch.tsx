/*
 * Shows a panel for narrowing the list by name, balance, login days and level. It holds no state:
 * each input hands a complete new filter to the owner, which passes it back in to be displayed.
 * Confirming and cancelling carry no data, so the owner must keep the filter being edited apart
 * from the one in force. Small local builders make the paired fields and the buttons, so that both
 * ends of a range behave alike.
 */
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { Format } from "@/common/logic/dates";
import { useTapCover } from "@/common/overlay/hastyTap";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useDayPicker } from "@/domain/days/useDayPicker";
import { FormRow, TypedRow } from "@/shell/ui/FormRow";
import { TickBox } from "@/shell/ui/TickBox";
import { serverMoment } from "@/store/app/clock";
import { useTheme } from "@/store/config/theme";
import { everyDirectAccount, type SubAccountFilter } from "./filter";

interface SubAccountSearchProps {
  /** What is being filled in; it counts once it is confirmed. */
  filter: SubAccountFilter;
  /**
   * Gets the full filter, not just the changed field, so the owner can store it as it comes.
   */
  onChange: (filter: SubAccountFilter) => void;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Narrows the list of accounts down. */
export function SubAccountSearch({ filter, onChange, onCancel, onConfirm }: SubAccountSearchProps) {
  const theme = useTheme();
  const askDay = useDayPicker();
  useTapCover();
  // Starts from the filter of the current render. Two calls in one handler would both build on the
  // same old filter and the second would undo the first, so fields that change together belong in
  // one call.
  const change = (changes: Partial<SubAccountFilter>) => onChange({ ...filter, ...changes });

  // The field's name serves as both the test ID and the key in the filter, so the two ends of the
  // range can't get mixed up. The amount is kept as the field reports it.
  const amount = (field: "minBalance" | "maxBalance", placeholder: string) => (
    <MoneyField
      testID={field}
      style={[styles.field, styles.text]}
      placeholder={placeholder}
      value={filter[field]}
      onChangeText={(text) => change({ [field]: text })}
    />
  );
  // Looks like an input but is a button, since days are picked and not typed. An empty day shows
  // the placeholder in grey.
  const day = (field: "firstLoginDay" | "lastLoginDay", placeholder: string) => (
    <TouchableOpacity
      testID={field}
      style={styles.field}
      onPress={() => {
        // A text field above may still have the focus, and its keyboard would otherwise stay up
        // alongside the picker.
        Keyboard.dismiss();
        // Read at the press and not while rendering, so a panel left open for long still ends its
        // range at the current moment.
        const now = serverMoment();
        // Months count from 0, so the range starts on the first of January 2000. The picker opens
        // on the present day even if another was chosen before, and neither end of the range
        // limits the other.
        askDay({
          from: new Date(2000, 0, 1),
          to: now,
          chosen: now,
          // Stored as text, which is what the field displays without further formatting.
          onChoose: (date) => change({ [field]: Format(date, "yyyy-MM-dd") }),
        });
      }}
    >
      <Text style={[styles.text, !filter[field] && styles.missing]}>
        {filter[field] || placeholder}
      </Text>
    </TouchableOpacity>
  );
  // The main button takes its colours from the theme, laid over the grey that the others keep.
  const button = (title: string, onPress: () => void, isMain = false) => (
    <TouchableOpacity
      style={[styles.button, isMain && { backgroundColor: theme.buttonColor }]}
      onPress={onPress}
    >
      <Text style={[styles.buttonText, isMain && { color: theme.buttonFrontColor }]}>{title}</Text>
    </TouchableOpacity>
  );

  // Resetting swaps the entire filter for everyDirectAccount but doesn't confirm it; that still
  // takes a press of the last button.
  return (
    <View testID="sub-account-search" style={styles.panel}>
      <TypedRow
        testID="sought-account"
        label="用户名："
        placeholder="请输入用户名"
        value={filter.account}
        onChangeText={(account) => change({ account })}
      />
      <FormRow label="余额：">
        {amount("minBalance", "最小余额")}
        <Text style={styles.between}>-</Text>
        {amount("maxBalance", "最大余额")}
      </FormRow>
      <FormRow label="登录时间：">
        {day("firstLoginDay", "登录开始时间")}
        <Text style={styles.between}>-</Text>
        {day("lastLoginDay", "登录结束时间")}
      </FormRow>
      <FormRow label="所有层级：">
        <TickBox
          testID="all-levels"
          label="是"
          isTicked={filter.allLevels}
          onPress={() => change({ allLevels: !filter.allLevels })}
        />
      </FormRow>
      <View style={styles.buttons}>
        {button("重置", () => onChange(everyDirectAccount))}
        {button("取消", onCancel)}
        {button("确认", onConfirm, true)}
      </View>
    </View>
  );
}

/**
 * `field` dresses both the money inputs and the day buttons, so all four look alike. Zero vertical
 * padding lets the text fit the fixed height, and `minWidth: 0` lets both ends of a range shrink
 * to equal widths around the dash.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: "#fff" },
  field: {
    flex: 1,
    minWidth: 0,
    height: Screen.width(64),
    paddingVertical: 0,
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(8),
    backgroundColor: "#f5f5f5",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(26), textAlign: "center" },
  missing: { color: "#999" },
  between: { marginHorizontal: Screen.width(12), color: "#999", fontSize: Screen.size(28) },
  buttons: { flexDirection: "row", columnGap: Screen.width(20), padding: Screen.width(24) },
  button: {
    flex: 1,
    height: Screen.width(72),
    borderRadius: Screen.width(8),
    backgroundColor: "#f1f1f1",
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#666", fontSize: Screen.size(28) },
});
