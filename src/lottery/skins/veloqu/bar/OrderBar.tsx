/*
 * Shows the bar of official play that collects bets in the number basket instead of ordering them.
 * Taps on the multiple and the unit write to the picker, and the totals read them back from there.
 * Adding turns the picks into records at the current stake, appends them to the basket and then
 * clears the picks. The price on the bar and the price in the records both come from `stakes`, so
 * they must keep using it together.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { accMul, toFixed2 } from "@/common/logic/decimal";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { basketRecords, setBasket, useBasket } from "@/domain/betting/basket";
import { betRecords, countBets, priceOf } from "@/domain/betting/playSelection";
import { Stepper } from "@/lottery/bet/stake/Stepper";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks, type PickerState } from "@/lottery/official/picker/picks";
import { NavigationUtil } from "@/shell/navigation";
import { getCommonConfig } from "@/store/config/read";
import type { SkinLook } from "../look";
import { BalanceBar } from "./BalanceBar";
import { PickLine } from "./PickLine";
import { pickText } from "./texts";

interface OrderBarProps {
  /**
   * The one source of picks, multiple and mode for the whole bar; its parts subscribe to it
   * separately.
   */
  picker: NumberPicker;
  look: SkinLook;
}

/** Every bet costs what the operator sets, in the member's unit; once, while no multiple is typed. */
export const stakes = ({ mode, betMultiple }: Pick<PickerState, "mode" | "betMultiple">) => ({
  unitAmount: getCommonConfig("lotteryPurchaseOddsAmount"),
  mode,
  betMultiple: betMultiple || 1,
});

/** Official play: the picks go into the number basket, where they are bet or chased. */
export function OrderBar({ picker, look }: OrderBarProps) {
  // Decides three things together: whether the stake row is there, whether the add button can be
  // pressed, and its colours. Picks that don't yet make a bet count as none.
  const hasBets = useLiveState(picker, (state) => countBets(state.creditSelectArr) > 0);
  const add = () => {
    // Read at the tap rather than taken from a render, as this component only subscribes to
    // whether there are bets.
    const state = picker.get();
    const { creditSelectArr, lotteryTypeCode } = state;
    // Earlier records stay in front and the new ones follow. The stakes are spread after the state
    // so that they win over its own amount and multiple: an empty multiple in the state goes into
    // the record as 1.
    setBasket([
      ...basketRecords(),
      ...betRecords(creditSelectArr, { ...state, ...stakes(state) }, lotteryTypeCode),
    ]);
    // Must come after the records are built, since they are made from these picks. The multiple
    // and the unit aren't touched in this function apart from what clearPicks does.
    picker.change(clearPicks);
  };
  return (
    <View style={{ backgroundColor: look.ground }}>
      <BalanceBar />
      {hasBets && <Stake picker={picker} look={look} />}
      <View style={styles.bar}>
        <TouchableOpacity
          testID="add-to-basket"
          disabled={!hasBets}
          style={[styles.add, hasBets && { backgroundColor: look.accent }]}
          onPress={add}
        >
          <Icon
            name="add-circle-outline"
            size={Screen.width(48)}
            color={hasBets ? "#fff" : "#888"}
          />
          <View style={styles.fill}>
            <Totals picker={picker} />
          </View>
        </TouchableOpacity>
        <BasketButton lotteryTypeCode={picker.get().lotteryTypeCode} look={look} />
      </View>
    </View>
  );
}

/**
 * Rendered only while there are bets. The multiple may be empty while it is being typed; it is
 * passed on as it is, and `stakes` counts it as 1.
 */
function Stake({ picker, look }: OrderBarProps) {
  const betMultiple = useLiveState(picker, (state) => state.betMultiple);
  const mode = useLiveState(picker, (state) => state.mode);
  return (
    <View style={styles.stake}>
      <Stepper
        testID="multiple"
        value={betMultiple}
        refill="1"
        change={(multiple) => picker.set({ betMultiple: multiple })}
      />
      <Text style={styles.text}>倍</Text>
      <View style={styles.fill} />
      <UnitButtons
        mode={mode}
        choose={(chosen) => picker.set({ mode: chosen })}
        colour={look.accent}
      />
    </View>
  );
}

/**
 * Tells the count and cost of the picks, and the picks themselves below. A price of 6 yuan for 4
 * bets gives "共4注，24.00元".
 */
function Totals({ picker }: Pick<OrderBarProps, "picker">) {
  const picks = useLiveState(picker, (state) => state.creditSelectArr);
  const mode = useLiveState(picker, (state) => state.mode);
  const betMultiple = useLiveState(picker, (state) => state.betMultiple);
  // A tap on an option leaves the price as it is.
  const price = priceOf(stakes({ mode, betMultiple }));
  // Zero is handled apart, so neither a price nor a line of unfinished picks shows before there is
  // a bet.
  const bets = countBets(picks);
  if (bets === 0) {
    return (
      <Text style={[styles.text, styles.none]} testID="totals">
        共0注，0.00元
      </Text>
    );
  }
  return (
    <>
      <Text style={styles.onRed} testID="totals">
        共{bets}注，{toFixed2(accMul(price, bets))}元
      </Text>
      <PickLine text={pickText(picks, undefined)} room={32} style={styles.picks} />
    </>
  );
}

/**
 * Opens the basket screen and passes on the lottery type, from which that screen picks its look.
 */
function BasketButton({ lotteryTypeCode, look }: { lotteryTypeCode: string; look: SkinLook }) {
  // The number counts records, not the bets in them: one record of 10 bets shows 1. Comparing with
  // 0 matters, as a bare 0 would be rendered as text outside a Text, which React Native refuses.
  const { length } = useBasket();
  return (
    <TouchableOpacity
      testID="open-basket"
      style={styles.basket}
      onPress={() => NavigationUtil.goPage("BetrebaloingCarDf", { lotteryTypeCode })}
    >
      <View>
        <Icon name="basket-outline" size={Screen.width(48)} color="#fff" />
        {length > 0 && (
          <Text testID="basket-count" style={[styles.badge, { backgroundColor: look.accent }]}>
            {length}
          </Text>
        )}
      </View>
      <Text style={styles.basketText}>号码篮</Text>
    </TouchableOpacity>
  );
}

/**
 * The badge needs `overflow: "hidden"` for its background to follow the round corners on iOS. Its
 * least width and its line height are both twice the radius, so a single digit stands in a circle.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  stake: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    padding: Screen.width(16),
    backgroundColor: "#fff",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  bar: { flexDirection: "row", height: Screen.width(108), backgroundColor: "#1c1c1c" },
  add: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    width: Screen.width(500),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#333",
  },
  none: { color: "#999" },
  onRed: { color: "#fff", fontSize: Screen.size(30) },
  picks: { marginTop: Screen.width(4), color: "#fff", fontSize: Screen.size(24) },
  basket: {
    flex: 1,
    flexDirection: "row",
    gap: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
  },
  basketText: { color: "#fff", fontSize: Screen.size(28) },
  badge: {
    position: "absolute",
    top: -Screen.width(12),
    right: -Screen.width(16),
    minWidth: Screen.width(32),
    paddingHorizontal: Screen.width(6),
    borderRadius: Screen.width(16),
    color: "#fff",
    fontSize: Screen.size(20),
    lineHeight: Screen.width(32),
    textAlign: "center",
    overflow: "hidden",
  },
});
