import { useEffect, useRef, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { chosenLabels, type PickerData, pickerColumns } from "../logic/pickerColumns";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { SlidingPanel } from "./PullPanel";
import { type OverlayKey, ROVirivir, removeOverlay } from "./stack";
import { Wheel, WheelMark } from "./Wheel";

/** `createDateTheme` gives the texts and colours. */
export interface PickerOptions {
  pickerData: PickerData;
  /** The label of each column to open on. */
  selectedValue?: readonly (string | number)[];
  /** Their lines, where labels may be equal. */
  selectedLines?: readonly number[];
  pickerTitleText?: string;
  pickerConfirmBtnText?: string;
  pickerCancelBtnText?: string;
  pickerTitleColor?: string;
  pickerConfirmBtnColor?: string;
  pickerCancelBtnColor?: string;
  pickerToolBarBg?: string;
  pickerBg?: string;
  /** Gets the chosen labels and their lines. The picker closes first. */
  onPickerConfirm?: (labels: string[], lines: number[]) => void;
  /** The cancel button, a touch beside the picker, or the back key. The picker closes first. */
  onPickerCancel?: (labels: string[], lines: number[]) => void;
  onPickerSelect?: (labels: string[], lines: number[]) => void;
}

let prepared: PickerOptions | undefined;
let open: OverlayKey | undefined;

/** The wheel picker at the lower edge. It dims the screen behind it by itself. */
export const Picker = {
  init(options: PickerOptions): void {
    prepared = options;
  },
  show(): void {
    if (!prepared || prepared.pickerData.length === 0) return;
    Picker.hide();
    open = ROVirivir.show(<PickerPanel {...prepared} />);
  },
  hide(): void {
    if (open !== undefined) removeOverlay(open);
    open = undefined;
  },
};

/** Opens the picker for a screen or component, and closes it when that goes. */
export function usePicker(): (options: PickerOptions) => void {
  const [own] = useState(() => ({ key: undefined as OverlayKey | undefined }));
  useEffect(
    () => () => {
      if (own.key !== undefined && own.key === open) Picker.hide();
    },
    [own],
  );
  return (options) => {
    Picker.init(options);
    Picker.show();
    own.key = open;
  };
}

function PickerPanel({
  pickerData,
  selectedValue = [],
  selectedLines = [],
  pickerTitleText = "请选择",
  pickerConfirmBtnText = "确认",
  pickerCancelBtnText = "取消",
  pickerTitleColor = "#333333",
  pickerConfirmBtnColor = "#333333",
  pickerCancelBtnColor = "#333333",
  pickerToolBarBg = "#ffffff",
  pickerBg = "#ffffff",
  onPickerConfirm,
  onPickerCancel,
  onPickerSelect,
}: PickerOptions) {
  const [{ chosen, at }, setChosen] = useState({ chosen: selectedValue, at: selectedLines });
  const wheels = pickerColumns(pickerData, chosen, at);
  /** The lines in the frame of wheels that may still turn. */
  const framed = useRef<number[]>([]);

  const choose = (column: number, line: number) => {
    const labels: (string | number)[] = chosenLabels(wheels);
    labels[column] = wheels.columns[column]?.[line] ?? "";
    const turned = wheels.lines.map((before, place) => (place === column ? line : before));
    const next = pickerColumns(pickerData, labels, turned);
    framed.current = [];
    setChosen({ chosen: chosenLabels(next), at: next.lines });
    onPickerSelect?.(chosenLabels(next), next.lines);
  };
  const confirm = () => {
    const lines = wheels.lines.map((line, column) => framed.current[column] ?? line);
    const labels = lines.map((line, column) => wheels.columns[column]?.[line] ?? "");
    const next = pickerColumns(pickerData, labels, lines);
    const offered = chosenLabels(next);
    if (offered.join("\n") === labels.join("\n")) {
      Picker.hide();
      onPickerConfirm?.(offered, next.lines);
    } else {
      // Such as 31日 beside a month that has just turned into 2月: nobody has seen what that gives.
      framed.current = [];
      setChosen({ chosen: offered, at: next.lines });
    }
  };
  const cancel = () => {
    Picker.hide();
    onPickerCancel?.(chosenLabels(wheels), wheels.lines);
  };

  return (
    <SlidingPanel onTouchOutside={cancel}>
      <View style={[styles.bar, { backgroundColor: pickerToolBarBg }]}>
        <TouchableOpacity style={styles.button} onPress={cancel}>
          <Text style={[styles.text, { color: pickerCancelBtnColor }]}>{pickerCancelBtnText}</Text>
        </TouchableOpacity>
        <Text style={[styles.text, { color: pickerTitleColor }]}>{pickerTitleText}</Text>
        <TouchableOpacity style={styles.button} onPress={confirm}>
          <Text style={[styles.text, { color: pickerConfirmBtnColor }]}>
            {pickerConfirmBtnText}
          </Text>
        </TouchableOpacity>
      </View>
      <View style={[styles.wheels, { backgroundColor: pickerBg }]}>
        <WheelMark />
        {wheels.columns.map((labels, column) => (
          <Wheel
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
            key={column}
            labels={labels}
            line={wheels.lines[column] ?? 0}
            onPass={(line) => {
              framed.current[column] = line;
            }}
            onChange={(line) => choose(column, line)}
          />
        ))}
      </View>
    </SlidingPanel>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: Screen.width(88),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderBottomColor: "#eeeeee",
  },
  button: { height: "100%", paddingHorizontal: Screen.width(30), justifyContent: "center" },
  text: { fontSize: Screen.size(30) },
  wheels: { flexDirection: "row", paddingBottom: Screen.width(20) },
});
