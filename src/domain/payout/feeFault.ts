import { withMask } from "@/common/overlay/RT";
import { APIgetDrawFeeStrategy, type DrawFee } from "@/net/catalogue";
import { dataOf } from "@/net/reply";

/**
 * Asked on the press: an order from another phone, or one whose answer was lost, may have used up the
 * last free withdrawal. `costOf` is what the form shows of a fee.
 */
export async function feeFault(
  shown: DrawFee,
  costOf: (fee: DrawFee) => unknown,
  reload: () => void,
): Promise<string | false | undefined> {
  const fee = await withMask("加载中", () => APIgetDrawFeeStrategy().then(dataOf)).catch(
    () => false as const,
  );
  // The client has told why: the login may have ended.
  if (fee === false) return false;
  if (costOf(fee ?? {}) === costOf(shown)) return undefined;
  reload();
  return "手续费有变动，请核对后再提交";
}
