/*
 * Heads a sheet of bets with its title, the period and a button that clears the bets after a
 * question. Closing and clearing are both left to the caller; what happens here is the asking, and
 * `clear` runs only on a confirmed answer.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { askConfirm } from "@/common/overlay/Confirm";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useNamedPeriod } from "@/domain/betting/useNamedPeriod";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useTranslateText } from "@/store/config/read";

interface SheetHeadProps {
  core: BetCore;
  title: string;
  /** The period on sale when the sheet was opened. */
  periodsNumber: string | undefined;
  close: () => void;
  /** Asked before `clear` takes all bets away. */
  question: string;
  clear: () => void;
}

/** The head of a sheet with bets. */
export function SheetHead({ core, title, periodsNumber, close, question, clear }: SheetHeadProps) {
  const texts = useTranslateText();
  // May come out empty, and then the whole period line is left out, with the translated word that
  // follows the number.
  const period = useNamedPeriod(core.lottery.lotteryCode, periodsNumber);
  // Waits for the answer before touching anything: a refusal leaves the bets as they were.
  const askToClear = async () => {
    const buttons = { cancelText: "取消", confirmText: "确认" };
    if (await askConfirm({ title: "提示", text: question, ...buttons })) clear();
  };
  return (
    <View>
      <PanelHeader title={title} onClose={close} />
      {period && (
        <Text style={styles.period} testID="sheet-period">
          {period}
          {texts.allotedName.name}
        </Text>
      )}
      <TouchableOpacity testID="clear-basket" style={styles.clear} onPress={askToClear}>
        <Text style={{ color: core.look.accent, fontSize: Screen.size(28) }}>清空</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The clear button is taken out of the flow and laid over the header's right end. It is rendered
 * after the header, which keeps it on top and able to take touches.
 */
const styles = StyleSheet.create({
  period: {
    paddingTop: Screen.width(12),
    color: quietText,
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  clear: {
    position: "absolute",
    top: 0,
    right: 0,
    height: Screen.width(96),
    paddingHorizontal: Screen.width(28),
    justifyContent: "center",
  },
});
