/*
 * Lets the member mark a range of days, a bet state and a search among lower members, then confirm
 * or cancel. The marks live in the parent: each touch builds a new filter from the one passed in
 * and hands it to onChange, and the next render shows it. Rows for own days appear only under the
 * "custom" key, and the search field only while lower members are asked for. Day and state are
 * picked in overlays whose answers come back through callbacks, so those callbacks must build on
 * the right filter.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { createDateTheme } from "@/common/logic/datePicker";
import { Format } from "@/common/logic/dates";
import { same } from "@/common/logic/isOn";
import { usePicker } from "@/common/overlay/Picker";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useDayPicker } from "@/domain/days/useDayPicker";
import { ListRow } from "@/shell/ui/ListRow";
import { TickBox } from "@/shell/ui/TickBox";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getLotteryOrderStatus } from "../bets/orderStates";
import { ChoiceGrid } from "./ChoiceGrid";
import {
  datePreset,
  datePresets,
  getEarliestQueryTime,
  pickDay,
  type RecordFilter,
  switchLower,
} from "./recordFilter";

interface DateDropDownProps {
  filter: RecordFilter;
  /**
   * The moment from which ranges are reckoned and the last one the day pickers offer. It comes
   * from outside, so the presets don't shift between two renders of the same visit.
   */
  now: number;
  /**
   * Adds the row for the bet state; without it the status in the filter is left as it is.
   */
  hasStatus: boolean;
  onChange: (filter: RecordFilter) => void;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Days, state and lower members. Nothing here applies before "确定". */
export function DateDropDown({
  filter,
  now,
  hasStatus,
  onChange,
  onCancel,
  onConfirm,
}: DateDropDownProps) {
  const theme = useTheme();
  const { drawLottery2 } = useTranslateText();
  const askDay = useDayPicker();
  const states = useStatusPicker();
  // Already fit to show: today while no days are picked, otherwise the picked days after they are
  // pulled into the permitted range.
  const custom = datePreset(now, filter, "custom");

  // Takes the filter as an argument because the one in this closure is old right after a start was
  // picked. Building on the old one would drop the new start as soon as the end is chosen.
  const askEnd = (held: RecordFilter) => {
    // The end is offered from the start of the held range onwards. With a start of 10 March and
    // today 31 March, that is 10 to 31 March.
    const { startDate, endDate } = datePreset(now, held, "custom");
    askDay({
      from: startDate,
      to: now,
      chosen: endDate,
      onChoose: (day) => onChange(pickDay(held, now, "endDate", day)),
    });
  };
  // How far back the start may lie depends on whose records are asked for. On 31 March it is 2
  // March for the member's own records and 25 March with lower members, today counted in both.
  const askStart = () =>
    askDay({
      from: getEarliestQueryTime(now, filter.isQueryLower),
      to: now,
      chosen: custom.startDate,
      onChoose: (day) => {
        const changed = pickDay(filter, now, "startDate", day);
        // Reported before the end is asked for, so the start is kept even if no end is chosen
        // afterwards.
        onChange(changed);
        // Passes on the changed filter, since the props still hold the previous one at this point.
        askEnd(changed);
      },
    });

  return (
    <View style={styles.content}>
      <ChoiceGrid
        choices={datePresets(now, filter)}
        chosen={filter.popDateKey}
        onChoose={(popDateKey) => onChange({ ...filter, popDateKey })}
      />
      {filter.popDateKey === "custom" ? (
        <>
          <ChoiceRow
            testID="first-day"
            label="开始时间"
            value={Format(new Date(custom.startDate), "yyyy-MM-dd")}
            onPress={askStart}
          />
          <ChoiceRow
            testID="last-day"
            label="结束时间"
            value={Format(new Date(custom.endDate), "yyyy-MM-dd")}
            onPress={() => askEnd(filter)}
          />
        </>
      ) : null}
      {hasStatus ? (
        <ChoiceRow
          testID="filter-status"
          label={`${drawLottery2.name}状态`}
          value={states.labelOf(filter.status)}
          onPress={() => states.ask(filter.status, (status) => onChange({ ...filter, status }))}
        />
      ) : null}
      <ListRow
        icon={
          <TickBox
            testID="query-lower"
            isTicked={filter.isQueryLower === "1"}
            onPress={() => onChange(switchLower(filter))}
          />
        }
      >
        <Text style={styles.text}>下级</Text>
      </ListRow>
      {filter.isQueryLower === "1" ? (
        <View style={[styles.search, { borderBottomColor: theme.borderColor }]}>
          <Icon name="U+E6CC" size={Screen.width(34)} color="#999" />
          <TextInput
            testID="filter-search"
            style={styles.input}
            value={filter.maOn}
            placeholder="请输入用户名/单号查找"
            autoCapitalize="none"
            onChangeText={(maOn) => onChange({ ...filter, maOn })}
          />
        </View>
      ) : null}
      <View style={styles.buttons}>
        <TouchableOpacity style={styles.button} onPress={onCancel}>
          <Text style={styles.text}>取消</Text>
        </TouchableOpacity>
        <TouchableOpacity
          style={[styles.button, { backgroundColor: theme.buttonColor }]}
          onPress={onConfirm}
        >
          <Text style={[styles.text, { color: theme.buttonFrontColor }]}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

interface ChoiceRowProps {
  label: string;
  value: string;
  onPress: () => void;
  testID: string;
}

/**
 * The test id and the press belong to the whole row, so a touch on the label works as well as one
 * on the value.
 */
const ChoiceRow = ({ label, value, onPress, testID }: ChoiceRowProps) => (
  <ListRow testID={testID} contentBoxStyle={styles.row} onPress={onPress}>
    <Text style={styles.text}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </ListRow>
);

/** Asks for the state of a lottery bet with a wheel; the first line stands for all. */
function useStatusPicker() {
  const theme = useTheme();
  const openPicker = usePicker();
  // The wheel's labels, the label shown in the row and the answer are read from this one list, so
  // a line number means the same state in each. The texts are fetched here with a hook, so this
  // has to run on every render and not inside ask.
  const all = [{ value: "", label: "全部" }, ...getLotteryOrderStatus(useTranslateText())] as const;
  // A status that matches no entry is shown as "全部", which also marks that line when the wheel
  // opens.
  const labelOf = (status: RecordFilter["status"]) =>
    all.find(({ value }) => same(value, status))?.label ?? "全部";
  const ask = (
    status: RecordFilter["status"],
    onChoose: (status: RecordFilter["status"]) => void,
  ) =>
    openPicker({
      ...createDateTheme(theme),
      pickerData: all.map(({ label }) => label),
      selectedValue: [labelOf(status)],
      onPickerConfirm: (_labels, [line = 0]) => onChoose(all[line]?.value ?? ""),
    });
  return { ask, labelOf };
}

const styles = StyleSheet.create({
  content: { backgroundColor: "#fff" },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  text: { color: "#333", fontSize: Screen.size(28) },
  value: { color: quietText, fontSize: Screen.size(28) },
  search: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(16),
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
  },
  input: { flex: 1, height: "100%", padding: 0, color: "#333", fontSize: Screen.size(28) },
  buttons: { flexDirection: "row", padding: Screen.width(24), columnGap: Screen.width(24) },
  button: {
    flex: 1,
    height: Screen.width(76),
    borderRadius: Screen.width(8),
    backgroundColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
});
