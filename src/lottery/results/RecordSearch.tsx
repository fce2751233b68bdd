/*
 * Lets the member narrow a list of draws by period number and by day. The form keeps no state of
 * its own: each edit hands a complete new filter to `onChange`, and the owner passes it back in.
 * Editing alone searches nothing; that takes the confirm button or the keyboard's submit key, both
 * of which call `onSearch`. Reset only empties the filter, so it too needs a confirmation to reach
 * the list.
 */
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useDayPicker } from "@/domain/days/useDayPicker";
import { serverNow } from "@/store/app/clock";
import { useTheme } from "@/store/config/theme";

/**
 * A missing field means no limit. The records screen spreads this object into its request, so the
 * names here are also the names that are sent.
 */
export interface RecordFilter {
  /**
   * Trimmed, and never an empty text when it comes from the form: "  " is turned into undefined,
   * which lifts the limit.
   */
  periodsNumber?: string;
  /** Day of the draw, "YYYY-MM-DD". */
  ownDate?: string;
}

interface RecordSearchProps {
  filter: RecordFilter;
  /**
   * Receives the whole filter and not just the change. That is why each edit spreads the old one
   * first; without it, choosing a day would drop the number.
   */
  onChange: (filter: RecordFilter) => void;
  onSearch: () => void;
}

/** Looks for draws by period number and day. */
export function RecordSearch({ filter, onChange, onSearch }: RecordSearchProps) {
  const theme = useTheme();
  const askDay = useDayPicker();
  const { periodsNumber, ownDate } = filter;

  // Asks for a day and stores it as text in the form that `ownDate` requires.
  const chooseDate = () => {
    // Puts the keyboard away first, as the number field may still have the focus when the day
    // picker comes up.
    Keyboard.dismiss();
    // The day comes from the server's clock, since the device may be set to another time. It is
    // the end of the range and also the day marked while none has been chosen.
    const now = serverNow();
    askDay({
      to: now,
      chosen: ownDate ? strToDate(ownDate) : now,
      onChoose: (day) => onChange({ ...filter, ownDate: Format(day, "yyyy-MM-dd") }),
    });
  };

  return (
    <View testID="record-search" style={styles.box}>
      <View style={styles.line}>
        <Icon name="U+E6CC" size={Screen.size(34)} color="#999" />
        <TextInput
          testID="period-number"
          style={styles.field}
          placeholder="请输入期号"
          keyboardType="number-pad"
          value={periodsNumber ?? ""}
          onChangeText={(text) => onChange({ ...filter, periodsNumber: text.trim() || undefined })}
          onSubmitEditing={onSearch}
        />
      </View>
      <TouchableOpacity testID="draw-date" style={styles.line} onPress={chooseDate}>
        <Text style={styles.label}>开奖日期</Text>
        <Text style={styles.value}>{ownDate ?? "不限"}</Text>
        <Icon name="jiantou-right" size={Screen.size(30)} color="#999" />
      </TouchableOpacity>
      <View style={styles.buttons}>
        <TouchableOpacity style={[styles.button, styles.quiet]} onPress={() => onChange({})}>
          <Text style={styles.buttonText}>重置</Text>
        </TouchableOpacity>
        <TouchableOpacity
          style={[styles.button, { backgroundColor: theme.buttonColor }]}
          onPress={onSearch}
        >
          <Text style={[styles.buttonText, { color: theme.buttonFrontColor }]}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * Only the bottom border. The style of the same name below spreads it in and adds the height and
 * the layout, so both rows of the form end in the same line.
 */
const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: "#e5e5e5" };

/**
 * The date label has `flex: 1`, which pushes the chosen day and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: "#fff", paddingHorizontal: Screen.width(24) },
  line: { ...line, height: Screen.width(88), flexDirection: "row", alignItems: "center" },
  field: {
    flex: 1,
    height: "100%",
    marginLeft: Screen.width(16),
    padding: 0,
    color: "#333",
    fontSize: Screen.size(28),
  },
  label: { flex: 1, color: "#333", fontSize: Screen.size(28) },
  value: { marginRight: Screen.width(8), color: "#666", fontSize: Screen.size(28) },
  buttons: {
    flexDirection: "row",
    justifyContent: "flex-end",
    columnGap: Screen.width(20),
    paddingVertical: Screen.width(16),
  },
  button: {
    width: Screen.width(150),
    height: Screen.width(60),
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  quiet: { backgroundColor: "#f1f1f1" },
  buttonText: { color: "#666", fontSize: Screen.size(28) },
});
