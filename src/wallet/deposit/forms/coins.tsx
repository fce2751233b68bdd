import { useState } from "react";
import { StyleSheet, View } from "react-native";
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
import type { Draft } from "../draft";
import { openUSDTguide } from "../guides";
import { useDepositAmount } from "../useDepositAmount";
import { coinExchange } from "../useExchange";
import { CoinAccountChoice } from "./CoinAccountChoice";
import { ButtonPlace } from "./FormBody";
import { RemarkField } from "./fields";
import { PayUnavailableNotice } from "./parts";

/** A deposit in coins while it is filled in. */
export function useCoinDeposit(accounts: readonly DueVcAccount[], payType: PayType | undefined) {
  const [chosenId, setChosenId] = useState<unknown>();
  const account = accounts.find(({ dueVcAccountId }) => dueVcAccountId === chosenId) ?? accounts[0];
  const amount = useDepositAmount(coinExchange(account, payType), {
    id: account?.dueVcAccountId,
  });
  return {
    accounts,
    account,
    amount,
    choose: ({ dueVcAccountId }: DueVcAccount) => setChosenId(dueVcAccountId),
  };
}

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
  return (
    <AmountArea
      amount={amount}
      presets={presets}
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
  coins: { accounts, account, amount, choose },
  form,
  button,
}: {
  coins: CoinDeposit;
  form: Draft;
  button: string;
}) {
  if (!account) return <PayUnavailableNotice />;
  const coin = `${account.coinType}-${account.protocolName}`;

  const next = () => {
    if (!amount.isValid({ min: account.minAmount, max: account.maxAmount })) return;
    const { coinAddress, remark } = form.draft;
    if (!coinAddress) return RT.toast(`请填写您的${coin}收款地址！`);
    NavigationUtil.goPage("PayVcWay", {
      amount: amount.value.amount,
      activeDueVcAccount: account,
      dueVcAccountAdrs: coinAddress,
      dueVcAccountRemarks: remark,
    });
  };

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
