/*
 * Takes a deposit that is paid by scanning a code: the member picks an account, sees its code, and
 * sends the order with a name, a remark and vouchers. The vouchers belong to the account in view,
 * so they are emptied when another is picked and once an order is placed. Submitting checks the
 * account, the amount and the name in that order, asks whether the money has been sent, and
 * reloads the accounts when no order comes back.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { PayType } from "@/domain/money/payTypes";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import type { DueScAccount } from "@/net/catalogue";
import { copy } from "@/shell/links";
import { TypedRow } from "@/shell/ui/FormRow";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { AmountArea } from "../deposit/AmountArea";
import { cny } from "../deposit/amount";
import type { Draft } from "../deposit/draft";
import { AccountLabel } from "../deposit/forms/AccountLabel";
import { ButtonPlace } from "../deposit/forms/FormBody";
import { RemarkField } from "../deposit/forms/fields";
import { chooseReceiver, ReceiverGone } from "../deposit/forms/parts";
import { VoucherField } from "../deposit/forms/VoucherField";
import { orderScan, scanVouchers } from "../deposit/orders";
import { CodePicture } from "../deposit/pay/parts";
import { useDepositAmount } from "../deposit/useDepositAmount";
import { usePresets } from "../deposit/usePresets";
import { scanId, useReceiver } from "../deposit/useReceiver";
import { showProgress } from "../progress/showProgress";
import { ChosenMark } from "./TileGrid";

/** A payment by scanning a code, which the member has made before the order goes out. */
export function InlineScanForm({
  payType,
  accounts,
  form,
  reload,
}: {
  payType: PayType;
  accounts: readonly DueScAccount[];
  form: Draft;
  /** After a refusal: the account may not take any more. */
  reload: () => void;
}) {
  const { draft, change, field } = form;
  const receiver = useReceiver(accounts, scanId, "scan");
  const { chosen: account, gone } = receiver;
  // The conversion is fixed here, where the bank form works one out from its currency.
  const amount = useDepositAmount(cny);
  const presets = usePresets(payType);
  const { walletRechargeButton } = useTranslateText();
  // Both bounds are undefined until an account is chosen, and the range is then left out of the
  // amount area.
  const limits = { min: account?.minAmount, max: account?.maxAmount };

  // Pressing the chosen account again changes nothing and keeps its vouchers; going from A to B
  // empties them, since they were added for a payment to A. The comparison is by identity, as is
  // `isChosen` below, so `chosen` has to be an element of the present `accounts` and not a copy.
  const choose = (next: DueScAccount) => {
    if (next === account) return;
    receiver.choose(next);
    change({ vouchers: [] });
  };
  const submit = async () => {
    if (!account) {
      RT.toast(chooseReceiver);
      return;
    }
    if (!amount.isValid(limits)) return;
    // The name is required here, while the remark and the vouchers go out unchecked.
    if (!draft.depositorName) {
      RT.toast("请输入您的支付账号或昵称");
      return;
    }
    const hasPaid = await askConfirm({
      title: "提示",
      text: "选择扫码通道进行转账后，再提交订单",
      cancelText: "取消",
      confirmText: "已完成充值",
    });
    // Cancelling leaves the draft as it was, so the member can pay and submit again.
    if (!hasPaid) return;
    // The voucher fields are spread last, so they would win over a field of the same name above
    // them.
    const order = await orderScan({
      dueScAccountId: account.dueScAccountId,
      amount: amount.value.amount,
      memberRemark: draft.remark,
      depositorName: draft.depositorName,
      ...scanVouchers(draft.vouchers),
    });
    // A thrown error skips this reload; it serves an order that came back empty.
    if (!order) reload();
    return order;
  };

  return (
    <>
      <View style={styles.accounts}>
        <Text style={styles.title}>充值通道：</Text>
        {gone && <ReceiverGone />}
        {accounts.map((one) => (
          <Account
            key={one.dueScAccountId}
            account={one}
            isChosen={one === account}
            onPress={() => choose(one)}
          />
        ))}
      </View>
      <AmountArea amount={amount} presets={presets} range={account && limits} />
      <TypedRow
        testID="depositor-name"
        label="支付信息"
        placeholder="请输入您的支付账号或昵称"
        {...field("depositorName")}
      />
      <RemarkField {...form} />
      <VoucherField value={draft.vouchers} onChange={(vouchers) => change({ vouchers })} />
      <ButtonPlace>
        <SubmitOnceButton
          again
          title={walletRechargeButton.name}
          submit={submit}
          onPlaced={({ rechargeRecordId }) => {
            // They went out with this order and must not go with the next one. The name and the
            // remark are left for reuse.
            change({ vouchers: [] });
            showProgress("recharge", rechargeRecordId);
          }}
        />
      </ButtonPlace>
    </>
  );
}

/**
 * One account as a row, with its code below while it is chosen. The copy button lies inside the
 * row's own touch area; React Native gives a press to the innermost one, so copying does not
 * choose the account.
 */
const Account = ({
  account: { payTypeIcon, payType, showAlias = "", qrCodeUrl },
  isChosen,
  onPress,
}: {
  account: DueScAccount;
  isChosen: boolean;
  onPress: () => void;
}) => {
  // The icon file is named by `payTypeIcon`, or by `payType` when that is missing or empty.
  const { cdn } = useConfig("site_config");
  const { themeColor, borderColor } = useTheme();
  return (
    <>
      <TouchableOpacity
        testID="scan-account"
        activeOpacity={0.8}
        style={[
          styles.account,
          { borderColor },
          isChosen && [styles.chosen, { borderColor: themeColor }],
        ]}
        onPress={onPress}
      >
        <View style={styles.label}>
          <AccountLabel icon={`${cdn}/pay_icon/${payTypeIcon || payType}.png`} title={showAlias} />
        </View>
        <TouchableOpacity hitSlop={Screen.width(16)} onPress={() => copy(showAlias)}>
          <Text style={[styles.copy, { color: themeColor }]}>复制</Text>
        </TouchableOpacity>
        {isChosen && <ChosenMark />}
      </TouchableOpacity>
      {isChosen && <CodePicture address={qrCodeUrl} />}
    </>
  );
};

/**
 * The right padding of 48 leaves room for the tick, which is 32 wide, and the hidden overflow cuts
 * it to the rounded corner. `chosen` comes later in the style list, so its height of 104 replaces
 * 88.
 */
const styles = StyleSheet.create({
  accounts: {
    marginTop: Screen.width(20),
    padding: Screen.width(24),
    rowGap: Screen.width(16),
    backgroundColor: "#fff",
  },
  title: { color: "#666", fontSize: Screen.size(26) },
  account: {
    height: Screen.width(88),
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: Screen.width(20),
    paddingRight: Screen.width(48),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    overflow: "hidden",
  },
  chosen: { height: Screen.width(104) },
  label: { flex: 1 },
  copy: { fontSize: Screen.size(26) },
});
