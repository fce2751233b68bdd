import { useState } from "react";
import { useScreenReturn } from "@/common/ui/useReturn";
import { newPayee, type Payee } from "./payee";

/**
 * Who has left to bind another account wants that one in the place of the one shown, once it is there.
 * Whoever goes on with the form instead means the account that it shows.
 */
export function useBinding(payees: readonly Payee[]) {
  /** Who is away to bind one; once they are back, the accounts that there were until then. */
  const [binding, setBinding] = useState<"away" | readonly Payee["id"][]>();
  useScreenReturn(() => {
    if (binding === "away") setBinding(payees.map(({ id }) => id));
  });
  const bound = binding && binding !== "away" ? newPayee(payees, binding) : undefined;
  if (bound) setBinding(undefined);
  return {
    /** The new account, once. */
    bound,
    leaveToBind: () => setBinding("away"),
    keepShown: () => setBinding(undefined),
  };
}
