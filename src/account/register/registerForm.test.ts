/*
 * Runs the register form against a pretended platform and phone, with the real store in between.
 * Each test sets the platform's answers, opens a form through open, types and submits, then looks
 * at the requests sent, the popups asked, the toasts and the screen landed on. The groups cover a
 * registration whose answer got lost, the slider captcha and the loading of parameters and
 * columns. beforeEach sets answers for a plain successful registration, so a test changes just
 * what it is about.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { connectTabs } from "@/shell/tabs";
import { dispatch, store } from "@/store";
import { setServiceConfig } from "@/store/app/state";
import type { ServiceConfig } from "@/store/config/types";
import { masks, toasts } from "@/store/testing/phone";
import { answer, later, ok, sentTo, startPlatform } from "@/store/testing/platform";
import { clearAll } from "@/store/user/operations";
import { createRegisterForm, type RegisterPopups } from "./registerForm";

vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));
/**
 * Hoisted together with the vi.mock calls, so the list exists before the navigation below is
 * replaced.
 */
const landed: string[] = vi.hoisted(() => []);
vi.mock("@/shell/navigation", () => ({
  navigationRef: { getRootState: () => undefined },
  NavigationUtil: { navigate: (name: string) => landed.push(name) },
}));

const popups = {
  openHostedCaptcha: vi.fn<RegisterPopups["openHostedCaptcha"]>(),
  openSelfHostedCaptcha: vi.fn<RegisterPopups["openSelfHostedCaptcha"]>(),
  askConsent: vi.fn<RegisterPopups["askConsent"]>(),
  askRetry: vi.fn<RegisterPopups["askRetry"]>(),
  tellRegistered: vi.fn<RegisterPopups["tellRegistered"]>(),
  leave: vi.fn<RegisterPopups["leave"]>(),
};
/**
 * Sets both what the platform will send and what the store already holds. The form asks for
 * sysparam/list when it starts, so a value set in the store alone could be replaced by the
 * platform's.
 */
const parameters = (given: Partial<ServiceConfig>) => {
  answer("sysparam/list", ok(given));
  dispatch(setServiceConfig(given));
};
const captchaType = () => store.getState().App.serviceConfig.sys_captcha_type;
const registrations = () => sentTo("memberuser/register").map(({ body }) => body);
const code = { attributeValue: "verifyCode", attributeName: "code", isMust: 1, isShow: 1 };
const fields = { memberAccount: "anna88", password: "secret1", repassword: "secret1" };

/**
 * The order of the waits matters: there may be no mask before loading has begun either, so the
 * request for the columns must be seen first. The fields are typed only once the form is free.
 */
const open = async () => {
  const form = createRegisterForm(popups);
  const stop = form.start();
  await vi.waitFor(() => expect(sentTo("retgistercolumn/list").length).toBeGreaterThan(0));
  await vi.waitFor(() => expect(masks).toEqual([]));
  form.type(fields);
  return { form, stop };
};

beforeEach(() => {
  startPlatform();
  for (const path of ["wallet/getBalance", "memberuser/getMemberPermission2"]) answer(path, ok({}));
  answer("memberuser/getInfo", ok({ memberAccount: "anna88", memberType: 1 }));
  answer("memberuser/captchaBase64", ok("picture"));
  answer("retgistercolumn/list", ok([code]));
  answer("sysdomain/query", { code: "0" });
  answer("memberuser/register", { ...ok(), msg: "done", token: "token" });
  parameters({ sys_captcha_type: "0" });
  dispatch(clearAll());
  // mockReset also drops the answers that a test has set, so consent has to be given anew on the
  // next line.
  for (const popup of Object.values(popups)) popup.mockReset();
  popups.askConsent.mockResolvedValue(true);
  // Emptied in place, because the mocked modules go on pushing to these same arrays; a new array
  // would stay empty.
  for (const list of [landed, toasts]) list.length = 0;
  connectTabs(() => [{ name: "IndexPage", item: { screen: "IndexPage" } }]);
});

it("registers with the picture's code once the terms are accepted, and lands after the greeting", async () => {
  const { form, stop } = await open();
  form.type({ verifyCode: "1234" });
  // Holds for one question only. The next submit gets the true from beforeEach, so the first is
  // refused and the second goes on.
  popups.askConsent.mockResolvedValueOnce(false);
  await form.submit();
  expect(registrations()).toEqual([]);

  // Looks at the landing while the greeting is up: the member must not have been moved on yet.
  popups.tellRegistered.mockImplementation(async () => expect(landed).toEqual([]));
  // Two presses at once must end in a single registration, as the one expected body below shows.
  await Promise.all([form.submit(), form.submit()]);
  const { uuid } = form.picture.get();
  expect(registrations()).toEqual([{ ...fields, verifyCode: "1234", uuid }]);
  expect(popups.tellRegistered).toHaveBeenCalledWith("done");
  expect(landed).toEqual(["IndexPage"]);
  stop();
});

describe("after a registration without an answer", () => {
  const memberAccount = "lost88";
  // Sends a registration whose connection breaks, closes that form and opens a new one, for which
  // the platform calls the account taken. What the app knows of the lost attempt therefore has to
  // outlive the form.
  const lost = async () => {
    answer("memberuser/register", () => {
      throw new TypeError("connection lost");
    });
    answer("retgistercolumn/list", ok([]));
    const left = await open();
    left.form.type({ memberAccount });
    await left.form.submit();
    left.stop();
    answer("memberuser/register", { code: 20104, msg: "taken" });
    const opening = await open();
    opening.form.type({ memberAccount });
    return opening;
  };
  const logins = () => sentTo("memberuser/login").map(({ body }) => body);

  it("the next one logs in where the account has been opened", async () => {
    const { form, stop } = await lost();
    answer("memberuser/login", { ...ok(), token: "token" });
    await form.submit();
    expect(logins()).toEqual([{ memberAccount, password: fields.password, self: true }]);
    // The one registration is the lost one. The second submit tries the login first and, as that
    // succeeds, doesn't register again.
    expect([registrations().length, landed]).toEqual([1, ["IndexPage"]]);
    // The account that the phone remembers is another one.
    expect(store.getState().User.skipAutoLogin).toBe(true);
    stop();
  });

  it("a refusal names the way in, unless it is about another account", async () => {
    const { form, stop } = await lost();
    answer("memberuser/login", { code: 20101 });
    await form.submit();
    expect(toasts.at(-1)).toBe("taken，若该账号刚由您注册，请直接登录");
    form.type({ memberAccount: "other1" });
    await form.submit();
    // The first submit makes one login and, once refused, a second registration. With other1 there
    // is no lost attempt to pick up, so a third registration follows without a login, and the
    // toast comes without the added advice.
    expect([logins().length, registrations().length, toasts.at(-1)]).toEqual([1, 3, "taken"]);
    stop();
  });
});

describe("slider", () => {
  it.each([
    [21308, "100", popups.openHostedCaptcha],
    [21888, "101", popups.openSelfHostedCaptcha],
  ])("answer %i wants it solved, whatever the columns say", async (code, type, openCaptcha) => {
    answer("retgistercolumn/list", ok([]));
    // Refuses a registration until it carries a proof, which makes the form open the slider and
    // send again by itself.
    answer("memberuser/register", ({ body }) => (body.zhuakuaiValidate ? ok() : { code }));
    openCaptcha.mockResolvedValue("proof");
    const { form, stop } = await open();
    await form.submit();
    // One press leads to two requests with the same fields, the second with the proof added. The
    // captcha type in the store changes along with the code received.
    expect(registrations()).toEqual([fields, { ...fields, zhuakuaiValidate: "proof" }]);
    expect([captchaType(), landed]).toEqual([type, ["IndexPage"]]);
    stop();
  });

  it("ends the registration when the member closes it", async () => {
    answer("memberuser/register", { code: 21888 });
    answer("retgistercolumn/list", ok([]));
    const { form, stop } = await open();
    // After mockReset the captcha popup gives undefined, which stands for a slider closed without
    // a proof. No second registration may follow.
    await form.submit();
    expect([registrations().length, popups.openSelfHostedCaptcha.mock.calls.length]).toEqual([
      1, 1,
    ]);
    stop();
  });

  it("gives way to the picture on 21301", async () => {
    parameters({ sys_captcha_type: "100" });
    popups.openHostedCaptcha.mockResolvedValue("proof");
    answer("memberuser/register", { code: 21301 });
    const { form, stop } = await open();
    await form.submit();
    // The refusal turns type "100" into "0", and the picture is then fetched without another
    // submit.
    expect(captchaType()).toBe("0");
    await vi.waitFor(() => expect(form.picture.get().source).toBe("picture"));
    stop();
  });
});

describe("loading the form", () => {
  it("goes on with the old parameters when new ones can't be had", async () => {
    answer("sysparam/list", { code: 500 });
    const { form, stop } = await open();
    await vi.waitFor(() => expect(form.picture.get().source).toBe("picture"));
    stop();
  });

  it("doesn't leave it open without its columns while the parameters are slow", async () => {
    later("sysparam/list");
    // open waits until no mask is left, so it would time out here if the form stayed masked until
    // the parameters came.
    const { form, stop } = await open();
    expect(form.state.get().columns.shown).toHaveLength(1);
    stop();
  });

  it("names both failures and tries again on request", async () => {
    const busy = { code: 500, msg: "busy", requestId: "abc123456" };
    answer("retgistercolumn/list", busy);
    const wordless = { code: 500, requestId: "abc112222" };
    answer("sysdomain/query", wordless);
    // Mends both answers before it says "retry", so the second load succeeds and the question is
    // asked once.
    popups.askRetry.mockImplementationOnce(async () => {
      answer("retgistercolumn/list", ok([code]));
      answer("sysdomain/query", ok());
      return "retry";
    });
    const { form, stop } = await open();
    await vi.waitFor(() => expect(form.state.get().columns.shown).toHaveLength(1));
    // Both failures share one question, a line for each. Of abc123456 the last six characters are
    // quoted, and a reply without a msg shows "-" in its place.
    expect(popups.askRetry.mock.calls).toEqual([["busy [123456]\n-[112222]"]]);
    stop();
  });

  it("asks nothing once the screen has been left", async () => {
    answer("retgistercolumn/list", { code: 500, msg: "busy" });
    const form = createRegisterForm(popups);
    // Starts the form and stops it at once, as when the member leaves while it loads.
    form.start()();
    await vi.waitFor(() => expect(sentTo("sysparam/list")).toHaveLength(1));
    // Gives the late failure time to arrive; without the pause the empty lists below would prove
    // nothing.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect([popups.askRetry.mock.calls, masks]).toEqual([[], []]);
  });
});
