import { same } from "@/common/logic/isOn";
import type { AccountType } from "@/net/catalogue";
import type { Configuration } from "@/store/config/types";

type Renames = Configuration["account_type_config"];

/** Kinds of change under one tab. "全部" has none of its own: it limits nothing. */
export interface ChangeCategory {
  value: string;
  label: string;
  list: AccountType[];
}

const all = "全部";

/** The kinds with the operator's names. */
export const withOwnNames = (types: readonly AccountType[], { msg_config }: Renames) =>
  types.map((type) => {
    const own = msg_config.find(({ value }) => same(value, type.value));
    return own ? { ...type, msg: own.change_name } : type;
  });

/** The kinds that can occur on this site. */
export const typesOfSite = (
  types: readonly AccountType[],
  { hasGames, hasLive }: { hasGames: boolean; hasLive: boolean },
): AccountType[] =>
  types.filter(({ from }) => (from !== "dsf" || hasGames) && (from !== "zb" || hasLive));

export function categoriesOf(
  types: readonly AccountType[],
  { type_config }: Renames,
): ChangeCategory[] {
  const names = new Set([all, ...types.map(({ type }) => type)]);
  return [...names].map((value) => ({
    value,
    label: type_config.find(({ type }) => type === value)?.change_name || value,
    list: types.filter(({ type }) => type === value),
  }));
}

export const typeOf = (types: readonly AccountType[], value: unknown): AccountType | undefined =>
  types.find((type) => same(type.value, value));
