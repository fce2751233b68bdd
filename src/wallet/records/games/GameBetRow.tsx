/*
 * Draws one bet as a list row, with the type code deciding what it tells. Sports bets are titled
 * by their bet type and carry an icon, a dashed line and the bet time; other kinds are titled by
 * the game's name and carry the game time. The gain comes from gainText, which the sports popup
 * uses too, so both word it alike.
 */
import { StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { DashLine } from "@/common/ui/DashLine";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyIcon } from "@/domain/money/CopyRow";
import type { GameBet } from "@/net/catalogue";
import { ListRow } from "@/shell/ui/ListRow";
import { useTranslateText } from "@/store/config/read";
import { gainText } from "./gainText";

interface GameBetRowProps {
  bet: GameBet;
  typeCode: string;
  /** Sports bets say more when they are opened. */
  onPress?: () => void;
}

/** One bet on an outside game platform. */
export function GameBetRow({ bet, typeCode, onPress }: GameBetRowProps) {
  const texts = useTranslateText();
  // Both words come from the configured texts and are built into the labels and values: with "金额"
  // and "元", a bet of 10 reads "投注金额:10元".
  const [amount, unit] = [texts.amount.name, texts.amountUnit.name];
  const isSports = typeCode === "sports";
  // Only a betType that matches 1 is titled as a single bet; any other value falls to "混合过关".
  const title = isSports ? (same(bet.betType, 1) ? "单场投注" : "混合过关") : bet.gameName;
  return (
    <ListRow testID="game-bet" showIcon={isSports} contentBoxStyle={styles.row} onPress={onPress}>
      <View style={styles.line}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.number}>
          <Text numberOfLines={1} style={styles.grey}>
            {bet.dsfBetId}
          </Text>
          <CopyIcon text={bet.dsfBetId} color={red} />
        </View>
      </View>
      {isSports ? <DashLine len={60} width="100%" backgroundColor="#EEE" /> : null}
      <Pair
        first={`会员账号:${bet.memberAccount}`}
        second={typeCode === "realman" ? `投注内容:${bet.betContent ?? ""}` : ""}
      />
      <Pair
        first={`投注${amount}:${bet.betAmount}${unit}`}
        second={`中奖${amount}:${bet.rewardAmount ?? 0}${unit}`}
      />
      <Pair
        first={`有效投注${amount}:${bet.betValid ?? 0}${unit}`}
        second={`盈亏${amount}:${gainText(bet, unit)}`}
      />
      <Text style={styles.grey}>{isSports ? bet.betTime : bet.gameTime}</Text>
    </ListRow>
  );
}

/**
 * Each text takes half the width. An empty second text still holds its half, so the account stays
 * in the left column for kinds that show no bet content.
 */
const Pair = ({ first, second }: { first: string; second: string }) => (
  <View style={styles.line}>
    <Text style={styles.half}>{first}</Text>
    <Text style={styles.half}>{second}</Text>
  </View>
);

/**
 * Must stand above styles, which reads it while the module loads.
 */
const red = "#db443c";

const styles = StyleSheet.create({
  row: { rowGap: Screen.width(12) },
  line: { flexDirection: "row", justifyContent: "space-between", columnGap: Screen.width(16) },
  title: { flexShrink: 0, color: red, fontSize: Screen.size(28) },
  number: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
  grey: { flexShrink: 1, color: "#b3b3b3", fontSize: Screen.size(24) },
  half: { flex: 1, color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(36) },
});
