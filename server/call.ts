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

export const text = (value: unknown): string =>
  value === undefined || value === null ? "" : String(value);

export const count = (value: unknown, fallback: number): number => {
  const number = Number(value);
  return Number.isInteger(number) && number > 0 ? number : fallback;
};

/** One page of a list, in the form of every paged reply. */
export function page<T>(all: T[], params: Fields, defaultLimit = 20) {
  const limit = count(params.limit, defaultLimit);
  const currPage = count(params.page, 1);
  return {
    list: all.slice((currPage - 1) * limit, currPage * limit),
    currPage,
    pageSize: limit,
    totalCount: all.length,
    totalPage: Math.ceil(all.length / limit),
  };
}
