import { useFreshPage } from "@/common/ui/usePage";
import { dataOf } from "@/net/reply";
import type { Answer } from "@/net/types";
import { ReceiverGone } from "../forms/parts";

/**
 * Stands above an account that a member is about to pay to, and says so once it takes no more money:
 * who pays in another app may come back much later.
 */
export function ReceiverCheck<Account>({
  shown,
  idOf,
  load,
}: {
  shown: Account | undefined;
  idOf: (account: Account) => unknown;
  load: () => Promise<Answer<Account[]>>;
}) {
  // A login that ended meanwhile has refused the answer; the new one leads back here.
  const page = useFreshPage({ load: async () => dataOf(await load()) ?? [] });
  const isGone = shown && page.data && !page.data.some((one) => idOf(one) === idOf(shown));
  return isGone ? <ReceiverGone /> : null;
}
