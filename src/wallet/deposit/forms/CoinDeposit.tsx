import { useFreshPage } from "@/common/ui/usePage";
import { ApigetEnabledDueVcAccount } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useDraft } from "../draft";
import type { DepositEntry } from "../Recharge";
import { CoinAmount, CoinFields, useCoinDeposit } from "./coins";
import { FormBody } from "./FormBody";
import { KefuLine } from "./parts";

/** A transfer of coins to one of the platform's addresses. */
export function CoinDeposit({ payType, presets, tips }: DepositEntry) {
  const page = useFreshPage({
    load: async () => dataOf(await ApigetEnabledDueVcAccount()) ?? [],
  });
  const form = useDraft();
  const coins = useCoinDeposit(page.data ?? [], payType, form);
  return (
    <FormBody
      // The lines about the rate stand above the presets: none moves away from under a finger.
      amount={
        <CoinAmount coins={coins} presets={page.pageState === 2 ? presets : []} guide={payType} />
      }
      pageState={page.pageState}
      retry={page.retry}
      tips={tips}
    >
      <CoinFields coins={coins} form={form} button="下一步" accountHeading={<KefuLine />} />
    </FormBody>
  );
}
