import { strictState, useFreshPage } from "@/common/ui/usePage";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useOpening } from "@/shell/useOpening";
import { loadWithdrawal, type WithdrawalData, type WithdrawalProgress } from "./loadWithdrawal";
import { NoPayee } from "./NoPayee";
import type { WithdrawalEntry } from "./payee";
import { useWithdrawal } from "./useWithdrawal";
import { WithdrawalForm } from "./WithdrawalForm";

/** Pays out to one kind of account. Opened again, also for the same one, it starts anew. */
export function Withdrawal({ route }: ScreenProps<"Withdrawal">) {
  const { code = "", name = "", walletType, withdrawalWalletId } = route.params ?? {};
  const entry = { code: String(code), name, walletType, withdrawalWalletId };
  return <WithdrawalPage key={useOpening(route.params)} entry={entry} />;
}

function WithdrawalPage({ entry }: { entry: WithdrawalEntry }) {
  const page = useFreshPage({ load: loadWithdrawal });
  if (page.data) return <LoadedWithdrawal entry={entry} data={page.data} page={page} />;
  return (
    <PageView title={titleOf(entry)} pageLoadingState={page.pageState} reloadHandle={page.retry} />
  );
}

const titleOf = ({ name }: WithdrawalEntry) => `${name}提现`;

interface LoadedWithdrawalProps {
  entry: WithdrawalEntry;
  data: WithdrawalData;
  page: WithdrawalProgress;
}

/** Outlives every reload, and with it what has been typed. */
function LoadedWithdrawal({ entry, data, page }: LoadedWithdrawalProps) {
  const model = useWithdrawal(entry, data, page);
  const isEmpty = model.needsPayee && model.payees.length === 0;
  return (
    <PageView
      title={titleOf(entry)}
      // Nothing goes out by a fee, a turnover or accounts that may have changed.
      pageLoadingState={strictState(page, true)}
      reloadHandle={page.retry}
    >
      {isEmpty ? <NoPayee kind={model.kind} /> : <WithdrawalForm model={model} />}
    </PageView>
  );
}
