export { Bankcard } from "@/wallet/cards/Bankcard";
export { Bindcard } from "@/wallet/cards/Bindcard";
export { UnbindCard } from "@/wallet/cards/UnbindCard";
export { Wallet } from "@/wallet/deposit/page/Wallet";
export { OtherPayList } from "@/wallet/deposit/pay/OtherPayList";
export { PayBank } from "@/wallet/deposit/pay/PayBank";
export { PayBankConfirm } from "@/wallet/deposit/pay/PayBankConfirm";
export { PayOnlineWay } from "@/wallet/deposit/pay/PayOnlineWay";
export { PayOnlineWayForm } from "@/wallet/deposit/pay/PayOnlineWayForm";
export { PayQrcode } from "@/wallet/deposit/pay/PayQrcode";
export { PayQrcodeFinshed } from "@/wallet/deposit/pay/PayQrcodeFinshed";
export { PayVcWay } from "@/wallet/deposit/pay/PayVcWay";
export { Recharge } from "@/wallet/deposit/Recharge";
export { WalletProgress } from "@/wallet/progress/WalletProgress";
export { LotteryOrderChaseDetail } from "@/wallet/records/bets/LotteryOrderChaseDetail";
export { LotteryOrderDetail } from "@/wallet/records/bets/LotteryOrderDetail";
export { LotteryOrderDetailContent } from "@/wallet/records/bets/LotteryOrderDetailContent";
export { LotteryOrderHistory } from "@/wallet/records/bets/LotteryOrderHistory";
export { BillChangeRecord } from "@/wallet/records/changes/BillChangeRecord";
export { BillChangeRecordDetail } from "@/wallet/records/changes/BillChangeRecordDetail";
export { BettingPlatform } from "@/wallet/records/games/BettingPlatform";
export { ExpenditureRecord } from "@/wallet/records/games/ExpenditureRecord";
export { PayOrWithdrawal } from "@/wallet/records/money/PayOrWithdrawal";
export { RechargeWithdrawalRecord } from "@/wallet/records/money/RechargeWithdrawalRecord";
export { TransferRecord as transferRecord } from "@/wallet/records/money/TransferRecord";
export { TransferRecordDetail as transferRecordDetail } from "@/wallet/records/money/TransferRecordDetail";
export { PersonalStatement } from "@/wallet/records/report/PersonalStatement";
export { BalanceIncome } from "@/wallet/savings/BalanceIncome";
export { BalanceIncomeIntroduce } from "@/wallet/savings/BalanceIncomeIntroduce";
export { BalanceIncomeRecord } from "@/wallet/savings/BalanceIncomeRecord";
export { Yeb } from "@/wallet/savings/Yeb";
export { YebApproveRecord } from "@/wallet/savings/YebApproveRecord";
export { YebGuide } from "@/wallet/savings/YebGuide";
export { YebRecord } from "@/wallet/savings/YebRecord";
export { YebTransfer } from "@/wallet/savings/YebTransfer";
export { YebTransferSuccess } from "@/wallet/savings/YebTransferSuccess";
export {
  SetTraderPassword,
  UpdateLoginPassword,
  UpdateTraderPassword,
} from "@/wallet/security/PasswordScreens";
export { SafeCenter } from "@/wallet/security/SafeCenter";
export { Transfer } from "@/wallet/transfer/Transfer";
export { TransferDsf } from "@/wallet/transfer/TransferDsf";
export { TransferToMember } from "@/wallet/transfer/TransferToMember";
export { Withdrawal } from "@/wallet/withdrawal/Withdrawal";
