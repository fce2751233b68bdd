import { anything, record, list as rows, type Shape } from "@/common/logic/shape";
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

// biome-ignore lint/suspicious/noExplicitAny: the caller names the type of a row without a shape
const anyRow: Shape<any> = anything;

const operations = (method: "POST" | "GET", prefix: string) => {
  type Read = (data: unknown) => unknown;
  const call =
    (path: string, form: Form, read?: Read) =>
    async (params?: object): Promise<Answer<unknown>> => {
      const operation = { method, path: prefix + path, form };
      const answer = await send(operation, params as Params | undefined);
      return read && isSuccess(answer) ? { ...answer, data: read(answer.data) } : answer;
    };
  const one = <Data = unknown, P extends object = Params>(
    path: string,
    form: Form = "plain",
    shape?: Shape<Data, unknown>,
  ) => call(path, form, shape?.fit) as Call<Data, P>;
  /**
   * Screens list what these two bring without looking at it, so it is what they expect. A row whose
   * fields they rely on has a shape.
   */
  const list = <Row, P extends object = Params>(
    path: string,
    form: Form = "plain",
    row: Shape<Row, unknown> = anyRow,
  ) => call(path, form, rows(row).fit) as Call<Row[], P>;
  const page = <Row, P extends object = Params>(
    path: string,
    form: Form = "plain",
    row: Shape<Row, unknown> = anyRow,
  ) => call(path, form, record({ list: rows(row) }).fit) as Call<Page<Row>, P>;
  return Object.assign(one, { list, page });
};

export const post = operations("POST", "/corvil/api/v1/");
export const get = operations("GET", "/corvil/api/v1/");
export const postChat = operations("POST", "/talmuk/api/v1/");
