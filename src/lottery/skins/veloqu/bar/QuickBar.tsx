import { type ReactNode, type Ref, useRef, useState } from "react";
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { accMul } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { type BetAmounts, betRecords, countBets, stakeOf } from "@/domain/betting/playSelection";
import { saleNumber } from "@/domain/betting/useSubmission";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import { orderLines } from "@/lottery/credit/order/useCreditOrder";
import { type Missing, useCreditOrdering } from "@/lottery/credit/order/useCreditOrdering";
import { costOf, countBets as countCreditBets, rowsOf } from "@/lottery/credit/slip/bets";
import { amountAfterOrder } from "@/lottery/credit/slip/useCreditSlip";
import { highestPrize } from "@/lottery/official/picker/odds";
import { lotteryOddsCut } from "@/store/money";
import type { SkinLook } from "../look";
import { isDice } from "../look";
import { type Desk, officialPicks } from "../plays/desk";
import { type AskedBet, BetCard } from "../sheets/BetCard";
import { BalanceBar } from "./BalanceBar";
import { bestCredit, bestOfficial } from "./bestOdds";
import { pickText } from "./texts";

interface QuickBarProps {
  core: BetCore;
  desk: Desk;
  look: SkinLook;
}

const complaints: Record<Missing, string> = {
  bets: "请至少选择一注号码投注",
  amount: "请输入您要投注的金额",
  sale: "该彩种暂停销售",
};

/** The card of a bar, and the complaint about what an order lacks. */
function useAsked() {
  const field = useRef<TextInputHandle>(null);
  const [asked, setAsked] = useState<AskedBet>();
  return {
    field,
    asked,
    ask(bet: AskedBet) {
      Keyboard.dismiss();
      setAsked(bet);
    },
    close: () => setAsked(undefined),
    tell(missing: Missing) {
      RT.toast(complaints[missing]);
      if (missing === "amount") field.current?.focus();
    },
  };
}

/** Picks of the lottery that was bet on go; by now another one may have taken its place. */
const clearBooked = (desk: Desk, lotteryCode: string) => () => {
  if (desk.picker.get().lotteryCode !== lotteryCode) return;
  desk.clear();
  desk.picker.set(amountAfterOrder());
  desk.slip.set(amountAfterOrder());
};

/** Official play that is bet at once. */
export function OfficialQuickBar({ core, desk, look }: QuickBarProps) {
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const { picker, sizes } = desk;
  const { field, asked, ask, close, tell } = useAsked();
  const state = useLiveState(picker);
  const others = useLiveState(sizes);
  const picks = [...state.creditSelectArr, ...others.creditSelectArr];
  const bets = countBets(picks);
  const prizes = [bestOfficial(state), bestOfficial(others)].map((record, place) =>
    record && countBets((place ? others : state).creditSelectArr) > 0
      ? highestPrize(record, { ...state, rpRateCurrent: 0, rpRateCurrentMax: 0 })
      : 0,
  );

  const order = () => {
    const now = picker.get();
    const periodsNumber = saleNumber(lotteryCode);
    const selections = officialPicks(desk);
    const count = countBets(selections);
    if (count === 0) return tell("bets");
    if (periodsNumber === undefined) return tell("sale");
    if (!Number(now.unitAmount)) return tell("amount");
    ask({
      order: {
        kind: "basket",
        lotteryCode,
        lotteryTypeCode,
        periodsNumber,
        records: betRecords(selections, now, lotteryTypeCode),
      },
      amount: stakeOf(count, now),
      contents: [pickText(selections, now.pickConfig)],
    });
  };
  return (
    <Bar
      look={look}
      onCloth={isDice(lotteryTypeCode)}
      live={picker}
      field={field}
      bets={bets}
      text={pickText(picks, state.pickConfig)}
      total={stakeOf(bets, state)}
      prize={Math.max(...prizes)}
      units={{ mode: state.mode, choose: (mode) => picker.set({ mode }) }}
      clear={desk.clear}
      order={order}
    >
      <BetCard
        lottery={core.lottery}
        record={core.record}
        asked={asked}
        close={close}
        onBooked={clearBooked(desk, lotteryCode)}
      />
    </Bar>
  );
}

/** Credit play: always in yuan. */
export function CreditQuickBar({ core, desk, look }: QuickBarProps) {
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const { slip } = desk;
  const { field, asked, ask, close, tell } = useAsked();
  const ordering = useCreditOrdering(slip);
  const selectArr = useLiveState(slip, (state) => state.selectArr);
  const unitAmount = useLiveState(slip, (state) => state.unitAmount);
  const bets = countCreditBets(selectArr);

  const order = () => {
    const periodsNumber = ordering.check(tell);
    if (periodsNumber === undefined) return;
    const rows = rowsOf(slip.get());
    ask({
      order: {
        kind: "basket",
        lotteryCode,
        lotteryTypeCode,
        periodsNumber,
        records: orderLines(rows),
      },
      amount: costOf(rows),
      contents: contentsOf(slip.get().selectArr),
    });
  };
  return (
    <Bar
      look={look}
      onCloth={isDice(lotteryTypeCode)}
      live={slip}
      field={field}
      bets={bets}
      text={selectArr.map(({ betContent }) => betContent).join(",")}
      total={accMul(bets, unitAmount)}
      prize={accMul(bestCredit(selectArr), unitAmount)}
      clear={desk.clear}
      order={order}
    >
      <BetCard
        lottery={core.lottery}
        record={core.record}
        asked={asked}
        close={close}
        onBooked={clearBooked(desk, lotteryCode)}
        testID="send-order"
      />
    </Bar>
  );
}

/** The picks of each play on a line. */
function contentsOf(selectArr: readonly { playwayName: string; betContent: string }[]): string[] {
  const plays = [...new Set(selectArr.map(({ playwayName }) => playwayName))];
  return plays.map((name) => {
    const picks = selectArr.filter(({ playwayName }) => playwayName === name);
    return `[${name}]${picks.map(({ betContent }) => betContent).join(",")}`;
  });
}

interface BarProps {
  look: SkinLook;
  onCloth: boolean;
  live: LiveState<Pick<BetAmounts, "unitAmount">>;
  field: Ref<TextInputHandle>;
  bets: number;
  text: string;
  /** Both in yuan. */
  total: number;
  prize: number;
  units?: { mode: number; choose: (mode: number) => void };
  clear: () => void;
  order: () => void;
  /** The confirmation. */
  children: ReactNode;
}

function Bar({
  look,
  onCloth,
  live,
  field,
  bets,
  text,
  total,
  prize,
  units,
  clear,
  order,
  children,
}: BarProps) {
  const colour = { color: onCloth ? look.quiet : "#333" };
  const figure = { color: look.figure };
  return (
    <View style={{ backgroundColor: look.ground }}>
      <BalanceBar />
      {bets > 0 && (
        <View style={[styles.upper, { backgroundColor: onCloth ? look.band : "#fff" }]}>
          <View style={styles.line}>
            <Text style={[styles.text, colour]}>当前选号</Text>
            <Text numberOfLines={1} style={[styles.text, styles.fill, figure]} testID="pick-text">
              {text}
            </Text>
          </View>
          <View style={styles.line}>
            <Text style={[styles.text, colour]}>每注金额</Text>
            <AmountField live={live} ref={field} style={styles.field} returnKeyType="done" />
            {units && <UnitButtons {...units} colour="#dc3b40" size={56} />}
            <Text
              numberOfLines={1}
              style={[styles.small, styles.fill, colour]}
              testID="highest-prize"
            >
              {total > 0 ? (
                <>
                  最高可中<Text style={figure}>{lotteryOddsCut(prize)}</Text>元
                </>
              ) : (
                "请输入要投注的金额"
              )}
            </Text>
          </View>
        </View>
      )}
      <View style={styles.bar}>
        <TouchableOpacity testID="reset" style={styles.clear} onPress={clear}>
          <Text style={styles.light}>清空</Text>
        </TouchableOpacity>
        <Text numberOfLines={1} style={[styles.light, styles.fill, styles.totals]} testID="totals">
          共{bets}注{total > 0 && `,${total}元`}
        </Text>
        <TouchableOpacity
          testID="confirm-bets"
          style={[styles.order, { backgroundColor: look.accent }]}
          onPress={order}
        >
          <Text style={[styles.orderText, { color: look.onAccent }]}>马上投注</Text>
        </TouchableOpacity>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  upper: { paddingHorizontal: Screen.width(20), paddingVertical: Screen.width(8) },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    minHeight: Screen.width(72),
  },
  text: { fontSize: Screen.size(28) },
  small: { fontSize: Screen.size(24) },
  field: {
    width: Screen.width(150),
    height: Screen.width(58),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(108),
    backgroundColor: "#1c1c1c",
  },
  clear: { height: "100%", paddingHorizontal: Screen.width(32), justifyContent: "center" },
  light: { color: "#fff", fontSize: Screen.size(28) },
  totals: { textAlign: "center" },
  order: {
    width: Screen.width(220),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  orderText: { fontSize: Screen.size(32) },
});
