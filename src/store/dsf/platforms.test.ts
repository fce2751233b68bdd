import { beforeEach, describe, expect, it, vi } from "vitest";
import { dispatch, store } from "../index";
import { storage } from "../testing/phone";
import { answer, later, ok, sentTo, startPlatform } from "../testing/platform";
import { clearAll } from "../user/operations";
import { setToken, setUserInfo } from "../user/state";
import { getPlatformBalance, getPlatformList, refreshPlatformBalance } from "./operations";
import { setPlatformList, updatePlatform } from "./state";

// Vitest lifts these calls above the imports, so the store already loads with the replacements.
// They all lead to one module, so the `storage` imported here is the one the operations save to.
vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

/**
 * The flags mix numbers and texts on purpose: 1 and "1" both have to count as on. AG is for games
 * only, PT for transfers only, KY for both.
 */
const platforms = [
  { platformCode: "AG", platformName: "AG视讯", isShowGame: 1, isShowTransfer: 0 },
  { platformCode: "KY", platformName: "开元棋牌", isShowGame: "1", isShowTransfer: "1" },
  { platformCode: "PT", platformName: "PT电子", isShowGame: 0, isShowTransfer: 1 },
];
const codes = (list: readonly { platformCode: string }[]) => list.map((one) => one.platformCode);
const dsf = () => store.getState().Dsf;
const balanceOf = (code: string) =>
  dsf().platformList.find(({ platformCode }) => platformCode === code)?.balance;

beforeEach(async () => {
  startPlatform();
  dispatch(clearAll());
  // A list still held would be served without asking the server.
  dispatch(setPlatformList([]));
  // A copy saved by an earlier test would stand in for a failed request, and the refusal would
  // never reach the caller.
  await storage.remove({ key: "PLATFORMLIST" });
  answer("dsfplatform/list", ok(platforms));
});

describe("the list of platforms", () => {
  it("answers alike from the server, the store and the phone", async () => {
    const fromServer = await dispatch(getPlatformList());
    expect(await dispatch(getPlatformList())).toEqual(fromServer);
    expect(sentTo("dsfplatform/list")).toHaveLength(1);
    expect(codes(dsf().platfromisShowGameList)).toEqual(["AG", "KY"]);
    expect(codes(dsf().platfromisShowTransferList)).toEqual(["KY", "PT"]);

    // With the store emptied the server is asked again; its refusal, and below the broken
    // connection, lead to the list saved by the first call.
    dispatch(setPlatformList([]));
    answer("dsfplatform/list", { code: 500, msg: "busy" });
    expect(await dispatch(getPlatformList())).toEqual(fromServer);

    dispatch(setPlatformList([]));
    answer("dsfplatform/list", () => Promise.reject(new TypeError("no network")));
    expect(await dispatch(getPlatformList())).toEqual(fromServer);
    expect(codes(dsf().platfromisShowGameList)).toEqual(["AG", "KY"]);
  });

  it("rejects with the refusal when nothing was ever saved", async () => {
    answer("dsfplatform/list", { code: 500, msg: "busy" });
    // Storage has nothing to load either, yet the caller gets the server's failure and not the one
    // from storage.
    await expect(dispatch(getPlatformList())).rejects.toMatchObject({ msg: "busy" });
  });

  it("shows a change to one platform in every list", async () => {
    await dispatch(getPlatformList());
    dispatch(updatePlatform({ platformCode: "KY", loading: true }));
    expect(dsf().platformList.map(({ loading }) => loading)).toEqual([false, true, false]);
    // KY comes first here, as AG is not for transfers. The reducer derives this list anew from the
    // full one, so the change shows in both.
    expect(dsf().platfromisShowTransferList[0]?.loading).toBe(true);
  });
});

describe("a member's balance on a platform", () => {
  beforeEach(async () => {
    // The list comes first: a balance for a platform that is not listed would be stored nowhere.
    await dispatch(getPlatformList());
    dispatch(setToken("anna"));
    dispatch(setUserInfo({ memberType: 1 }));
  });

  it("is asked for members only", async () => {
    dispatch(setUserInfo({ memberType: "3" }));
    expect(await dispatch(getPlatformBalance("AG"))).toBe("");
    expect(sentTo("dsfplayer/balance")).toHaveLength(0);
  });

  it("stands when the platform refuses", async () => {
    answer("dsfplayer/balance", ok(12.56));
    expect(await dispatch(getPlatformBalance("AG"))).toBe(12.56);
    answer("dsfplayer/balance", { code: 500, msg: "busy" });
    // The 12.56 now comes from the listed platform, where the first answer left it.
    expect(await dispatch(getPlatformBalance("AG"))).toBe(12.56);
  });

  it("counts as loading while it is asked for, and no older answer replaces a newer one", async () => {
    const isLoading = () => dsf().platformList[0]?.loading;
    const give = later("dsfplayer/balance");
    const older = dispatch(refreshPlatformBalance("AG"));
    // The first request has to be out before the answer changes, or it might get the 250 too.
    await vi.waitFor(() => expect(sentTo("dsfplayer/balance")).toHaveLength(1));
    expect(isLoading()).toBe(true);
    answer("dsfplayer/balance", ok(250));
    await dispatch(getPlatformBalance("AG"));
    give(ok(150));
    await older;
    // The 150 belongs to the first turn and is dropped after the second one's 250. `loading` still
    // ends, because `getPlatformBalance` does not register as a newer question.
    expect([balanceOf("AG"), isLoading()]).toEqual([250, false]);
  });

  it("counts as loading until the latest question is answered", async () => {
    const giveOlder = later("dsfplayer/balance");
    const older = dispatch(refreshPlatformBalance("AG"));
    await vi.waitFor(() => expect(sentTo("dsfplayer/balance")).toHaveLength(1));
    const giveNewer = later("dsfplayer/balance");
    const newer = dispatch(refreshPlatformBalance("AG"));
    await vi.waitFor(() => expect(sentTo("dsfplayer/balance")).toHaveLength(2));
    giveOlder(ok(50));
    await older;
    // The older refresh has finished, but it is no longer the latest question and so leaves
    // `loading` alone.
    expect(dsf().platformList[0]?.loading).toBe(true);
    giveNewer(ok(150));
    await newer;
    expect([balanceOf("AG"), dsf().platformList[0]?.loading]).toEqual([150, false]);
  });

  it("is not kept once the member has gone", async () => {
    const give = later("dsfplayer/balance");
    const asked = dispatch(getPlatformBalance("AG"));
    await vi.waitFor(() => expect(sentTo("dsfplayer/balance")).toHaveLength(1));
    dispatch(clearAll());
    // The next member is in before the answer comes. The 50 was asked for under the earlier login,
    // so it is not stored.
    dispatch(setToken("bela"));
    give(ok(50));
    await asked;
    expect(balanceOf("AG")).toBeNull();
  });
});
