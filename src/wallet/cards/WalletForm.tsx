/*
 * Collects what a wallet of one kind needs, checks it, and binds it after the trade password. The
 * code decides the rows: the aggregate kind adds a choice of wallet, a USDT kind its network, and
 * a kind with a payee code an upload. From these come walletType, protocolName and receiveAddress,
 * and the check, the request and the search for a wallet that is already bound all work with the
 * same three values. The screen closes once the wallet is bound.
 */
import { useState } from "react";
import { createDateTheme } from "@/common/logic/datePicker";
import { isOn, same } from "@/common/logic/isOn";
import { cleanAddress } from "@/common/logic/text";
import { usePicker } from "@/common/overlay/Picker";
import { RT } from "@/common/overlay/RT";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { getMultiWalletWithdrawWallets } from "@/domain/money/walletRules";
import { useWithdrawTypes } from "@/domain/money/withdrawTypes";
import {
  fullWalletName,
  getWalletAddName,
  hasPayeeCode,
  isMultiWallet,
  isUsdtKind,
} from "@/domain/payout/accounts";
import { ApimemberwithdrawalwalletBind, ApimemberwithdrawalwalletList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { ChoiceRow, TypedRow } from "@/shell/ui/FormRow";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { BindingForm } from "./BindingForm";
import { walletFault } from "./bindingRules";
import { CodeUpload } from "./CodeUpload";
import { useOwnerName } from "./useOwnerName";

/** A wheel over a list of entries, shown by their labels. */
function useWheel<Entry>(entries: readonly Entry[], labelOf: (entry: Entry) => string) {
  const theme = useTheme();
  const show = usePicker();
  return (chosen: Entry | undefined, choose: (entry: Entry) => void) =>
    show({
      ...createDateTheme(theme),
      pickerData: entries.map(labelOf),
      selectedValue: chosen && [labelOf(chosen)],
      // The position decides, not the label, so two entries with equal labels stay distinct. A
      // missing position counts as 0; in an empty list that finds nothing, and choose isn't
      // called.
      onPickerConfirm: (_labels, [line = 0]) => {
        const entry = entries[line];
        if (entry) choose(entry);
      },
    });
}

/**
 * The first match wins, and fullWalletName only words the text for kinds that none of the lines
 * above it catch.
 */
const addressPlaceholder = (code: string | number): string => {
  if (isUsdtKind(code)) return "请输入收款地址";
  if (same(code, 20)) return "请输入支付宝收款账号";
  if (same(code, 30)) return "请输入微信收款账号";
  return `请输入${fullWalletName(code)}收款地址`;
};

/** Binds a wallet of one kind; for the aggregate kind the member first chooses which. */
export function WalletForm({ code }: { code: string | number }) {
  const close = useCloseScreen();
  const { realName, isFixed, setRealName } = useOwnerName();
  const [address, setAddress] = useState("");
  // The field keeps the typed text, trimmed at its ends; this cleaned form is the one that is
  // checked, sent and compared with the held wallets. Use it rather than address for anything that
  // leaves the form.
  const receiveAddress = cleanAddress(address);
  const [receiveAddressQrcode, setPicture] = useState("");
  const [isUploading, setIsUploading] = useState(false);
  const { isUploadWxQr, isUploadZfbQr } = useConfig("pend_recharge_config");

  const isMulti = isMultiWallet(code);
  const bindable = getMultiWalletWithdrawWallets(useWithdrawTypes());
  // Only the first render sets this start value. If the list is still empty then, the wallet stays
  // undefined until the member chooses one, and the first rule of walletFault refuses the form.
  const [wallet, setWallet] = useState(isMulti ? bindable[0] : undefined);
  const showWallets = useWheel(bindable, ({ displayName }) => displayName);
  const walletType = isMulti ? wallet?.walletType : code;

  const isUsdt = isUsdtKind(code);
  const networks = useConfig("common_config").WWProtocolList;
  const [network, setNetwork] = useState(networks[0]);
  const showNetworks = useWheel(networks, ({ value }) => value);

  // The network's code is sent while its value is shown. For other kinds this is undefined, which
  // turns off both the test of the address against the network in walletFault and the comparison
  // of networks in the search below. With a code that contains TRC, an address starting with 0x is
  // refused.
  const protocolName = isUsdt ? network?.code : undefined;

  // The upload area can show without being required: code 30 demands a picture only while
  // isUploadWxQr is on, and code 20 only while isUploadZfbQr is. A picture that was left out is
  // sent as undefined, not as an empty string.
  const needsCode =
    (same(code, 30) && isOn(isUploadWxQr)) || (same(code, 20) && isOn(isUploadZfbQr));
  // The key given to sendOrFind holds each value that the member can change here, so an edited
  // form gets another key. The search goes through the held wallets for the same type, address
  // and, for USDT, network; the name and the picture aren't compared. The empty string in place of
  // a missing walletType only satisfies the types, since check has refused that case before.
  const { press, isSending } = useTradePassword({
    check: () =>
      walletFault({
        walletType,
        receiveAddress,
        realName,
        network: protocolName,
        lacksCode: needsCode && !receiveAddressQrcode,
        isUploading,
      }),
    send: (tradePassword) =>
      sendOrFind(
        `wallet ${JSON.stringify([walletType, protocolName, receiveAddress, receiveAddressQrcode, realName])}`,
        () =>
          ApimemberwithdrawalwalletBind({
            receiveAddress,
            tradePassword,
            walletType: walletType ?? "",
            realName: realName.trim(),
            isDefault: 0,
            receiveAddressQrcode: receiveAddressQrcode || undefined,
            ...(isUsdt && { coinType: "USDT", protocolName }),
          }),
        async () =>
          (dataOf(await ApimemberwithdrawalwalletList()) ?? []).some(
            (held) =>
              same(held.walletType, walletType) &&
              held.receiveAddress === receiveAddress &&
              (!protocolName || same(held.protocolName, protocolName)),
          ),
      ),
    done: close,
  });

  const multiPlaceholder = wallet ? `请输入${wallet.displayName}收款地址` : "请先选择钱包类型";
  return (
    <BindingForm
      submit={press}
      isSending={isSending}
      below={
        hasPayeeCode(code) && (
          <CodeUpload
            stored={receiveAddressQrcode}
            onUpload={setPicture}
            isUploading={isUploading}
            setIsUploading={setIsUploading}
          />
        )
      }
    >
      {isMulti && (
        <ChoiceRow
          testID="choose-wallet"
          label="钱包类型："
          value={wallet?.displayName}
          placeholder="请选择钱包类型"
          onPress={() =>
            bindable.length > 0 ? showWallets(wallet, setWallet) : RT.toast("暂无可绑定的钱包")
          }
        />
      )}
      {isUsdt && <ChoiceRow label="币种类型" value="USDT" />}
      {isUsdt && (
        <ChoiceRow
          testID="choose-network"
          label="网络协议"
          value={network?.value}
          onPress={networks.length > 1 ? () => showNetworks(network, setNetwork) : undefined}
        />
      )}
      <TypedRow
        testID="address"
        label={getWalletAddName(code) + (isMulti ? "：" : "")}
        placeholder={isMulti ? multiPlaceholder : addressPlaceholder(code)}
        value={address}
        onChangeText={(text) => setAddress(text.trim())}
      />
      <TypedRow
        testID="real-name"
        label={isMulti ? "真实姓名：" : "真实姓名"}
        placeholder="请输入开户姓名"
        value={realName}
        editable={!isFixed}
        onChangeText={setRealName}
      />
    </BindingForm>
  );
}
