import {
  createDateData,
  createDateTheme,
  parseData,
  parseDateToSelect,
} from "@/common/logic/datePicker";
import type { Moment } from "@/common/logic/dates";
import { usePicker } from "@/common/overlay/Picker";
import { useTheme } from "@/store/config/theme";

/** The first day that a wheel offers where nothing else limits it. */
const firstDay = new Date(1900, 0, 1);

interface DayQuestion {
  from?: Moment;
  to: Moment;
  /** Where the wheel opens. */
  chosen: Moment;
  /** Gets the chosen day at 00:00. */
  onChoose: (day: Date) => void;
}

/** Asks for a day with the wheel of years, months and days. */
export function useDayPicker(): (question: DayQuestion) => void {
  const theme = useTheme();
  const openPicker = usePicker();
  return ({ from = firstDay, to, chosen, onChoose }) =>
    openPicker({
      ...createDateTheme(theme),
      pickerData: createDateData(new Date(from), new Date(to)),
      selectedValue: parseDateToSelect(new Date(chosen)),
      onPickerConfirm: (labels) => onChoose(parseData(labels)),
    });
}
