/*
 * Checks how failures are put into words, how a home's loads are built and run, and which texts a
 * home shows. The runner gets its tasks and a callback for its state as arguments, so the test
 * collects each report in an array and needs no store.
 */
import { describe, expect, it } from "vitest";
import { homeTexts } from "./homeTexts";
import {
  formatIndexInitErrorTips,
  getIndexInitErrorMessage,
  loadFailure,
  taskFailure,
} from "./loadFailures";
import { buildIndexInitTasks, type LoadProgress, runIndexPageInit } from "./startLoads";

// Codes become strings, and an empty or absent one becomes "-". The text may come from msg, from
// message or from a bare string; with nothing at all it is a network error.
describe("failures", () => {
  it.each([
    [
      { code: 500, msg: "忙" },
      { code: "500", msg: "忙" },
    ],
    [
      { code: "", message: "cut" },
      { code: "-", msg: "cut" },
    ],
    [{}, { code: "-", msg: "请求失败" }],
    ["坏了", { code: "-", msg: "坏了" }],
    [undefined, { code: "-", msg: "网络异常" }],
  ])("%o", (reason, expected) => expect(loadFailure(reason)).toEqual(expected));

  it("fit in a line", () => {
    expect(getIndexInitErrorMessage({ code: "-", msg: "网络异常" })).toBe("code:- 网络异常");
    expect(getIndexInitErrorMessage({ msg: "忙" })).toBe("忙");
    expect(getIndexInitErrorMessage(undefined)).toBe("加载失败");
  });
});

describe("the loads of a home page", () => {
  // Rejects if it is called; the test of the keys builds the tasks and reads their names.
  const never = () => Promise.reject(new Error("not asked for"));
  const loads = {
    getLoopimgList: async () => 1,
    getLotteryList: never,
    getPlatformList: async () => 1,
    ApigetAdminlooprewardList: async () => 1,
    getByscroll: async () => 1,
    getUserLevelList: async () => 1,
  };

  it("ask for member levels only when somebody is logged in", () => {
    const keys = (token: string) => buildIndexInitTasks({ ...loads, token }).map(({ key }) => key);
    expect(keys("")).not.toContain("getUserLevelList");
    expect(keys("t")).toContain("getUserLevelList");
  });

  it("all run, and report their failures in their own order", async () => {
    const progress: LoadProgress[] = [];
    // The promise below runs its executor at once, so the real reject is in place before a task
    // can call this.
    let later: (reason: unknown) => void = () => {};
    const slow = new Promise((_, reject) => {
      later = reject;
    });
    const running = runIndexPageInit({
      tasks: [
        { key: "getLoopimgList", run: () => slow },
        {
          key: "getByscroll",
          // Rejects the first task from inside the second, then throws without returning a
          // promise. The runner has to take both kinds of failure.
          run: () => {
            later({ code: 12500, msg: "late" });
            throw taskFailure("mine", "own record");
          },
        },
        { key: "getLotteryList", run: async () => [] },
      ],
      updateMyState: (state) => progress.push(state),
    });
    const { ok, failures } = await running;
    expect(ok).toBe(false);
    // One report at the start and one at the end, not one for each failure.
    expect(progress.map(({ loadStatu }) => loadStatu)).toEqual([1, 3]);
    // The order is that of the tasks. The first name is the end of its key, while taskFailure puts
    // "mine" in place of getByscroll.
    expect(formatIndexInitErrorTips(failures)).toBe("mgList:12500\nlate\n\nmine:-\nown record");
  });
});

describe("texts of the home", () => {
  it("name the winners as the operator or the template does", () => {
    const title = (template: Record<string, string>) => homeTexts({ template }).heroListTitle;
    expect(title({ heroListTitle: "大奖" })).toBe("大奖");
    // An empty title counts as none, and the template's index then picks the wording.
    expect(title({ heroListTitle: "", index: "vosare" })).toBe("最新中奖榜");
    expect(title({})).toBe("最新英雄榜");
    expect(homeTexts({}).heroListTitle).toBe("最新英雄榜");
  });

  it("read switches and lists loosely", () => {
    // The string "0" means off, though JavaScript takes it as true; a missing switch means on.
    expect(homeTexts({ isShowHomeFirstActivty: "0" }).isShowHomeFirstActivty).toBe(false);
    expect(homeTexts({ isShowHomeFirstActivty: 1 }).isShowHomeFirstActivty).toBe(true);
    expect(homeTexts({}).isShowHomeFirstActivty).toBe(true);
    expect(homeTexts({}, { herolistRtext1: { name: "喜中,斩获" } }).herolistRtext1Name).toEqual([
      "喜中",
      "斩获",
    ]);
    // An empty name falls back to a list of one word, not to an empty list.
    expect(homeTexts({}, { herolistRtext1: { name: "" } }).herolistRtext1Name).toEqual(["喜中"]);
  });
});
