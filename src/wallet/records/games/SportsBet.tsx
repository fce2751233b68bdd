/*
 * Shows one sports bet in a popup: a card of its figures, then a block of lines for each match it
 * was placed on. The popup is visible exactly while a bet is given, so the caller closes it by
 * clearing the bet in onClose. The blocks come from sportsLegs, which parses the bet's content and
 * picks the wording by platform code.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getSportsStatusLabelByValue } from "@/domain/money/labels";
import type { GameBet } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { DetailCard } from "../DetailCard";
import { gainText } from "./gainText";
import { sportsLegs } from "./sportsLegs";

/** All that is known of a sports bet, over the list. */
export const SportsBet = ({ bet, onClose }: { bet?: GameBet; onClose: () => void }) => (
  <PopView visible={bet !== undefined} onTouchOutside={onClose}>
    {bet ? <SportsBetCard bet={bet} /> : null}
  </PopView>
);

/**
 * Rendered only when there is a bet, so its hooks and lines need not allow for a missing one. The
 * label "投注项：" is compared word for word to colour it, so it must stay the same as in sportsLegs
 * or the colour is lost.
 */
function SportsBetCard({ bet }: { bet: GameBet }) {
  // Separates the matches: the line is drawn above each block but the first, so three matches get
  // two lines.
  const { borderColor } = useTheme();
  const texts = useTranslateText();
  // The same wording as in the row of the list. Valid stake and reward read as 0 when absent,
  // while the stake itself is shown as it came.
  const [amount, unit] = [texts.amount.name, texts.amountUnit.name];
  return (
    <ScrollView testID="sports-bet" style={styles.box} contentContainerStyle={styles.content}>
      <DetailCard
        dense
        lines={[
          { label: "用户名：", value: bet.memberAccount },
          { label: "注单编号：", value: bet.dsfBetId },
          { label: "投注时间：", value: bet.betTime },
          { label: "结算时间：", value: bet.settleTime },
          { label: `投注${amount}：`, value: `${bet.betAmount}${unit}` },
          { label: `有效投注${amount}：`, value: `${bet.betValid ?? 0}${unit}` },
          { label: `中奖${amount}：`, value: `${bet.rewardAmount ?? 0}${unit}` },
          { label: `盈亏${amount}：`, value: gainText(bet, unit) },
          { label: "投注状态：", value: getSportsStatusLabelByValue(bet.status) },
          { label: "投注内容：" },
        ]}
      />
      {sportsLegs(bet.betContent, bet.platformCode).map((lines, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the matches of a bet never change
          key={place}
          testID="sports-leg"
          style={[styles.leg, place > 0 && { borderTopWidth: 1, borderTopColor: borderColor }]}
        >
          {lines.map(({ label = "", text }) => (
            <Text key={label + text} style={styles.text}>
              <Text style={label === "投注项：" && styles.chosen}>{label}</Text>
              {text}
            </Text>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The height is capped, so a bet on many matches scrolls inside the box instead of growing
 * further.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(650),
    maxHeight: Screen.height(900),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  content: { padding: Screen.width(30) },
  leg: { paddingVertical: Screen.width(14), rowGap: Screen.width(6) },
  text: { color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(38) },
  chosen: { color: "#db443c" },
});
