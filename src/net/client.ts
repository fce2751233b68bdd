import { uuid } from "@/common/logic/text";
import { deviceIdentity } from "./deviceIdentity";
import { currentLogin } from "./login";
import { parts } from "./parts";
import { handleFailure, handleReply } from "./replyHandling";
import { getSign } from "./sign";
import { restoreToken } from "./token";
import { type HttpRequest, type HttpResponse, sendHttp } from "./transport";
import type { Answer, Params } from "./types";

export { type ClientParts, connectClient } from "./parts";

const instanceLimit = 30_000;
const originalinstanceLimit = 15_000;

let base = "";

/** The chosen server line, as its host list names it; empty until one is chosen. */
export const baseUrl = (): string => base;

export const setAppDomain = (address: string): void => {
  base = address;
};

const absolute = /^[a-z][a-z\d+.-]*:\/\//i;

const addressOf = (path: string): string =>
  absolute.test(path) || !base ? path : `${base.replace(/\/+$/, "")}/${path.replace(/^\/+/, "")}`;

const originOf = (address: string): string | undefined => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/** Only the chosen line itself may learn who asks: a longer host name that starts alike may not. */
const isOurs = (address: string): boolean =>
  originOf(address) !== undefined && originOf(address) === originOf(base);

const signedHeaders = async (): Promise<Record<string, string>> => {
  const { userAgent, uniqueId } = await deviceIdentity();
  const identifier = uuid();
  return {
    "User-Agent": userAgent,
    "User-DeviceId": uniqueId,
    "x-auth-uu": identifier,
    "x-auth-sign": getSign(identifier),
    "X-Request-Id": uuid(),
  };
};

export interface PlatformRequest {
  method: "GET" | "POST";
  query?: Params;
  body?: unknown;
  /** The caller shows the outcome itself and handles an expired login. */
  self?: boolean;
}

const withQuery = (address: string, params: Params): string => {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join("&");
  if (!query) return address;
  return address + (address.includes("?") ? "&" : "?") + query;
};

/** The platform client: adds who asks, and acts on the code of every reply. */
export const instance = async <T = unknown>(
  path: string,
  { method, query = {}, body, self = false }: PlatformRequest,
): Promise<Answer<T>> => {
  const address = addressOf(path);
  const ours = isOurs(address);
  const headers = ours ? await signedHeaders() : {};
  const hasToken = ours && (await restoreToken());
  // Read together, so that a request never carries the token of another login than it notes.
  const login = currentLogin();
  if (hasToken) headers["x-auth-token"] = parts().getToken();

  let response: HttpResponse;
  try {
    response = await sendHttp(withQuery(address, query), {
      method,
      body,
      headers,
      timeout: instanceLimit,
      credentials: ours ? "include" : "omit",
    });
  } catch (error) {
    throw handleFailure(error, path);
  }
  return handleReply<T>(response, { path, self, login });
};

export const post = <T = unknown>(
  params: Params | readonly unknown[],
  path: string,
  self = false,
): Promise<Answer<T>> => instance<T>(path, { method: "POST", body: params, self });

export const get = <T = unknown>(params: Params, path: string, self = false): Promise<Answer<T>> =>
  instance<T>(path, { method: "GET", query: params, self });

export const HttpMethods = {
  POST: (params: Params | readonly unknown[] = {}, path: string, self = false) =>
    post(params, path, self),
  GET: (params: Params = {}, path: string, self = false) => get(params, path, self),
};

type PlainOptions = Omit<HttpRequest, "method" | "body">;

const plain = async <T>(url: string, request: HttpRequest): Promise<HttpResponse<T>> =>
  sendHttp<T>(url, {
    timeout: originalinstanceLimit,
    credentials: "include",
    ...request,
    headers: { ...(await signedHeaders()), ...request.headers },
  });

/**
 * The plain client, for hosts of the platform that are not the chosen line: no token, every answer
 * and every failure handed back untouched.
 */
export const originalinstance = {
  get: <T = unknown>(url: string, options: PlainOptions = {}) => plain<T>(url, options),
  post: <T = unknown>(url: string, body?: unknown, options: PlainOptions = {}) =>
    plain<T>(url, { ...options, method: "POST", body }),
};

/** For services that are not the platform's: they learn neither who asks nor from which phone. */
export const getOutside = <T = unknown>(url: string, options: PlainOptions = {}) =>
  sendHttp<T>(url, { timeout: originalinstanceLimit, credentials: "omit", ...options });
