import {
  type Fields,
  list as listOf,
  readTelling,
  type Shape,
  wholeList,
} from "@/common/logic/shape";
import { objectToKeyVal } from "@/common/logic/text";
import { HttpMethods } from "../client";
import { isSuccess } from "../reply";
import type { Answer, Params } from "../types";
import { noteWrongAnswer } from "../wrongAnswers";
import { ownPageOf, pageOf } from "./pages";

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

/** What an answer counts as that may not go unread. Whoever needs it says so: the client has not. */
export const unreadable = { code: "UNREADABLE", msg: "数据读取失败，请重试" };

type Nothing = Record<never, never>;

const operations =
  (method: "POST" | "GET", prefix: string) =>
  /**
   * An operation by its path, with the type of its parameters. What the app reads of its answer is
   * said behind it; of one that says nothing, only the outcome can be read:
   *
   *     post<Query>("lottery/list").list(lottery)
   */
  <P extends object = Params>(path: string, form: Form = "plain") => {
    const ask = (params?: object) =>
      send({ method, path: prefix + path, form }, params as Params | undefined);
    const reading = <Fit, Absent>(shape: Shape<Fit, Absent>, isNeeded = false) =>
      (async (params?: object) => {
        const answer = await ask(params);
        if (!isSuccess(answer)) return answer;
        const data = readTelling(shape, answer.data ?? null, (reason, extent) =>
          noteWrongAnswer(prefix + path, reason, extent),
        );
        return { ...answer, data, ...(isNeeded && data === undefined && unreadable) };
      }) as Call<Exclude<Fit | Absent, undefined>, P>;

    return Object.assign(ask as Call<unknown, P>, {
      /** What doesn't fit is absent, and the outcome stays: a booked order is booked. */
      gives: reading,
      /** The entries that fit. What is no list is an empty one. */
      list: <Row>(row: Shape<Row, unknown>) => reading(listOf(row).or([])),
      /** One page of such a list, and the fields that come beside it. */
      page: <Row, More extends Fields = Nothing>(row: Shape<Row, unknown>, more?: More) =>
        reading(pageOf(row, more)),
      /**
       * The member's own bets, orders and money records. Members look there before they send again,
       * so none may be missing: the answer is no success when one can't be read. No field of theirs
       * is `needed`.
       */
      ownList: <Row>(row: Shape<Row, Row>) => reading(wholeList(row), true),
      ownPage: <Row, More extends Fields = Nothing>(row: Shape<Row, Row>, more?: More) =>
        reading(ownPageOf(row, more), true),
      /** One record of the member's own, or a right: what can't be read must not look like none. */
      needs: <Fit>(shape: Shape<Fit, unknown>) => reading(shape.optional, true),
    });
  };

export const post = operations("POST", "/corvil/api/v1/");
export const get = operations("GET", "/corvil/api/v1/");
export const postChat = operations("POST", "/talmuk/api/v1/");
