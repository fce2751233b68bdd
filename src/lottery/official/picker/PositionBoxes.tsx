import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { PositionCode } from "@/domain/plays/official/types";
import type { NumberPicker } from "./numberPicker";
import { pressPosition } from "./picks";

const places: readonly [PositionCode, string][] = [
  ["W", "万位"],
  ["Q", "千位"],
  ["B", "百位"],
  ["S", "十位"],
  ["G", "个位"],
];

/** The places of the draw that a bet is on. */
export function PositionBoxes({ picker }: { picker: NumberPicker }) {
  const position = useLiveState(picker, (state) => state.position);
  if (!position) return null;
  return (
    <View style={styles.line}>
      {places.map(([code, name]) => {
        const isTicked = position.includes(code);
        return (
          <Pressable
            key={code}
            testID={`position-${code}`}
            accessible={false}
            hitSlop={6}
            style={styles.place}
            onPress={() => picker.change((state) => pressPosition(state, code))}
          >
            <View style={[styles.box, isTicked && styles.ticked]}>
              {isTicked && <Icon name="checkmark" size={Screen.width(26)} color="#fff" />}
            </View>
            <Text style={styles.name}>{name}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    justifyContent: "flex-end",
    gap: Screen.width(16),
    paddingVertical: Screen.width(16),
  },
  place: { flexDirection: "row", alignItems: "center" },
  box: {
    width: Screen.width(32),
    height: Screen.width(32),
    borderWidth: 1,
    borderColor: "#ccc",
    borderRadius: Screen.width(6),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  ticked: { borderColor: "#ffa800", backgroundColor: "#ffa800" },
  name: { marginLeft: Screen.width(6), color: "#666", fontSize: Screen.size(24) },
});
