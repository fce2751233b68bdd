import {
  receiveAddressRegExp,
  receiveAddressRegExpString,
  regBankNumber,
} from "@/common/logic/validationRules";
import { getWalletAddName } from "@/domain/payout/accounts";
import type { BankType } from "@/net/catalogue";

export interface CardForm {
  bankcardNo: string;
  bankBranch: string;
  realName: string;
  bank: BankType | undefined;
}

/** What is missing or wrong, in the order in which members are told. */
export function cardFault({ bankcardNo, bankBranch, realName, bank }: CardForm) {
  if (!regBankNumber.test(bankcardNo)) return "请输入正确的银行卡号";
  if (!bankBranch) return "请输入开户支行";
  if (!realName.trim()) return "请输入开户人真实姓名";
  return bank ? undefined : "请选择该卡所属银行";
}

export interface WalletForm {
  /** Missing while the member has chosen none of the aggregate kind. */
  walletType: string | number | undefined;
  receiveAddress: string;
  realName: string;
  /** The code that payers scan is still to be uploaded. */
  lacksCode: boolean;
}

export function walletFault({ walletType, receiveAddress, realName, lacksCode }: WalletForm) {
  if (walletType === undefined) return "请选择可绑定的钱包类型";
  if (!receiveAddress) return `请输入${getWalletAddName(walletType)}`;
  // Money sent to an address with a blank in it would go nowhere.
  if (/\s/.test(receiveAddress) || receiveAddressRegExp.test(receiveAddress)) {
    return receiveAddressRegExpString;
  }
  if (!realName.trim()) return "请输入真实姓名";
  return lacksCode ? "请上传收款二维码" : undefined;
}
