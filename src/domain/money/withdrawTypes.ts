import { isOn } from "@/common/logic/isOn";
import { json, list, loose, record, text } from "@/common/logic/shape";
import { useAppSelector } from "@/store";

/** A way to withdraw money, as the operator offers it. */
export interface WithdrawType {
  /** 2 bank card, 10 USDT, 20 Alipay, 30 WeChat, 1000 and 1010 order exchange, else a wallet's. */
  code: string;
  name: string;
  isEnabled: boolean;
  /** Warning under the withdrawal form. */
  tips?: string;
  subName?: string;
  subNameColor?: string;
}

const entries = json(
  list(record({ is_enable: loose, tips: text, subName: text, subNameColor: text })),
).or([]);

/** Reads `support_withdraw_type`: every entry in the operator's order, disabled ones too. */
export function readWithdrawTypes(setting: string | undefined): WithdrawType[] {
  return entries.read(setting).flatMap((entry) => {
    // Each entry names itself under its own code.
    const code = Object.keys(entry).find((key) => /^\d+$/.test(key));
    if (code === undefined) return [];
    const { is_enable, tips, subName, subNameColor } = entry;
    const name = text.fit((entry as Record<string, unknown>)[code]) ?? "";
    const isEnabled = is_enable === undefined || isOn(is_enable);
    return [{ code, name, isEnabled, tips, subName, subNameColor }];
  });
}

export const useWithdrawTypes = (): WithdrawType[] =>
  readWithdrawTypes(useAppSelector((state) => state.App.serviceConfig.support_withdraw_type));
