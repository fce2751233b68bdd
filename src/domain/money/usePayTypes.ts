import { useConfig } from "@/store/config/read";
import type { PayType } from "./payTypes";

/** The operator's ways to deposit, in order, disabled ones too. */
export const usePayTypes = (): PayType[] => useConfig("pay_type");
