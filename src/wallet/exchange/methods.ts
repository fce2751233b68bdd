import { same } from "@/common/logic/isOn";
import type { Num } from "@/net/catalogue";
import { defaultConfiguration } from "@/store/config/defaults";

/** The ways in which a seller can be paid, in the order in which they are shown. */
export const pendSupportRechargeType =
  defaultConfiguration.pend_recharge_config.supportPayType ?? [];

export type ReceivingMethod = (typeof pendSupportRechargeType)[number];

export const methodOf = (code: unknown): ReceivingMethod | undefined =>
  pendSupportRechargeType.find((method) => same(method.code, code));

/** The methods of these codes, each once. Codes that nobody knows are left out. */
export const methodsOf = (codes: readonly unknown[]): ReceivingMethod[] => [
  ...new Set(codes.flatMap((code) => methodOf(code) ?? [])),
];

/** Codes as orders and settings carry them: joined by ",". */
export const splitCodes = (codes: Num | undefined): string[] =>
  String(codes ?? "")
    .split(",")
    .filter((code) => code.trim() !== "");

export const methodIcon = (cdn: string, { icon }: ReceivingMethod): string =>
  `${cdn}/pay_icon/${icon}`;
