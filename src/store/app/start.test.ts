import { beforeEach, describe, expect, it, vi } from "vitest";
import { defServiceConfig } from "../config/defaults";
import { dispatch, store } from "../index";
import { storage } from "../testing/phone";
import { answer, ok, opened, sentTo, startPlatform } from "../testing/platform";
import { clearAll } from "../user/operations";
import { setToken } from "../user/state";
import { serverMoment } from "./clock";
import { appInit, getServiceConfig, takeServerTime } from "./operations";
import { setAppIsReady, setServiceTime } from "./state";

vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

const configuration = (records: Record<string, unknown>) =>
  Buffer.from(
    JSON.stringify(
      Object.entries(records).map(([configKey, value]) => ({
        configKey,
        configValue: typeof value === "string" ? value : JSON.stringify(value),
      })),
    ),
  ).toString("base64");

/** Operations about the member, which know only the fresh token. */
const member = { memberAccount: "anna", memberType: 3 };
const expired = { code: 401, msg: "expired" };

beforeEach(async () => {
  startPlatform();
  dispatch(clearAll());
  dispatch(setAppIsReady(false));
  await storage.remove({ key: "SKIPAUTOLOGIN" });
  await storage.remove({ key: "USERACCOUNT" });

  answer("lottery/currentTime", ok(Date.now()));
  answer("sysparam/list", ok({ lottery_bet_cutoff_after_handle_style: "" }));
  answer(
    "pageconfig/list",
    ok(configuration({ app_config: { app_theme: { themeColor: "#123" } } })),
  );
  answer("memberuser/getLevelList", ok([]));
  const known =
    (data: unknown) =>
    ({ token }: { token: string | null }) =>
      token === "fresh" ? ok(data) : expired;
  answer("memberuser/getInfo", known(member));
  answer("memberuser/getMemberPermission2", known({ isIm: 0 }));
  answer("wallet/getBalance", known({ balance: 9 }));
  answer("memberuser/login", { ...ok(), token: "fresh" });
});

describe("appInit", () => {
  it("knows the member before the home screen opens when the saved login has expired", async () => {
    dispatch(setToken("stale"));
    await storage.save({ key: "USERACCOUNT", data: { memberAccount: "anna", password: "x" } });
    // The slowest answer to the expired login comes after the fresh one.
    let refuse = () => {};
    answer("memberuser/getMemberPermission2", ({ token }) =>
      token === "fresh"
        ? ok({ isIm: 0 })
        : new Promise((resolve) => {
            refuse = () => resolve(expired);
          }),
    );
    const start = dispatch(appInit());
    await vi.waitFor(() => expect(store.getState().User.userInfo.balance).toBe(9));
    refuse();
    await start;

    expect(opened).toEqual(["Welcome → Home"]);
    expect(store.getState().User).toMatchObject({
      token: "fresh",
      userInfo: { ...member, isIm: 0, balance: 9 },
    });
    expect(await storage.load({ key: "TOKEN" })).toBe("fresh");
  });

  it("dresses the app for a guest and ignores a lost balance", async () => {
    answer("wallet/getBalance", () => {
      throw new TypeError("offline");
    });
    await dispatch(appInit());
    const { App } = store.getState();
    expect(App.appIsReady).toBe(true);
    expect(App.theme.themeColor).toBe("#123");
    expect(App.appConfig.app_config.configValue.homeTabLotteryNum).toBe(10);
    expect(App.serviceConfig.lottery_bet_cutoff_after_handle_style).toBe("30");
  });

  it("lets no parameter of another form through", async () => {
    answer(
      "sysparam/list",
      ok({
        forum_post_tip_money: 5,
        web_name: { text: "站" },
        usdt_recharge_exchange_rate: "0",
        recharge_query_date_range: "30",
        lottery_bet_cutoff_after_handle_style: "0",
        login_need_captcha_error_count: " ",
      }),
    );
    await dispatch(getServiceConfig());
    const { serviceConfig } = store.getState().App;
    expect(serviceConfig).toEqual({
      ...defServiceConfig,
      forum_post_tip_money: "5",
      recharge_query_date_range: 30,
      // Left empty it means 0; it is absent where the server sends none.
      login_need_captcha_error_count: 0,
    });
  });

  it("says what failed and keeps the last theme and configuration", async () => {
    const dark = { isDarkMode: 1, app_theme: { appBackgroundColor: "#010203" } };
    answer("pageconfig/list", ok(configuration({ app_config: dark })));
    await dispatch(appInit());
    const { appConfig, theme } = store.getState().App;
    dispatch(setAppIsReady(false));
    answer("pageconfig/list", ok(configuration({ app_config: "{broken" })));

    await expect(dispatch(appInit())).rejects.toMatch(/^初始化失败: 配置获取错误 \n.*JSON/);
    expect(theme.isDark).toBe(true);
    expect(store.getState().App).toMatchObject({ appIsReady: false, theme });
    expect(store.getState().App.appConfig).toBe(appConfig);
  });

  it.each([
    ["lottery/currentTime", { code: 500, msg: "no clock" }, "初始化失败: no clock"],
    ["sysparam/list", { code: 10008, msg: "blocked" }, "初始化失败: 访问受限[ipxz]\nblocked"],
  ])("stops when %s is refused", async (path, reply, message) => {
    answer(path, reply);
    await expect(dispatch(appInit())).rejects.toBe(message);
    expect(opened).toEqual([]);
    expect(sentTo(path)).toHaveLength(1);
  });
});

it("knows the server's moment on a phone whose clocks have just changed", () => {
  const zone = process.env.TZ;
  process.env.TZ = "America/New_York";
  vi.useFakeTimers({ now: Date.parse("2027-11-06T17:55Z") });
  dispatch(setServiceTime(Date.now()));
  vi.advanceTimersByTime(10 * 60_000);
  expect(serverMoment()).toBe(Date.now());
  vi.useRealTimers();
  process.env.TZ = zone;
});

it("is not late by an answer's time on its way, and moves only where it can't be right", () => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  const now = Date.now();
  dispatch(setServiceTime(0));
  for (const [time, trip, known] of [
    [now - 1000, 3001, now + 501],
    [now - 2000, 4000, now + 501],
    [now + 600, 4000, now + 2600],
    [now - 10, 20, now],
    [now - 5, 20, now],
  ] as const) {
    dispatch(takeServerTime(time, trip));
    expect(serverMoment()).toBe(known);
  }
  vi.useRealTimers();
});
