import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { instance, originalinstance, post, setAppDomain } from "./client";
import { currentLogin, startLogin } from "./login";
import { type ClientParts, connectClient } from "./parts";
import { getSign } from "./sign";

const phone = vi.hoisted(() => ({
  saved: new Map<string, unknown>(),
  foreground: true,
  storeHangs: false,
  events: [] as string[],
}));

vi.mock("@/platform/storage", () => ({
  storage: {
    load: async ({ key }: { key: string }) => {
      if (!phone.saved.has(key)) throw new Error("not found");
      return phone.saved.get(key);
    },
    save: async ({ key, data }: { key: string; data: unknown }) => {
      await new Promise((resolve) => phone.storeHangs || setTimeout(resolve, 5));
      phone.saved.set(key, data);
    },
  },
}));
vi.mock("@/platform/deviceInfo", () => ({
  isAndroid: true,
  readUserAgent: async () => "test phone",
  readUniqueId: async () => " 000 ",
  readInstanceId: async () => "instance-1",
}));
vi.mock("@/platform/appState", () => ({ isForeground: () => phone.foreground }));
vi.mock("@/common/overlay/RT", () => ({
  RT: { toast: (text: string) => phone.events.push(`toast ${text}`) },
}));
vi.mock("@/common/overlay/stack", () => ({
  dropMask: () => phone.events.push("dropMask"),
  ROVirivir: { hideAll: () => phone.events.push("hideAll") },
}));
vi.mock("@/common/logic/timing", async (load) => ({
  ...(await load<typeof import("@/common/logic/timing")>()),
  throttle: (_interval: number, run: () => void) => run,
}));

type Handler = (request: IncomingMessage, response: ServerResponse) => void;

let answer: Handler;
let origin = "";
const server = createServer((request, response) => answer(request, response));
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  origin = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const reply =
  (body: unknown, headers: Record<string, string> = {}): Handler =>
  (_request, response) => {
    response.writeHead(200, { "Content-Type": "application/json", ...headers });
    response.end(JSON.stringify(body));
  };

let token = "";
let ready = true;
let alerts = false;
let atLogin = false;
let restricted = false;
let atOutsidePage = false;
const event = (name: string) => () => void phone.events.push(name);
const parts: ClientParts = {
  getToken: () => token,
  setToken: (value) => {
    token = value;
  },
  clearAll: () => {
    phone.events.push("clearAll");
    startLogin();
    token = "";
  },
  closeChatPopup: event("closeChatPopup"),
  refreshIp: event("refreshIp"),
  ipText: () => "203.0.113.7",
  appIsReady: () => ready,
  isAtLogin: () => atLogin,
  isRestricted: () => restricted,
  isAtOutsidePage: () => atOutsidePage,
  alertsExpiredLogin: () => alerts,
  goPage: (route, params) =>
    phone.events.push(`goPage ${route}${params ? ` ${JSON.stringify(params)}` : ""}`),
  showLoginAlert: event("loginAlert"),
  showNetworkPopup: event("networkPopup"),
};

beforeEach(() => {
  connectClient(parts);
  setAppDomain(origin);
  phone.saved.clear();
  phone.events = [];
  phone.foreground = true;
  phone.storeHangs = false;
  token = "";
  ready = true;
  alerts = false;
  atLogin = false;
  restricted = false;
  atOutsidePage = false;
});

const cleared = ["clearAll", "dropMask", "closeChatPopup", "hideAll"];

test.each<[string, object, string[], object?]>([
  ["40002", { code: 40002, msg: "稍后" }, ["toast 稍后"]],
  ["40002 asking for no toast", { code: "40002", msg: "不弹提示框", requestId: "1234567" }, []],
  ["8403", { code: 8403 }, [...cleared, "goPage W403"]],
  ["8403 below its page", { code: 8403 }, ["clearAll"], { restricted: true }],
  ["8403 at customer service", { code: 8403 }, ["clearAll"], { atOutsidePage: true }],
  ["8911", { code: 8911 }, [...cleared, 'goPage Maintenance {"data":{}}']],
  ["8911 at customer service", { code: 8911 }, [], { atOutsidePage: true }],
  ["401", { code: "401" }, [...cleared, 'goPage Login {"goHome":true}']],
  [
    "401 for a member",
    { code: 401, msg: "已在别处登录" },
    [...cleared, 'goPage Login {"goHome":true}', "toast 已在别处登录"],
    { token: "mine" },
  ],
  [
    "401 with the alert",
    { code: 401 },
    [...cleared, "loginAlert"],
    { alerts: true, token: "mine" },
  ],
  ["401 while starting", { code: 401 }, cleared, { ready: false }],
  ["401 at the login", { code: 401 }, ["clearAll"], { alerts: true, atLogin: true }],
  ["401 left to the caller", { code: 401 }, [], { self: true }],
  ["codes of the callers", { code: "3333800", msg: "已封盘" }, []],
  ["any other code", { code: 500, msg: "余额不足" }, ["toast 余额不足", "refreshIp"]],
  ["any other code, quiet", { code: 500, msg: "余额不足" }, ["refreshIp"], { self: true }],
  ["no message", { code: 500, msg: "" }, ["toast 500", "refreshIp"]],
  ["no code", {}, ["toast 服务器开小差了 203.0.113.7", "refreshIp"]],
])("reacts to %s", async (_name, body, events, options = {}) => {
  const usual = { ready, alerts, atLogin, restricted, atOutsidePage, token, self: false };
  const given = { ...usual, ...options };
  ({ ready, alerts, atLogin, restricted, atOutsidePage, token } = given);
  answer = reply(body);
  const result = await post({}, "/corvil/api/v1/a/b", given.self);
  expect(phone.events).toEqual(events);
  if ("code" in body && body.code === 8403) expect(result).toBeUndefined();
  else expect(result).toMatchObject("code" in body ? { code: body.code } : {});
});

test("rejects with a text when the server refuses this address", async () => {
  answer = reply({ code: 10008, msg: "地区受限" });
  await expect(post({}, "/a", true)).rejects.toBe("访问受限[ipxz]\n地区受限");
  expect(phone.events).toEqual(["clearAll"]);

  // A member's login ends by it, perhaps in the middle of an order.
  token = "mine";
  answer = reply({ code: 10008, msg: "", requestId: 1234567 });
  await expect(post({}, "/a", true)).rejects.toContain("访问受限");
  expect(phone.events.slice(1)).toEqual(["clearAll", "toast 登录已过期，请重新登录"]);

  // So does a login that is refused, but nothing at a start, which says so itself.
  phone.events = [];
  answer = reply({ code: 10008, msg: "地区受限" });
  const logIn = () => post({}, "/corvil/api/v1/memberuser/login").catch(() => undefined);
  await logIn();
  ready = false;
  await logIn();
  expect(phone.events).toEqual(["clearAll", "toast 地区受限", "clearAll"]);
});

test.each([
  ["余额不足", "req-00a1b2c3", "余额不足 [a1b2c3]"],
  ["余额不足 [a1b2c3]", "req-00a1b2c3", "余额不足 [a1b2c3]"],
  ["余额不足", 42, "余额不足 [42]"],
  [undefined, "req-00a1b2c3", undefined],
  [{ text: "余额不足" }, 42, undefined],
  ["<!DOCTYPE html><html><body>502</body></html>", undefined, "服务器开小差了"],
])("tags the message %s with the request %s", async (msg, requestId, expected) => {
  answer = reply({ code: 500, msg, requestId });
  expect((await post({}, "/a", true))?.msg).toBe(expected);
});

test("signs every request and names the phone", async () => {
  let headers: IncomingMessage["headers"] = {};
  answer = (request, response) => {
    headers = request.headers;
    reply({ code: 12200 })(request, response);
  };
  phone.saved.set("TOKEN", "saved-token");
  await post({}, "/a");
  expect(headers).toMatchObject({
    "x-auth-token": "saved-token",
    "user-agent": "test phone",
    "user-deviceid": "instance-1",
    "x-auth-sign": getSign(String(headers["x-auth-uu"])),
  });
  expect(headers["x-request-id"]).not.toBe(headers["x-auth-uu"]);
  expect(token).toBe("saved-token");
});

test("keeps the token from every other origin, and everything else from outside ones", async () => {
  let headers: IncomingMessage["headers"] = {};
  answer = (request, response) => {
    headers = request.headers;
    reply({ code: 12200 })(request, response);
  };
  token = "secret";
  // The line's address is a mere beginning of the asked one: another host all the same.
  setAppDomain(origin.slice(0, -1));
  await instance(`${origin}/lookup?a=1`, { method: "GET", query: { b: "2&3" } });
  expect(headers).not.toHaveProperty("x-auth-token");
  expect(headers).not.toHaveProperty("x-auth-sign");
  expect(headers).not.toHaveProperty("user-deviceid");
  await originalinstance.get(`${origin}/heartbeat`);
  expect(headers).not.toHaveProperty("x-auth-token");
  expect(headers).toHaveProperty("x-auth-sign");
});

test("a renewed token is saved before the caller goes on", async () => {
  answer = reply({ code: "12200", data: 1 }, { "X-Auth-Token": "fresh" });
  expect(await post({}, "/a")).toMatchObject({ data: 1 });
  expect([token, phone.saved.get("TOKEN")]).toEqual(["fresh", "fresh"]);
});

test("a store that hangs withholds no answer", async () => {
  phone.storeHangs = true;
  answer = reply({ code: "12200", data: 1 }, { "X-Auth-Token": "fresh" });
  expect(await post({}, "/a")).toMatchObject({ data: 1 });
  expect(token).toBe("fresh");
});

/** Sends a request whose answer waits until `meanwhile` has run. */
const answeredAfter = async (path: string, handler: Handler, meanwhile: () => void) => {
  let arrived = () => {};
  const received = new Promise<void>((resolve) => {
    arrived = resolve;
  });
  let release = () => {};
  answer = (request, response) => {
    release = () => handler(request, response);
    arrived();
  };
  const result = post({}, path);
  await received;
  meanwhile();
  release();
  return result;
};

test("a late answer of an earlier login reaches its caller and changes nothing", async () => {
  const logout = () => {
    token = "";
    startLogin();
  };
  token = "old";
  const renewing = reply({ code: 12200, data: 7 }, { "x-auth-token": "renewed" });
  expect(await answeredAfter("/a", renewing, logout)).toMatchObject({ data: 7 });
  expect([token, phone.saved.get("TOKEN")]).toEqual(["", undefined]);

  expect(await answeredAfter("/a", reply({ code: 401 }), logout)).toMatchObject({ code: 401 });
  expect(phone.events).toEqual([]);
});

test("a login counts from its answer, even when the old login was cleared meanwhile", async () => {
  const before = currentLogin();
  const path = "/corvil/api/v1/memberuser/login";
  await answeredAfter(path, reply({ code: 12200 }, { "x-auth-token": "mine" }), parts.clearAll);
  expect(token).toBe("mine");
  expect(currentLogin()).toBe(before + 2);

  answer = reply({ code: 20101, msg: "密码错误" });
  await post({}, path);
  expect(currentLogin()).toBe(before + 2);
});

test("a lost connection opens the network popup, but only in front", async () => {
  answer = (request) => request.socket.destroy();
  const msg = "网络超时 [OFNITEG/]";
  const path = "/corvil/api/v1/memberuser/getInfo";
  await expect(instance(path, { method: "GET", query: { a: 1 } })).rejects.toEqual({
    code: "ERROR",
    msg,
    data: { code: "ERROR", msg },
  });
  expect(phone.events).toEqual(["refreshIp", "networkPopup"]);

  phone.events = [];
  phone.foreground = false;
  await expect(post({}, path)).rejects.toMatchObject({ code: "ERR_NETWORK" });
  expect(phone.events).toEqual([]);
});

test("a request ends at its time limit", async () => {
  answer = () => {};
  await expect(originalinstance.get(origin, { timeout: 30 })).rejects.toMatchObject({
    message: "timeout of 30ms exceeded",
    code: "ECONNABORTED",
  });
});
