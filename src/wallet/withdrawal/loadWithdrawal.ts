import type { PageProgress } from "@/common/ui/usePage";
import { hasTradePassword } from "@/domain/money/tradePassword";
import {
  APIgetAmountLimit,
  APIgetDrawFeeStrategy,
  ApiBankLists,
  ApigetMemberDama,
  ApimemberwithdrawalwalletList,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { dispatch } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { getUserBalance } from "@/store/user/operations";

/** All that the withdrawal form is reckoned from. Balance and exchange rates go to the store. */
export async function loadWithdrawal() {
  const [turnover, cards, limits, fee, wallets, hasPassword] = await Promise.all([
    ApigetMemberDama().then(dataOf),
    ApiBankLists().then(dataOf),
    APIgetAmountLimit().then(dataOf),
    APIgetDrawFeeStrategy().then(dataOf),
    ApimemberwithdrawalwalletList().then(dataOf),
    hasTradePassword(),
    dispatch(getUserBalance()).then(dataOf),
    dispatch(getServiceConfig()),
  ]);
  return {
    turnover: turnover ?? {},
    cards: cards ?? [],
    limits: limits ?? {},
    fee: fee ?? {},
    wallets: wallets ?? [],
    hasPassword,
  };
}

export type WithdrawalData = Awaited<ReturnType<typeof loadWithdrawal>>;

/** How the loading of it stands, and the way to load it again. */
export interface WithdrawalProgress extends PageProgress {
  reload: () => Promise<WithdrawalData | undefined>;
  change: (change: (data: WithdrawalData) => WithdrawalData) => void;
}

/** The limits alone, behind the form: whoever has only mistyped goes on at once. */
export async function refreshLimits({ change }: WithdrawalProgress): Promise<void> {
  const limits = await APIgetAmountLimit()
    .then(dataOf)
    .catch(() => undefined);
  if (limits) change((data) => ({ ...data, limits }));
}
