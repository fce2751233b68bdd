/*
 * Checks a member's session against the scripted platform: login, logout, late answers, balance
 * and the login at start. The tests share one store and one phone in memory, so each begins by
 * clearing the member and the two saved keys that steer `autoLogin`. Timing is set by hand:
 * `later` holds an answer back until the member has changed, and fake timers drive the paced
 * balance. Results are read from the state, the saved keys and the requests sent.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { post } from "@/net/client";
import { setPlatformList } from "../dsf/state";
import { dispatch, store } from "../index";
import { setFull, storage, toasts } from "../testing/phone";
import { answer, later, ok, opened, sentTo, startPlatform } from "../testing/platform";
import {
  autoLogin,
  clearAll,
  getIntegralBalance,
  getProxyRp,
  getUserBalance,
  getUserBalanceThrottle,
  getUserInfo,
  knowMember,
  login,
  logout,
} from "./operations";
import {
  loadRememberedAccount,
  rememberAccount,
  renewRememberedPassword,
} from "./rememberedAccount";

// Vitest lifts these calls above the imports, so the operations load with the phone in memory. All
// five modules lead to the same one, which lets `setFull` and `toasts` act on what the operations
// use.
vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

const user = () => store.getState().User;
/**
 * A key that can't be loaded reads as undefined instead of failing the test.
 */
const saved = (key: string) => storage.load({ key }).catch(() => undefined);

/**
 * The token carries the member's name, so a test can tell whose login the store holds.
 */
const logIn = async (name: string) => {
  answer("memberuser/login", { ...ok(), token: `token of ${name}` });
  await dispatch(login({ memberAccount: name, password: "secret" }));
};

beforeEach(async () => {
  // Comes first, as it would also forget the two replies set below. Login asks for the unread
  // count and the tests' logouts need an answer.
  startPlatform();
  answer("memberuser/logout", ok());
  answer("websiteMessage/getNoReadMsgCount", ok({ count: 0 }));
  dispatch(clearAll());
  // A logout in an earlier test leaves this flag behind, and `autoLogin` would then stop before
  // sending anything.
  await storage.remove({ key: "SKIPAUTOLOGIN" });
  await storage.remove({ key: "USERACCOUNT" });
});

it("tells whoever can't be known, as nothing that moves money goes out then", async () => {
  await logIn("anna");
  toasts.length = 0;
  // The reply has a success code but no member in it, so `isKnown` stays false and `knowMember`
  // rejects.
  answer("memberuser/getInfo", ok(null));
  await expect(dispatch(knowMember())).rejects.toMatchObject({ code: "UNREADABLE" });
  expect(toasts).toEqual(["数据读取失败，请重试"]);
  answer("memberuser/getInfo", ok({ memberAccount: "anna" }));
  await dispatch(knowMember());
  // Still the one toast from the failure: the second call learned who the member is and said
  // nothing.
  expect(toasts).toHaveLength(1);
});

describe("an answer that was asked for by the member before", () => {
  it("changes nothing after a logout", async () => {
    await logIn("anna");
    const giveInfo = later("memberuser/getInfo");
    const info = dispatch(getUserInfo());
    // Waits until the request is out under Anna's login; a logout before that would test something
    // else.
    await vi.waitFor(() => expect(sentTo("memberuser/getInfo")).toHaveLength(1));

    await dispatch(logout());
    // The late answer also brings a token, which must not log Anna in again, neither in the store
    // nor on the phone.
    giveInfo({ ...ok({ memberAccount: "anna" }), token: "anna again" });

    // Whoever asked still gets the answer; just the storing is left out.
    expect(await info).toMatchObject({ data: { memberAccount: "anna" } });
    expect([user().token, user().userInfo]).toEqual(["", {}]);
    expect(await saved("TOKEN")).toBe("");
  });

  it("leaves the next member's login and data alone", async () => {
    await logIn("anna");
    const giveInfo = later("memberuser/getInfo");
    const givePoints = later("signIn/getIntegralBalance");
    const late = [dispatch(getUserInfo()), dispatch(getIntegralBalance())];
    await vi.waitFor(() => expect(sentTo("signIn/getIntegralBalance")).toHaveLength(1));
    await dispatch(logout());
    await logIn("bela");

    // This 401 is about Anna's login, so it must not end Bela's. The 500 points are dropped
    // because `fetchAndStore` finds another login than the one it started with.
    giveInfo({ code: 401, msg: "expired" });
    givePoints(ok({ integralValue: 500 }));
    await Promise.all(late);

    expect([user().token, user().integralBalance]).toEqual(["token of bela", {}]);
    expect(await saved("TOKEN")).toBe("token of bela");
  });

  it("does not log the next member out", async () => {
    await logIn("anna");
    const confirm = later("memberuser/logout");
    const leaving = dispatch(logout());
    await vi.waitFor(() => expect(sentTo("memberuser/logout")).toHaveLength(1));
    // Bela logs in while Anna's logout waits for its answer. `logout` then finds a different login
    // with a token and returns before it clears anything or opens the home.
    await logIn("bela");

    confirm(ok());
    await leaving;

    expect(user().token).toBe("token of bela");
    expect(opened).not.toContain("Home");
  });
});

it("a login without a logout keeps nothing of the member before", async () => {
  await logIn("anna");
  answer("wallet/getBalance", ok({ balance: 7 }));
  await dispatch(getUserBalance());
  await logIn("bela");
  // Anna's balance of 7 was kept in `userInfo`, so the empty object shows that it went with her.
  expect([user().token, user().userInfo]).toEqual(["token of bela", {}]);
  expect(await saved("TOKEN")).toBe("token of bela");
});

it("an answer with a new token is a success, whatever the phone and the app make of that", async () => {
  const failing = vi.spyOn(console, "error").mockReturnValue();
  // Two things go wrong at once: a listener throws on the state change, and the full phone refuses
  // to save the token. The bet is booked all the same, and its caller must hear so.
  const stop = store.subscribe(() => {
    throw new Error("broken");
  });
  setFull(true);
  answer("bet", { ...ok("booked"), token: "renewed" });
  // The phone is emptied of its fault even when the request fails, or later tests could not save.
  const booked = post({}, "/corvil/api/v1/bet").finally(() => setFull(false));
  expect(await booked).toMatchObject({ data: "booked" });
  expect(user().token).toBe("renewed");
  expect(failing).toHaveBeenCalled();
  // The store outlives this test, so the throwing listener has to go.
  stop();
  failing.mockRestore();
});

describe("logout", () => {
  it("forgets every figure of the member, whatever the server says", async () => {
    await logIn("anna");
    answer("memberuser/getProxyRp", ok({ proxyStrategyRpConf: { lottery: [7] } }));
    // A refusal is still an answer: `logout` does not look at its code and goes on to clear the
    // member.
    answer("memberuser/logout", { code: 500, msg: "busy" });
    await dispatch(getProxyRp());
    dispatch(
      setPlatformList([
        { platformCode: "AG", platformName: "AG", balance: 12, loading: false, isShowGame: 1 },
      ]),
    );

    await dispatch(logout());

    expect([user().token, user().userInfo]).toEqual(["", {}]);
    expect(user().ProxyRp).toBeUndefined();
    // Null stands for a balance that nobody has told, which is different from 0.
    expect(store.getState().Dsf.platfromisShowGameList[0]?.balance).toBeNull();
    expect(await saved("SKIPAUTOLOGIN")).toBe(true);
    expect(opened).toEqual(["Home"]);
  });

  it("keeps the login when the server can't be reached", async () => {
    await logIn("anna");
    // Here the request itself rejects, so `logout` ends at its first await with the login
    // untouched.
    answer("memberuser/logout", () => {
      throw new TypeError("offline");
    });
    await expect(dispatch(logout())).rejects.toMatchObject({ code: "ERROR" });
    expect(user().token).toBe("token of anna");
  });
});

it("keeps the balance when an answer brings none", async () => {
  answer("wallet/getBalance", ok({ balance: 7 }));
  await dispatch(getUserBalance());
  // None of the three carries a balance, so the 7 from before must stay.
  for (const data of [null, { balance: null }, "text"]) {
    answer("wallet/getBalance", ok(data));
    await dispatch(getUserBalance());
    expect(user().userInfo.balance).toBe(7);
  }
});

it("refreshes the balance at once and once more after a burst", async () => {
  await logIn("anna");
  answer("wallet/getBalance", ok({ balance: 7 }));
  vi.useFakeTimers();
  // The first press asks at once; the other nine merge into one request when the ten seconds are
  // over. Hence one request after 9 seconds and two after 39.
  for (let press = 0; press < 10; press += 1) dispatch(getUserBalanceThrottle());
  await vi.advanceTimersByTimeAsync(9_000);
  expect(sentTo("wallet/getBalance")).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(sentTo("wallet/getBalance")).toHaveLength(2);
  dispatch(clearAll());
  // Nobody is logged in now, so `refreshBalance` returns without asking and the count stays at
  // two.
  dispatch(getUserBalanceThrottle());
  await vi.advanceTimersByTimeAsync(30_000);
  expect(sentTo("wallet/getBalance")).toHaveLength(2);
  vi.useRealTimers();
});

describe("autoLogin", () => {
  const account = { memberAccount: "anna", password: "secret" };

  // The balance request serves as the check of the saved login. A new login goes out only after a
  // 401 and with an account remembered.
  it.each([
    { why: "the login still stands", check: ok({ balance: 1 }), remembered: true, logins: 0 },
    { why: "nothing is remembered", check: { code: "401" }, remembered: false, logins: 0 },
    { why: "the login has expired", check: { code: 401 }, remembered: true, logins: 1 },
  ])("sends $logins logins when $why", async ({ check, remembered, logins }) => {
    answer("wallet/getBalance", check);
    answer("memberuser/login", ok());
    if (remembered) await storage.save({ key: "USERACCOUNT", data: account });
    await dispatch(autoLogin());
    // With 0 logins the array is empty, so the same line also proves that nothing was sent. `self`
    // is what `autoLogin` adds to the account.
    expect(sentTo("memberuser/login").map(({ body }) => body)).toEqual(
      Array(logins).fill({ ...account, self: true }),
    );
  });

  it("needs a password, which no browser remembers", async () => {
    answer("wallet/getBalance", { code: 401 });
    // Plays a browser while the account is saved: the name is kept, the password comes back empty.
    // It is switched back at once because the tests share this storage.
    storage.keepsSecrets = false;
    await rememberAccount(account);
    storage.keepsSecrets = true;
    expect(await loadRememberedAccount()).toEqual({ memberAccount: "anna", password: "" });
    await dispatch(autoLogin());
    expect(sentTo("memberuser/login")).toEqual([]);
  });

  it("knows the new password once the member has changed it", async () => {
    await storage.save({ key: "USERACCOUNT", data: account });
    // The name matches whatever its case, so Anna's password changes. Ben is not the remembered
    // account, so the next call must leave it alone.
    await renewRememberedPassword("ANNA", "new secret");
    await renewRememberedPassword("ben", "other");
    answer("wallet/getBalance", { code: 401 });
    answer("memberuser/login", ok());
    await dispatch(autoLogin());
    expect(sentTo("memberuser/login").map(({ body }) => body)).toMatchObject([
      { ...account, password: "new secret" },
    ]);
  });

  it("respects a logout until the next login", async () => {
    await storage.save({ key: "USERACCOUNT", data: account });
    answer("wallet/getBalance", { code: 401 });
    await logIn("anna");
    await dispatch(logout());
    await dispatch(autoLogin());
    // The one login is Anna's own; the saved flag stopped the automatic one.
    expect(sentTo("memberuser/login")).toHaveLength(1);

    await logIn("anna");
    await dispatch(autoLogin());
    // Her second login lifted the flag, so `autoLogin` sends the third.
    expect(sentTo("memberuser/login")).toHaveLength(3);
  });

  // A refusal that mentions a captcha, even with 0, sets the skip flag, so the second start sends
  // nothing: one login. The busy platform does not mention it, so both starts try: two.
  it.each([
    ["a wrong password", 1, { code: 20101, data: { is_need_captcha: 0 } }],
    ["a busy platform", 2, { code: 500, msg: "busy" }],
  ])("refused for %s, two starts send %i logins", async (_, logins, refusal) => {
    await storage.save({ key: "USERACCOUNT", data: account });
    answer("wallet/getBalance", { code: 401 });
    answer("memberuser/login", refusal);
    await dispatch(autoLogin());
    await dispatch(autoLogin());
    expect(sentTo("memberuser/login")).toHaveLength(logins);
  });

  it("resolves without a network", async () => {
    // No reply is scripted, so the check itself fails and `autoLogin` swallows that.
    await expect(dispatch(autoLogin())).resolves.toBeUndefined();
  });
});
