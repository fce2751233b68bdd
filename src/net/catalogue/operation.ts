import { objectToKeyVal } from "@/common/logic/text";
import { HttpMethods } from "../client";
import { isSuccess } from "../reply";
import type { Answer, Params } from "../types";
import type { Page } from "./common";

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

/** Something else in place of a list counts as no list, and a hole in it as no row. */
const rowsOf = (list: unknown): unknown[] | undefined =>
  Array.isArray(list) ? list.filter((row) => row !== null && row !== undefined) : undefined;

/** A page whose rows can be listed. */
const pageOf = (data: unknown): object | undefined =>
  typeof data === "object" && data !== null && !Array.isArray(data)
    ? { ...data, list: rowsOf((data as Page<unknown>).list) }
    : undefined;

const operations = (method: "POST" | "GET", prefix: string) => {
  type Read = (data: unknown) => unknown;
  const call =
    (path: string, form: Form, read?: Read) =>
    async (params?: object): Promise<Answer<unknown>> => {
      const operation = { method, path: prefix + path, form };
      const answer = await send(operation, params as Params | undefined);
      return read && isSuccess(answer) ? { ...answer, data: read(answer.data) } : answer;
    };
  const one = <Data = unknown, P extends object = Params>(path: string, form: Form = "plain") =>
    call(path, form) as Call<Data, P>;
  /** Screens list what these two bring without looking at it, so it is what they expect. */
  const list = <Row, P extends object = Params>(path: string, form: Form = "plain") =>
    call(path, form, rowsOf) as Call<Row[], P>;
  const page = <Row, P extends object = Params>(path: string, form: Form = "plain") =>
    call(path, form, pageOf) as Call<Page<Row>, P>;
  return Object.assign(one, { list, page });
};

export const post = operations("POST", "/corvil/api/v1/");
export const get = operations("GET", "/corvil/api/v1/");
export const postChat = operations("POST", "/talmuk/api/v1/");
