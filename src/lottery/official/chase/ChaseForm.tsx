/*
 * Collects the numbers from which a chase plan is generated. It keeps no state itself: values are
 * drawn from the state passed in, edits are written to the controller's live state, and the
 * controller is asked to build the plan. state.index picks between a plain plan with quick period
 * counts and one that raises the multiple at intervals. Both forms share the fields for periods
 * and multiple, so what was typed there survives a switch.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type ChaseLimits, highestMultiple } from "@/domain/betting/chasePlan";
import { TickBox } from "@/shell/ui/TickBox";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { ChaseController, ChaseState } from "./chaseController";

/**
 * Keys of the chase state, used both to read a field's value and to write it back. The spelling
 * has to match the state's own.
 */
type FieldName = "betPeriodsNumber" | "multiple" | "complatePeriods1" | "complateMultiple1";

interface ChaseFormProps {
  controller: ChaseController;
  /**
   * The snapshot this render draws from; controller.state may already be newer when an event
   * handler runs.
   */
  state: ChaseState;
  limits: ChaseLimits;
}

/** What a plan is made of. Nothing changes in the list until the member asks for the plan. */
export function ChaseForm({ controller, state, limits }: ChaseFormProps) {
  const texts = useTranslateText();
  const theme = useTheme();
  const period = texts.allotedName.name;
  // Leaves out quick counts above 20 or above what the limits allow. With a maximum of 15, the
  // counts 5, 10 and 20 become 5 and 10.
  const quickPeriods = useConfig("common_config").lotteryChasePeriods.filter(
    (count) => count <= 20 && count <= limits.maximum,
  );
  const { set } = controller.state;

  // Called as a plain function, not used as a component. A component defined inside the render
  // would be a new type each time, and the input would be mounted again and lose focus on every
  // key. The value is kept as text so that a field can be empty while the member is typing; most
  // is the upper bound given to checkNumber.
  const field = (name: FieldName, most: number) => (
    <MoneyField
      decimals={0}
      testID={`chase-${name}`}
      style={styles.field}
      value={state[name]}
      onChangeText={(text) => set({ [name]: checkNumber(text, "", most) })}
      onBlur={() => {
        // Reads the live state, because the snapshot of the render may be older than the last key.
        // An emptied field becomes "1" when it is left, so a blank does not stay behind.
        if (controller.state.get()[name] === "") set({ [name]: "1" });
      }}
    />
  );
  // Made once and placed in whichever form is shown. The periods are bounded by the limits of this
  // lottery's plan, the multiple by the general highest one.
  const periodsField = field("betPeriodsNumber", limits.mostPeriods);
  const multipleField = field("multiple", highestMultiple);

  // Index 0 is the plain form; other values show the interval form, whose first line reads as
  // "every so many periods, times so much". A quick count is outlined when it equals the text in
  // the periods field, so typing 10 by hand marks the button for 10 as well. The stop-after-win
  // box belongs to both forms and therefore sits below them.
  return (
    <View style={styles.form}>
      {state.index === 0 ? (
        <>
          <View style={styles.line}>
            {quickPeriods.length > 0 && (quickPeriods[0] ?? 0) < limits.maximum ? (
              <Text style={styles.text}>连续追</Text>
            ) : null}
            {quickPeriods.map((count) => (
              <TouchableOpacity
                key={count}
                testID={`chase-${count}`}
                style={[
                  styles.quick,
                  state.betPeriodsNumber === String(count) && { borderColor: theme.themeColor },
                ]}
                onPress={() => controller.checkFirst(count)}
              >
                <Text style={styles.text}>
                  {count}
                  {period}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
          <View style={styles.line}>
            <Text style={styles.text}>追号</Text>
            {periodsField}
            <Text style={styles.text}>{period}</Text>
            <View style={styles.gap} />
            <Text style={styles.text}>倍数</Text>
            {multipleField}
          </View>
        </>
      ) : (
        <>
          <View style={styles.line}>
            <Text style={styles.text}>每隔</Text>
            {field("complatePeriods1", 9999999)}
            <Text style={styles.text}>{period} ✖️</Text>
            {field("complateMultiple1", highestMultiple)}
            <Text style={styles.text}>倍</Text>
          </View>
          <View style={styles.line}>
            <Text style={styles.text}>起始倍数</Text>
            {multipleField}
            <View style={styles.gap} />
            <Text style={styles.text}>追号{period}数</Text>
            {periodsField}
          </View>
        </>
      )}
      <View style={[styles.line, styles.last]}>
        <TouchableOpacity
          testID="make-plan"
          style={[styles.button, { backgroundColor: theme.buttonColor }]}
          onPress={controller.generate}
        >
          {state.getPeriodsLoading ? (
            <ActivityIndicator size="small" color={theme.buttonFrontColor} />
          ) : (
            <Text style={[styles.text, { color: theme.buttonFrontColor }]}>生成追号计划</Text>
          )}
        </TouchableOpacity>
        <TouchableOpacity
          testID="stop-after-win"
          style={styles.stop}
          onPress={() => set({ chaseIsStop: !state.chaseIsStop })}
        >
          <TickBox isTicked={state.chaseIsStop} />
          <View style={styles.stopText}>
            <Text style={styles.small}>中奖后</Text>
            <Text style={styles.small}>停止追号</Text>
          </View>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * A quick button has its border at all times and changes just the colour when chosen, so the row
 * does not shift. The radius of 30 is half its height of 60, which gives round ends. The field's
 * zero vertical padding leaves the fixed height to the digits.
 */
const styles = StyleSheet.create({
  form: {
    paddingVertical: Screen.width(12),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff",
  },
  line: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(80),
    gap: Screen.width(14),
  },
  last: { justifyContent: "space-between" },
  gap: { width: Screen.width(16) },
  text: { color: "#333", fontSize: Screen.size(28) },
  field: {
    width: Screen.width(130),
    height: Screen.width(60),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  quick: {
    height: Screen.width(60),
    paddingHorizontal: Screen.width(24),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(30),
    justifyContent: "center",
  },
  button: {
    width: Screen.width(300),
    height: Screen.width(66),
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  stop: { flexDirection: "row", alignItems: "center" },
  stopText: { marginLeft: Screen.width(10) },
  small: { color: "#666", fontSize: Screen.size(24), lineHeight: Screen.size(32) },
});
