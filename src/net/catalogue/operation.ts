import { objectToKeyVal } from "@/common/logic/text";
import { HttpMethods } from "../client";
import type { Answer, Params } from "../types";

/**
 * How an operation's parameters travel:
 * - plain: as JSON body (POST) or as query (GET)
 * - quiet: as plain; the caller shows the outcome and handles an expired login itself
 * - queryEcho: in the query and in the body
 * - queryOnly: in the query; the body is empty
 * - named: one of them in the query as well, the rest as plain
 * - pathId: one value behind the path, nothing else
 * - timed: as plain, with the current time, so that no cache answers
 */
export type Form =
  | "plain"
  | "quiet"
  | "queryEcho"
  | "queryOnly"
  | "timed"
  | { named: string }
  | { pathId: readonly string[] };

export interface Operation {
  method: "POST" | "GET";
  path: string;
  form: Form;
}

/** An operation may be called without parameters when none of them is required. */
type Call<Data, P> =
  Record<never, never> extends P
    ? (params?: P) => Promise<Answer<Data>>
    : (params: P) => Promise<Answer<Data>>;

/** As in a JSON body, entries without a value are left out. */
const queryText = (params: Params): string =>
  objectToKeyVal(
    Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined)),
  );

/** Sends one operation. The only place that knows the request forms. */
export const send = (
  { method, path, form }: Operation,
  params: Params = {},
): Promise<Answer<unknown>> => {
  const request = HttpMethods[method];
  if (form === "plain") return request(params, path);
  if (form === "quiet") return request(params, path, true);
  if (form === "queryEcho") return request(params, `${path}?${queryText(params)}`);
  if (form === "queryOnly") return request({}, `${path}?${queryText(params)}`);
  if (form === "timed") return request({ ...params, t: Date.now() }, path);
  if ("named" in form) {
    const value = encodeURIComponent(String(params[form.named] ?? ""));
    return request(params, `${path}?${form.named}=${value}`);
  }
  const id = form.pathId.map((key) => params[key]).find((value) => value !== undefined);
  return request({}, `${path}${encodeURIComponent(String(id ?? ""))}`);
};

const operation =
  (method: "POST" | "GET", prefix: string) =>
  <Data = unknown, P extends object = Params>(path: string, form: Form = "plain") =>
    ((params?: P) =>
      send({ method, path: prefix + path, form }, params as Params | undefined)) as Call<Data, P>;

export const post = operation("POST", "/corvil/api/v1/");
export const get = operation("GET", "/corvil/api/v1/");
export const postChat = operation("POST", "/talmuk/api/v1/");
