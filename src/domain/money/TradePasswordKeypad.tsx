/*
 * Draws a keypad for a password of six digits and hands the password over as soon as the last
 * digit is in, without a button to confirm. Each press goes through one function, which reads and
 * writes the digits through a reference, while the drawn state only decides how many dots appear.
 * The digits themselves are never shown.
 */
import { StyleSheet, TouchableHighlight, View } from "react-native";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useRefState } from "@/common/ui/useRefState";
import { useTheme } from "@/store/config/theme";

/**
 * The cells, the limit on input and the moment of success all depend on this one number.
 */
const length = 6;
const places = Array.from({ length }, (_, place) => place);
const erase = "删除";
/**
 * Three to a row, in the order they are drawn. The empty one keeps the place to the left of 0
 * blank. Each text is also the React key, so none may occur twice.
 */
const keys = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "", "0", erase];

interface TradePasswordKeypadProps {
  onClickClose: () => void;
  /** Gets the six digits as text, as they were entered. */
  onSuccess: (password: string) => void;
}

/**
 * The digits stay after success, and nothing here clears them. For a fresh entry the caller has to
 * mount the keypad again.
 */
export function TradePasswordKeypad({ onClickClose, onSuccess }: TradePasswordKeypadProps) {
  const { borderColor } = useTheme();
  // Two quick taps may come before the first is drawn: the reference counts them both.
  const [digits, setDigits, entered] = useRefState("");
  const press = (key: string) => {
    // Erasing from an empty entry leaves it empty.
    if (key === erase) return setDigits(entered.current.slice(0, -1));
    // A seventh digit is dropped, so a full entry doesn't report success again. That takes erasing
    // a digit and entering another.
    if (entered.current.length === length) return;
    setDigits(entered.current + key);
    // Relies on the setter having updated the reference at once: with "12345" entered, a press on
    // 6 makes it "123456", and success follows in the same press. The drawn state would still hold
    // five digits here.
    if (entered.current.length === length) onSuccess(entered.current);
  };

  // Cells are filled from the left: with two digits entered, places 0 and 1 have a dot.
  return (
    <View testID="trade-password" style={styles.keypad}>
      <PanelHeader title="请输入交易密码" onClose={onClickClose} />
      <View style={[styles.cells, { borderColor }]}>
        {places.map((place) => (
          <View
            key={place}
            style={[styles.cell, place > 0 && { borderLeftWidth: 1, borderLeftColor: borderColor }]}
          >
            {place < digits.length && <View testID="trade-password-digit" style={styles.dot} />}
          </View>
        ))}
      </View>
      <View style={styles.keys}>
        {keys.map((key) =>
          key ? (
            <TouchableHighlight
              key={key}
              testID={`key-${key}`}
              underlayColor="#dddddd"
              style={[styles.key, { borderColor }]}
              onPress={() => press(key)}
            >
              <Text style={styles.label}>{key}</Text>
            </TouchableHighlight>
          ) : (
            <View key={key} style={[styles.key, { borderColor }]} />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  keypad: { backgroundColor: "#f8f8f8" },
  cells: {
    flexDirection: "row",
    margin: Screen.width(24),
    marginBottom: Screen.width(120),
    borderWidth: 1,
    backgroundColor: "#fff",
  },
  cell: {
    flex: 1,
    height: Screen.width(88),
    alignItems: "center",
    justifyContent: "center",
  },
  dot: {
    width: Screen.width(16),
    height: Screen.width(16),
    borderRadius: Screen.width(8),
    backgroundColor: "#000",
  },
  keys: { flexDirection: "row", flexWrap: "wrap" },
  key: {
    width: "33.333%",
    height: Screen.width(112),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
    borderWidth: StyleSheet.hairlineWidth,
  },
  label: { color: "#333", fontSize: Screen.size(40) },
});
