/*
 * Renders one sell order as a card in the list of offers. The left half shows the seller, whether
 * the order may be split, the seller's record and the amount; the right half shows the accepted
 * receiving methods and a buy mark. The whole card is one touch target that calls onPress, and
 * what follows a press is left to the list. The wording for splitting is shared with the order
 * confirmation, so both screens say the same.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { SellOrder } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";
import { MethodMark } from "../MethodMark";
import { methodsOf, splitCodes } from "../methods";

/**
 * Takes unknown because the flag is passed on just as the order or the route params carry it; isOn
 * decides what counts as set.
 */
export const splitText = (isSplit: unknown): string => (isOn(isSplit) ? "可拆分" : "不可拆分");

/** What a member sells, what is known of them, and how they want to be paid. */
export function OfferRow({ order, onPress }: { order: SellOrder; onPress: () => void }) {
  const { buttonColor, buttonFrontColor } = useTheme();
  // An order may come without wgdCountSpeed. Both values are then undefined, Number makes NaN of
  // them, and NaN > 0 is false, so the line about the seller is left out. With a count of 12 and 0
  // minutes, the line shows 成交量 12 and no clock. The comparison also gives && a boolean: a bare 0
  // would be rendered outside a Text, which React Native doesn't allow.
  const { count, avgCompletedTimeSpend: minutes } = order.wgdCountSpeed ?? {};
  // The buy mark further down is a plain View, not a button of its own, so a press on it reaches
  // this touchable.
  return (
    <TouchableOpacity testID="offer" activeOpacity={0.8} style={styles.row} onPress={onPress}>
      <View style={styles.left}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.seller}>{`出售方${order.wgdMa ?? ""}`}</Text>
          <Text style={styles.badge}>{splitText(order.isSplit)}</Text>
        </View>
        {(Number(count) > 0 || Number(minutes) > 0) && (
          <View style={styles.line}>
            {Number(count) > 0 && <Text style={styles.known}>{`成交量 ${count}`}</Text>}
            {Number(minutes) > 0 && (
              <View style={styles.time}>
                <Icon name="time-outline" size={Screen.width(26)} color="#999" />
                <Text style={styles.known}>{`${minutes}分钟`}</Text>
              </View>
            )}
          </View>
        )}
        <Text style={styles.money}>{`￥${order.wgdMoney}`}</Text>
      </View>
      <View style={styles.right}>
        <View style={styles.methods}>
          {methodsOf(splitCodes(order.wgdAccTypes)).map((method) => (
            <MethodMark key={method.code} method={method} />
          ))}
        </View>
        <View style={[styles.buy, { backgroundColor: buttonColor }]}>
          <Text style={[styles.buyText, { color: buttonFrontColor }]}>买入</Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * seller may shrink and is cut to one line, so that a long name leaves room for the badge beside
 * it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    columnGap: Screen.width(16),
    marginTop: Screen.width(16),
    marginHorizontal: Screen.width(24),
    padding: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  left: { flex: 1, justifyContent: "space-between", rowGap: Screen.width(14) },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  seller: { flexShrink: 1, color: "#333", fontSize: Screen.size(28) },
  badge: {
    paddingHorizontal: Screen.width(8),
    borderWidth: 1,
    borderColor: "#f0a44b",
    borderRadius: Screen.width(4),
    color: "#e08a1e",
    fontSize: Screen.size(20),
    lineHeight: Screen.size(30),
  },
  known: { color: quietText, fontSize: Screen.size(24) },
  time: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  money: { color: "#333", fontSize: Screen.size(40), fontWeight: "bold" },
  right: { alignItems: "flex-end", justifyContent: "space-between", rowGap: Screen.width(20) },
  methods: { alignItems: "flex-start", rowGap: Screen.width(10) },
  buy: {
    paddingHorizontal: Screen.width(36),
    paddingVertical: Screen.width(12),
    borderRadius: Screen.width(30),
  },
  buyText: { fontSize: Screen.size(26) },
});
