/*
 * Runs the recall of a platform's balance through the real store against a fake server and phone.
 * Each test sets what the server answers, calls `recall`, and then reads from the sent requests
 * whether and how much money moved. The setup logs in a known member and lists one platform, so a
 * test changes only what it is about.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { dispatch, store } from "@/store";
import { setPlatformList } from "@/store/dsf/state";
import { toasts } from "@/store/testing/phone";
import { answer, later, ok, sentTo, startPlatform } from "@/store/testing/platform";
import { clearAll } from "@/store/user/operations";
import { setToken, setUserInfo } from "@/store/user/state";
import { PlatformTransinWallet } from "./platformTransfer";

/**
 * `vi.mock` is moved above the imports, so the function its factory uses must be hoisted as well.
 * It resolves to false: the member declines to send again.
 */
const sendAgain = vi.hoisted(() => vi.fn(async () => false));
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/Confirm", () => ({ askConfirm: sendAgain }));

const recall = () => dispatch(PlatformTransinWallet("AG"));
const moved = () => sentTo("dsfplayer/transferOut").map(({ body }) => body.amount);

beforeEach(() => {
  startPlatform();
  dispatch(clearAll());
  dispatch(
    setPlatformList([
      { platformCode: "AG", platformName: "AG视讯", balance: null, loading: false },
    ]),
  );
  dispatch(setToken("anna"));
  dispatch(setUserInfo({ memberType: 1, memberAccount: "anna" }));
  toasts.length = 0;
  answer("dsfplayer/balance", ok("1012.56"));
  answer("dsfplayer/transferOut", ok());
  answer("wallet/getBalance", ok({ balance: 112 }));
});

it("moves a platform's balance in whole units", async () => {
  await recall();
  // 1012.56 on the platform: 1012 is moved and 0.56 stays in the list.
  expect(sentTo("dsfplayer/transferOut")[0]?.body).toEqual({ platformCode: "AG", amount: 1012 });
  expect(store.getState().Dsf.platformList[0]?.balance).toBe(0.56);
  expect(store.getState().User.userInfo.balance).toBe(112);
});

it("leaves it where it is until its owner and size are known", async () => {
  answer("dsfplayer/balance", { code: 500, msg: "busy" });
  await expect(recall()).rejects.toMatchObject({ msg: "busy" });
  dispatch(clearAll());
  dispatch(setToken("anna"));
  // Both requests would fail now, and it is the one for the owner that comes through.
  answer("memberuser/getInfo", { code: 500, msg: "occupied" });
  await expect(recall()).rejects.toMatchObject({ msg: "occupied" });
  // The balance request is still set to fail with "busy", yet a member of type 3 is told that the
  // balance is not enough.
  answer("memberuser/getInfo", ok({ memberType: 3 }));
  await expect(recall()).rejects.toMatchObject({ msg: "AG视讯余额不足" });
  expect(moved()).toEqual([]);
});

// Below 1 there is no whole unit to move: 0.99 counts like 0, and so does a missing balance.
it.each([0.99, 0, null])("tells that %s is not enough", async (balance) => {
  answer("dsfplayer/balance", ok(balance));
  await expect(recall()).rejects.toMatchObject({ msg: "AG视讯余额不足" });
  expect(toasts).toEqual(["AG视讯余额不足"]);
  expect(moved()).toEqual([]);
});

it("moves nothing once the member has gone", async () => {
  const give = later("dsfplayer/balance");
  const transfer = recall();
  // The member must change after the balance was asked for and before it is known, so the test
  // waits for that request first.
  await vi.waitFor(() => expect(sentTo("dsfplayer/balance")).toHaveLength(1));
  dispatch(clearAll());
  dispatch(setToken("bela"));
  answer("memberuser/getInfo", ok({ memberType: 1, memberAccount: "bela" }));
  give(ok(50));
  // Leaves the reason open: `toBeDefined` rules out only undefined, and null would pass.
  await expect(transfer).rejects.toBeDefined();
  expect(moved()).toEqual([]);
});

it("asks before the same balance goes out again without an answer", async () => {
  answer("dsfplayer/transferOut", () => {
    throw new TypeError("no answer");
  });
  await expect(recall()).rejects.toBeUndefined();
  // Undefined above stands for an answer that never came, null for an order that was held back.
  // The balance is still 1012.56, which makes it the same order.
  await expect(recall()).rejects.toBeNull();
  expect(sendAgain).toHaveBeenCalledTimes(1);
  expect(moved()).toEqual([1012]);
});
