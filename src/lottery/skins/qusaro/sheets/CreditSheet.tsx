/*
 * Lists credit bets with an amount field each and sends them as one order. The rows are owned by
 * the caller: edits, removals and clearing build a new array and hand it to `setRows`, and hooks
 * such as `onRemove` and `onClear` let the caller bring its own state into line. Odds are loaded
 * separately and serve to show possible winnings, so betting does not wait for them. Leaving goes
 * through `order.leave`, which also runs once no rows are left.
 */
import {
  FlatList,
  Keyboard,
  LayoutAnimation,
  StyleSheet,
  TouchableOpacity,
  View,
} from "react-native";
import { takeOut } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { LookButton } from "@/lottery/bet/core/LookButton";
import type { BetLook } from "@/lottery/bet/core/look";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { AmountInput } from "@/lottery/bet/stake/AmountField";
import type { CreditOrder } from "@/lottery/credit/order/useCreditOrder";
import { type CreditRow, costOf, winningsOf } from "@/lottery/credit/slip/bets";
import { noOdds, type OddsTable, oddsTable } from "@/lottery/credit/slip/odds";
import { getMemRewardSeekBarVoListMap } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { numberField } from "../field";
import { SheetFoot } from "./SheetFoot";
import { SheetHead } from "./SheetHead";

interface CreditSheetProps {
  core: BetCore;
  testID: string;
  title: string;
  periodsNumber: string | undefined;
  order: CreditOrder;
  /** What is shown, and sent as it is. */
  rows: readonly CreditRow[];
  /**
   * Gets the complete new list, not a change to it.
   */
  setRows: (rows: readonly CreditRow[]) => void;
  /** All can be taken out without it. */
  mayRemove?: (row: CreditRow) => boolean;
  /**
   * Runs after the row has left the list, for a caller that keeps picks behind its rows.
   */
  onRemove?: (row: CreditRow) => void;
  /** Asked before all are taken out. */
  question: string;
  onClear?: () => void;
  /**
   * Gets the very row objects that were sent, so a caller can match them by identity.
   */
  onBooked: (rows: readonly CreditRow[]) => void;
  showsBalance?: boolean;
}

/** Credit bets on a sheet, to be changed, taken out and ordered. */
export function CreditSheet({
  core,
  testID,
  title,
  periodsNumber,
  order,
  rows,
  setRows,
  mayRemove = () => true,
  onRemove,
  question,
  onClear,
  onBooked,
  showsBalance = false,
}: CreditSheetProps) {
  const { look } = core;
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  // The operator may have changed them since the bets were picked.
  const { data: odds = noOdds } = usePage({
    // Asks for each play once, however many rows it has: rows of plays A, A and B ask for A and B.
    // A reply without data becomes an empty table, and until a reply is there `noOdds` stands in.
    load: async () => {
      const playwayCodeList = [...new Set(rows.map(({ playwayCode }) => playwayCode))];
      const asked = { lotteryTypeCode, lotteryCode, playwayCodeList };
      return oddsTable(dataOf(await getMemRewardSeekBarVoListMap(asked)) ?? {}, lotteryTypeCode);
    },
  });
  // Swaps in a copy of the one row and keeps the other objects as they are, since rows are told
  // apart by identity throughout. Changing a row in place would go unnoticed by React.
  const change = (row: CreditRow, unitAmount: string) =>
    setRows(rows.map((other) => (other === row ? { ...row, unitAmount } : other)));
  // Takes out one row by identity, tells the caller, and leaves the sheet when that was the last.
  // With two rows the sheet stays open on the other; with one it closes.
  const remove = (row: CreditRow) => {
    // The cursor would stay in its place, and type into the bet that moves there.
    Keyboard.dismiss();
    // Set before `setRows`, because it applies to the next layout change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    const rest = rows.filter((other) => other !== row);
    setRows(rest);
    onRemove?.(row);
    if (rest.length === 0) order.leave();
  };
  // Takes out all rows, including those for which `mayRemove` says no, and calls `onClear` once
  // instead of `onRemove` for each row.
  const clear = () => {
    setRows([]);
    onClear?.();
    order.leave();
  };
  // Sends the rows as shown, amounts included, for the period that the sheet was given. `onBooked`
  // is bound to the same array, so later edits do not alter what is reported. Success is the one
  // result that gets a toast here.
  const send = async () => {
    const { result } = await order.send({ rows, periodsNumber, onBooked: () => onBooked(rows) });
    if (result === "booked") RT.toast("投注成功");
  };
  return (
    <View testID={testID} style={styles.sheet}>
      <SheetHead
        core={core}
        title={title}
        periodsNumber={periodsNumber}
        close={order.leave}
        question={question}
        clear={clear}
      />
      <FlatList
        style={styles.list}
        data={rows}
        keyExtractor={(_, place) => String(place)}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={8}
        renderItem={({ item }) => (
          <Row
            row={item}
            odds={odds}
            look={look}
            change={(unitAmount) => change(item, unitAmount)}
            remove={mayRemove(item) ? () => takeOut(() => remove(item)) : undefined}
          />
        )}
      />
      <SheetFoot look={look} bets={rows.length} amount={costOf(rows)} showsBalance={showsBalance}>
        <LookButton
          look={look}
          testID="send-order"
          disabled={rows.length === 0 || rows.some(({ unitAmount }) => unitAmount === "")}
          style={styles.send}
          onPress={send}
          label="确认投注"
        />
      </SheetFoot>
    </View>
  );
}

interface RowProps {
  row: CreditRow;
  odds: OddsTable;
  look: BetLook;
  change: (unitAmount: string) => void;
  /**
   * Undefined hides the bin, but its column keeps its width, so the amount fields stay aligned
   * from row to row.
   */
  remove: (() => void) | undefined;
}

function Row({ row, odds, look, change, remove }: RowProps) {
  // Worked out at each render from the row and the loaded odds, so it follows the amount as it is
  // typed. A result of zero or less shows no line.
  const winnings = winningsOf(row, odds);
  return (
    <View style={styles.row} testID="credit-bet">
      <View style={styles.bet}>
        <Text style={styles.text}>{row.playwayName}</Text>
        <Text style={[styles.text, { color: look.figure }]}>{row.betContent}</Text>
        {winnings > 0 && (
          <Text style={styles.detail} testID="winnings">
            可赢{winnings}
          </Text>
        )}
      </View>
      <AmountInput
        testID="line-amount"
        style={styles.field}
        amount={row.unitAmount}
        change={change}
      />
      <Text style={styles.text}>元</Text>
      <View style={styles.remove}>
        {remove && (
          <TouchableOpacity testID="remove" hitSlop={12} onPress={remove}>
            <Icon name="lajitong" size={Screen.width(36)} color="#999" />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  list: { minHeight: Screen.height(300), maxHeight: Screen.height(500) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(12),
    marginHorizontal: Screen.width(24),
    paddingVertical: Screen.width(18),
    borderBottomWidth: 1,
    borderBottomColor: "#eceff7",
  },
  bet: { flex: 1, gap: Screen.width(4) },
  text: { color: "#333", fontSize: Screen.size(28) },
  detail: { color: quietText, fontSize: Screen.size(24) },
  field: numberField(170),
  remove: { width: Screen.width(44), alignItems: "center" },
  send: { width: Screen.width(240), height: Screen.width(80) },
});
