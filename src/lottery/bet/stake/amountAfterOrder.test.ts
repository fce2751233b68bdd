/*
 * Puts five forms of the operator's setting into the real store and asks amountAfterOrder each
 * time: missing, empty and 1 clear the amount, 0 as a number or as text keeps it.
 */
import { expect, it, vi } from "vitest";
import { dispatch } from "@/store";
import { setAppConfig } from "@/store/app/state";
import { readSections } from "@/store/config/received";
import { amountAfterOrder } from "./amountAfterOrder";

// Vitest lifts these mocks above the imports, so the store already gets them when it loads.
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));

it.each([
  [undefined, { unitAmount: "" }],
  ["", { unitAmount: "" }],
  [1, { unitAmount: "" }],
  [0, {}],
  ["0", {}],
])("the amount after an order where the operator says %j", (sent, change) => {
  const common_config = { isClearLotteryPurchaseAmount: sent };
  dispatch(setAppConfig(readSections({ common_config })));
  expect(amountAfterOrder()).toEqual(change);
});
