/*
 * Draws one lottery bet as a pressable row, from its lottery and period down to its amounts, its
 * time and the two buttons. It holds no state: labels, picks, ownership and the bet-again action
 * come from the `orders` object, while cancelling goes out through `onCancel`, so that the owner
 * of the list can change its items afterwards. A press on the row opens the detail page, with the
 * same bet handed over both as the order and as the order detail.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOff, same } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { OrderDetailRow } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { ListRow } from "@/shell/ui/ListRow";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetOrders } from "./useBetOrders";

interface BetRowProps {
  bet: OrderDetailRow;
  orders: BetOrders;
  /**
   * Called only while the bet may be cancelled. The row asks for no confirmation itself; in the
   * history list `orders.cancel` does that.
   */
  onCancel: () => void;
}

export function BetRow({ bet, orders, onCancel }: BetRowProps) {
  const theme = useTheme();
  const texts = useTranslateText();
  // Each button has its own switch here and is left out when that is off. The cancel button needs
  // `orders.offersCancel` as well, so both settings must agree before it appears.
  const shows = useConfig("common_config").lotteryorderhistoryConfig;
  const unit = texts.amountUnit.name;
  // Status 1 replaces the state label with the prize text and the amount won. A missing reward
  // reads as 0, so such a bet still shows a number before the unit.
  const hasWon = same(bet.status, 1);
  // Settles the line with the lower member's account, which shows only for a bet that is not the
  // member's own and that names an account.
  const isOwn = orders.isOwn(bet);
  // `isCancellable` looks at ownership and ids but not at the state, so the status is tested here.
  // An own bet with both ids and status 0 gives true; the same bet at status 4 keeps its button,
  // greyed, and a press does nothing.
  const mayCancel = orders.isCancellable(bet) && same(bet.status, 0);

  return (
    <ListRow
      testID="bet"
      showIcon={false}
      contentBoxStyle={styles.row}
      onPress={() =>
        NavigationUtil.goPage("LotteryOrderDetailContent", { order: bet, orderDetail: bet })
      }
    >
      <View style={styles.head}>
        <View style={styles.title}>
          <Text style={styles.name}>
            {`${bet.lotteryName} 第${bet.periodsNumber}${texts.allotedName.name}`}
          </Text>
          <Icon name="U+E61F" size={Screen.width(24)} color="#b3b3b3" />
        </View>
        <Text testID="bet-status" style={[styles.status, hasWon && styles.won]}>
          {hasWon
            ? `${texts.winPrize.name}${bet.totalRewardAmount ?? 0}${unit}`
            : orders.statusLabel(bet.status)}
        </Text>
      </View>
      <Text style={styles.line}>
        {`${texts.lotteryPlayway.name}:  ${bet.playwayName}${
          same(bet.playwayModel, 0) ? texts.guan.name : texts.xin.name
        }`}
      </Text>
      <Text style={styles.line} numberOfLines={1}>
        {`${texts.bets.name}内容:  ${orders.betText(bet.playwayId, bet.betContent)}`}
      </Text>
      <Text style={styles.line} numberOfLines={1}>
        {`${texts.drawLotteryNumber.name}:  ${bet.rewardNumber || `尚未${texts.drawLottery2.name}`}`}
      </Text>
      <Text style={styles.line}>
        {`${texts.bets.name}${texts.amount.name}:  ${bet.totalBetAmount}${unit}，返水${texts.amount.name}:  ${bet.totalRpAmount ?? 0}${unit}，${texts.betsTotal.name}:  ${bet.totalBetCount ?? ""} `}
      </Text>
      {isOwn || !bet.memberAccount ? null : (
        <Text style={styles.line}>{`下级会员账号:${bet.memberAccount}`}</Text>
      )}
      <View style={styles.foot}>
        <Text style={styles.time}>{bet.betTime}</Text>
        {orders.offersCancel && !isOff(shows.isShowListCancelButton) ? (
          <TouchableOpacity
            testID="cancel-bet"
            style={styles.button}
            activeOpacity={mayCancel ? 0.2 : 1}
            onPress={() => {
              // A grey one takes the press all the same: it is not meant for the row.
              if (mayCancel) onCancel();
            }}
          >
            <Text style={[styles.buttonText, !mayCancel && styles.closed]}>撤销</Text>
          </TouchableOpacity>
        ) : null}
        {isOff(shows.isShowListMoreOrderButton) ? null : (
          <TouchableOpacity
            testID="bet-again"
            style={[styles.button, { borderColor: theme.buttonColor }]}
            onPress={() => orders.betAgain(bet)}
          >
            <Text style={[styles.buttonText, { color: theme.buttonColor }]}>再来一单</Text>
          </TouchableOpacity>
        )}
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  row: { rowGap: Screen.width(12) },
  head: { flexDirection: "row", justifyContent: "space-between", columnGap: Screen.width(16) },
  title: { flexShrink: 1, flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  name: { flexShrink: 1, color: "#333", fontSize: Screen.size(28), fontWeight: "bold" },
  status: { color: quietText, fontSize: Screen.size(26) },
  won: { color: "#f62020" },
  line: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(36) },
  foot: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  time: { flex: 1, color: quietText, fontSize: Screen.size(24) },
  button: {
    height: Screen.width(52),
    paddingHorizontal: Screen.width(22),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(26),
    justifyContent: "center",
  },
  buttonText: { color: "#333", fontSize: Screen.size(24) },
  closed: { color: "#c4c4c4" },
});
