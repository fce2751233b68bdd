import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";

/** The operator's words for amounts, and whether interest is paid every hour. */
export function useSavingsWords() {
  const { amount, amountUnit } = useTranslateText();
  const mode = useAppSelector((state) => state.App.serviceConfig.yeb_task_mode);
  return { amount: amount.name, unit: amountUnit.name, isHourly: String(mode) === "1" };
}
