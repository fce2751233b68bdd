/*
 * Checks the words for failures, the start of a home page and its texts. Unlike a runner that
 * reports through a callback, this one writes to the shared homeState, where the tests read
 * loadStatu: 1 while loading, 2 after success, 3 after a failure. Loads that end on command let a
 * test look at the state between two steps.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { homeState } from "./homeState";
import { homeTexts } from "./homeTexts";
import {
  formatIndexInitErrorTips,
  getIndexInitErrorMessage,
  loadFailure,
  taskFailure,
} from "./loadFailures";
import {
  forgetIndexPageInit,
  type InitTask,
  repeatIndexPageInit,
  runIndexPageInit,
} from "./runLoads";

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

describe("the start of a home page", () => {
  // The runs share one state outside the tests, so the last one is forgotten before the next
  // begins.
  beforeEach(forgetIndexPageInit);

  const status = () => homeState.get().loadStatu;
  /** A load that ends when told to. */
  function held(key: string) {
    let resolve = () => {};
    let reject: (reason: unknown) => void = () => {};
    // The executor runs at once, so both functions are the real ones by the time held returns
    // them.
    const end = new Promise<void>((...settle) => {
      [resolve, reject] = settle;
    });
    return { task: { key, run: () => end } satisfies InitTask, resolve, reject };
  }

  it("fails with the first load, lets the others go on, and names all in their order", async () => {
    const slow = held("getLoopimgList");
    const fine = held("getLotteryList");
    const refused = () => Promise.reject(taskFailure("mine", "own record"));
    const running = runIndexPageInit([slow.task, fine.task, { key: "getByscroll", run: refused }]);
    expect(status()).toBe(1);
    // The refused load is enough for the failure to show, though the other two are still open.
    // Polling gives the rejection time to arrive.
    await expect.poll(status).toBe(3);
    slow.reject({ code: 12500, msg: "late" });
    fine.resolve();
    // Ends only after both held loads have settled, so the list is complete. The slow load failed
    // last and is still named first, as in the task list.
    await running;
    expect(formatIndexInitErrorTips(homeState.get().initLoadErrors)).toBe(
      "mgList:12500\nlate\n\nmine:-\nown record",
    );
  });

  it("is repeated with the same loads; the failure stands until that has succeeded", async () => {
    let works = false;
    // The flag is read at each call, so the very same task fails now and succeeds when repeated.
    await runIndexPageInit([
      { key: "a", run: () => (works ? Promise.resolve() : Promise.reject()) },
    ]);
    works = true;
    const again = repeatIndexPageInit();
    // Read before the repeat has ended: the status is back at 1, while the old failure is still
    // listed. Success clears it.
    expect(homeState.get()).toMatchObject({ loadStatu: 1, initLoadErrors: [{ apiKey: "a" }] });
    await again;
    expect(homeState.get()).toMatchObject({ loadStatu: 2, initLoadErrors: [] });
  });

  it("says nothing any more once another has begun", async () => {
    const old = held("old");
    const first = runIndexPageInit([old.task]);
    // An empty list succeeds at once and sets 2 while the old run is still open.
    await runIndexPageInit([]);
    old.reject(new Error("too late"));
    // The old run ends without throwing, and its late failure changes neither the status nor the
    // newer run.
    await first;
    expect(status()).toBe(2);
  });
});

describe("texts of the home", () => {
  it("name the winners as the operator or the template does", () => {
    const title = (template: Record<string, string>) => homeTexts({ template }).heroListTitle;
    expect(title({ heroListTitle: "大奖" })).toBe("大奖");
    // An empty title gives way to the wording for this index; without an index the general one is
    // used.
    expect(title({ heroListTitle: "", index: "vosare" })).toBe("最新中奖榜");
    expect(title({})).toBe("最新英雄榜");
    expect(homeTexts({}).heroListTitle).toBe("最新英雄榜");
  });

  it("read switches and lists loosely", () => {
    // "0" has to be read as off even though it is a non-empty string; the switch is on where
    // nothing is set.
    expect(homeTexts({ isShowHomeFirstActivty: "0" }).isShowHomeFirstActivty).toBe(false);
    expect(homeTexts({ isShowHomeFirstActivty: 1 }).isShowHomeFirstActivty).toBe(true);
    expect(homeTexts({}).isShowHomeFirstActivty).toBe(true);
  });
});
