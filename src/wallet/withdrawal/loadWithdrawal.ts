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

const loadTurnover = async () => dataOf(await ApigetMemberDama()) ?? {};
const loadLimits = async () => dataOf(await APIgetAmountLimit()) ?? {};
const loadWallets = async () => dataOf(await ApimemberwithdrawalwalletList()) ?? [];

/** All that the withdrawal form is reckoned from. Balance and exchange rates go to the store. */
export async function loadWithdrawal() {
  const [turnover, cards, limits, fee, wallets, hasPassword] = await Promise.all([
    loadTurnover(),
    ApiBankLists().then(dataOf),
    loadLimits(),
    APIgetDrawFeeStrategy().then(dataOf),
    loadWallets(),
    hasTradePassword(),
    dispatch(getUserBalance()).then(dataOf),
    dispatch(getServiceConfig()),
  ]);
  return {
    turnover,
    cards: cards ?? [],
    limits,
    fee: fee ?? {},
    wallets,
    hasPassword,
  };
}

export type WithdrawalData = Awaited<ReturnType<typeof loadWithdrawal>>;

/** How the loading of it stands, and the way to load it again. */
export interface WithdrawalProgress extends PageProgress {
  change: (change: (data: WithdrawalData) => WithdrawalData) => void;
}

/** What a refused amount went by, behind the form: whoever has only mistyped goes on at once. */
export async function refreshLimits({ change }: WithdrawalProgress): Promise<void> {
  const held = await Promise.all([loadLimits(), loadTurnover()]).catch(() => undefined);
  if (held) change((data) => ({ ...data, limits: held[0], turnover: held[1] }));
}

/** The wallets of now, behind the form: one in review may have been approved. */
export async function refreshWallets({ change }: WithdrawalProgress) {
  const wallets = await loadWallets().catch(() => undefined);
  if (wallets) change((data) => ({ ...data, wallets }));
  return wallets;
}
