import { AmountArea } from "../AmountArea";
import { cny } from "../amount";
import { useDepositAmount } from "../useDepositAmount";
import { FormBody } from "./FormBody";
import { KefuLine } from "./parts";

/** For whoever comes without a way to pay: an amount, and people to ask. */
export function PlainDeposit() {
  const amount = useDepositAmount(cny);
  return (
    <FormBody
      amount={<AmountArea amount={amount} presets={[]} />}
      pageState={2}
      retry={() => undefined}
      tips={[]}
    >
      <KefuLine />
    </FormBody>
  );
}
