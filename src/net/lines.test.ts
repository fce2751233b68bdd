import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { settings } from "@/platform/settings";
import { type PracticeServer, startServer } from "../../server/index";
import { ApigetLotteryList, ApigetUserBalance, ApiLogin } from "./catalogue";
import { setAppDomain } from "./client";
import { Decrypt, Encrypt } from "./hostCipher";
import { fetchHostList, GetWebCdn } from "./hostLists";
import { getImSelection, getLineType, type ImLineProgress } from "./imLines";
import { avoidLine, diagnoseLines, initGetCdn, startSucceeded } from "./lineSelection";
import { connectClient } from "./parts";
import { askUpdateServers, findUpdateServers } from "./updateServers";

vi.mock("@/platform/settings", async (original) => {
  const { settings } = await original<typeof import("@/platform/settings")>();
  return { settings: { ...settings } };
});
vi.mock("@/platform/storage", () => ({
  storage: { load: () => Promise.reject(new Error("not found")), save: async () => {} },
}));
vi.mock("@/platform/deviceInfo", () => ({
  isAndroid: false,
  readUserAgent: async () => "test phone",
  readUniqueId: async () => "phone-1",
}));
vi.mock("@/platform/appState", () => ({ isForeground: () => true }));
vi.mock("@/common/overlay/RT", () => ({ RT: { toast: () => {} } }));
vi.mock("@/common/overlay/stack", () => ({ ROVirivir: { hideAll: () => {} } }));

const build = settings as { cdnOrigins: string[]; updateServers: string[] };
const dead = "http://localhost:1";
let first: PracticeServer;
let second: PracticeServer;
beforeAll(async () => {
  [first, second] = await Promise.all([startServer({ port: 0 }), startServer({ port: 0 })]);
});
afterAll(() => Promise.all([first.close(), second.close()]));
beforeEach(() => {
  first.world.hosts.clear();
  second.world.hosts.clear();
  first.world.paths.clear();
  build.cdnOrigins = [dead, first.origin];
});

const list = (file: string) => fetchHostList(`${settings.siteCode}-${file}.txt`);

test("a host list is read in either case of digits and refused under another key", () => {
  const text = JSON.stringify({ domains: "线路" });
  const file = Encrypt(text);
  expect(file).toMatch(/^[0-9A-F]+$/);
  expect(Decrypt(file.toLowerCase())).toBe(text);
  expect(() => Decrypt(file, "another-key-0016")).toThrow();
});

test.each<[string, Record<string, unknown>]>([
  ["a text", { domains: "https://a.example, https://b.example" }],
  ["a list of texts", { domains: ["https://a.example", "https://b.example"] }],
  [
    "a list of records",
    { domains: [{ domain: "https://a.example" }, { domain: "https://b.example" }] },
  ],
])("addresses stand in %s", async (_name, record) => {
  first.world.hosts.set("app", record);
  expect(await list("app")).toEqual(["https://a.example", "https://b.example"]);
});

test("an empty list counts only when no origin sends a full one", async () => {
  first.world.hosts.set("app", {});
  expect(await list("app")).toEqual([]);
  build.cdnOrigins = [first.origin, second.origin];
  second.world.paths.set(`jump/dc/${settings.siteCode}-app.txt`, { delay: 50 });
  expect(await list("app")).toEqual([second.origin]);
});

test("the first line that serves this phone is chosen, and the platform answers there", async () => {
  const slow = await first.world.openLine({ delay: 200 });
  const broken = await first.world.openLine({ code: 8911 });
  first.world.hosts.set("app", [dead, broken, slow, `${first.origin}/`]);
  const line = await initGetCdn();
  expect(line).toBe(`${first.origin}/`);

  let token = "";
  setAppDomain(line);
  connectClient({
    getToken: () => token,
    setToken: (value) => {
      token = value;
    },
  } as Parameters<typeof connectClient>[0]);
  await ApiLogin({ memberAccount: "demo88", password: "demo1234" });
  expect(token).not.toBe("");
  expect(await ApigetUserBalance()).toMatchObject({ code: 12200 });
});

test("lines on which a start has failed are taken only where no other serves", async () => {
  const slow = await first.world.openLine({ delay: 100 });
  const slower = await first.world.openLine({ delay: 200 });
  first.world.hosts.set("app", [dead, first.origin, slow, slower]);
  const taken = [];
  for (let start = 0; start < 5; start += 1) {
    const line = await initGetCdn();
    taken.push(line);
    avoidLine(line);
  }
  expect(taken).toEqual([first.origin, slow, slower, first.origin, slow]);
  startSucceeded();
  avoidLine(slow);
  expect(await initGetCdn()).toBe(first.origin);
  startSucceeded();
});

test("choosing a line fails with the words for what went wrong", async () => {
  first.world.hosts.set("app", [dead]);
  await expect(initGetCdn()).rejects.toEqual({ msg: "未找到可用的域名节点[abt2]" });
  first.world.hosts.set("app", []);
  await expect(initGetCdn()).rejects.toEqual({ msg: "无可用的域名节点[abt]" });
  first.world.hosts.set("app", "not a host list");
  await expect(initGetCdn()).rejects.toEqual({ msg: "未找到可用的配置[cbt]" });
  build.cdnOrigins = [];
  await expect(initGetCdn()).rejects.toEqual({ msg: "无可用的配置[cbt]" });
});

test("a refusal ends the choice of a line, but a chat line that refuses is passed over", async () => {
  const refusing = await first.world.openLine({ code: "10008", msg: "地区受限" });
  const slow = await first.world.openLine({ delay: 100 });
  first.world.hosts.set("app", [slow, refusing]);
  await expect(initGetCdn()).rejects.toEqual({ msg: "访问受限[ipxz]\n地区受限" });
  expect((await diagnoseLines()).map(({ status }) => status)).toEqual(["fulfilled", "fulfilled"]);

  first.world.hosts.set("im-apionly", [refusing, slow]);
  const line = await getImSelection();
  expect(line).toMatchObject({ domain: slow, domainIndex: 1, lineType: "im-apionly" });
  expect([getLineType(slow), getLineType(refusing)]).toEqual(["im-apionly", ""]);
});

test("the chat room falls back to its full kind, and reports both ways", async () => {
  build.cdnOrigins = [first.origin, second.origin];
  first.world.hosts.set("im-apionly", null);
  second.world.hosts.set("im-apionly", null);
  first.world.hosts.set("im", [first.origin]);
  second.world.hosts.set("im", [first.origin]);
  const seen: ImLineProgress[] = [];
  expect((await getImSelection((step) => seen.push(step))).lineType).toBe("im");
  expect(seen).toContainEqual({ lineType: "im-apionly", status: "failed", count: 0 });
  expect(seen).toContainEqual({ lineType: "im", status: "available", count: 1 });

  build.cdnOrigins = [first.origin];
  first.world.hosts.set("im-apionly", [dead, dead, dead]);
  first.world.hosts.set("im", {});
  await expect(getImSelection()).rejects.toEqual({
    msg: "无可用的域名节点[abt]",
    domains: [dead, dead, dead],
    lineType: "im-apionly",
  });
});

test("the web host is one that serves the customer-service page", async () => {
  const serving = second.origin;
  first.world.paths.set("kefu.html", { status: 404 });
  second.world.paths.set("kefu.html", { code: 1 });
  first.world.hosts.set("web", [dead, first.origin, `${serving}/some/path`]);
  expect(await GetWebCdn("/kefu.html")).toBe(serving);
});

test("update servers come from their list, else from the build", async () => {
  build.updateServers = ["https://spare.example"];
  first.world.hosts.set("codepush", {
    domains: [{ url: "https://a.example" }, "https://b.example"],
  });
  expect(await findUpdateServers()).toEqual(["https://a.example", "https://b.example"]);
  vi.spyOn(console, "warn").mockImplementation(() => {});
  first.world.hosts.set("codepush", { domains: [] });
  expect(await findUpdateServers()).toEqual(["https://spare.example"]);
});

test("the first update server to answer decides, also when it has nothing", async () => {
  first.world.hosts.set("codepush", ["quick", "slow", "failing"]);
  const offer = { label: "v2", failedInstall: false };
  const ask = (quick: typeof offer | null) => async (server: string) => {
    if (server === "failing") throw new Error("down");
    if (server === "quick") return quick;
    await new Promise((resolve) => setTimeout(resolve, 20));
    return offer;
  };
  expect(await askUpdateServers(ask(null))).toBe(false);
  expect(await askUpdateServers(ask({ ...offer, failedInstall: true }))).toBe(false);
  expect(await askUpdateServers(ask(offer))).toEqual({ server: "quick", update: offer });
  await expect(askUpdateServers(() => Promise.reject(new Error("down")))).rejects.toBe(false);
});

test("what a server answers wrongly is named once, without what it sent", async () => {
  vi.stubEnv("NODE_ENV", "development");
  const told: string[] = [];
  const log = vi.spyOn(console, "warn").mockImplementation((line) => void told.push(String(line)));
  setAppDomain(first.origin);
  connectClient({ getToken: () => "", showNetworkPopup() {}, refreshIp() {} } as never);
  const lottery = { lotteryCode: "SECRET", lotteryTypeCode: "SSC", lotteryName: "SECRET" };
  const misnamed = { code: "SECRET", lotteryTypeCode: "SSC", lotteryName: "SECRET" };
  first.world.paths.set("lottery/list", { code: 12200, data: [lottery, misnamed, misnamed] });
  first.world.paths.set("wallet/getBalance", { status: 404 });
  first.world.hosts.set("web", "SECRET");
  for (let visit = 0; visit < 2; visit += 1) {
    await ApigetLotteryList();
    await expect(ApigetUserBalance()).rejects.toMatchObject({ code: "ERROR" });
    await expect(list("web")).rejects.toHaveProperty("msg");
  }
  log.mockRestore();
  vi.unstubAllEnvs();
  expect(told.filter((line) => !line.includes(dead))).toEqual([
    expect.stringMatching(/lottery\/list: an entry lacks "lotteryCode" \(2 of 3 dropped\)$/),
    expect.stringMatching(/wallet\/getBalance: .*404$/),
    expect.stringMatching(/-web.txt: is no list written with this build's key$/),
  ]);
  expect(told.join()).not.toContain("SECRET");
});
