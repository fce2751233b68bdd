import { useState } from "react";
import { cleanAddress, cleanCoinAddress } from "@/common/logic/text";
import type { PayChannel } from "@/net/catalogue";

/** What a member tells about a deposit, beside its amount. */
export interface DepositDraft {
  /** Who pays: a name for the bank, an account or nickname for a scan. */
  depositorName: string;
  transterType: string;
  remark: string;
  /** Bank and card that a Taiwanese transfer comes from. */
  bankCode: string;
  bankNumber: string;
  /** Address that the coins come from: of a crypto transfer, and of an online payment. */
  coinAddress: string;
  walletAddress: string;
  vouchers: readonly string[];
}

const empty: DepositDraft = {
  depositorName: "",
  transterType: "",
  remark: "",
  bankCode: "",
  bankNumber: "",
  coinAddress: "",
  walletAddress: "",
  vouchers: [],
};

type TextField = Exclude<keyof DepositDraft, "vouchers">;

/** What has been typed, kept by the screen while its forms come and go. */
export function useDraft() {
  const [draft, setDraft] = useState(empty);
  const change = (changes: Partial<DepositDraft>) => setDraft((now) => ({ ...now, ...changes }));
  return {
    draft,
    change,
    /** Ties a field to one of the texts. */
    field: (name: TextField) => ({
      value: draft[name],
      onChangeText: (text: string) => change({ [name]: text }),
    }),
  };
}

export type Draft = ReturnType<typeof useDraft>;

/** What an online channel wants to know. */
export interface OnlineQuestions {
  /** Transfers from a Taiwanese bank are found by the card that they came from. */
  bank: boolean;
  /** This service finds a payment by the address that it came from. */
  address: boolean;
}

export const questionsOf = (
  channel: Partial<PayChannel> | undefined,
  payType?: { payTypeCode?: string; currencyType?: string },
): OnlineQuestions => {
  const bank = (payType ?? channel)?.payTypeCode === "ONLINE_WY_TWD";
  const isUsdt = [channel?.currencyType, payType?.currencyType].includes("USDT");
  return { bank, address: !bank && isUsdt && channel?.payPlatformCode === "Pologa" };
};

export interface OnlineOrderTexts {
  remarks: string;
  payExtraParamVo: Record<string, string>;
}

/** What goes with this one order, or what is still missing. */
export function onlineOrderTexts(
  { bankNumber, remark, ...draft }: DepositDraft,
  asks: OnlineQuestions,
): OnlineOrderTexts | { missing: string } {
  if (asks.bank) {
    const bankCode = cleanAddress(draft.bankCode);
    if (!bankCode) return { missing: "请输入银行编码" };
    if (!bankNumber) return { missing: "请输入银行卡号" };
    if (/\D/.test(bankNumber)) return { missing: "请输入正确的银行卡号" };
    return {
      remarks: `支付银行卡信息：${bankCode}-${bankNumber}${remark && `\n\n备注：${remark}`}`,
      payExtraParamVo: { sulifu_playerPayBankCode: bankCode, sulifu_playerPayAcc: bankNumber },
    };
  }
  if (!asks.address) return { remarks: remark, payExtraParamVo: {} };
  const walletAddress = cleanCoinAddress(draft.walletAddress);
  if (!walletAddress) return { missing: "请输入充值钱包地址" };
  return { remarks: remark, payExtraParamVo: { recharge_address: walletAddress } };
}
