/*
 * Lists the sexes with their codes and finds the name for a stored code, or "" when none matches.
 */
import { same } from "@/common/logic/isOn";

/** As the platform keeps them. */
export const sexes = [
  { code: "2", name: "男" },
  { code: "1", name: "女" },
  { code: "3", name: "保密" },
] as const;

export const sexName = (sex: unknown): string =>
  sexes.find(({ code }) => same(code, sex))?.name ?? "";
