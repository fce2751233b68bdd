/*
 * Chooses the form by the kind in the route's code, and shows neither form when no rule accepts
 * it. The code is also the wallet form's key, so a changed code starts that form anew instead of
 * keeping the old input.
 */
import { same } from "@/common/logic/isOn";
import { walletByType } from "@/domain/money/walletRules";
import { hasPayeeCode, isBankKind } from "@/domain/payout/accounts";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { BankCardForm } from "./BankCardForm";
import { WalletForm } from "./WalletForm";

/** Binds a new account of one kind. */
export function Bindcard({ route }: ScreenProps<"Bindcard">) {
  const { code = "", name = "" } = route.params ?? {};
  const isWallet = same(code, 10) || hasPayeeCode(code) || walletByType(code) !== undefined;
  return (
    <PageView title={`绑定${same(code, 1010) ? "银行卡" : name}`}>
      {isBankKind(code) && <BankCardForm />}
      {isWallet && <WalletForm key={code} code={code} />}
    </PageView>
  );
}
