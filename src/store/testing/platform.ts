/*
 * Runs the real network client and store against a scripted platform. A test sets replies by path,
 * the stubbed `fetch` notes each request in `sent` and looks its reply up, and navigation ends up
 * in `opened` instead of on a screen. `startPlatform` has to come before the replies are set, as
 * it forgets earlier ones. It leaves the store's state alone, so a test that needs a guest clears
 * that itself.
 */
import { vi } from "vitest";
import { connectClient, setAppDomain } from "@/net/client";
import { getIp } from "../app/operations";
import { setImPopShow } from "../app/state";
import { connectStore } from "../connect";
import { dispatch, store } from "../index";
import { clearAll } from "../user/operations";
import { setToken } from "../user/state";

interface Sent {
  path: string;
  token: string | null;
  body: Record<string, unknown>;
}

interface Reply {
  code: number | string;
  data?: unknown;
  msg?: string;
  /** Sent as the renewed token. */
  token?: string;
}

type Handler = (sent: Sent) => Reply | Promise<Reply>;

/** Where the app was led, in order. */
export const opened: string[] = [];
export const sent: Sent[] = [];
const handlers = new Map<string, Handler>();

export const sentTo = (path: string): Sent[] => sent.filter((request) => request.path === path);

/** How the platform answers an operation, named as in `memberuser/login`. */
export const answer = (path: string, handler: Handler | Reply): void => {
  handlers.set(path, typeof handler === "function" ? handler : () => handler);
};

export const ok = (data?: unknown): Reply => ({ code: "12200", data });

/** An answer that the test gives when it is time. */
export const later = (path: string): ((reply: Reply) => void) => {
  // The promise runs its function at once, so `give` is the real resolver by the time it is
  // returned.
  let give: (reply: Reply) => void = () => undefined;
  const reply = new Promise<Reply>((resolve) => {
    give = resolve;
  });
  answer(path, () => reply);
  return give;
};

/** The real client over a platform that answers from `answer`; the rest it does not know. */
export const startPlatform = (): void => {
  handlers.clear();
  sent.length = 0;
  opened.length = 0;
  setAppDomain("https://line.test");
  vi.stubGlobal("fetch", async (address: string | URL, init: RequestInit = {}) => {
    const url = new URL(String(address));
    // Drops the service prefix, so `/corvil/api/v1/bet` is looked up as `bet`.
    const path = url.pathname.replace(/^\/(corvil|talmuk)\/api\/v1\//, "");
    const request = {
      path,
      token: new Headers(init.headers).get("x-auth-token"),
      body: typeof init.body === "string" ? JSON.parse(init.body) : {},
    };
    // Noted before a handler is looked for, so requests that nobody answers count too.
    sent.push(request);
    const handler = handlers.get(path);
    // A TypeError is what `fetch` itself rejects with when the network fails, so an unscripted
    // path behaves like being offline.
    if (!handler) throw new TypeError(`no route to ${path}`);
    // The renewed token travels in a header and is kept out of the body.
    const { token, ...reply } = await handler(request);
    return new Response(JSON.stringify(reply), {
      headers: token ? { "X-Auth-Token": token } : {},
    });
  });

  connectClient({
    getToken: () => store.getState().User.token,
    setToken: (token) => dispatch(setToken(token)),
    clearAll: () => dispatch(clearAll()),
    closeChatPopup: () => dispatch(setImPopShow(false)),
    refreshIp: () => {
      dispatch(getIp()).catch(() => undefined);
    },
    ipText: () => store.getState().App.ip,
    appIsReady: () => store.getState().App.appIsReady,
    isAtLogin: () => false,
    isRestricted: () => false,
    isAtOutsidePage: () => false,
    alertsExpiredLogin: () => false,
    goPage: (route) => {
      opened.push(route);
    },
    showLoginAlert: () => opened.push("login alert"),
    showNetworkPopup: () => opened.push("network popup"),
  });
  connectStore({
    openHome: () => opened.push("Home"),
    replaceWelcomeByHome: () => opened.push("Welcome → Home"),
    showMessagePopup: () => 0,
  });
};
