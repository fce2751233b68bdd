/*
 * Checks that member levels are stored in order of the recharge they need, whatever order and form
 * the platform sends them in.
 */
import { expect, it, vi } from "vitest";
import { dispatch, store } from "../index";
import { answer, ok, startPlatform } from "../testing/platform";
import { getlevelList } from "./memberData";

vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

it("levels stand from the lowest to the highest, however they come", async () => {
  startPlatform();
  const level = (levelId: number, levelRechargeAmount?: number | string) => ({
    ...{ levelId, levelName: "" },
    levelRechargeAmount,
  });
  answer(
    "memberuser/getLevelList",
    ok([level(3, "9000"), level(2, 500), level(1), level(4, 10000)]),
  );
  await dispatch(getlevelList());
  expect(store.getState().User.levelList.map(({ levelId }) => levelId)).toEqual([1, 2, 3, 4]);
});
