/*
 * Binds a bank card to the member: number, holder's name, bank and branch are typed or chosen, and
 * the trade password sends them. When the number field loses focus, `useBank` asks the platform
 * which bank the number belongs to, while the member may also pick one. Every lookup and choice is
 * kept together with the number it was made for, so that changing the number can't leave a wrong
 * bank in front. `useTradePassword` checks the fields, sends them and runs `done`, which closes
 * the screen.
 */
import { useState } from "react";
import { same } from "@/common/logic/isOn";
import { cleanCardNumber } from "@/common/logic/text";
import { inOrder, waitAtMost } from "@/common/logic/timing";
import { regBankNumber } from "@/common/logic/validationRules";
import { RT } from "@/common/overlay/RT";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { usePage } from "@/common/ui/usePage";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { markedBankName } from "@/domain/payout/accounts";
import {
  ApiBandsList,
  ApiBankLists,
  ApiBindCard,
  ApiValidateAndCacheCardInfo,
  type BankType,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { ChoiceRow, TypedRow } from "@/shell/ui/FormRow";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { dispatch } from "@/store";
import { getUserInfo } from "@/store/user/operations";
import { BankPicker } from "./BankPicker";
import { BindingForm } from "./BindingForm";
import { cardFault } from "./bindingRules";
import { useOwnerName } from "./useOwnerName";

/** The bank that the member has chosen, or the one that a lookup names for the number. */
function useBank(bankcardNo: string) {
  const { data: banks = [], ...page } = usePage({
    load: async () => dataOf(await ApiBandsList()) ?? [],
  });
  const ask = useAskPanel();
  const [chosen, setChosen] = useState<{ bank: BankType; bankcardNo: string }>();
  // Both belong to one number: when the field holds another, they say nothing.
  const [asked, setAsked] = useState<string>();
  // React calls `inOrder` once, as the initial value, and keeps what it returns: all lookups of
  // this form take their turns from the same source.
  const [takeTurn] = useState(inOrder);
  const [found, setFound] = useState<{ bankcardNo: string; bankCode: string }>();
  // Empty as soon as the field differs from the number looked up, and also when the list holds no
  // bank with that code.
  const ofNumber =
    found?.bankcardNo === bankcardNo
      ? banks.find(({ bankCode }) => same(bankCode, found.bankCode))
      : undefined;

  const lookUp = async () => {
    if (page.pageState === 3) page.retry();
    if (!regBankNumber.test(bankcardNo)) return;
    // Holds the picker back for this number, see `choose`, so that it doesn't open just before the
    // bank fills itself in.
    setAsked(bankcardNo);
    const counts = takeTurn();
    const answer = ApiValidateAndCacheCardInfo({
      cardNo: bankcardNo,
      cardBinCheck: true,
    }).catch(() => undefined);
    // Where the service is out of reach, the member chooses.
    await waitAtMost(3000, answer);
    // Clears only its own mark. If the member has typed a second number meanwhile, and its lookup
    // is running, that one stays marked.
    setAsked((newest) => (newest === bankcardNo ? undefined : newest));
    // An answer later than 3 seconds is still used. By then the picker is free, and a bank chosen
    // for the same number wins over it.
    const info = await answer;
    if (counts() && info?.stat === "ok" && info.validated && info.bank) {
      setFound({ bankcardNo, bankCode: info.bank });
    }
  };
  const choose = async () => {
    // Without the loaded list there would be nothing to pick from.
    if (page.isFetching || asked === bankcardNo) return;
    const bank = await ask<BankType>((answer) => <BankPicker banks={banks} onChoose={answer} />);
    // Leaving the panel without a choice keeps the bank as it was.
    if (!bank) return;
    setChosen({ bank, bankcardNo });
  };
  // What the member has set for this very number stays, whenever a lookup answers.
  const isSet = chosen?.bankcardNo === bankcardNo;
  // Say bank A was chosen for number 1, and the field now holds number 2. A lookup that names B
  // gives B; without one, A stays as the best guess. Back at number 1, A counts again, even
  // against a lookup.
  return { bank: isSet ? chosen.bank : (ofNumber ?? chosen?.bank), lookUp, choose };
}

export function BankCardForm() {
  const close = useCloseScreen();
  const { realName, isFixed, setRealName } = useOwnerName();
  // Holds the cleaned text, so the lookup, the request and the comparison with bound cards all use
  // one form of the number.
  const [bankcardNo, setNumber] = useState("");
  const [bankBranch, setBranch] = useState("");
  const { bank, lookUp, choose } = useBank(bankcardNo);
  const { press, isSending } = useTradePassword({
    check: () => cardFault({ bankcardNo, bankBranch, realName, bank }),
    send: (tradePassword) => {
      const { bankTypeId = "", bankCode = "", bankName = "" } = bank ?? {};
      const card = { bankTypeId, bankCode, bankName, bankBranch, bankcardNo };
      // The last function tells whether the card is bound, by finding its number among the
      // member's cards on the platform.
      return sendOrFind(
        // With all of it: a corrected one is another, and not bound because the first may be.
        `card ${JSON.stringify([card, realName])}`,
        () => ApiBindCard({ ...card, realName: realName.trim(), tradePassword }),
        async () =>
          (dataOf(await ApiBankLists()) ?? []).some((held) => same(held.bankcardNo, bankcardNo)),
      );
    },
    // A lookup may name another bank while the password is typed.
    terms: bank?.bankTypeId,
    done: () => {
      // The first account tells the platform the member's name.
      if (!isFixed) dispatch(getUserInfo()).catch(() => undefined);
      RT.toast("银行卡绑定成功");
      close();
    },
  });

  return (
    <BindingForm submit={press} isSending={isSending}>
      <TypedRow
        testID="card-number"
        label="银行卡号"
        placeholder="请输入银行卡号"
        keyboardType="number-pad"
        value={bankcardNo}
        onChangeText={(text) => setNumber(cleanCardNumber(text))}
        onBlur={lookUp}
      />
      <TypedRow
        testID="real-name"
        label="开户姓名"
        placeholder="请输入开户姓名"
        value={realName}
        editable={!isFixed}
        onChangeText={setRealName}
      />
      <ChoiceRow
        testID="choose-bank"
        label="开户银行"
        value={bank && markedBankName(bank)}
        placeholder="请选择开户银行"
        onPress={choose}
      />
      <TypedRow
        testID="branch"
        label="银行地址"
        placeholder="请输入开户行地址"
        value={bankBranch}
        onChangeText={setBranch}
      />
    </BindingForm>
  );
}
