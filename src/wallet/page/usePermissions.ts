/*
 * Loads both permissions in one request and hands them out with the page state and a refusal text
 * for each direction. Until data is there both count as denied, so callers must look at
 * `pageState` before `may`.
 */
import { same } from "@/common/logic/isOn";
import { usePage } from "@/common/ui/usePage";
import { dataOf } from "@/net/reply";
import { dispatch, useAppSelector } from "@/store";
import { getUserPermission } from "@/store/user/operations";

export type Direction = "recharge" | "withdrawal";

/** Which way this member's money may go, asked for anew whenever the member comes back. */
export function usePermissions() {
  const { isDeposit_permission_type_tip, isWithdrawals_permission_type_tip } = useAppSelector(
    (state) => state.App.serviceConfig,
  );
  const page = usePage({
    reload: "focus",
    load: async () => {
      // A missing reply becomes an empty object, so it fails the check below like a half answer
      // does.
      const { isDeposit, isWithdrawals } = dataOf(await dispatch(getUserPermission())) ?? {};
      // Silence is no refusal.
      if (isDeposit === undefined || isWithdrawals === undefined) throw new Error("No permissions");
      return { recharge: same(isDeposit, 1), withdrawal: same(isWithdrawals, 1) };
    },
  });
  // An empty tip also gives way to the built-in text.
  return {
    ...page,
    may: page.data ?? { recharge: false, withdrawal: false },
    refusals: {
      recharge: isDeposit_permission_type_tip || "您没有存款权限，请联系在线客服",
      withdrawal: isWithdrawals_permission_type_tip || "您没有取款权限，请联系在线客服",
    },
  };
}
