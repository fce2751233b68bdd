/** Why one of a home page's loads failed. */
export interface LoadFailure {
  code: string;
  msg: string;
}

export interface TaskFailure extends LoadFailure {
  apiKey: string;
  /** What the member can tell the customer service. */
  apiSuffix: string;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/** A refused answer, a failed request, a text or nothing at all, as one kind of record. */
export function loadFailure(reason: unknown): LoadFailure {
  if (isRecord(reason)) {
    const { code, msg, message } = reason;
    return {
      code: code === undefined || code === null || code === "" ? "-" : String(code),
      msg: String(msg || message || "请求失败"),
    };
  }
  return typeof reason === "string" && reason
    ? { code: "-", msg: reason }
    : { code: "-", msg: "网络异常" };
}

export const getApiNameSuffix = (key = ""): string => key.slice(-6);

export const taskFailure = (apiKey: string, reason: unknown): TaskFailure =>
  isRecord(reason) && "apiKey" in reason
    ? (reason as unknown as TaskFailure)
    : { apiKey, apiSuffix: getApiNameSuffix(apiKey), ...loadFailure(reason) };

/** All failures of a load, for the second line of a failure view. */
export const formatIndexInitErrorTips = (failures: readonly TaskFailure[] | undefined): string =>
  (failures ?? []).map(({ apiSuffix, code, msg }) => `${apiSuffix}:${code}\n${msg}`).join("\n\n");

/** One failure in a line. */
export function getIndexInitErrorMessage(reason: unknown): string {
  if (typeof reason === "string") return reason;
  if (!isRecord(reason)) return "加载失败";
  const text = String(reason.msg || reason.message || "加载失败");
  return reason.code ? `code:${reason.code} ${text}` : text;
}
