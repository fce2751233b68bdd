/*
 * Draws what stands at the head of a row: a plain title above it, or a title beside it with a menu
 * of quick picks, as the skin's look says. The menu is placed by measuring the button when it is
 * pressed, and that place is also the only sign of its being open. A press on an entry closes the
 * menu and sends the row's index and the label to the picker as one change of state.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopView } from "@/common/overlay/PopView";
import { appFrame } from "@/common/ui/appFrame";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { FilterLabel } from "@/domain/plays/official/types";
import type { RowProps } from "@/lottery/official/picker/PickRows";
import { pressFilter } from "@/lottery/official/picker/picks";
import { skinLook } from "../look";
import { headWidth } from "./tiles";

/** The name of a row, and the ways to pick many of its options at once. */
export function RowHead(props: RowProps) {
  const { picker, pickConfig, row } = props;
  const { lotteryTypeCode } = picker.get();
  const look = skinLook(lotteryTypeCode);
  if (look.rowHeads === "above") {
    // The play's own name says enough of a single row.
    return (pickConfig.pickerTitle?.length ?? 0) > 1 ? (
      <Text style={[styles.above, { color: look.quiet }]}>{row.title}</Text>
    ) : null;
  }
  // The quick picks come only with three or more entries in filterHandle; with two or fewer the
  // title stands alone.
  return (
    <View style={styles.head}>
      <Text style={styles.title}>{row.title}</Text>
      {pickConfig.filterHandle.length > 2 && <QuickPicks {...props} />}
    </View>
  );
}

/**
 * The menu keeps this order whatever the order in filterHandle: 大, 清, 全 there still shows as 清, 全,
 * 大. A label that is missing from this list is not shown at all.
 */
const order: readonly FilterLabel[] = ["清", "全", "大", "小", "奇", "偶"];
/**
 * Used both by the entry style and by the sum that keeps the menu on the screen, so the two cannot
 * drift apart.
 */
const entryHeight = Screen.width(68);

function QuickPicks({ picker, pickConfig, rowIndex }: RowProps) {
  const button = useRef<View>(null);
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Undefined means closed; there is no separate flag that would have to be kept in step.
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const labels = order.filter((label) => pickConfig.filterHandle.includes(label));
  // Both measurements are in window coordinates and come back through callbacks, so the button's
  // is asked for inside the frame's. Taking one from the other gives a place within the app frame,
  // which may not begin at the window's left edge. If either ref is empty, nothing is set and the
  // menu stays closed.
  const open = () =>
    appFrame.current?.measureInWindow((frameLeft, frameTop) =>
      button.current?.measureInWindow((left, top, _, buttonHeight) => {
        // The lowest top at which all entries still fit. With a height of 800, an inset of 34, six
        // entries of 34 and a margin of 8 it is 800 - 34 - 204 - 8 = 554, so a button that ends at
        // 700 opens its menu at 554, over itself, while one that ends at 300 opens it right below.
        const lowest = height - insets.bottom - labels.length * entryHeight - Screen.width(16);
        setPlace({
          left: left - frameLeft,
          top: Math.min(top - frameTop + buttonHeight, lowest),
        });
      }),
    );
  const close = () => setPlace(undefined);
  return (
    <>
      <Pressable
        ref={button}
        testID={`quick-picks-${rowIndex}`}
        style={styles.quick}
        onPress={open}
      >
        <Text style={styles.quickText}>快选</Text>
        <Icon name="caret-down" size={Screen.width(18)} color="#7d7768" />
      </Pressable>
      <PopView
        visible={place !== undefined}
        animated={false}
        overlayOpacity={0}
        KeyboardViewStyles={[
          styles.menuPlace,
          { paddingLeft: place?.left ?? 0, paddingTop: place?.top ?? 0 },
        ]}
        onTouchOutside={close}
      >
        <View style={styles.menu} testID="quick-picks-menu">
          {labels.map((label) => (
            <Pressable
              key={label}
              testID={`filter-${rowIndex}-${label}`}
              style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
              onPress={() => {
                close();
                // The row is told by its index, so rowIndex has to match the row's place in the
                // picker's state.
                picker.change((state) => pressFilter(state, rowIndex, label));
              }}
            >
              <Text style={styles.entryText}>{label}</Text>
            </Pressable>
          ))}
        </View>
      </PopView>
    </>
  );
}

const styles = StyleSheet.create({
  above: { paddingTop: Screen.width(12), fontSize: Screen.size(28), textAlign: "center" },
  head: { width: Screen.width(headWidth), paddingTop: Screen.width(18), gap: Screen.width(12) },
  title: {
    marginRight: Screen.width(12),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(8),
    backgroundColor: "#e9e3d0",
    color: "#5c5646",
    fontSize: Screen.size(24),
    textAlign: "center",
    overflow: "hidden",
  },
  quick: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Screen.width(4),
    height: Screen.width(48),
    marginRight: Screen.width(12),
    borderWidth: 1,
    borderColor: "#d8d3c4",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  quickText: { color: "#7d7768", fontSize: Screen.size(22) },
  menuPlace: { alignItems: "flex-start", justifyContent: "flex-start" },
  menu: {
    width: Screen.width(140),
    borderWidth: 1,
    borderColor: "#e3ddcb",
    borderRadius: Screen.width(10),
    backgroundColor: "#fff",
    overflow: "hidden",
    boxShadow: "0 2px 10px rgba(0,0,0,0.18)",
  },
  entry: { height: entryHeight, alignItems: "center", justifyContent: "center" },
  pressed: { backgroundColor: "#f6cfd0" },
  entryText: { color: "#333", fontSize: Screen.size(28) },
});
