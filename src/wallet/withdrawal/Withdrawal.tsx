import { usePage } from "@/common/ui/usePage";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { loadWithdrawal, type WithdrawalData } from "./loadWithdrawal";
import { NoPayee } from "./NoPayee";
import type { WithdrawalEntry } from "./payee";
import { useWithdrawal } from "./useWithdrawal";
import { WithdrawalForm } from "./WithdrawalForm";

/** Pays out to one kind of account. Opened with other parameters, it starts anew. */
export function Withdrawal({ route }: ScreenProps<"Withdrawal">) {
  const { code = "", name = "", walletType, withdrawalWalletId } = route.params ?? {};
  const entry = { code: String(code), name, walletType, withdrawalWalletId };
  return <WithdrawalPage key={JSON.stringify(entry)} entry={entry} />;
}

function WithdrawalPage({ entry }: { entry: WithdrawalEntry }) {
  const page = usePage({ load: loadWithdrawal, reload: "focus" });
  return (
    <PageView
      title={`${entry.name}提现`}
      pageLoadingState={page.pageState}
      reloadHandle={page.retry}
    >
      {page.data && <LoadedWithdrawal entry={entry} data={page.data} />}
    </PageView>
  );
}

function LoadedWithdrawal({ entry, data }: { entry: WithdrawalEntry; data: WithdrawalData }) {
  const model = useWithdrawal(entry, data);
  if (model.needsPayee && model.payees.length === 0) return <NoPayee kind={model.kind} />;
  return <WithdrawalForm model={model} />;
}
