/*
 * Shows the shared basket as a sheet in which bets can be edited, removed, ordered or handed on to
 * a chase. The records come from `useBasket`, and changes go back through `setBasket`, so the
 * sheet keeps no copy of its own. Totals and the readiness of both buttons are worked out again
 * from the records at each render. Ordering runs through `usePopupSubmission`, which also receives
 * the panel's outside touches and its `gone` event. Emptying the basket, at once or line by line,
 * cancels the submission.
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
import { PullPanel } from "@/common/overlay/PullPanel";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { basketRecords, setBasket, useBasket } from "@/domain/betting/basket";
import { orderTotals } from "@/domain/betting/order";
import { picksText } from "@/domain/betting/playSelection";
import { hasStakes, type Stake, stakeOfRecord, withStake } from "@/domain/betting/stake";
import { saleNumber, usePopupSubmission } from "@/domain/betting/useSubmission";
import { LookButton } from "@/lottery/bet/core/LookButton";
import type { BetLook } from "@/lottery/bet/core/look";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { AmountInput } from "@/lottery/bet/stake/AmountField";
import { Stepper } from "@/lottery/bet/stake/Stepper";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import type { BetRecord } from "@/store/lottery/types";
import { numberField } from "../field";
import { SheetFoot } from "./SheetFoot";
import { SheetHead } from "./SheetHead";

interface BasketSheetProps {
  core: BetCore;
  visible: boolean;
  /** The period on sale when the basket was opened: the bets are for this one. */
  periodsNumber: string | undefined;
  close: () => void;
  /**
   * Receives the records that were sent, not whatever the basket holds by then.
   */
  onBooked: (records: readonly BetRecord[]) => void;
  openChase: (records: readonly BetRecord[]) => void;
}

/** The basket over the bet screen: every line can be changed before it is bet or chased. */
export function BasketSheet({
  core,
  visible,
  periodsNumber,
  close,
  onBooked,
  openChase,
}: BasketSheetProps) {
  const { look } = core;
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const records = useBasket();
  // The sheet's ways out, such as the header's close button and a touch outside, go through
  // `submission.cancel` instead of calling `close` themselves. Keep new exits on that path, so
  // that the submission learns of them.
  const submission = usePopupSubmission(close);
  const { bets, amount } = orderTotals(records);
  // One answer for both buttons: neither a chase nor an order can start until `hasStakes` accepts
  // the records.
  const isReady = hasStakes(records);

  // The records of this render are both submitted and passed to `onBooked`, so what is reported as
  // booked is what was sent. The toast appears for the result "booked" alone; other results are
  // not handled here.
  const order = async () => {
    const { result } = await submission.submit(
      {
        kind: "periodFirst",
        lotteryCode,
        lotteryTypeCode,
        // Sales may have begun again since.
        periodsNumber: periodsNumber ?? saleNumber(lotteryCode),
        records,
      },
      { onBooked: () => onBooked(records) },
    );
    if (result === "booked") RT.toast("投注成功");
  };
  // Empties the basket before cancelling, as there is nothing left to order.
  const clear = () => {
    setBasket([]);
    submission.cancel();
  };
  // Finds the line by object identity, so equal bets on two lines stay separate. The basket is
  // read afresh, since a removal is run through `takeOut` and need not see the list of the last
  // render. An undefined `changed` becomes an empty array, which `flatMap` drops: from a, b, c,
  // replacing b with nothing leaves a, c, and replacing it with d leaves a, d, c. A record that is
  // no longer there changes no line.
  const replace = (record: BetRecord, changed: BetRecord | undefined) => {
    const rest = basketRecords().flatMap((other) => (other === record ? (changed ?? []) : other));
    setBasket(rest);
    if (rest.length === 0) submission.cancel();
  };

  // Lines are keyed by place, not by record: an edit puts another record in the same place, and
  // the line with its focused input stays mounted. The price is that a removal shifts the later
  // records into existing lines.
  return (
    <PullPanel visible={visible} onTouchOutside={submission.cancel} onGone={submission.gone}>
      <View testID="basket-sheet" style={styles.sheet}>
        <SheetHead
          core={core}
          title="购彩篮"
          periodsNumber={periodsNumber}
          close={submission.cancel}
          question="确定清空所有注单吗？"
          clear={clear}
        />
        <FlatList
          style={styles.list}
          data={records}
          keyExtractor={(_, place) => String(place)}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Line
              record={item}
              look={look}
              change={(stake) => replace(item, withStake(item, stake))}
              remove={() =>
                takeOut(() => {
                  // The cursor would stay in its place, and type into the line that moves there.
                  Keyboard.dismiss();
                  // Has to come before `replace`: it animates the next layout, which is the one
                  // where the remaining lines close the gap.
                  LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
                  replace(item, undefined);
                })
              }
            />
          )}
        />
        <SheetFoot look={look} bets={bets} amount={amount} showsBalance>
          <LookButton
            look={look}
            testID="chase-basket"
            disabled={!isReady}
            style={styles.chase}
            onPress={() => {
              // A chase must not start from records whose order is still on its way. Otherwise the
              // sheet is closed first, and the chase gets the records as they were shown.
              if (submission.isBusy()) return;
              close();
              openChase(records);
            }}
            label="追号"
          />
          <LookButton
            look={look}
            testID="order-basket"
            disabled={!isReady}
            style={styles.order}
            onPress={order}
            label="确认投注"
          />
        </SheetFoot>
      </View>
    </PullPanel>
  );
}

interface LineProps {
  record: BetRecord;
  look: BetLook;
  /**
   * Takes just the part of the stake that was edited; `withStake` is given the whole record along
   * with it.
   */
  change: (stake: Partial<Stake>) => void;
  remove: () => void;
}

/**
 * One bet with its stake controls. It holds no state: amount, unit and multiple are read from the
 * record, and an edit returns through `change` as a new record. The count of bets and the cost are
 * read from the record as well, not calculated here.
 */
function Line({ record, look, change, remove }: LineProps) {
  const { unitAmount, mode, betMultiple } = stakeOfRecord(record);
  return (
    <View style={styles.card} testID="basket-row">
      <View style={styles.row}>
        <Text style={styles.text}>
          {record.playwayGroupCurrent} - {record.playwayCurrent}
        </Text>
        <TouchableOpacity testID="remove" hitSlop={10} onPress={remove}>
          <Icon name="lajitong" size={Screen.width(36)} color="#999" />
        </TouchableOpacity>
      </View>
      <Text numberOfLines={4} style={[styles.text, { color: look.figure }]}>
        {picksText(record.betContent)}
      </Text>
      <View style={styles.row}>
        <AmountInput
          testID="line-amount"
          style={styles.field}
          amount={unitAmount}
          change={(typed) => change({ unitAmount: typed })}
        />
        <UnitButtons
          mode={mode}
          choose={(chosen) => change({ mode: chosen })}
          colour={look.accent}
          size={54}
        />
        <Stepper
          testID="line-multiple"
          value={betMultiple}
          change={(multiple) => change({ betMultiple: multiple })}
          width={90}
          height={56}
        />
        <Text style={styles.text}>倍</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.detail}>{record.countTicket}注</Text>
        <Text style={styles.text} testID="line-cost">
          {record.countAmount}元
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  list: { minHeight: Screen.height(300), maxHeight: Screen.height(620) },
  card: {
    gap: Screen.width(12),
    margin: Screen.width(20),
    marginBottom: 0,
    padding: Screen.width(20),
    borderWidth: 1,
    borderColor: "#eceff7",
    borderRadius: Screen.width(16),
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { color: "#333", fontSize: Screen.size(28) },
  detail: { color: quietText, fontSize: Screen.size(24) },
  field: numberField(140),
  chase: { width: Screen.width(140), height: Screen.width(80) },
  order: { width: Screen.width(200), height: Screen.width(80) },
});
