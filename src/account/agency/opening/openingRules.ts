import { isOn, same } from "@/common/logic/isOn";
import type { RegisterColumn } from "@/net/catalogue";
import type { ServiceConfig } from "@/store/config/types";
import { accountRule, type Rule } from "../../rules/accountRules";

/** As the platform numbers them. */
export const memberTypes = { member: 1, agent: 2 } as const;
export type OpenedType = (typeof memberTypes)[keyof typeof memberTypes];

/** At once, under a name that the agent chooses, or by a link through which others register. */
export type OpeningWay = "account" | "link";

/**
 * The kinds of account that an agent may open; none without the operator's leave. Where the operator
 * says nothing, agents.
 */
export function openableTypes({
  porxy_create_user_member_type: setting,
}: ServiceConfig): OpenedType[] {
  if (setting == null) return [memberTypes.agent];
  const allowed = String(setting).split(",");
  return [memberTypes.agent, memberTypes.member].filter((type) =>
    allowed.some((one) => same(one, type)),
  );
}

/** The number 0 doesn't count: platforms send it where the parameter has never been set. */
export const offersLinks = ({ is_account_as_promote_code }: ServiceConfig): boolean =>
  is_account_as_promote_code === "0";

export const openingWays = (parameters: ServiceConfig): OpeningWay[] => [
  ...(isOn(parameters.is_open_porxy_create_user) ? (["account"] as const) : []),
  ...(offersLinks(parameters) ? (["link"] as const) : []),
];

/** What was chosen, for as long as it is on offer. */
export const stillOffered = <Choice>(
  chosen: Choice | undefined,
  offered: readonly Choice[],
): Choice | undefined => (chosen !== undefined && offered.includes(chosen) ? chosen : offered[0]);

/** The form asks for the name itself; the platform sees to the password, and no captcha is due. */
const notAsked = [
  "memberAccount",
  "loginPassword",
  "password",
  "rePassword",
  "promoteCode",
  "verifyCode",
];

export interface OpeningFields {
  /** Of the name of the new account. */
  rule: Rule;
  /** What the operator asks besides. */
  columns: readonly RegisterColumn[];
}

export function openingFields(
  sent: readonly RegisterColumn[],
  parameters: ServiceConfig,
): OpeningFields {
  const account = sent.find(({ attributeValue }) => attributeValue === "memberAccount");
  return {
    rule: accountRule(account?.ruleType, isOn(parameters.is_forbid_sym_account_reg)),
    columns: sent.filter(({ attributeValue }) => !notAsked.includes(attributeValue)),
  };
}

/** The first thing wrong with what was typed. */
export function openingProblem(
  memberAccount: string,
  typed: Partial<Record<string, string>>,
  { rule, columns }: OpeningFields,
): string | undefined {
  if (!rule.pattern.test(memberAccount)) return `${rule.message}用户名`;
  const missing = columns.find(
    ({ attributeValue, isMust }) => isOn(isMust) && !typed[attributeValue]?.trim(),
  );
  return missing && `${missing.message || `请输入${missing.attributeName}`} `;
}
