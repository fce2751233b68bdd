/*
 * Plans bets on several coming periods and orders them from a sheet that slides over the bet
 * screen. The panel decides whether the sheet is visible; the plan inside it owns a chase sheet
 * store that loads the periods and holds the settings. Rows are derived from that store and the
 * bets, then go to the list and to the order alike, so an edited multiple reaches the totals
 * through the same state. Confirming either renews a plan whose periods have moved on or pays for
 * it.
 */
import { useEffect, useState } from "react";
import {
  FlatList,
  LayoutAnimation,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import { accMul, checkNumber } from "@/common/logic/decimal";
import { askConfirm } from "@/common/overlay/Confirm";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { chasePeriods } from "@/domain/betting/chasePeriods";
import { type ChaseRow, highestMultiple, periodsAhead } from "@/domain/betting/chasePlan";
import { playsText } from "@/domain/betting/playSelection";
import { saleNumber } from "@/domain/betting/useSubmission";
import { periodOnSale } from "@/domain/periods/period";
import { LookButton } from "@/lottery/bet/core/LookButton";
import type { BetLook } from "@/lottery/bet/core/look";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useBalanceText } from "@/shell/member";
import { dispatch, store } from "@/store";
import { useTranslateText } from "@/store/config/read";
import type { BetRecord } from "@/store/lottery/types";
import { getUserBalance } from "@/store/user/operations";
import { ChaseSettings } from "./ChaseSettings";
import { createChaseSheet, sheetRows } from "./chaseSheet";
import { type ChaseOrder, useChaseOrder } from "./useChaseOrder";

interface ChasePanelProps {
  core: BetCore;
  /** The bets to chase; nothing while the sheet is closed. */
  records: readonly BetRecord[] | undefined;
  /**
   * Visibility follows from records alone, so the sheet goes away when the owner answers this by
   * passing undefined.
   */
  close: () => void;
  /** Clears what has been bet. */
  onBooked: () => void;
}

/** Bets on a run of coming periods, planned and ordered on a sheet over the bet screen. */
export function ChasePanel({ records, ...props }: ChasePanelProps) {
  // While it slides away, it still shows them.
  const [shown, setShown] = useState(records);
  // Setting state during render makes React render again at once, before the children are drawn
  // with old bets. The comparison stops the repetition, and undefined is skipped so that the last
  // bets remain during the closing slide.
  if (records && records !== shown) setShown(records);
  return (
    <PullPanel visible={records !== undefined} onTouchOutside={props.close}>
      {shown && <ChasePlan {...props} records={shown} />}
    </PullPanel>
  );
}

/**
 * Narrows records to a list that is present, so the plan can read from it without asking whether
 * the sheet is open.
 */
interface ChasePlanProps extends ChasePanelProps {
  records: readonly BetRecord[];
}

function ChasePlan({ core, records, close, onBooked }: ChasePlanProps) {
  const { look, record, lottery } = core;
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  const texts = useTranslateText();
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  // One store for each mounted plan; the lottery code and the maximum are those of the first
  // render. The periods are awaited before saleNumber is called, so the start is the period on
  // sale when the answer arrives. Reading it before the request could keep a period that closed
  // meanwhile.
  const [sheet] = useState(() => {
    // A missing, unreadable or zero setting gives 1: "50" becomes 50, while "" and "abc" both end
    // as 1.
    const num = Number(store.getState().App.serviceConfig.lottery_chase_max_num) || 1;
    // When a period closes, the server may still offer it for a moment.
    return createChaseSheet(async () =>
      periodsAhead({
        periods: await chasePeriods(lotteryCode, num),
        start: saleNumber(lotteryCode),
      }),
    );
  });
  const state = useLiveState(sheet.state);
  const { stopAfterWin } = state;
  // Worked out again on each render from the store's state and the first bet's amount, or 0 if
  // there are no bets.
  const rows = sheetRows(state, records[0]?.countAmount ?? 0);
  const order = useChaseOrder({ lotteryCode, lotteryTypeCode, records, rows, stopAfterWin });

  // The first load, and one for each period that comes on sale.
  const onSale = record && periodOnSale(record)?.periodsNumber;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another period means other rows
  useEffect(() => {
    // Not awaited, as an effect cannot wait; the outcome shows through the sheet's state. It also
    // runs on mount while no period is known yet.
    void sheet.load();
  }, [onSale, sheet]);
  // Asks for the balance once when the plan opens. A failure is ignored, since planning does not
  // depend on it.
  useEffect(() => {
    dispatch(getUserBalance()).catch(() => undefined);
  }, []);

  // The length has to be tested because every() is true for an empty list. A multiple that was
  // cleared counts as 0 and keeps the button disabled until it is filled in.
  const isReady =
    rows.length > 0 && rows.every(({ chaseMultiplier }) => Number(chaseMultiplier) > 0);
  // A press on a stale plan never pays, even if the member agrees to go on. It loads the new
  // periods and returns, so they can be seen before a second press orders them.
  const confirm = async () => {
    if (state.isStale) {
      const goesOn = await askConfirm({
        title: `${lotteryName},期号变化`,
        text: `当前已进入${saleNumber(lotteryCode) ?? ""}期`,
        cancelText: "放弃投注",
        confirmText: "继续投注",
      });
      // Declining closes the whole sheet, not just the question.
      if (!goesOn) return close();
      await sheet.load();
      // Asks the store again, because state still holds the values of the render in which the
      // button was pressed. The message is left out if the plan is stale even after loading.
      if (!sheet.state.get().isStale) RT.toast("为您更新最新期数");
      return;
    }
    const { result } = await order.pay(onBooked);
    // Any other result leaves the sheet open with the plan as it was, so the member can try again.
    if (result !== "booked") return;
    close();
    RT.toast("追号成功");
  };

  // The sheet takes 66% of the window's height while folded and 76% when opened: 528 and 608 for a
  // height of 800. Folded, the list gets no rows, but its header with the bets and settings stays.
  return (
    <View style={[styles.sheet, { height: height * (isOpen ? 0.76 : 0.66) }]} testID="chase-sheet">
      <PanelHeader title="追号" onClose={close} />
      <FlatList
        style={styles.list}
        data={isOpen ? rows : noRows}
        // When a period closes, who is typing a multiple stays in the same place.
        keyExtractor={(_row, place) => String(place)}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <>
            <Text style={styles.bets} testID="named-bets">
              {playsText(
                records.map(({ playwayGroupCurrent, playwayCurrent, countTicket }) => ({
                  playwayTypeName: playwayGroupCurrent,
                  playwayName: playwayCurrent,
                  betCount: countTicket,
                })),
                lotteryTypeCode,
                texts.betsUnit.name,
              )}
            </Text>
            <ChaseSettings sheet={sheet} look={look} />
            <Pressable
              testID="chase-details"
              style={styles.fold}
              onPress={() => {
                // Has to come before the state change, since it animates the next layout and not
                // one already done.
                LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
                setOpen(!isOpen);
              }}
            >
              <Text style={{ color: look.accent, fontSize: Screen.size(28) }}>
                {isOpen ? "收起追号详情" : "展开追号详情"}
              </Text>
              <Icon
                name={isOpen ? "chevron-up" : "chevron-down"}
                size={Screen.width(28)}
                color={look.accent}
              />
            </Pressable>
            {isOpen && (
              <View style={[styles.row, { backgroundColor: look.faint }]}>
                {["序号", `${texts.allotedName.name}号`, "倍数", " 投注金额(元)"].map(
                  (title, column) => (
                    <Text key={title} style={columns[column]}>
                      {title}
                    </Text>
                  ),
                )}
              </View>
            )}
          </>
        }
        renderItem={({ item, index }) => (
          <PlanRow row={item} place={index} price={order.price} change={sheet.changeRow} />
        )}
      />
      <Foot order={order} look={look} disabled={!isReady || state.isLoading} confirm={confirm} />
    </View>
  );
}

/**
 * Kept outside the component so that the folded list receives the same array on each render.
 */
const noRows: readonly ChaseRow[] = [];

interface PlanRowProps {
  row: ChaseRow;
  /**
   * Counted from 0, as changeRow receives it; the member sees it plus 1.
   */
  place: number;
  /** What the bets cost once. */
  price: number;
  /**
   * Takes the multiple as text, so a field may be empty for a moment while it is being typed in.
   */
  change: (place: number, multiple: string) => void;
}

/**
 * The row marked as first carries the notice that the limit is reached, placed above it so that it
 * divides the list there. The amount is the price times the row's own multiple: a price of 4 at a
 * multiple of 3 shows 12.
 */
const PlanRow = ({ row, place, price, change }: PlanRowProps) => (
  <>
    {row.first ? <Text style={styles.limit}> 已达上限，后续不再翻倍 </Text> : null}
    <View style={styles.row} testID="chase-row">
      <Text style={columns[0]}>{place + 1}</Text>
      <Text style={columns[1]}>{row.periodsNumber}</Text>
      <View style={columns[2]}>
        <MoneyField
          decimals={0}
          testID="row-multiple"
          style={styles.field}
          value={String(row.chaseMultiplier)}
          onChangeText={(text) => change(place, checkNumber(text, "", highestMultiple))}
        />
      </View>
      <Text style={columns[3]}>{accMul(price, row.chaseMultiplier)}</Text>
    </View>
  </>
);

interface FootProps {
  order: ChaseOrder;
  look: BetLook;
  /**
   * Covers rows that are not ready and a load under way; a running payment is told apart through
   * order.paying.
   */
  disabled: boolean;
  /**
   * The function passed in is asynchronous, but nothing here waits for it.
   */
  confirm: () => void;
}

/**
 * Shows the order's own figures for periods and amount without adding up rows itself, so the
 * totals have a single source.
 */
function Foot({ order, look, disabled, confirm }: FootProps) {
  const texts = useTranslateText();
  const balance = useBalanceText();
  const figure = { color: look.figure };
  return (
    <View style={styles.foot}>
      <View style={styles.sums}>
        <Text style={styles.sum} testID="pay-amount">
          共<Text style={figure}>{order.periods}</Text>
          {texts.allotedName.name} , 共<Text style={figure}>{order.amount}</Text>元
        </Text>
        <Text style={styles.balance}>余额:{balance}元</Text>
      </View>
      <LookButton
        look={look}
        testID="confirm-chase"
        disabled={disabled}
        isBusy={order.paying}
        style={styles.confirm}
        label="确认追号"
        onPress={confirm}
      />
    </View>
  );
}

const cell = { color: "#333", fontSize: Screen.size(26), textAlign: "center" } as const;
/**
 * The widths add up to 100%. Titles and rows take their style by the same position, so a column
 * that is added or moved must change in both places as well as here.
 */
const columns = [
  { ...cell, width: "14%" },
  { ...cell, width: "36%" },
  { ...cell, width: "22%" },
  { ...cell, width: "28%" },
] as const;

/**
 * The list's flex of 1 takes the height left between the header and the foot, so the confirm
 * button stays in view however many rows there are. The title line and the plan rows share the row
 * style, which keeps them aligned.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  list: { flex: 1 },
  bets: {
    paddingTop: Screen.width(16),
    paddingHorizontal: Screen.width(28),
    color: "#333",
    fontSize: Screen.size(28),
  },
  fold: {
    flexDirection: "row",
    gap: Screen.width(8),
    height: Screen.width(80),
    alignItems: "center",
    justifyContent: "center",
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: Screen.width(76) },
  field: {
    height: Screen.width(56),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  limit: {
    paddingVertical: Screen.width(10),
    backgroundColor: "#ffa800",
    color: "#fff",
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  foot: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(112),
    paddingHorizontal: Screen.width(24),
    borderTopWidth: 1,
    borderTopColor: "#eee",
  },
  sums: { flex: 1 },
  sum: { color: "#333", fontSize: Screen.size(28) },
  balance: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(24) },
  confirm: { width: Screen.width(230), height: Screen.width(80) },
});
