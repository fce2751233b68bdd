/*
 * Shows the newest draw as a strip and, on demand, a table of recent draws over the picker. Both
 * parts take their rows from `listedDraws`, the strip just the first of them. Whether the table is
 * open is the caller's state: it comes in as `isOpen` and changes through `toggle` and `close`.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { slicePeriodsNumber } from "@/common/logic/text";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { DrawNumbers, DrawSum } from "@/lottery/bet/draws/DrawCells";
import { DrawTable, listedDraws } from "@/lottery/bet/draws/DrawTable";
import { DropButtons } from "@/lottery/bet/draws/DropButtons";
import { useClosedByBack } from "@/lottery/bet/frame/useClosedByBack";
import { useConfig, useTranslateText } from "@/store/config/read";

interface DrawsProps {
  core: BetCore;
  isOpen: boolean;
  toggle: () => void;
}

/** The newest draw. A tap drops down the ones before it. */
export function DrawStrip({ core, isOpen, toggle }: DrawsProps) {
  const texts = useTranslateText();
  const { lottery } = core;
  // With an empty list `draw` is undefined. The strip then takes no taps, and shows a text once
  // `pageState` is 2 or a spinner before that.
  const [draw] = listedDraws(core);
  const cell = { lottery, textColor: "#fff" };
  return (
    <Pressable testID="recent-draws" style={styles.strip} disabled={!draw} onPress={toggle}>
      {draw ? (
        <>
          <Text numberOfLines={1} style={styles.text}>
            {slicePeriodsNumber(draw.periodsNumber)}
            {texts.allotedName.name}
          </Text>
          <View style={styles.numbers} testID="draw-line">
            <DrawNumbers {...cell} draw={draw} isNewest size={symbolSize(lottery)} />
            <DrawSum {...cell} draw={draw} />
          </View>
          <Icon
            name={isOpen ? "chevron-up" : "chevron-down"}
            size={Screen.width(26)}
            color="#fff"
          />
        </>
      ) : core.pageState === 2 ? (
        <Text style={styles.text}>暂无历史开奖</Text>
      ) : (
        <ActivityIndicator color="#fff" />
      )}
    </Pressable>
  );
}

/** Ten cars, seven balls with their signs or three dice leave less room than three balls. */
const symbolSize = ({ lotteryTypeCode, lotteryCode }: BetCore["lottery"]): number =>
  lotteryTypeCode === "PK10" || lotteryCode === "CQSSC" ? 42 : 44;

/** The recent draws over the picker, under the strip that they dropped from. */
export function DrawsDrop({ core, close }: { core: BetCore; close: () => void }) {
  const { lottery } = core;
  const animation = useConfig("common_config").lotteryDrawAnimateStyle || "default";
  useClosedByBack(close);
  // With "default" each row stays, even one without numbers yet; any other style drops rows whose
  // `drawingNumber` is empty. An unset or empty setting counts as "default", because `||` falls
  // back on both.
  const rows = listedDraws(core).filter(
    ({ drawingNumber }) => animation === "default" || drawingNumber,
  );
  return (
    <View style={styles.layer} testID="draws-drop">
      <View style={styles.table}>
        <DrawTable lottery={lottery} rows={rows} periods={{ title: "期号" }} />
        <DropButtons core={core} close={close} />
      </View>
      <Pressable style={styles.rest} onPress={close} />
    </View>
  );
}

/**
 * `layer` fills the parent it is put in, not the whole screen, so its place in the tree decides
 * what it covers. Inside it `table` and `rest` share the height 6 to 2: the table gets three
 * quarters, and the last quarter stays dimmed and closes the drop on a tap.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Screen.width(8),
    minHeight: Screen.width(100),
    marginHorizontal: Screen.width(20),
    paddingHorizontal: Screen.width(16),
    borderRadius: Screen.width(16),
    backgroundColor: "rgba(20,26,54,0.22)",
  },
  text: { color: "#fff", fontSize: Screen.size(26) },
  numbers: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-around",
  },
  layer: { ...StyleSheet.absoluteFill, zIndex: 99, backgroundColor: "rgba(0,0,0,0.5)" },
  table: { flex: 6, backgroundColor: "#fff" },
  rest: { flex: 2 },
});
