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
  /** Of an address for coins. */
  network?: string;
  /** The code that payers scan is still to be uploaded. */
  lacksCode: boolean;
  /** It is on its way, or another in its place. */
  isUploading: boolean;
}

/** Coins that are sent to an address of another network are gone. */
const isOfOtherNetwork = (address: string, network: string): boolean =>
  /ERC/i.test(network) ? /^T/.test(address) : /TRC/i.test(network) && /^0x/i.test(address);

export function walletFault(form: WalletForm) {
  const { walletType, receiveAddress, realName, network = "", lacksCode, isUploading } = form;
  if (walletType === undefined) return "请选择可绑定的钱包类型";
  if (!receiveAddress) return `请输入${getWalletAddName(walletType)}`;
  // Money sent to an address with a blank in it would go nowhere.
  if (/\s/.test(receiveAddress) || receiveAddressRegExp.test(receiveAddress)) {
    return receiveAddressRegExpString;
  }
  if (isOfOtherNetwork(receiveAddress, network)) return "收款地址与网络协议不符";
  if (!realName.trim()) return "请输入真实姓名";
  if (isUploading) return "请等待收款二维码上传完成";
  return lacksCode ? "请上传收款二维码" : undefined;
}
