import { createDateTheme } from "@/common/logic/datePicker";
import { usePicker } from "@/common/overlay/Picker";
import { useTheme } from "@/store/config/theme";

/** Asks for one of several things by name. The line counts, since names may be equal. */
export function useLinePicker(): <Item extends { name: string }>(
  items: readonly Item[],
  chosen: Item | undefined,
  onChoose: (item: Item) => void,
) => void {
  const theme = useTheme();
  const openPicker = usePicker();
  return (items, chosen, onChoose) =>
    openPicker({
      ...createDateTheme(theme),
      pickerData: items.map(({ name }) => name),
      selectedValue: chosen && [chosen.name],
      selectedLines: chosen && [items.indexOf(chosen)],
      onPickerConfirm: (_names, [line = 0]) => {
        const item = items[line];
        if (item) onChoose(item);
      },
    });
}
