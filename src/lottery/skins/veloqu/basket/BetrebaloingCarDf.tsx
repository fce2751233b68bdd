/*
 * Lists the records in the number basket and lets the member add random ones, remove some, and
 * order them once or over several periods. The basket is shared state that the bet screen also
 * fills, while the picker of that screen supplies the lottery, the play and the stake for random
 * bets. Ordering only opens the card with an `AskedBet`; the records leave the basket when the
 * card reports the booking. With chasing on, amount, order and summary come from `useChase`
 * instead of the plain totals.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { FlatList, Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { takeOut } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { DashLine } from "@/common/ui/DashLine";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { basketRecords, setBasket, takeFromBasket, useBasket } from "@/domain/betting/basket";
import { orderTotals } from "@/domain/betting/order";
import { withStake } from "@/domain/betting/stake";
import { saleNumber } from "@/domain/betting/useSubmission";
import { recordOf } from "@/domain/lotteries/recordOf";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { type PickerState, randomBets } from "@/lottery/official/picker/picks";
import { officialPicker } from "@/lottery/official/picker/useOfficialPicker";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { TickBox } from "@/shell/ui/TickBox";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useAppSelector } from "@/store";
import type { BetRecord } from "@/store/lottery/types";
import { BalanceBar } from "../bar/BalanceBar";
import { stakes } from "../bar/OrderBar";
import { shownContent } from "../bar/texts";
import { skinLook } from "../look";
import { type AskedBet, BetCard } from "../sheets/BetCard";
import { usePeriodNotice } from "../sheets/periodNotice";
import { ChaseLine } from "./ChaseLine";
import { useChase } from "./useChase";

/** The number basket of the bet screen below: its bets are ordered here, or chased. */
export function BetrebaloingCarDf({ route }: ScreenProps<"BetrebaloingCarDf">) {
  // The parameters may be missing; an empty type code then stands in for the look and the order.
  const { lotteryTypeCode = "" } = route.params ?? {};
  const look = skinLook(lotteryTypeCode);
  // `find` is passed uncalled, so React runs it for the first render only and the page keeps that
  // picker while it is open. It may find none.
  const [picker] = useState(officialPicker.find);
  // Read without subscribing, as these two only name the lottery. Without a picker both are empty.
  const { lotteryCode = "", lotteryName = "" } = picker?.get() ?? {};
  const close = useCloseScreen();
  const isFocused = useIsFocused();
  const record = useAppSelector((state) => recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode));
  const records = useBasket();
  // Undefined means that there is nothing to confirm; closing the card sets it back.
  const [asked, setAsked] = useState<AskedBet>();
  const totals = orderTotals(records);
  // Chasing starts from the cost of the whole basket, so it must follow the totals and gets a new
  // amount when a record comes or goes.
  const chase = useChase(lotteryCode, record, totals.amount);
  // Both this and the notice below are told whether the screen is in focus, since it can stay
  // mounted beneath another one.
  useLivePeriods(isFocused);
  usePeriodNotice(record, isFocused);

  // Reads the basket at the tap and appends, so records already there stay. Without a picker there
  // is no play to draw from, and nothing happens.
  const addRandom = (n: number) => {
    if (picker) setBasket([...basketRecords(), ...randomRecords(picker.get(), n)]);
  };
  // The same value goes to the bar and to the card, so the member confirms the sum that was on
  // show.
  const amount = chase.isOn ? chase.amount : totals.amount;
  // Checks run from the basket to the sale to the chase, and only the first failure is told. A
  // closed sale stops a chase as well, though its order doesn't carry the period number.
  const order = () => {
    Keyboard.dismiss();
    const periodsNumber = saleNumber(lotteryCode);
    // The part that both kinds of order share. All records go under the one lottery of the picker.
    const bets = { lotteryCode, lotteryTypeCode, records };
    // Asked first, because an empty basket leaves nothing for the other checks to be about.
    if (records.length === 0) RT.toast("请至少选择一注号码投注");
    else if (periodsNumber === undefined) RT.toast("该彩种暂停销售");
    else if (chase.isOn && chase.rows.length === 0) RT.toast(chase.explainNone());
    else {
      // The two kinds of order differ in what sets the period: a chase carries its own rows and
      // whether to stop after a win, a plain order the single number checked above. The text names
      // group and play per record, as the basket may mix plays: content "1 2||5" ends up as "1
      // 2,-,5".
      setAsked({
        order: chase.isOn
          ? { kind: "chase", ...bets, rows: chase.rows, stopAfterWin: chase.stopAfterWin }
          : { kind: "periodFirst", ...bets, periodsNumber },
        amount,
        contents: records.map(
          ({ playwayGroupCurrent, playwayCurrent, betContent }) =>
            `[${playwayGroupCurrent},${playwayCurrent}] ${shownContent(betContent)}`,
        ),
      });
    }
  };

  // The tick box and the clear button are there only while the basket has records. The line for
  // chasing hangs on `chase.isOn` alone.
  return (
    <PageView
      headerBgColor="#000"
      noShowColor
      barStyle="light-content"
      content="normal"
      bottomColor="#1c1c1c"
      left={
        <TouchableOpacity testID="close-basket" style={styles.close} onPress={close}>
          <Icon name="close" size={Screen.width(44)} color="#fff" />
        </TouchableOpacity>
      }
      center={<Text style={styles.title}>号码栏</Text>}
      right={null}
    >
      <View style={[styles.fill, { backgroundColor: look.ground }]}>
        <View style={styles.tools}>
          <Tool testID="random-1" label="机选1注" press={() => addRandom(1)} />
          <Tool testID="random-5" label="机选5注" press={() => addRandom(5)} />
          <Tool testID="more-numbers" label="继续加号" press={close} />
        </View>
        <FlatList
          style={styles.fill}
          data={records}
          keyExtractor={(_, place) => String(place)}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => <BasketRow record={item} />}
        />
        {records.length > 0 && (
          <View style={styles.ways}>
            <TickBox
              testID="chase"
              isTicked={chase.isOn}
              colour={look.accent}
              label="追号"
              labelStyle={styles.label}
              onPress={chase.toggle}
            />
            <TouchableOpacity testID="clear-basket" hitSlop={10} onPress={() => setBasket([])}>
              <Text style={styles.text}>清空</Text>
            </TouchableOpacity>
          </View>
        )}
        {chase.isOn && <ChaseLine chase={chase} look={look} />}
        <BalanceBar />
        <View style={styles.bar}>
          <View style={styles.fill}>
            <Text style={styles.light} testID="pay-amount">
              方案{totals.bets}注,{amount}元
            </Text>
            <Text style={styles.small}>
              {chase.isOn ? `投${chase.multiple || 1}倍，追${chase.rows.length}期` : "普通投注"}
            </Text>
          </View>
          <TouchableOpacity
            testID="order-basket"
            style={[styles.order, { backgroundColor: look.accent }]}
            onPress={order}
          >
            <Text style={styles.light}>立刻投注</Text>
          </TouchableOpacity>
        </View>
      </View>
      <BetCard
        lottery={{ lotteryName }}
        record={record}
        asked={asked}
        close={() => setAsked(undefined)}
        onBooked={() => takeFromBasket(records)}
        leave={close}
      />
    </PageView>
  );
}

/** Random bets of the play in view, at the stake that is set on its screen. */
function randomRecords(state: PickerState, n: number): BetRecord[] {
  // The same `stakes` as for picks added by hand, so a random bet costs as much as a chosen one
  // with the same unit and multiple.
  const { unitAmount, mode, betMultiple } = stakes(state);
  // The stake is handed on as text: a unit amount of 2 becomes "2", and a multiple left empty has
  // already become 1 and goes on as "1".
  const stake = { unitAmount: String(unitAmount), mode, betMultiple: String(betMultiple) };
  // Each record gets the same stake; only the picks differ.
  return randomBets(state, n).map((record) => withStake(record, stake));
}

const Tool = ({ testID, label, press }: { testID: string; label: string; press: () => void }) => (
  <TouchableOpacity testID={testID} style={styles.tool} onPress={press}>
    <Text style={styles.text}>{label}</Text>
  </TouchableOpacity>
);

/**
 * Defined outside the screen so that it stays the same component between renders; one made inside
 * would be mounted anew each time.
 */
const Separator = () => <DashLine len={60} width="100%" backgroundColor="#cfccc4" />;

/**
 * Prints the stored figures without working them out again: 3 bets of 2 yuan at 5 times read
 * "3注×2元×5倍 = 30元" only if the record holds 30. Removal names the record itself, not its place in
 * the list, which may have shifted by then.
 */
const BasketRow = ({ record }: { record: BetRecord }) => (
  <View style={styles.row} testID="basket-row">
    <View style={styles.fill}>
      {/* Hundreds of numbers may be typed for one; the card shows them all. */}
      <Text numberOfLines={4} style={styles.content}>
        {shownContent(record.betContent)}
      </Text>
      <Text style={styles.detail}>{record.playwayCurrent}</Text>
      <Text style={styles.detail}>
        {record.countTicket}注×{record.unitAmount}元×{record.betMultiplier}倍 = {record.countAmount}
        元
      </Text>
    </View>
    <TouchableOpacity
      testID="remove"
      hitSlop={10}
      onPress={() => takeOut(() => takeFromBasket([record]))}
    >
      <Icon name="lajitong" size={Screen.width(40)} color="#999" />
    </TouchableOpacity>
  </View>
);

/**
 * `fill` lets the list take the height that the other parts leave, which keeps the order bar at
 * the bottom with few records and lets the list scroll with many.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: {
    width: Screen.width(88),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  title: { color: "#fff", fontSize: Screen.size(36) },
  tools: {
    flexDirection: "row",
    gap: Screen.width(20),
    padding: Screen.width(20),
  },
  tool: {
    flex: 1,
    height: Screen.width(72),
    borderRadius: Screen.width(10),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(20),
    padding: Screen.width(24),
    backgroundColor: "#fff",
  },
  content: { color: "#dc3b40", fontSize: Screen.size(32) },
  detail: { marginTop: Screen.width(8), color: quietText, fontSize: Screen.size(24) },
  ways: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff",
  },
  label: { marginLeft: Screen.width(10), color: "#333", fontSize: Screen.size(28) },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(108),
    paddingLeft: Screen.width(24),
    backgroundColor: "#1c1c1c",
  },
  light: { color: "#fff", fontSize: Screen.size(30) },
  small: { marginTop: Screen.width(4), color: "#bbb", fontSize: Screen.size(24) },
  order: {
    width: Screen.width(220),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
});
