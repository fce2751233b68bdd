/*
 * Draws one streak with its lottery, period, countdown and up to two bet buttons. The card arrives
 * with its texts and odds already formatted, so this code just lays them out and picks colours.
 * One reading of the server clock settles both what the timer shows and whether a press may go on
 * to openBet. The component keeps no bet itself; the owner of openBet does.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import { useClock } from "@/domain/periods/serverClock";
import { isDrawing, type LongDragon, type Side, sideColour } from "./longDragon";

interface LongDragonCardProps {
  card: LongDragon;
  /**
   * Gets the whole card together with the side, because the bet is built from the card's raw
   * record and not from the labels shown.
   */
  openBet: (card: LongDragon, side: Side) => void;
}

export function LongDragonCard({ card, openBet }: LongDragonCardProps) {
  // True from the start time itself: with a start of 1000 it is false at 999 and true at 1000. An
  // unknown start, held as 0, is never drawing, so the card then stays in its countdown form.
  const drawing = useClock((now) => isDrawing(card.nextPeriodsStartMs, now));
  // The buttons stay visible during a draw, so this check is what keeps a press from opening a bet
  // on a period that has ended.
  const press = (side: Side) => {
    if (drawing) RT.toast("开奖中");
    else openBet(card, side);
  };
  // "-" is the mark the mapping leaves for a missing label. The right label falls back to the left
  // one, so the row of buttons goes when neither option has content, and stays if just one has.
  const hasBets = card.leftBetLabel !== "-" || card.rightBetLabel !== "-";
  // The words decide the colours first: 小 is blue even on the left button, whose fallback is red.
  // A word such as 龙 has no colour of its own and takes the fallback, red on the left and blue on
  // the right. The badge uses badgeColor in the same way.
  return (
    <View style={styles.card} testID="long-dragon">
      <View style={styles.top}>
        <View style={styles.left}>
          <Text numberOfLines={1} style={styles.name}>
            {card.lotteryName}
          </Text>
          <Text style={styles.detail}>{card.period}</Text>
          <Text numberOfLines={2} style={styles.detail}>
            {card.playType}
          </Text>
        </View>
        <View style={styles.right}>
          <View style={styles.streak}>
            <Text
              style={[
                styles.badge,
                { backgroundColor: sideColour(card.badgeText, card.badgeColor) },
              ]}
            >
              {card.badgeText}
            </Text>
            <Text style={styles.detail}>
              连开 <Text style={styles.count}>{card.streakCount}</Text> 期
            </Text>
          </View>
          {drawing ? (
            <Text style={[styles.timer, styles.drawing]}>开奖中</Text>
          ) : (
            <CountdownText endDate={card.nextPeriodsStartMs} style={styles.timer} />
          )}
        </View>
      </View>
      {hasBets ? (
        <View style={styles.buttons}>
          <BetButton
            testID="bet-left"
            label={`${card.leftBetLabel} ${card.leftOdds}`}
            colour={sideColour(card.leftBetLabel, "red")}
            onPress={() => press("left")}
          />
          <BetButton
            testID="bet-right"
            label={`${card.rightBetLabel} ${card.rightOdds}`}
            colour={sideColour(card.rightBetLabel, "blue")}
            onPress={() => press("right")}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Both sides share this button, and its flex of 1 gives them equal widths. The label already joins
 * word and odds, as in "大 1.98".
 */
const BetButton = ({
  label,
  colour,
  onPress,
  testID,
}: {
  label: string;
  colour: string;
  onPress: () => void;
  testID: string;
}) => (
  <TouchableOpacity
    testID={testID}
    style={[styles.button, { backgroundColor: colour }]}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{label}</Text>
  </TouchableOpacity>
);

/**
 * The badge needs overflow hidden so that the text's background is clipped to the rounded corners
 * on iOS. Its minWidth keeps a badge of one character from becoming a narrow strip.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: Screen.width(20),
    marginHorizontal: Screen.width(24),
    padding: Screen.width(24),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  top: { flexDirection: "row", justifyContent: "space-between" },
  left: { flex: 1, marginRight: Screen.width(20), gap: Screen.width(8) },
  right: { alignItems: "flex-end", gap: Screen.width(14) },
  name: { color: "#222", fontSize: Screen.size(32) },
  detail: { color: quietText, fontSize: Screen.size(25) },
  streak: { flexDirection: "row", alignItems: "center", gap: Screen.width(12) },
  badge: {
    minWidth: Screen.width(48),
    paddingHorizontal: Screen.width(10),
    borderRadius: Screen.width(8),
    color: "#fff",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(48),
    textAlign: "center",
    overflow: "hidden",
  },
  count: { color: "#BF242A", fontSize: Screen.size(30) },
  timer: { color: "#333", fontSize: Screen.size(32) },
  drawing: { color: "#BF242A" },
  buttons: { flexDirection: "row", gap: Screen.width(20), marginTop: Screen.width(22) },
  button: {
    flex: 1,
    height: Screen.width(76),
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#fff", fontSize: Screen.size(30) },
});
