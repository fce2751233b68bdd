import { useEffect, useRef, useState } from "react";
import { Platform, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";

const lineHeight = Math.round(Screen.width(76));
/** Lines above and below the chosen one. */
const around = 2;

/** One column of labels that turns; it rests on a line. */
export function Wheel({
  labels,
  line,
  onPass,
  onChange,
}: {
  labels: readonly string[];
  line: number;
  /** Gets the line in the frame while the wheel turns. */
  onPass: (line: number) => void;
  onChange: (line: number) => void;
}) {
  const scroller = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const resting = useRef(-1);
  /** Where a press sent the wheel: the lines on its way there were not meant. */
  const pressed = useRef<number>(undefined);
  const [passing, setPassing] = useState(line);

  const turnTo = (target: number, animated: boolean) =>
    scroller.current?.scrollTo({ y: target * lineHeight, animated });

  // Another column may have changed what this one offers, and with it the chosen line.
  useEffect(() => {
    if (resting.current === line) return;
    resting.current = line;
    setPassing(line);
    scroller.current?.scrollTo({ y: line * lineHeight, animated: false });
  }, [line]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const choose = (target: number) => {
    if (resting.current === target) return;
    resting.current = target;
    onChange(target);
  };
  const settle = (target: number, offset: number) => {
    pressed.current = undefined;
    if (Math.abs(offset - target * lineHeight) > 1) turnTo(target, true);
    choose(target);
  };

  return (
    <ScrollView
      ref={scroller}
      style={styles.wheel}
      contentContainerStyle={styles.content}
      contentOffset={{ x: 0, y: line * lineHeight }}
      showsVerticalScrollIndicator={false}
      snapToInterval={Platform.OS === "web" ? undefined : lineHeight}
      decelerationRate="fast"
      scrollEventThrottle={16}
      nestedScrollEnabled
      onScrollBeginDrag={() => {
        pressed.current = undefined;
      }}
      onScroll={({ nativeEvent }) => {
        const offset = nativeEvent.contentOffset.y;
        const target = Math.min(labels.length - 1, Math.max(0, Math.round(offset / lineHeight)));
        setPassing(target);
        onPass(pressed.current ?? target);
        clearTimeout(settling.current);
        settling.current = setTimeout(() => settle(target, offset), 120);
      }}
    >
      {labels.map((label, place) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may be equal
          key={`${place}/${label}`}
          style={styles.line}
          onPress={() => {
            // Where the wheel was about to rest counts no more.
            clearTimeout(settling.current);
            pressed.current = place;
            onPass(place);
            turnTo(place, true);
            choose(place);
          }}
        >
          <Text numberOfLines={1} style={place === passing ? styles.chosen : styles.label}>
            {label}
          </Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/** The frame around the line that is chosen. */
export const WheelMark = () => <View style={styles.mark} />;

const styles = StyleSheet.create({
  wheel: { flex: 1, height: lineHeight * (2 * around + 1) },
  content: { paddingVertical: lineHeight * around },
  line: { height: lineHeight, alignItems: "center", justifyContent: "center" },
  label: { color: quietText, fontSize: Screen.size(30) },
  chosen: { color: "#333333", fontSize: Screen.size(34) },
  mark: {
    position: "absolute",
    left: 0,
    right: 0,
    top: lineHeight * around,
    height: lineHeight,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "#e5e5e5",
    pointerEvents: "none",
  },
});
