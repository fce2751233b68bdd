import type { Member } from "./world/members";
import type { World } from "./world/world";

export type Fields = Record<string, unknown>;

/** What an operation is given. */
export interface Call {
  world: World;
  /** The fields of the request: its query, overlaid with its JSON body. */
  params: Fields;
  /** The body as it came, for the few operations that are sent a list. */
  body: unknown;
  /** Address that the request came to, such as http://localhost:8787. */
  origin: string;
  /** Who is logged in. Reading it refuses the request with code 401 when nobody is. */
  readonly member: Member;
  /** Who is logged in, if anybody: for operations that guests may use too. */
  readonly visitor: Member | undefined;
  /** Ends the reply with a fresh token for this member. */
  logIn(member: Member): void;
  logOut(): void;
}

/** An operation returns the `data` of its success reply, or throws a `Refusal`. */
export type Handler = (call: Call) => unknown;
export type Operations = Record<string, Handler>;

export const SUCCESS = 12200;

/** A reply with a code of its own: thrown, it ends the operation. */
export class Refusal extends Error {
  constructor(
    readonly code: number | string,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** What trial accounts are refused: their money isn't real, so it stays where it is. */
export const forMembers =
  <Data>(answer: (call: Call) => Data) =>
  (call: Call) => {
    if (call.member.memberType === 3) throw new Refusal(40415, "试玩账号无此权限");
    return answer(call);
  };

export const text = (value: unknown): string =>
  value === undefined || value === null ? "" : String(value);

export const count = (value: unknown, fallback: number): number => {
  const number = Number(value);
  return Number.isInteger(number) && number > 0 ? number : fallback;
};

/** The part of a long list that one page of the request asks for, in the form of every paged reply. */
export function pageOf<T>(totalCount: number, params: Fields, itemAt: (index: number) => T) {
  const pageSize = count(params.limit, 20);
  const currPage = count(params.page, 1);
  const first = (currPage - 1) * pageSize;
  const length = Math.max(0, Math.min(pageSize, totalCount - first));
  return {
    list: Array.from({ length }, (_, index) => itemAt(first + index)),
    currPage,
    pageSize,
    totalCount,
    totalPage: Math.ceil(totalCount / pageSize),
  };
}

export const page = <T>(all: T[], params: Fields) =>
  pageOf(all.length, params, (index) => all[index] as T);
