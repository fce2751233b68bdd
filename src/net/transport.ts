import { failureText } from "@/common/logic/failureText";

export interface HttpRequest {
  method?: "GET" | "POST";
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  /** Milliseconds; 0 or nothing means no limit. */
  timeout?: number;
  signal?: AbortSignal;
  /** `json` reads a JSON body and leaves any other as text; `none` leaves it unread. */
  read?: "json" | "text" | "none";
  credentials?: RequestCredentials;
}

export interface HttpResponse<T = unknown> {
  status: number;
  headers: Headers;
  data: T;
}

/** No answer, a time-out, or an HTTP status outside 200 to 299. */
export class HttpError extends Error {
  readonly code?: string;
  readonly response?: HttpResponse;

  constructor(message: string, about: { code?: string; response?: HttpResponse; cause?: unknown }) {
    super(message, { cause: about.cause });
    this.name = "HttpError";
    this.code = about.code;
    this.response = about.response;
  }

  get status(): number | undefined {
    return this.response?.status;
  }
}

const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const readBody = async (response: Response, read: HttpRequest["read"]): Promise<unknown> => {
  if (read === "none") return undefined;
  const text = await response.text();
  return read === "text" ? text : readJson(text);
};

const exchange = async (
  url: string,
  request: HttpRequest,
  signal: AbortSignal | undefined,
): Promise<HttpResponse> => {
  const { method = "GET", headers = {}, body, read, credentials } = request;
  let response: Response;
  let data: unknown;
  try {
    response = await fetch(url, {
      method,
      credentials,
      signal,
      headers: body === undefined ? headers : { "Content-Type": "application/json", ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    data = await readBody(response, read);
  } catch (cause) {
    throw new HttpError(failureText(cause), { code: "ERR_NETWORK", cause });
  }
  const answer = { status: response.status, headers: response.headers, data };
  if (response.ok) return answer;
  throw new HttpError(`Request failed with status code ${response.status}`, {
    code: response.status < 500 ? "ERR_BAD_REQUEST" : "ERR_BAD_RESPONSE",
    response: answer,
  });
};

/**
 * One request. The limit is kept by a timer of our own: the phone's transport has been seen to
 * outlast its own, and aborting alone does not end the wait when the transport ignores it.
 */
export const sendHttp = async <T = unknown>(
  url: string,
  request: HttpRequest = {},
): Promise<HttpResponse<T>> => {
  const { timeout, signal } = request;
  if (!timeout) return (await exchange(url, request, signal)) as HttpResponse<T>;

  const abort = new AbortController();
  const passOn = () => abort.abort(signal?.reason);
  if (signal?.aborted) passOn();
  signal?.addEventListener("abort", passOn);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      const message = `timeout of ${timeout}ms exceeded`;
      reject(new HttpError(message, { code: "ECONNABORTED" }));
      abort.abort(message);
    }, timeout);
  });
  try {
    return (await Promise.race([exchange(url, request, abort.signal), limit])) as HttpResponse<T>;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener("abort", passOn);
  }
};
