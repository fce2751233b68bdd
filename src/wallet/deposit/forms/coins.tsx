/*
 * Holds the state of a coin deposit and the two parts of the form that show it. useCoinDeposit
 * ties the chosen account to the amount and its rate; its result goes as `coins` to both
 * CoinAmount and CoinFields, which must get the same one to agree on account and amount.
 * Submitting checks everything and opens the payment screen without placing an order.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { cleanCoinAddress } from "@/common/logic/text";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { PayType } from "@/domain/money/payTypes";
import type { DueVcAccount } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { TypedRow } from "@/shell/ui/FormRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useConfig } from "@/store/config/read";
import { AmountArea, GuideLink } from "../AmountArea";
import { checkAmount, convert } from "../amount";
import type { Draft } from "../draft";
import { openUSDTguide } from "../guides";
import { coinConversion } from "../useConversion";
import { useDepositAmount } from "../useDepositAmount";
import { useReceiver } from "../useReceiver";
import { CoinAccountChoice } from "./CoinAccountChoice";
import { ButtonPlace } from "./FormBody";
import { RemarkField } from "./fields";
import { chooseReceiver, PayUnavailableNotice, ReceiverGone } from "./parts";

/**
 * Joins coin and network, for example "USDT-TRC20". Two accounts with the same pair count as the
 * same coin.
 */
const coinName = (account: DueVcAccount | undefined): string =>
  `${account?.coinType}-${account?.protocolName}`;

/** A deposit in coins while it is filled in. */
export function useCoinDeposit(
  accounts: readonly DueVcAccount[],
  payType: PayType | undefined,
  form: Draft,
) {
  const receiver = useReceiver(accounts, ({ dueVcAccountId }) => dueVcAccountId, "coin");
  const { chosen: account, gone } = receiver;
  // An account that is gone still supplies id and rate, so its withdrawal alone does not change
  // the amount's `id` below.
  const { dueVcAccountId, exchangeRate } = account ?? gone ?? {};
  const amount = useDepositAmount(coinConversion(account ?? gone, payType), {
    // The order names coins at the account's rate of the moment: those must be the ones typed.
    id: [dueVcAccountId, exchangeRate],
  });
  return {
    accounts,
    account,
    amount,
    gone,
    // Moving from USDT-TRC20 to USDT-ERC20 empties the address, while another TRC20 account keeps
    // it. If the former account is gone, the comparison is with that one.
    choose: (next: DueVcAccount) => {
      // The member sends from another address there.
      if (coinName(next) !== coinName(account ?? gone)) form.change({ coinAddress: "" });
      receiver.choose(next);
    },
  };
}

/**
 * Derived from the hook, so a change to what it returns reaches both components at compile time.
 */
type CoinDeposit = ReturnType<typeof useCoinDeposit>;

export function CoinAmount({
  coins: { account, amount },
  presets,
  guide,
}: {
  coins: CoinDeposit;
  presets: readonly string[];
  /** The entry whose own guide comes before the app's. */
  guide?: PayType;
}) {
  const { cdn } = useConfig("site_config");
  const { conversion } = amount;
  // checkAmount returns something only when there is a problem, hence the negation. Just the
  // maximum is passed: presets above it are hidden, while one below the minimum stays and is left
  // to the check on submit.
  const mayPay = (preset: string) =>
    !checkAmount(convert(preset, conversion), conversion, { max: account?.maxAmount });
  return (
    <AmountArea
      amount={amount}
      presets={presets.filter(mayPay)}
      range={account && { min: account.minAmount, max: account.maxAmount }}
      rateLink={
        <GuideLink
          title="了解虚拟货币"
          onPress={() => NavigationUtil.goPage("VirtualCurrencyDoc")}
        />
      }
      bookedLink={<GuideLink title="USDT使用指南" onPress={() => openUSDTguide(cdn, guide)} />}
    />
  );
}

export function CoinFields({
  coins: { accounts, account, gone, amount, choose },
  form,
  button,
  accountHeading,
}: {
  coins: CoinDeposit;
  form: Draft;
  button: string;
  /** Stands above the account. */
  accountHeading?: ReactNode;
}) {
  // Falls back to the account that is gone, so the texts keep naming the coin while no new one is
  // chosen.
  const coin = coinName(account ?? gone);

  const next = () => {
    // Tests `account` alone, without the fallback to `gone`: a withdrawn account may still be
    // named but can no longer be paid to.
    if (!account) return RT.toast(chooseReceiver);
    if (!amount.isValid({ min: account.minAmount, max: account.maxAmount })) return;
    // Cleaned before the test, so an entry of which nothing remains counts as missing. The cleaned
    // form is what travels on; the draft keeps the text as typed.
    const coinAddress = cleanCoinAddress(form.draft.coinAddress);
    if (!coinAddress) return RT.toast(`请填写您的${coin}收款地址！`);
    NavigationUtil.goPage("PayVcWay", {
      amount: amount.value.amount,
      activeDueVcAccount: account,
      dueVcAccountAdrs: coinAddress,
      dueVcAccountRemarks: form.draft.remark,
    });
  };

  // With no accounts there are no fields and no button, yet the warning about a withdrawn account
  // still comes first.
  if (accounts.length === 0) {
    return (
      <>
        {gone && <ReceiverGone />}
        <PayUnavailableNotice />
      </>
    );
  }
  return (
    <>
      <TypedRow
        testID="coin-address"
        label="支付地址"
        placeholder="请填写您本人对应网络的地址"
        {...form.field("coinAddress")}
      />
      <View style={styles.warning}>
        <Text style={styles.warningText}>{`您是${coin}转账，则请填写您${coin}的收款地址。`}</Text>
        <Text style={styles.warningText}>用以订单校验，请务必输入!!!</Text>
      </View>
      <RemarkField {...form} />
      <View style={styles.gap} />
      {accountHeading}
      {gone && <ReceiverGone />}
      <CoinAccountChoice accounts={accounts} chosen={account} onChoose={choose} />
      <ButtonPlace>
        <LoadingButton testID="submit" title={button} onClick={next} />
      </ButtonPlace>
    </>
  );
}

const styles = StyleSheet.create({
  warning: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(16),
    backgroundColor: "#fff",
  },
  warningText: { color: "#e02020", fontSize: Screen.size(24), lineHeight: Screen.size(36) },
  gap: { height: Screen.width(20) },
});
