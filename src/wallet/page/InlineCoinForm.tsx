/*
 * Joins the coin amount and the coin fields around one useCoinDeposit state, so that both work on
 * the same deposit. The draft comes from the caller and goes to the hook and to the fields alike,
 * while the presets serve the amount alone.
 */
import type { PayType } from "@/domain/money/payTypes";
import type { DueVcAccount } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import type { Draft } from "../deposit/draft";
import { CoinAmount, CoinFields, useCoinDeposit } from "../deposit/forms/coins";
import { usePresets } from "../deposit/usePresets";

/** A transfer of coins: the next screen tells where to. */
export function InlineCoinForm({
  payType,
  accounts,
  form,
}: {
  payType: PayType;
  accounts: readonly DueVcAccount[];
  form: Draft;
}) {
  const coins = useCoinDeposit(accounts, payType, form);
  const presets = usePresets(payType);
  const { walletRechargeButton } = useTranslateText();
  return (
    <>
      <CoinAmount coins={coins} presets={presets} />
      <CoinFields coins={coins} form={form} button={walletRechargeButton.name} />
    </>
  );
}
