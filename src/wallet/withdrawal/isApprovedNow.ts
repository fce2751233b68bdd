import { same } from "@/common/logic/isOn";
import { RT, withMask } from "@/common/overlay/RT";
import type { Payee } from "./payee";

/**
 * Answers a press on an account that was in review when it was loaded: whether it has been approved
 * since. `reload` gives the accounts of now.
 */
export async function isApprovedNow(
  { id }: Pick<Payee, "id">,
  reload: () => Promise<readonly Payee[] | undefined>,
): Promise<boolean> {
  const held = await withMask("加载中", reload);
  const isApproved = held?.some((one) => !one.isInReview && same(one.id, id)) ?? false;
  if (!isApproved) RT.toast("请选择审核通过的取款钱包");
  return isApproved;
}
