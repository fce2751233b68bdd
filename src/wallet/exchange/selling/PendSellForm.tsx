/*
 * Loads what selling needs and shows the form, a retry view, a loading view or the notice of
 * missing permission. The outer component owns the loaded page and reloads it when the round
 * changes. The inner form passes the data to useSelling, whose result feeds the method cards, the
 * amount box, the notes and the sell button. Accounts are chosen in a panel whose answer goes back
 * into that same object.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { LoadingView } from "@/common/ui/LoadingView";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type PageProgress, strictState, useFreshPage } from "@/common/ui/usePage";
import { withdrawalCount } from "@/domain/payout/fee";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { RetryView } from "@/shell/ui/RetryView";
import { useTheme } from "@/store/config/theme";
import { balanceText } from "@/store/money";
import { isApprovedNow } from "../../withdrawal/isApprovedNow";
import { NoPermission } from "../NoPermission";
import { RecordsLink } from "../RecordsLink";
import { AccountPicker, type Picked } from "./AccountPicker";
import { MethodCard } from "./MethodCard";
import { SellNotes } from "./SellNotes";
import { type SellMethod, sellerBonus, shownFee } from "./sellRules";
import { loadSelling, type Selling, type SellingData, useSelling } from "./useSelling";

/** Offers a part of the balance to other members. Each round loads it anew. */
export function PendSellForm({ round }: { round: number }) {
  const page = useFreshPage({ load: loadSelling });
  // Starts at the round of the first render, so the effect asks for no reload on mount. Going from
  // 3 to 4 reloads once, and a further run with 4 does nothing.
  const loaded = useRef(round);
  // An effect event calls the latest reload without being a dependency, so the effect runs for a
  // new round and not for a new function.
  const loadAnew = useEffectEvent(page.reload);
  useEffect(() => {
    // The comparison must come before the round is stored; in the other order the two would be
    // equal and nothing would reload.
    if (loaded.current !== round) loadAnew();
    loaded.current = round;
  }, [round]);
  // Failure is tested before the data, as a failed load without data would otherwise look like one
  // still running.
  if (page.pageState === 3) return <RetryView onPress={page.retry} />;
  if (!page.data) return <LoadingView />;
  // Data without limits is read as having no permission. A reload that brings such data also
  // unmounts the form.
  return page.data.limits ? <SellForm data={page.data} page={page} /> : <NoPermission />;
}

interface SellFormProps {
  data: SellingData;
  /**
   * The form needs the fresh data as the result of the reload, not only a new render, to see
   * whether a review has ended.
   */
  page: PageProgress & { reload: () => Promise<SellingData | undefined> };
}

/** Outlives every reload, and with it what has been typed. */
function SellForm({ data, page }: SellFormProps) {
  const selling = useSelling(data, page);
  const { methods, choices, modes, limits } = selling;
  // Nobody picks an account that has gone.
  const ask = useAskPanel(
    JSON.stringify(methods.map(({ accounts }) => accounts.map(({ id }) => id))),
  );
  // Waits for the panel's answer. "new" leads to binding another account, and an account that is
  // not in review is picked at once. One in review is picked only if isApprovedNow confirms it,
  // with the reload below at hand. No answer changes nothing.
  const pickAccount = async (method: SellMethod) => {
    // Looks in the result of the reload, since the method in hand still holds the accounts from
    // when the panel was opened. It gives undefined when the reload brings no data or the method
    // is no longer among them.
    const reloadAccounts = async () =>
      (await page.reload())?.methods.find(({ code }) => code === method.code)?.accounts;
    const picked = await ask<Picked>((answer) => <AccountPicker method={method} answer={answer} />);
    if (picked === "new") selling.bindAnother(method);
    else if (picked && (!picked.isInReview || (await isApprovedNow(picked, reloadAccounts))))
      selling.pick(method, picked.id);
  };
  // Nothing is sold by a fee or to accounts that may have changed.
  const state = strictState(page, true);
  // These returns stand after the hooks, which must run in the same order on every render.
  // Changing the view here, inside the form, also keeps the component mounted, so the state of its
  // hooks survives while a reload shows the loading view.
  if (state === 3) return <RetryView onPress={page.retry} />;
  if (state === 1) return <LoadingView />;
  return (
    <ScrollView
      testID="sell-form"
      keyboardShouldPersistTaps="handled"
      style={styles.ground}
      contentContainerStyle={styles.page}
    >
      <View style={styles.head}>
        <Text style={styles.caption}>请选择您的收款方式</Text>
        <RecordsLink type="withdrawal" />
      </View>
      {methods.map((method) => (
        <MethodCard
          key={method.code}
          method={method}
          choice={choices[method.code]}
          onPress={() => {
            // The result of toggle tells whether the tap was dealt with. If not, the tap opens the
            // account panel, just as the arrow does.
            if (!selling.toggle(method)) pickAccount(method);
          }}
          onOpen={() => pickAccount(method)}
        />
      ))}
      <View style={styles.modes}>
        <Text style={styles.caption}>出售方式</Text>
        {modes.map(({ label, code }, place) => (
          <Mode
            key={code}
            label={code === "1" ? `${label}(暂不支持)` : label}
            isChosen={place === 0}
          />
        ))}
      </View>
      <Text style={styles.caption}>账户提现</Text>
      <AmountBox selling={selling} />
      {limits.memRemarks ? <Text style={styles.remarks}>{limits.memRemarks}</Text> : null}
      <LoadingButton
        testID="sell"
        title="出售"
        loading={selling.isSending}
        containerStyle={styles.sell}
        onClick={selling.sell}
      />
      <SellNotes selling={selling} />
    </ScrollView>
  );
}

/** How an order may be sold. The platform offers the first way only. */
function Mode({ label, isChosen }: { label: string; isChosen: boolean }) {
  // Nothing here reacts to a tap: isChosen comes from the place in the list and changes only the
  // look, raising the opacity from 0.6 to 1.
  const { themeColor } = useTheme();
  return (
    <Text
      style={[styles.mode, isChosen && { borderColor: themeColor, color: themeColor, opacity: 1 }]}
    >
      {label}
    </Text>
  );
}

/**
 * The amount is kept as text and typed without decimals. While it is empty the line with fee and
 * bonus is left out, as there is nothing to work them out from; the balance and the withdrawal
 * count stay.
 */
function AmountBox({ selling }: { selling: Selling }) {
  const { amount, limits, balance, fee, perDay } = selling;
  // Worked out once, so that the fee's text and its strike-through come from the same result.
  const cost = shownFee(fee, amount);
  return (
    <View style={styles.box}>
      <Text style={styles.label}>提现金额</Text>
      <View style={styles.amount}>
        <Text style={styles.yuan}>¥</Text>
        <MoneyField
          decimals={0}
          testID="amount"
          style={styles.field}
          value={amount}
          placeholder={`${limits.minMoney ?? ""} - ${limits.maxMoney ?? ""}`}
          onChangeText={selling.setAmount}
        />
        <TouchableOpacity testID="sell-most" hitSlop={Screen.width(16)} onPress={selling.sellMost}>
          <Text style={styles.most}>单笔最大金额</Text>
        </TouchableOpacity>
      </View>
      {amount !== "" && (
        <View style={styles.line}>
          <Text testID="fee" style={styles.small}>
            手续费:<Text style={cost.isStruck && styles.struck}>{cost.text}</Text>
          </Text>
          <Text testID="bonus" style={styles.small}>
            {`赠送金额:    ${sellerBonus(amount, limits)}`}
          </Text>
        </View>
      )}
      <View style={styles.line}>
        <Text testID="balance" style={styles.small}>{`余额  ${balanceText(balance)} 元`}</Text>
        <Text style={styles.small}>
          {`可提现次数    ${withdrawalCount(perDay, fee)}/${perDay}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * In the amount row the field takes the free width, and its minimum of 0 lets it shrink so that a
 * long amount does not push the link for the largest amount out of the box.
 */
const styles = StyleSheet.create({
  // The texts between the boxes are dark, also where the site's own ground is.
  ground: { backgroundColor: "#f5f5f5" },
  page: { padding: Screen.width(24), paddingBottom: Screen.width(60) },
  head: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(64),
    marginBottom: Screen.width(12),
  },
  caption: { color: "#333", fontSize: Screen.size(28) },
  modes: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Screen.width(20),
    marginVertical: Screen.width(20),
  },
  mode: {
    paddingHorizontal: Screen.width(24),
    borderWidth: 1,
    borderColor: "#b3b3b3",
    borderRadius: Screen.width(28),
    color: "#666",
    fontSize: Screen.size(24),
    lineHeight: Screen.size(52),
    opacity: 0.6,
  },
  box: {
    marginTop: Screen.width(16),
    padding: Screen.width(24),
    rowGap: Screen.width(16),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  label: { color: "#333", fontSize: Screen.size(28) },
  amount: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(96),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  yuan: { color: "#333", fontSize: Screen.size(44) },
  field: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    paddingVertical: 0,
    paddingHorizontal: Screen.width(16),
    color: "#333",
    fontSize: Screen.size(40),
  },
  most: { color: "#409eff", fontSize: Screen.size(26) },
  line: { flexDirection: "row", justifyContent: "space-between", columnGap: Screen.width(16) },
  small: { flexShrink: 1, color: "#666", fontSize: Screen.size(25) },
  struck: { textDecorationLine: "line-through" },
  remarks: {
    marginTop: Screen.width(20),
    color: "#e02020",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
  },
  sell: { marginTop: Screen.width(28) },
});
