/** What the platform answers. `code` comes as number or as text. */
export interface Reply<T = unknown> {
  code: number | string;
  msg?: string;
  data?: T;
  requestId?: string | number;
}

/** A reply that `isSuccess` has accepted. */
export interface SuccessReply<T> extends Reply<T> {
  code: 12200 | "12200";
}

/** What a request fulfils with: nothing at all when the server restricts access to this client. */
export type Answer<T = unknown> = Reply<T> | undefined;

/** Request parameters whose keys nothing more is known of. */
export type Params = Record<string, unknown>;

/** What a request rejects with when the platform could not be reached. */
export interface NetworkFailure {
  code: "ERROR";
  msg: string;
  data: { code: "ERROR"; msg: string };
}
