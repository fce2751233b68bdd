/*
 * Follows the exchange settings from a scripted platform answer through parsing and defaults into
 * the store. Both cases depend on what the store holds, because a held configuration stops further
 * requests.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { dispatch } from "@/store";
import { setPendRechargeConfig } from "@/store/app/state";
import { defaultConfiguration } from "@/store/config/defaults";
import { answer, ok, sentTo, startPlatform } from "@/store/testing/platform";
import { getPendConfig, needPendConfig } from "./pendConfig";

// Vitest hoists these calls above the imports, so the store already loads with the test phone.
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));

const usual = defaultConfiguration.pend_recharge_config;
const entry = (configValue: unknown) => ok([{ configKey: "pend_recharge_config", configValue }]);

beforeEach(() => {
  startPlatform();
  // The store outlives a test; settings held from the first would keep the second from asking.
  dispatch(setPendRechargeConfig(null));
});

it("lays the operator's settings over the usual ones, once", async () => {
  answer("pageconfig/listByKeys", entry(JSON.stringify({ orderConfirmTips: "快" })));
  expect(await getPendConfig()).toEqual({ ...usual, orderConfirmTips: "快" });
  // This refusal would reject a second request, so the next line passes only from the store.
  answer("pageconfig/listByKeys", { code: 500, msg: "busy" });
  expect(await getPendConfig()).toMatchObject({ orderConfirmTips: "快" });
  expect(sentTo("pageconfig/listByKeys")).toHaveLength(1);
});

it("has the usual ones where nothing readable comes, and rejects with a refusal", async () => {
  answer("pageconfig/listByKeys", () => {
    throw new Error("no network");
  });
  expect(await getPendConfig()).toEqual(usual);
  // The fallback above was not stored, which is why this call finds nothing held and throws.
  await expect(needPendConfig()).rejects.toThrow();
  answer("pageconfig/listByKeys", { code: 500, msg: "busy" });
  await expect(getPendConfig()).rejects.toMatchObject({ msg: "busy" });
  answer("pageconfig/listByKeys", entry("{"));
  expect(await getPendConfig()).toEqual(usual);
});
