/*
 * Moves money out of a wallet kept by the platform into the member's balance. The outer component
 * loads the channels and settles on one; only then is the form mounted, so its hooks can count on
 * a channel. The form joins two states: the amount and password typed here, and what useOwnWallet
 * reports about the wallet and a running transfer. The text field, the whole-balance button and
 * the presets write to the same amount, which is checked on submit before it is handed over. The
 * two balance tiles refresh apart from each other, one by asking the wallet and one through the
 * store.
 */
import { type ReactNode, useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { cutDecimals, plainNumber } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { CopyIcon } from "@/domain/money/CopyRow";
import { walletByPayTypeCode } from "@/domain/money/walletRules";
import type { PayChannel } from "@/net/catalogue";
import { openURLasync } from "@/shell/links";
import { useBalanceText } from "@/shell/member";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { RetryView } from "@/shell/ui/RetryView";
import { dispatch } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { balanceText } from "@/store/money";
import { getUserBalance } from "@/store/user/operations";
import { GuideLink, Presets } from "../AmountArea";
import { cny, depositDecimals, isFixed, limitsText, presetsOf } from "../amount";
import { channelGuide } from "../guides";
import { loadChannels } from "../loadChannels";
import type { DepositEntry } from "../Recharge";
import { useDepositAmount } from "../useDepositAmount";
import { NoChannels, TipsBox } from "./parts";
import { useOwnWallet } from "./useOwnWallet";

/** Entries of `pay_type` whose wallet has a password of its own. */
const withPassword = ["vipneipay"];

/** A transfer out of a wallet that the platform keeps itself. */
export function OwnWalletDeposit(entry: DepositEntry) {
  const page = usePage({ load: () => loadChannels(entry.params) });
  // While the state is 1 the form below is not rendered, so whatever it holds in its own state
  // lasts only as long as the page stays out of loading.
  if (page.pageState === 1) return <LoadingView />;
  if (page.pageState === 3) return <RetryView onPress={page.retry} />;
  const { payChannelId } = entry.params;
  // Without an id in the params the test holds for the first channel, so that one is taken. With
  // an id only a matching channel will do: for id 7 in a list of 3 and 5 the result is undefined,
  // not channel 3, and the member is never moved to a channel they did not ask for.
  const channel = page.data?.channels.find(
    (one) => payChannelId === undefined || same(one.payChannelId, payChannelId),
  );
  // Covers an empty list, an id that matches nothing and a page without data alike.
  if (!channel) return <NoChannels />;
  return <Transfer {...entry} channel={channel} />;
}

/**
 * Stands apart from the loader because hooks may not follow an early return: here they run in the
 * same order on each render, with the channel already known.
 */
function Transfer({
  params,
  payType,
  presets,
  tips,
  channel,
}: DepositEntry & { channel: PayChannel }) {
  const { cdn } = useConfig("site_config");
  const { buttonColor } = useTheme();
  const word = useTranslateText().amount.name;
  // The amount is in yuan and needs no exchange rate. `typed` is the text that the field and
  // presets show, while `amount` is what gets ordered.
  const amount = useDepositAmount(cny);
  const [password, setPassword] = useState("");
  // `held` is undefined until the wallet has answered, hence the optional chaining below: the
  // address stays blank, and the buttons for the whole balance and for the wallet's own link are
  // not there yet. `isMoving` outlasts the order itself, as the transfer goes on to wait three
  // seconds and ask the wallet again.
  const { held, isAsking, refresh, isMoving, transfer } = useOwnWallet(channel);
  // The empty default keeps the word "undefined" out of the labels built from the name, such as
  // the balance tile's and the password hint.
  const { payPlatformName = "", payNote } = channel;
  // One object serves the placeholder and the check on submit, so the range that the member reads
  // is the range that is enforced.
  const limits = { min: channel.payAmountMin, max: channel.payAmountMax };
  // May be undefined for a pay type that has no rules; the link button then builds its title from
  // the platform name.
  const wallet = walletByPayTypeCode(channel.payTypeCode);
  const guide = channelGuide(cdn, payType, wallet, payPlatformName);
  // Looks at the `payType` of the route's params, not at the `payType` prop beside it. The result
  // decides both whether the password field is shown and whether submit insists on it; the two
  // must agree, or the member would be asked for something they cannot enter.
  const needsPassword = withPassword.includes(params.payType ?? "");

  // The checks run from the amount to the password and stop at the first failure, so nothing is
  // ordered until both pass.
  const submit = () => {
    if (!amount.isValid(limits)) return;
    if (needsPassword && !password) return RT.toast("支付钱包密码不能为空");
    // The password is passed on only where the wallet has one; otherwise the argument is
    // undefined, not an empty text.
    transfer(channel, amount.value.amount, needsPassword ? password : undefined);
  };

  // With taps "handled", a press on a button works at once while the keyboard is open, instead of
  // only closing it. Typing needs a truthy `payAmountType` and a channel without fixed amounts;
  // presets can still set the amount when the field is locked. The whole-balance button appears
  // for a balance of 0 too, as it tests for undefined only. It ignores the limits: with 800 held
  // and a maximum of 500 it still fills in the 800, and the check on submit is what compares the
  // two.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <HeadingText text="钱包划转信息" />
      {payPlatformName ? (
        <View style={styles.wallet}>
          <View style={styles.mark} />
          <Text style={styles.walletName}>{payPlatformName}</Text>
        </View>
      ) : null}
      <View style={styles.card}>
        <Balance name={`${payPlatformName}余额`} isAsking={isAsking} onRefresh={refresh}>
          {balanceText(held?.payNeiWalletBalance)}
        </Balance>
        <View style={styles.arrow}>
          <Icon name="arrow-forward" size={Screen.width(32)} color="#fff" />
        </View>
        <SystemBalance />
      </View>

      <HeadingText text="地址" />
      <View style={styles.bar}>
        <Text style={styles.address}>{held?.payNeiWalletAddress}</Text>
        <CopyIcon text={held?.payNeiWalletAddress} />
      </View>
      {guide && (
        <View style={styles.guide}>
          <GuideLink {...guide} />
        </View>
      )}

      <HeadingText text="转划金额" />
      <View style={styles.bar}>
        <Text style={styles.sign}>¥</Text>
        <MoneyField
          decimals={depositDecimals}
          testID="deposit-amount"
          value={amount.value.typed}
          onChangeText={amount.set}
          editable={Boolean(channel.payAmountType) && !isFixed(channel)}
          placeholder={`请输入${limitsText(limits, "～")}范围${word}`}
          style={styles.field}
        />
        {held?.payNeiWalletBalance !== undefined && !isFixed(channel) && (
          <TouchableOpacity
            testID="whole-balance"
            hitSlop={Screen.width(16)}
            onPress={() => amount.set(plainNumber(cutDecimals(held.payNeiWalletBalance, 2)))}
          >
            <Text style={[styles.whole, { color: buttonColor }]}>全部</Text>
          </TouchableOpacity>
        )}
      </View>
      <Presets
        presets={presetsOf(channel, presets)}
        chosen={amount.value.typed}
        onChoose={amount.set}
      />

      {needsPassword && (
        <>
          <HeadingText text="密码" />
          <View style={styles.bar}>
            <TextInput
              testID="wallet-password"
              secureTextEntry
              // Keeps the phone from offering the login's password.
              textContentType="oneTimeCode"
              autoComplete="one-time-code"
              value={password}
              onChangeText={setPassword}
              placeholder={`输入${payPlatformName}密码`}
              style={styles.field}
            />
          </View>
        </>
      )}
      {payNote ? <Text style={styles.note}>{payNote}</Text> : null}
      <View style={styles.buttons}>
        <LoadingButton testID="submit" title="确认划转" loading={isMoving} onClick={submit} />
        {held?.payNeiWalletJumpurl ? (
          <LoadingButton
            title={wallet?.walletJumpButtonText || `前往${payPlatformName}买币`}
            containerStyle={styles.buy}
            textStyle={styles.buyText}
            onClick={() => openURLasync(held.payNeiWalletJumpurl)}
          />
        ) : null}
      </View>
      <Text style={styles.help}>转划失败请联系客服</Text>
      <TipsBox lines={tips} />
    </ScrollView>
  );
}

const HeadingText = ({ text }: { text: string }) => <Text style={styles.heading}>{text}</Text>;

/**
 * Shows the balance from the store, so a change made elsewhere, such as the polling after a
 * transfer, appears here without a tap.
 */
function SystemBalance() {
  const balance = useBalanceText();
  // Covers only requests started by a tap on this tile; the wallet's tile has its own flag from
  // useOwnWallet.
  const [isAsking, setAsking] = useState(false);
  const refresh = () => {
    setAsking(true);
    // The catch comes before the finally, so a failed request leaves no unhandled rejection and
    // the spinner stops either way. Nothing is reported to the member here.
    dispatch(getUserBalance())
      .catch(() => undefined)
      .finally(() => setAsking(false));
  };
  return (
    <Balance name="系统余额" isAsking={isAsking} onRefresh={refresh}>
      {balance}
    </Balance>
  );
}

/**
 * The whole tile is the refresh button, not just its icon. The press is wrapped so that the touch
 * event does not reach `onRefresh` as an argument. The spinner takes the figure's place inside a
 * box of fixed height, which keeps the tile from jumping.
 */
const Balance = ({
  name,
  children,
  isAsking,
  onRefresh,
}: {
  name: string;
  /**
   * Rendered inside a Text, so it has to be something that may stand there, such as a string.
   */
  children: ReactNode;
  isAsking: boolean;
  onRefresh: () => void;
}) => (
  <TouchableOpacity style={styles.balance} onPress={() => onRefresh()}>
    <Text numberOfLines={1} style={styles.balanceName}>
      {name}
    </Text>
    <View style={styles.figures}>
      {isAsking ? (
        <ActivityIndicator size="small" color="#999" />
      ) : (
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
          {children}
        </Text>
      )}
    </View>
    <Icon name="refresh" size={Screen.width(32)} color="#999" />
  </TouchableOpacity>
);

/**
 * `bar` and `field` are shared by the amount and the password, and `bar` by the address as well,
 * so a change to either shows in several rows. The arrow's radius of 28 is half its side of 56,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  // Light on dark sites too, as the headings stand on it.
  content: {
    flexGrow: 1,
    padding: Screen.width(24),
    paddingBottom: Screen.width(60),
    backgroundColor: "#f4f5f7",
  },
  heading: {
    marginTop: Screen.width(28),
    marginBottom: Screen.width(16),
    color: "#333",
    fontSize: Screen.size(30),
    fontWeight: "bold",
  },
  wallet: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    marginBottom: Screen.width(16),
  },
  mark: {
    width: Screen.width(6),
    height: Screen.width(28),
    borderRadius: Screen.width(3),
    backgroundColor: "#2fb65a",
  },
  walletName: { flex: 1, color: "#0e771b", fontSize: Screen.size(28) },
  card: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Screen.width(28),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  balance: { flex: 1, alignItems: "center", paddingHorizontal: Screen.width(12) },
  balanceName: { color: "#666", fontSize: Screen.size(26) },
  figures: { height: Screen.width(72), justifyContent: "center" },
  figure: { color: "#e02020", fontSize: Screen.size(36), fontWeight: "bold" },
  arrow: {
    width: Screen.width(56),
    height: Screen.width(56),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: Screen.width(28),
    backgroundColor: "#2fb65a",
  },
  bar: {
    minHeight: Screen.width(92),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  address: { flex: 1, minWidth: 0, color: "#333", fontSize: Screen.size(26) },
  guide: { alignItems: "flex-end", marginTop: Screen.width(12) },
  sign: { marginRight: Screen.width(12), color: "#333", fontSize: Screen.size(40) },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    color: "#333",
    fontSize: Screen.size(30),
  },
  whole: { fontSize: Screen.size(28) },
  note: {
    marginTop: Screen.width(20),
    padding: Screen.width(20),
    borderRadius: Screen.width(8),
    backgroundColor: "#f1f1f1",
    color: quietText,
    fontSize: Screen.size(24),
    lineHeight: Screen.size(36),
  },
  buttons: { marginTop: Screen.width(36), rowGap: Screen.width(20) },
  buy: { backgroundColor: "#2fb65a" },
  buyText: { color: "#fff" },
  help: {
    marginTop: Screen.width(20),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(24),
  },
});
