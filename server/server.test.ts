/*
 * Tests the practice server from outside, with real HTTP requests against one instance that all
 * tests share. The world is reset before each test, so that logins, balances and orders don't leak
 * from one into the next. `ask` signs and sends a request and returns the envelope with any token
 * from the header; `logIn` turns such a token into headers for later calls. Some tests also reach
 * into `server.world` to move the clock or read the recorded requests, which works because the
 * server runs in the same process.
 */
import { createHmac, randomUUID } from "node:crypto";
import { networkInterfaces } from "node:os";
import { afterAll, beforeAll, beforeEach, describe, expect, it } from "vitest";
import { settings } from "@/platform/settings";
import { createApp } from "./app";
import { type PracticeServer, startServer } from "./index";

let server: PracticeServer;
beforeAll(async () => {
  // Port 0 lets the system choose a free one, so the address has to be read from `server.origin`.
  server = await startServer({ port: 0 });
});
afterAll(() => server.close());
beforeEach(() => server.world.reset());

const signed = () => {
  // A new identifier for each request, with the signature computed over exactly that text.
  const identifier = randomUUID();
  const signature = createHmac("sha256", settings.signingKey).update(identifier).digest("hex");
  return { "x-auth-uu": identifier, "x-auth-sign": signature };
};

/**
 * A string body is sent untouched, which lets a test send broken JSON. The caller's headers are
 * spread last, so they can replace the signature. A missing token header becomes undefined instead
 * of null.
 */
async function ask(path: string, body: unknown = {}, headers: Record<string, string> = {}) {
  const answer = await fetch(`${server.origin}/corvil/api/v1/${path}`, {
    method: "POST",
    headers: { "content-type": "application/json", ...signed(), ...headers },
    body: typeof body === "string" ? body : JSON.stringify(body),
  });
  const reply = (await answer.json()) as { code: number; msg: string; data: unknown };
  return { ...reply, token: answer.headers.get("x-auth-token") ?? undefined };
}

async function logIn(): Promise<Record<string, string>> {
  const { token } = await ask("memberuser/login", {
    memberAccount: "demo88",
    password: "demo1234",
  });
  return { "x-auth-token": token ?? "" };
}

const control = (orders: unknown) =>
  fetch(`${server.origin}/__control`, { method: "POST", body: JSON.stringify(orders) });

describe("refusals", () => {
  // The columns are name, path, body, extra headers and expected code. In the signature case 64
  // zeros have the right length for a SHA-256 in hex, but the wrong value.
  it.each([
    ["a guest", "memberuser/getInfo", {}, {}, 401],
    ["a made-up token", "wallet/getBalance", {}, { "x-auth-token": "made-up" }, 401],
    ["a wrong signature", "lottery/list", {}, { "x-auth-sign": "0".repeat(64) }, 40300],
    ["half a body", "lottery/list", '{"limit":', {}, 40000],
    ["an unknown operation", "lottery/nothing", {}, {}, 40400],
    ["a wrong password", "memberuser/login", { memberAccount: "demo88", password: "x" }, {}, 20101],
  ])("%s", async (_, path, body, headers, code) => {
    const reply = await ask(path, body, headers);
    // The message must hold at least one visible character, since it is there to be shown.
    expect(reply).toMatchObject({ code, msg: expect.stringMatching(/\S/) });
    // No refusal may hand out a token.
    expect(reply.token).toBeUndefined();
  });

  it("takes no file for a picture that is none", async () => {
    const form = new FormData();
    // The name claims a PNG while the content is SVG text, so the answer shows that the name
    // doesn't decide.
    form.append("file", new File(["<svg onload='alert(1)'></svg>"], "a.png"));
    // Sets no content type by hand: `fetch` has to add the multipart boundary itself.
    const answer = await fetch(`${server.origin}/corvil/api/v1/oss/upload`, {
      method: "POST",
      headers: { ...signed(), ...(await logIn()) },
      body: form,
    });
    expect(await answer.json()).toMatchObject({ code: 50102 });
  });
});

describe("a login", () => {
  it("lasts until the logout, and its token is renewed when it is old", async () => {
    const first = await logIn();
    // A fresh token is not replaced.
    expect((await ask("wallet/getBalance", {}, first)).token).toBeUndefined();

    // Eleven minutes on the world's clock make the token old enough to be renewed.
    server.world.clockShift = 11 * 60_000;
    // Two requests carry the old token at the same time, as an app does when a page loads. Both
    // must get the same new token, or one answer would overwrite what the other had just brought.
    const answers = await Promise.all([1, 2].map(() => ask("wallet/getBalance", {}, first)));
    const [renewed] = answers.map(({ token }) => token ?? "");
    expect(new Set(answers.map(({ token }) => token))).toEqual(new Set([renewed]));
    expect(renewed).not.toBe(first["x-auth-token"]);

    const second = { "x-auth-token": renewed ?? "" };
    expect((await ask("memberuser/logout", {}, second)).token).toBeUndefined();
    // The logout was sent with the renewed token, yet the one it replaced must stop working as
    // well.
    for (const headers of [first, second]) {
      expect(await ask("wallet/getBalance", {}, headers)).toMatchObject({ code: 401 });
    }
  });

  it("moves money to a platform and back, never more than there is", async () => {
    const headers = await logIn();
    const move = (way: string, amount: string) =>
      ask(`dsfplayer/${way}`, { platformCode: "BG", amount }, headers);
    // Gives the wallet first and the platform second. The wallet starts with 8888.66, so moving
    // 8000.66 leaves 888.00.
    const balances = async () => [
      ((await ask("wallet/getBalance", {}, headers)).data as { balance: string }).balance,
      (await ask("dsfplayer/balance", { platformCode: "BG" }, headers)).data,
    ];
    await move("transferIn", "8000.66");
    expect(await balances()).toEqual(["888.00", "8000.66"]);
    // One cent more than the wallet holds; the transfer out below tries the same at the platform
    // with 8000.67.
    expect(await move("transferIn", "888.01")).toMatchObject({ msg: "余额不足" });
    expect(await move("transferIn", "-5")).toMatchObject({ msg: "请输入正确的金额" });
    expect(await move("transferOut", "8000.67")).toMatchObject({ msg: "余额不足" });
    // Names no platform and no amount: everything comes back, and 888.00 + 8000.66 makes 8888.66
    // again.
    await ask("dsfplayer/transferToLocal", {}, headers);
    expect(await balances()).toEqual(["8888.66", "0.00"]);
  });
});

it("moves no money of a trial account", async () => {
  const { token = "" } = await ask("memberuser/register", { isTry: 1 });
  // The requests carry no amount at all, and the answer must still be about the trial account and
  // not about the missing field.
  for (const path of ["dsfplayer/transferIn", "yeb/yebTransferIn", "wallet/transfertoMember"]) {
    expect(await ask(path, {}, { "x-auth-token": token })).toMatchObject({ code: 40415 });
  }
});

it("is reached from this machine only", async () => {
  // Looks for an IPv4 address under which other machines could reach this one. Without a network
  // there is none, and the test ends without checking anything.
  const own = Object.values(networkInterfaces())
    .flat()
    .find((entry) => entry && !entry.internal && entry.family === "IPv4");
  if (!own) return;
  // The same port under the outer address must refuse the connection, so `fetch` itself fails.
  await expect(fetch(server.origin.replace("localhost", own.address))).rejects.toThrow();
});

describe("orders of a test", () => {
  it("change the answers of a path, once or until the reset", async () => {
    await control({
      paths: {
        "lottery/list": { code: "8911", data: { title: "维护" }, times: 1 },
        "lottery/listHot": { drop: true },
      },
    });
    // `times: 1` uses up the order with the first answer, and the next one is the real list. The
    // dropped path has no count and stays broken until the reset.
    expect(await ask("lottery/list")).toMatchObject({ code: "8911", data: { title: "维护" } });
    expect(await ask("lottery/list")).toMatchObject({ code: 12200 });
    await expect(ask("lottery/listHot")).rejects.toThrow();
    await fetch(`${server.origin}/__reset`, { method: "POST" });
    expect(await ask("lottery/listHot")).toMatchObject({ code: 12200 });
  });

  it("hold back an answer whose work is done, so that it arrives after a logout", async () => {
    const headers = await logIn();
    server.world.paths.set("wallet/getBalance", { delay: 150 });
    // Not awaited here, because the logout has to happen while this answer is held back.
    const late = ask("wallet/getBalance", {}, headers);
    // Waits until the server has recorded the request; otherwise the logout could overtake it and
    // the answer would be a 401.
    await expect.poll(() => server.world.requests.at(-1)?.path).toMatch(/getBalance$/);
    await ask("memberuser/logout", {}, headers);
    expect(await late).toMatchObject({ code: 12200, data: { balance: "8888.66" } });
  });

  it("lay an operator profile over the configuration", async () => {
    await control({ config: { app_config: { bottomTabs: { value: [] }, isShowHeroList: "0" } } });
    const { data } = await ask("pageconfig/list", { isEncrypt: 1, configName: "" });
    // Two layers: the base64 text holds a list of records, and each `configValue` read from it is
    // JSON text again.
    const records = JSON.parse(Buffer.from(String(data), "base64").toString()) as {
      configKey: string;
      configValue: string;
    }[];
    const app = records.find(({ configKey }) => configKey === "app_config");
    // The `template` was not in the order, so its presence shows that the profile is merged and
    // doesn't replace the record.
    expect(JSON.parse(app?.configValue ?? "")).toMatchObject({
      bottomTabs: { value: [] },
      isShowHeroList: "0",
      template: { indexApp: "sasani1" },
    });
  });

  it("and its list of requests answer no foreign web page, and keep no secret", async () => {
    const headers = await logIn();
    // Hides the password inside a list, so that blanking just the top level would not be enough.
    await ask("wallet/getBalance", { list: [{ cashPassword: "1234" }] }, headers);
    const list = (headers: Record<string, string> = {}) =>
      fetch(`${server.origin}/__requests`, { headers });
    const kept = await (await list({ origin: server.origin })).text();
    // Proves that the login was recorded at all; without it the checks for missing secrets would
    // pass on an empty list.
    expect(kept).toContain("demo88");
    // "1234" is searched with its quotes, so that it matches a whole value and not digits inside
    // another one.
    for (const secret of ["demo1234", '"1234"', headers["x-auth-token"]]) {
      expect(kept).not.toContain(secret);
    }
    // Each header is sent alone, and each must be enough for a 403 without permission to read the
    // answer.
    for (const [name, value] of [
      ["origin", "https://evil.test"],
      ["sec-fetch-site", "same-site"],
    ] as const) {
      const answer = await list({ [name]: value });
      expect([answer.status, answer.headers.get("access-control-allow-origin")]).toEqual([
        403,
        null,
      ]);
    }
    // A page may have its own name lead here.
    const renamed = await createApp(server.world, { host: "localhost" }).request(
      "http://evil.test/__reset",
      { method: "POST" },
    );
    // This request has no `origin` header; the host name in its address is the reason for the
    // refusal.
    expect(renamed.status).toBe(403);
  });

  it("are refused when they are misspelt", async () => {
    // The right key is `paths`. An unknown key has to be reported, or a test would run on without
    // the order it believes it gave.
    const answer = await control({ path: {} });
    expect([answer.status, await answer.text()]).toEqual([400, "Error: Unknown order path"]);
  });
});
