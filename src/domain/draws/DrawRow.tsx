import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { drawnNumbers, type Period } from "../periods/period";
import { ballSize } from "./Ball";
import { carSize } from "./Car";
import { DrawResult } from "./DrawResult";
import { drawLook, type SymbolKind } from "./looks";
import { signedHeight } from "./WaveBall";

interface DrawRowProps {
  lotteryTypeCode: string;
  lotteryCode?: string;
  /** The period whose result the row shows. */
  record?: Period | null;
}

const diceBand = 68;

/** Of a result, in design units. A row that waits for one is as high, so that the list stands still. */
const heights: Record<SymbolKind, number> = {
  ball: ballSize,
  animalBall: ballSize,
  car: carSize,
  die: diceBand,
  waveBall: signedHeight(),
};

/** A lottery's latest result in a list: the numbers with their summary, or that it is being drawn. */
export function DrawRow({ lotteryTypeCode, lotteryCode, record }: DrawRowProps) {
  const { noDrawingNumberBgColor, noDrawingNumberTextColor } = useTheme().lotteryHall;
  const texts = useTranslateText();
  const look = drawLook(lotteryTypeCode, lotteryCode);
  if (drawnNumbers(record).length === 0) {
    return (
      <View style={[styles.waiting, look && { height: Screen.width(heights[look.symbol]) }]}>
        <View style={[styles.drawing, { backgroundColor: noDrawingNumberBgColor }]}>
          <Text style={[styles.drawingText, { color: noDrawingNumberTextColor }]}>
            {texts.drawLotteryIng.name}
          </Text>
        </View>
      </View>
    );
  }
  return (
    <DrawResult
      lotteryTypeCode={lotteryTypeCode}
      lotteryCode={lotteryCode}
      record={record}
      groupStyle={look?.rowWidth && { width: look.rowWidth, justifyContent: "space-between" }}
      ballGroupStyle={look?.symbol === "die" && styles.diceBand}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { justifyContent: "center" },
  drawing: {
    alignSelf: "flex-start",
    paddingHorizontal: Screen.width(20),
    height: Screen.width(44),
    borderRadius: Screen.width(22),
    justifyContent: "center",
  },
  drawingText: { fontSize: Screen.width(24) },
  diceBand: {
    width: Screen.width(268),
    height: Screen.width(diceBand),
    borderRadius: Screen.width(diceBand / 2),
    justifyContent: "space-evenly",
    backgroundColor: "#DC4C44",
  },
});
