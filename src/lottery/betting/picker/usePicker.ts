import { useSyncExternalStore } from "react";
import type { NumberPicker } from "./numberPicker";
import type { PickerState } from "./picks";

/**
 * What a piece of a bet screen reads of the picker. The piece is drawn again only when that value
 * changes, so a tapped ball redraws itself and the totals, and not the other balls.
 */
export function usePicker<Value>(picker: NumberPicker, read: (state: PickerState) => Value): Value {
  return useSyncExternalStore(
    picker.subscribe,
    () => read(picker.get()),
    () => read(picker.get()),
  );
}
