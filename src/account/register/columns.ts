import { isOn, same } from "@/common/logic/isOn";
import type { RegisterColumn } from "@/net/catalogue";

/** Drawn by every register screen itself; their records only bring hints and rule types. */
const fixedFields = ["memberAccount", "loginPassword", "password", "rePassword"];

export interface PromoteCodeConfig {
  defPromoteCode?: unknown;
  isReadonly?: unknown;
  isAllowUpdate?: unknown;
  [field: string]: unknown;
}

export interface RegisterColumns {
  /** The further fields of the form, in their order. */
  shown: RegisterColumn[];
  /** Every column by the field that it describes. */
  byField: Partial<Record<string, RegisterColumn>>;
  /** The operator's own promote code; it is sent whether or not its field is shown. */
  promoteCode?: string;
}

export const noColumns: RegisterColumns = { shown: [], byField: {} };

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

/** 0 read-only, 1 editable, 2 not shown. */
function promoteCodeAccess(config: PromoteCodeConfig, hasCode: boolean): number {
  if (!hasCode) return 1;
  const wanted = [config.isReadonly, config.isAllowUpdate].find(isGiven);
  return [0, 2].find((access) => same(access, wanted)) ?? 1;
}

/** `takesPromoteCode`: no agent owns the address that the app came by, so members may name theirs. */
export function registerColumns(
  sent: RegisterColumn[],
  takesPromoteCode: boolean,
  config: PromoteCodeConfig = {},
): RegisterColumns {
  const byField: RegisterColumns["byField"] = {};
  for (const column of sent) {
    byField[column.attributeValue] = column;
    if (column.attributeValue === "loginPassword") byField.password = column;
  }

  const code = String(config.defPromoteCode ?? "").trim();
  const access = promoteCodeAccess(config, code !== "");
  const shown = sent
    .filter(({ attributeValue }) => !fixedFields.includes(attributeValue))
    .filter(({ attributeValue }) => attributeValue !== "promoteCode" || takesPromoteCode)
    .map((column) =>
      column.attributeValue === "promoteCode"
        ? { ...column, ...config, isAllowUpdate: access }
        : column,
    )
    .filter(({ attributeValue }) => attributeValue !== "promoteCode" || access !== 2)
    .sort((a, b) => Number(a.sortNum ?? 0) - Number(b.sortNum ?? 0));

  const sendsCode = code !== "" && takesPromoteCode && byField.promoteCode !== undefined;
  return { shown, byField, ...(sendsCode && { promoteCode: code }) };
}

/** The row that asks for the code of the picture captcha. */
export const isCodeColumn = ({ attributeValue }: RegisterColumn) => attributeValue === "verifyCode";

export const isRequired = ({ isMust, isShow }: RegisterColumn) => isOn(isMust) && isOn(isShow);
