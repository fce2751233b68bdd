/*
 * Shows the dialog that edits what a chart displays. It keeps no options itself: a press builds a
 * changed copy and hands it to onChange, and the new options come back as a prop. Confirming and
 * closing are separate calls, so a touch outside or a swipe down closes without putting anything
 * into use.
 */
import { useState } from "react";
import { PanResponder, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Toggle } from "@/common/ui/Toggle";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTheme } from "@/store/config/theme";

/** What a chart shows. */
export interface TrendOptions {
  /** How many of the newest periods. */
  limit: 30 | 50 | 100;
  /** The line through the drawn numbers. */
  line: boolean;
  /** For how many periods each of the other numbers has not come. */
  missed: boolean;
  /**
   * The rows of figures under the periods.
   */
  statistics: boolean;
}

/**
 * Shared as the first value of both the options in use and the draft; changes are made on copies,
 * so this object stays as it is.
 */
export const defaultOptions: TrendOptions = {
  limit: 30,
  line: true,
  missed: true,
  statistics: true,
};

/**
 * The literal types let a limit go straight into TrendOptions. A choice above 100 would also need
 * more periods loaded by the screen.
 */
const limits = [30, 50, 100] as const;

/**
 * Each option is a key of TrendOptions with a boolean value, which lets one Toggle serve all
 * three. It also ends up in the test identifier, as in "trend-line".
 */
const switches = [
  { option: "line", label: "折线" },
  { option: "missed", label: "遗漏" },
  { option: "statistics", label: "统计" },
] as const;

interface TrendSettingsProps {
  visible: boolean;
  options: TrendOptions;
  /**
   * Receives the complete options with one field replaced, not just the change.
   */
  onChange: (options: TrendOptions) => void;
  /** Takes the options into use. */
  onConfirm: () => void;
  close: () => void;
}

export function TrendSettings({
  visible,
  options,
  onChange,
  onConfirm,
  close,
}: TrendSettingsProps) {
  const { buttonColor, frontColor } = useTheme();
  // Created once, so it goes on calling the `close` of the first render. That holds as long as
  // `close` does the same at any time, as a plain state setter does.
  const [swipeDown] = useState(() =>
    PanResponder.create({
      // Claims clearly downward moves only, leaving taps to the buttons and toggles. A move of 12
      // down and 4 across is taken (12 > 8); 15 down and 10 across is not (15 < 20).
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > 2 * Math.abs(dx),
      // A shorter pull, such as 30, leaves the dialog open.
      onPanResponderRelease: (_, { dy }) => dy > 50 && close(),
    }),
  );
  return (
    <PopView visible={visible} testID="trend-settings" onTouchOutside={close}>
      <View style={styles.dialog} {...swipeDown.panHandlers}>
        <Text style={styles.title}>走势设置</Text>
        <View style={[styles.limits, { borderColor: buttonColor }]}>
          {limits.map((limit) => {
            const isChosen = limit === options.limit;
            return (
              <TouchableOpacity
                key={limit}
                style={[styles.limit, isChosen && { backgroundColor: buttonColor }]}
                onPress={() => onChange({ ...options, limit })}
              >
                <Text style={[styles.text, { color: isChosen ? frontColor : "#666" }]}>
                  {`近${limit}期`}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>
        {switches.map(({ option, label }) => (
          <View key={option} style={styles.row}>
            <Text style={styles.text}>{label}</Text>
            <Toggle
              testID={`trend-${option}`}
              value={options[option]}
              onValueChange={(value) => onChange({ ...options, [option]: value })}
              color={buttonColor}
            />
          </View>
        ))}
        <LoadingButton
          title="确定"
          onClick={onConfirm}
          containerStyle={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </PopView>
  );
}

/**
 * The hidden overflow clips the fill of the chosen limit to the rounded corners of the frame.
 */
const styles = StyleSheet.create({
  dialog: {
    width: Screen.width(620),
    padding: Screen.width(36),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  title: { color: "#333", fontSize: Screen.size(34), textAlign: "center" },
  limits: {
    flexDirection: "row",
    marginVertical: Screen.width(32),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    overflow: "hidden",
  },
  limit: { flex: 1, height: Screen.width(68), alignItems: "center", justifyContent: "center" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(88),
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  button: { marginTop: Screen.width(32) },
  buttonText: { fontSize: Screen.size(32) },
});
