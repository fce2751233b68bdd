import { type ComponentType, useState } from "react";
import { findPayType, type PayType, tipLines } from "@/domain/money/payTypes";
import { MULTI_WALLET_PAY_TYPE } from "@/domain/money/payWallets";
import { usePayTypes } from "@/domain/money/usePayTypes";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { BankDeposit } from "./forms/BankDeposit";
import { CoinDeposit } from "./forms/CoinDeposit";
import { OnlineDeposit } from "./forms/OnlineDeposit";
import { OwnWalletDeposit } from "./forms/OwnWalletDeposit";
import { PlainDeposit } from "./forms/PlainDeposit";
import { QrcodeDeposit } from "./forms/QrcodeDeposit";
import { useFreshRates } from "./useConversion";
import { usePresets } from "./usePresets";

/** How the member came here: with which way to deposit, and what the operator sets for it. */
export interface DepositEntry {
  params: NonNullable<RouteParams["Recharge"]>;
  payType: PayType | undefined;
  presets: readonly string[];
  tips: readonly string[];
}

const forms: Partial<Record<string, ComponentType<DepositEntry>>> = {
  bank: BankDeposit,
  online: OnlineDeposit,
  qrcode: QrcodeDeposit,
  crypto: CoinDeposit,
  nei: OwnWalletDeposit,
};

const identity = (params: DepositEntry["params"]): string =>
  JSON.stringify([
    params.type,
    params.payType,
    params.payChannelId,
    params.currencyType,
    params.onlinePayTypeId,
  ]);

/** The deposit screen: an amount, and the form of the way to pay that the member has picked. */
export function Recharge({ route }: ScreenProps<"Recharge">) {
  const payTypes = usePayTypes();
  const [params, setParams] = useState(route.params ?? {});
  // Opened again with another way to pay, it starts anew; without any, it stays as it is.
  const next = route.params ?? {};
  if (next !== params && next.type) setParams(next);

  const entry = identity(params);
  useFreshRates(entry);

  const isMultiWallet = params.payType === MULTI_WALLET_PAY_TYPE;
  const payType = findPayType(payTypes, params.payType || params.type);
  const standard = usePresets(payType);
  const Form = forms[params.type ?? ""] ?? PlainDeposit;
  return (
    <PageView title={isMultiWallet ? params.name || "聚合钱包存款" : "充值"} content="normal">
      <Form
        key={entry}
        params={params}
        payType={payType}
        presets={(isMultiWallet ? undefined : params.rechargeFixedAmountList) ?? standard}
        tips={tipLines(isMultiWallet ? payType?.tips : (params.tips ?? payType?.tips))}
      />
    </PageView>
  );
}
