/*
 * Drives the login form without a screen, against a scripted platform. A test sets replies with
 * answer, or holds one back with later, then types and submits as a member would. The results are
 * read from the requests sent, the toasts, the open masks, the popup mocks and the list of places
 * landed on. These lists are shared by all tests, so beforeEach empties them and restores a login
 * that is accepted without a captcha.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { loadMissingMember } from "@/domain/landing/landing";
import { connectTabs } from "@/shell/tabs";
import { dispatch, store } from "@/store";
import { setServiceConfig } from "@/store/app/state";
import type { ServiceConfig } from "@/store/config/types";
import { masks, storage, toasts } from "@/store/testing/phone";
import { answer, later, ok, sentTo, startPlatform } from "@/store/testing/platform";
import { clearAll } from "@/store/user/operations";
import { setUserInfo } from "@/store/user/state";
import { createLoginForm, type LoginPopups } from "./loginForm";

// All five mocks resolve to the same module, so the storage and toasts that the form uses are the
// ones imported above.
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));
/**
 * Vitest moves vi.mock above the imports, so the lists that a factory uses must be hoisted with
 * it.
 */
const { landed, below } = vi.hoisted(() => ({
  landed: [] as string[],
  /** The screens below the login. */
  below: [] as string[],
}));
vi.mock("@/shell/navigation", () => ({
  navigationRef: {
    // The key equals the name, so landed reads the same whether a screen was uncovered by key or
    // opened by name.
    getRootState: () => ({ routes: [...below, "Login"].map((name) => ({ name, key: name })) }),
  },
  closeAbove: (key: string) => landed.push(key),
  NavigationUtil: { navigate: (name: string) => landed.push(name) },
}));

/**
 * Without a prepared answer a mock returns undefined, which the form takes for an identity popup
 * that was closed.
 */
const popups = {
  openHostedCaptcha: vi.fn<LoginPopups["openHostedCaptcha"]>(),
  openSelfHostedCaptcha: vi.fn<LoginPopups["openSelfHostedCaptcha"]>(),
  askIdentity: vi.fn<LoginPopups["askIdentity"]>(),
};

/**
 * Sets the store, which the form reads, and the platform's answer, which start() fetches again.
 * With the store alone, that fetch would bring back other parameters.
 */
const parameters = (given: Partial<ServiceConfig>) => {
  answer("sysparam/list", ok(given));
  dispatch(setServiceConfig(given));
};
/** The platform's answers to the next logins, in order; the last one stays. */
const loginAnswers = (...replies: Parameters<typeof ok>[0][]) => {
  const queue = [...replies] as { code: number | string }[];
  // With replies A and B, the first login gets A and all later ones get B. Without any reply, a
  // plain ok() stands in.
  answer("memberuser/login", () => (queue.length > 1 ? queue.shift() : queue[0]) ?? ok());
};
const logins = () => sentTo("memberuser/login").map(({ body }) => body);
const accepted = { ...ok(), token: "token" };

/**
 * Types as the screen does but doesn't call start(), so no remembered account is loaded and no
 * picture is fetched on a change of state.
 */
const filled = (memberAccount = "anna88") => {
  const form = createLoginForm(popups);
  form.type({ memberAccount, password: "secret1" });
  return form;
};

beforeEach(async () => {
  startPlatform();
  for (const path of ["wallet/getBalance", "memberuser/getMemberPermission2"]) answer(path, ok({}));
  answer("memberuser/getInfo", ok({ memberAccount: "anna88", memberType: 1 }));
  // The picture's text carries its uuid, so a test can tell which request it belongs to.
  answer("memberuser/captchaBase64", ({ body }) => ok(`picture ${body.uuid}`));
  answer("pageconfig/list", ok(btoa("[]")));
  answer("websiteMessage/getNoReadMsgCount", ok({ count: 0 }));
  loginAnswers(accepted);
  parameters({ sys_captcha_type: "0" });
  dispatch(clearAll());
  await storage.remove({ key: "USERACCOUNT" });
  // The reset also drops answers that an earlier test prepared and never used.
  for (const popup of Object.values(popups)) popup.mockReset();
  // Emptied in place, because the mocks hold these very arrays; new ones would go unnoticed.
  for (const list of [landed, below, toasts, masks]) list.length = 0;
  connectTabs(() => [{ name: "IndexPage", item: { screen: "IndexPage" } }]);
});

// The account is judged first, and one message is shown at a time. Three characters are too few,
// while "abcd" passes and brings up the password. A tab inside the account is refused, not dropped
// as blanks are.
it.each([
  [{ memberAccount: "", password: "secret1" }, "请输入用户名"],
  [{ memberAccount: "abc", password: "secret1" }, "用户名格式不正确"],
  [{ memberAccount: "a\tbcd", password: "secret1" }, "用户名格式不正确"],
  [{ memberAccount: "abcd", password: "" }, "请输入密码"],
  [{ memberAccount: "abcd", password: "short" }, "请输入6-16数字字母下划线的密码"],
])("refuses %o", async (fields, message) => {
  const form = createLoginForm(popups);
  form.type(fields);
  await form.submit();
  expect([toasts, logins()]).toEqual([[message], []]);
});

it("logs in once however often the button is pressed, and lands", async () => {
  // The state keeps the blanks as typed; they are left out only when the login is sent.
  const form = filled("an na\u200688");
  // A keyboard that still composes would write the syllable once more.
  expect(form.state.get().memberAccount).toBe("an na\u200688");
  // The second call comes while the first is still running and must join it.
  await Promise.all([form.submit(), form.submit()]);
  expect(logins()).toEqual([{ memberAccount: "anna88", password: "secret1" }]);
  expect([landed, masks]).toEqual([["IndexPage"], []]);
});

// The payment is returned to only if the same member logs in again, and only if it lay directly
// below the login or below the customer service screen. Everything else lands on the home tab.
it.each([
  ["whoever was paying", "PayVcWay", ok({ memberAccount: "anna88" }), "PayVcWay"],
  [
    "whoever asked customer service about it",
    "WebviewCs",
    ok({ memberAccount: "anna88" }),
    "PayVcWay",
  ],
  ["another member", "PayVcWay", ok({ memberAccount: "berta9" }), "IndexPage"],
  ["another one whose login has ended again", "PayVcWay", { code: 401 }, "IndexPage"],
  [
    "whoever only looked at the ways to pay",
    "Wallet",
    ok({ memberAccount: "anna88" }),
    "IndexPage",
  ],
])("above a payment, leads %s where they belong", async (_who, front, member, place) => {
  // Leaves the trace of a member who was logged in and then logged out, which the landing compares
  // with the new one.
  dispatch(setUserInfo({ memberAccount: "anna88" }));
  dispatch(clearAll());
  below.push("Home", "PayVcWay");
  if (front !== "PayVcWay") below.push(front);
  answer("memberuser/getInfo", member);
  await filled().submit();
  expect(landed).toEqual([place]);
});

it("keeps the account on the phone only when asked to, and only once it is right", async () => {
  // Loading a missing key rejects, so the catch turns "nothing saved" into undefined.
  const saved = () => storage.load({ key: "USERACCOUNT" }).catch(() => undefined);
  loginAnswers({ code: 20101 }, accepted);
  const form = filled();
  form.toggleRemember();
  await form.submit();
  // The refused login must have saved nothing, as its password may be wrong.
  expect(await saved()).toBeUndefined();
  await form.submit();
  expect(await saved()).toEqual({ memberAccount: "anna88", password: "secret1" });

  // A second form stands for the next visit to the screen. Only start() restores the account, and
  // it returns before that is done, hence the wait.
  const next = createLoginForm(popups);
  answer("memberuser/checkCode", ok(0));
  const stop = next.start();
  await vi.waitFor(() => expect(next.state.get()).toMatchObject({ password: "secret1" }));
  // Taking the tick off deletes nothing by itself; the next accepted login does.
  next.toggleRemember();
  await next.submit();
  stop();
  expect(await saved()).toBeUndefined();
});

it("keeps neither the tick nor the password for whoever types over the remembered account", async () => {
  await storage.save({
    key: "USERACCOUNT",
    data: { memberAccount: "anna88", password: "secret1" },
  });
  answer("memberuser/checkCode", ok(0));
  const form = createLoginForm(popups);
  const stop = form.start();
  await vi.waitFor(() => expect(form.state.get().remembers).toBe(true));
  // The accounts are compared without blanks, so a trailing space still means the remembered
  // member.
  form.type({ memberAccount: "anna88 " });
  expect(form.state.get()).toMatchObject({ remembers: true, password: "secret1" });

  form.type({ memberAccount: "anna8" });
  expect(form.state.get()).toMatchObject({ remembers: false, password: "" });
  form.type({ memberAccount: "berta9", password: "secret2" });
  // This one's own wish holds, whatever is mended afterwards.
  form.toggleRemember();
  // The first real change has ended the link to the remembered account, so further edits leave
  // tick and password alone.
  form.type({ memberAccount: "berta99" });
  expect(form.state.get()).toMatchObject({ remembers: true, password: "secret2" });
  stop();
});

describe("picture captcha", () => {
  it("becomes due after a failure that asks for it, with a picture that fits", async () => {
    // Only the first refusal speaks of a captcha. The second is silent, which must not cancel the
    // demand.
    loginAnswers({ code: 20101, data: { is_need_captcha: 1 } }, { code: 20101 }, accepted);
    const form = filled();
    const stop = form.start();
    await form.submit();
    expect(logins()[0]).not.toHaveProperty("uuid");

    // This run stops at the missing code and sends nothing, so the login with the code is the
    // second request.
    await form.submit();
    expect(toasts.at(-1)).toBe("请输入验证码");
    form.type({ verifyCode: "1234" });
    // Read before submitting, because a refusal drops the picture and its uuid.
    const first = form.picture.get().uuid;
    await form.submit();
    expect(logins()[1]).toMatchObject({ verifyCode: "1234", uuid: first });

    // That answer did not speak of captchas: one stays due, and the used picture is replaced.
    expect(form.state.get().verifyCode).toBe("");
    await vi.waitFor(() => {
      const { uuid, source } = form.picture.get();
      expect([source, uuid === first]).toEqual([`picture ${uuid}`, false]);
    });
    stop();
  });

  it("drops a picture that arrives after a newer one was asked for", async () => {
    const form = filled();
    const give = later("memberuser/captchaBase64");
    const old = form.picture.renew();
    // The first request must be out before the answer is changed, or it would get "new" as well.
    await vi.waitFor(() => expect(sentTo("memberuser/captchaBase64")).toHaveLength(1));
    answer("memberuser/captchaBase64", ok("new"));
    await form.picture.renew();
    give(ok("old"));
    // Lets the late answer be handled before the picture is looked at.
    await old;
    expect(form.picture.get().source).toBe("new");
  });

  it("stays due when an answer from before the refusal knows of none", async () => {
    loginAnswers({ code: 20101, data: { is_need_captcha: 1 } });
    const form = filled();
    const give = later("memberuser/checkCode");
    const check = form.checkExemption();
    await form.submit();
    // A 1 would exempt the account, but the refusal came after the question and makes this answer
    // void.
    give(ok(1));
    await check;
    expect(form.state.get().needsCaptcha).toBe(true);
  });

  it("exempts only the account that was asked about", async () => {
    // With an error count of 0 a captcha is due at the first login, so only an exemption lets one
    // through without a code.
    parameters({ sys_captcha_type: "0", login_need_captcha_error_count: 0 });
    const form = filled("first1");
    const give = later("memberuser/checkCode");
    const check = form.checkExemption();
    await vi.waitFor(() => expect(sentTo("memberuser/checkCode")).toHaveLength(1));
    form.type({ memberAccount: "second2" });
    // The answer is about first1 while the form holds second2, so it is ignored and the next
    // submit stops at the missing code. The string "0" does exempt, as only the number 0 says no.
    give(ok("0"));
    await check;
    await form.submit();
    expect(logins()).toEqual([]);

    answer("memberuser/checkCode", ok("0"));
    await form.checkExemption();
    await form.submit();
    expect(logins()).toHaveLength(1);
  });
});

describe("slider captcha", () => {
  // Each code demands its own slider, and the matching captcha type is written to the store. The
  // first login carries no proof, the second does.
  it.each([
    [21308, "100", popups.openHostedCaptcha],
    [21888, "101", popups.openSelfHostedCaptcha],
  ])("answer %i starts the login over with a slider, in the same run", async (code, type, open) => {
    loginAnswers({ code, data: {} }, accepted);
    open.mockResolvedValue("proof");
    const form = filled();
    await Promise.all([form.submit(), form.submit()]);
    expect(logins().map((body) => body.zhuakuaiValidate)).toEqual([undefined, "proof"]);
    expect(store.getState().App.serviceConfig.sys_captcha_type).toBe(type);
    expect([landed, masks]).toEqual([["IndexPage"], []]);
  });

  it("sends nothing when the member closes it, and asks again next time", async () => {
    parameters({ sys_captcha_type: "101", login_need_captcha_error_count: 0 });
    // The first undefined is the member closing the slider: the run ends without a request or a
    // message.
    popups.openSelfHostedCaptcha.mockResolvedValueOnce(undefined).mockResolvedValueOnce("proof");
    const form = filled();
    await form.submit();
    expect([logins(), toasts]).toEqual([[], []]);
    await form.submit();
    expect(logins()).toMatchObject([{ zhuakuaiValidate: "proof" }]);
  });

  it("loads the parameters again on 21301 and waits for the member", async () => {
    loginAnswers({ code: "21301" }, accepted);
    const form = filled();
    // Store and platform differ on purpose: the store holds "100" and the platform then answers
    // "0", so finding "0" proves the reload.
    parameters({ sys_captcha_type: "100" });
    answer("sysparam/list", ok({ sys_captcha_type: "0" }));
    await form.submit();
    expect(store.getState().App.serviceConfig.sys_captcha_type).toBe("0");
    // The second answer would be accepted, so a single login shows that the run ended by itself.
    expect([logins().length, landed, masks]).toEqual([1, [], []]);
  });
});

describe("identity check", () => {
  // Type 110 asks for the mobile number alone, here with four hidden characters.
  const question = { need_buquan_item_type: 110, mobile_buquan_item: "138****1234" };
  const refusal = { code: 400000, msg: "请补全", data: question };

  it("asks again until the platform is content, with the slider solved once", async () => {
    parameters({ sys_captcha_type: "101", login_need_captcha_error_count: 0 });
    loginAnswers(refusal, refusal, accepted);
    popups.openSelfHostedCaptcha.mockResolvedValue("proof");
    popups.askIdentity
      .mockResolvedValueOnce({ mobileBuquanItem: "13800001234" })
      .mockResolvedValueOnce({ mobileBuquanItem: "13811111234" });
    await filled().submit();
    // The question is the platform's data together with the account that was sent.
    expect(popups.askIdentity).toHaveBeenCalledWith({ memberAccount: "anna88", ...question });
    expect(popups.openSelfHostedCaptcha).toHaveBeenCalledTimes(1);
    // The first refusal starts the run over with the popup, and the second does so again with its
    // message. The proof travels along with the question, so the slider isn't opened again.
    expect(logins().map((body) => [body.zhuakuaiValidate, body.mobileBuquanItem])).toEqual([
      ["proof", undefined],
      ["proof", "13800001234"],
      ["proof", "13811111234"],
    ]);
    // The first refusal only opens the popup.
    expect([toasts, landed]).toEqual([["请补全"], ["IndexPage"]]);
  });

  it("leads to customer service where the platform holds nothing to complete", async () => {
    // Type 130 wants the bank card, but the data holds only a mobile number, so no step remains to
    // be asked.
    loginAnswers({ code: 400000, data: { ...question, need_buquan_item_type: 130 } }, accepted);
    const form = filled();
    await form.submit();
    expect([toasts, logins().length]).toEqual([["无法校验身份，请联系客服"], 1]);
    // No question was kept, so the next press goes straight to the platform.
    await form.submit();
    expect([popups.askIdentity.mock.calls, landed]).toEqual([[], ["IndexPage"]]);
  });

  it("concerns only the account that it was asked for", async () => {
    loginAnswers(refusal, { code: 20101 });
    popups.askIdentity.mockResolvedValue(undefined);
    const form = filled();
    await form.submit();
    // Another account leaves the open question unused: its login is sent at once, as the second
    // request.
    form.type({ memberAccount: "other1" });
    await form.submit();
    expect([logins().length, popups.askIdentity.mock.calls.length]).toEqual([2, 1]);
    // Back at the first account the question still stands, so the popup opens before anything is
    // sent, and closing it leaves the count at two.
    form.type({ memberAccount: "anna88" });
    await form.submit();
    expect([logins().length, popups.askIdentity.mock.calls.length]).toEqual([2, 2]);
  });
});

it("lands although the member could not be loaded, who is asked for again at the home", async () => {
  answer("memberuser/getInfo", { code: 500, msg: "busy" });
  // Nothing on the home needs these: they may come when they like.
  later("memberuser/getMemberPermission2");
  // The permissions are never answered here, so landing shows that the login doesn't wait for
  // them.
  await filled().submit();
  expect([landed, masks]).toEqual([["IndexPage"], []]);

  answer("memberuser/getInfo", ok({ memberAccount: "anna88" }));
  await loadMissingMember();
  // The second call finds the member loaded and sends nothing: one request from the login and one
  // from the first call make two.
  await loadMissingMember();
  expect(store.getState().User.userInfo.memberAccount).toBe("anna88");
  expect(sentTo("memberuser/getInfo")).toHaveLength(2);
});
