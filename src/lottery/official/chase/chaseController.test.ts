/*
 * Runs the chase controller against a made-up source of periods and checks the rows that come out,
 * worked out by `chaseRows` just as the screen does it. Four variables shared by the tests steer
 * the source and record what it was asked, so a test has to set them before the call that should
 * notice. The cases cover making a plan, fetching its rows, moving on when a period closes, and
 * answers that come late, short or not at all.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { chaseLimits, chaseRows } from "@/domain/betting/chasePlan";
import { createChaseController } from "./chaseController";

/**
 * The number that the source's answer begins with. It is separate from the one given to
 * `periodChanged`, so an answer can lag behind the period on sale.
 */
let next = 100;
/**
 * The most periods that an answer holds; below the count asked for, the answer is short.
 */
let offered = 500;
let failing = false;
/**
 * One count per request, in order. Failed requests are in it as well, since the count is pushed
 * before the throw.
 */
let asked: number[] = [];

const chase = (maximum?: number) =>
  createChaseController({
    limits: chaseLimits(maximum),
    toast: () => {},
    // With `next` at 100, a count of 3 gives 100, 101 and 102; with `offered` at 2 it gives only
    // the first two.
    load: async (count) => {
      asked.push(count);
      if (failing) throw new Error("no answer");
      return Array.from({ length: Math.min(count, offered) }, (_, at) => ({
        periodsNumber: String(next + at),
      }));
    },
  });

/**
 * Waits for the first answer, so a test starts with 30 rows and a plan that already counts as
 * made.
 */
async function opened(maximum?: number) {
  const controller = chase(maximum);
  await controller.periodChanged("100");
  return controller;
}

type Controller = ReturnType<typeof chase>;
/**
 * Worked out afresh from the state at each call, so a result taken before a change doesn't follow
 * it.
 */
const rowsOf = ({ state }: Controller) => chaseRows(state.get().periods, state.get().plan);
const multiples = (controller: Controller) =>
  rowsOf(controller).map(({ chaseMultiplier }) => Number(chaseMultiplier));
/**
 * Gives period numbers rather than places, which shows whether a tick stayed with its period or
 * moved to the next.
 */
const checked = (controller: Controller) =>
  rowsOf(controller)
    .filter((row) => row.checked)
    .map((row) => row.periodsNumber);

// The variables live as long as the module, so one test's failing source would otherwise reach the
// next.
beforeEach(() => {
  next = 100;
  offered = 500;
  failing = false;
  asked = [];
});

describe("a chase plan", () => {
  // The columns are the starting multiple, the rows per step, the factor and the first multiples
  // expected. Start 3 with 3 rows × 3 gives three rows of 3, three of 9, then 27. From 1000 the
  // fifth row would be 16000 and is held at 10000.
  it.each([
    ["start 1, every 2 rows × 2", "1", "2", "2", [1, 1, 2, 2, 4, 4, 8]],
    ["start 3, every 3 rows × 3", "3", "3", "3", [3, 3, 3, 9, 9, 9, 27]],
    ["up to the limit", "1000", "1", "2", [1000, 2000, 4000, 8000, 10000, 10000]],
    ["a limit that is reached at once", "9999", "1", "1", [10000, 10000]],
    ["an emptied interval and factor", "5", "", "", [5, 5, 5, 5]],
  ])("doubles: %s", async (_, multiple, complatePeriods1, complateMultiple1, expected) => {
    const controller = chase();
    await controller.changeTab(1);
    controller.state.set({ multiple, complatePeriods1, complateMultiple1 });
    await controller.generate();
    expect(multiples(controller).slice(0, expected.length)).toEqual(expected);
    expect(controller.isPlanned()).toBe(true);
    // If no row reaches the limit, both searches give -1, so the check then says that no row
    // carries the notice.
    const limit = multiples(controller).indexOf(10000);
    expect(rowsOf(controller).findIndex(({ first }) => first)).toBe(limit);
  });

  it("fetches the rows that it lacks, and lists more page by page up to the maximum", async () => {
    const controller = await opened(100);
    controller.state.set({ betPeriodsNumber: "45" });
    await controller.generate();
    expect(checked(controller)).toHaveLength(45);
    await controller.loadMore();
    await controller.loadMore();
    await controller.loadMore();
    await controller.loadMore();
    // Each request asks for the whole list, not for an addition. Opening asks for 30 and the plan
    // for 45; more pages go to 60 and 90, then to 100 instead of 120. The fourth `loadMore` asks
    // for nothing, as the maximum is there.
    expect(asked).toEqual([30, 45, 60, 90, 100]);
    expect(checked(controller)).toHaveLength(45);
  });

  it("counts as made while its fields stay, and not before its rows are there", async () => {
    const controller = chase();
    const { state, isPlanned } = controller;
    expect(isPlanned()).toBe(false);
    await controller.periodChanged("100");
    expect(isPlanned()).toBe(true);
    state.set({ multiple: "3" });
    expect(isPlanned()).toBe(false);
    // Setting the field back is enough without a new plan: what counts is that the fields equal
    // those the plan was made with. Changes to single rows don't affect it.
    state.set({ multiple: "1" });
    controller.changeRow(2, { checked: true, chaseMultiplier: 7 });
    controller.checkFirst(5);
    expect(isPlanned()).toBe(true);

    state.set({ betPeriodsNumber: "50", multiple: "3" });
    // The plan needs 50 rows and only 30 are there, so the failed fetch leaves the older plan in
    // force.
    failing = true;
    await controller.generate();
    expect(isPlanned()).toBe(false);
    // This also brings the wanted count down to 5. The older plan therefore fits again once the
    // multiple is 1, and the later `generate` succeeds despite the failing source, because the
    // rows it needs are already there.
    controller.checkFirst(5);
    expect(isPlanned()).toBe(false);
    state.set({ multiple: "1" });
    expect(isPlanned()).toBe(true);
    state.set({ multiple: "3" });
    await controller.generate();
    expect(isPlanned()).toBe(true);
    expect(checked(controller)).toHaveLength(5);
    expect(multiples(controller)[4]).toBe(3);

    failing = false;
    await controller.changeTab(1);
    expect(isPlanned()).toBe(true);
    state.set({ complateMultiple1: "5" });
    expect(isPlanned()).toBe(false);
  });
});

describe("when another period comes on sale", () => {
  it("marks and multiples keep their places, and fields that are only typed change nothing", async () => {
    const controller = await opened();
    controller.state.set({ betPeriodsNumber: "30" });
    await controller.generate();
    controller.changeRow(1, { checked: false });
    controller.changeRow(2, { chaseMultiplier: 5 });
    controller.state.set({ multiple: "7", betPeriodsNumber: "9" });
    next = 101;
    // The closing period 100 was ticked, so the plan keeps its places: the unticked second place
    // passes from 101 to 102, and the multiple 5 from 102 to 103. All 30 rows stay, 29 of them
    // ticked.
    await controller.periodChanged("101");
    expect(rowsOf(controller)).toHaveLength(30);
    expect(checked(controller)).toHaveLength(29);
    expect(checked(controller).slice(0, 2)).toEqual(["101", "103"]);
    expect(multiples(controller).slice(0, 4)).toEqual([1, 1, 5, 1]);

    controller.checkAll(false);
    next = 102;
    await controller.periodChanged("102");
    expect(checked(controller)).toEqual([]);
  });

  it("ticked periods stay with their multiples when one closes that wasn't ticked", async () => {
    const controller = await opened();
    controller.checkFirst(4);
    controller.changeRow(0, { checked: false });
    controller.changeRow(2, { chaseMultiplier: 5 });
    next = 101;
    // Period 100 was not ticked, so nothing has to move up: 101 to 103 keep their ticks and 102
    // keeps its 5.
    await controller.periodChanged("101");
    expect(checked(controller)).toEqual(["101", "102", "103"]);
    expect(multiples(controller).slice(0, 3)).toEqual([1, 5, 1]);
    expect(rowsOf(controller)).toHaveLength(30);
    // Of the two that close now, only the second is ticked.
    controller.changeRow(0, { checked: false });
    next = 103;
    // Dropping the unticked 101 leaves 102 with 5 and 103 with 1. Then the ticked 102 closes and
    // the places hold, which puts 5 on 103 and 1 on 104.
    await controller.periodChanged("103");
    expect(checked(controller)).toEqual(["103", "104"]);
    expect(multiples(controller).slice(0, 3)).toEqual([5, 1, 1]);
  });

  it("a growing plan keeps its multiples when its first row goes, and grows on below", async () => {
    const controller = chase();
    await controller.changeTab(1);
    controller.state.set({ betPeriodsNumber: "5", complatePeriods1: "10" });
    await controller.generate();
    controller.changeRow(0, { checked: false });
    controller.changeRow(2, { chaseMultiplier: 5 });
    next = 101;
    await controller.periodChanged("101");
    // Growth is counted from the plan's original first row. Steps of ten rows give 1, 2, 4, 8, and
    // the last row shown was the plan's 31st, hence 8.
    expect(multiples(controller)[29]).toBe(8);
    await controller.loadMore();
    expect(checked(controller)).toEqual(["101", "102", "103", "104"]);
    expect(multiples(controller).slice(0, 10)).toEqual([1, 5, 1, 1, 1, 1, 1, 1, 1, 2]);
    expect(multiples(controller).slice(28, 40)).toEqual([4, ...Array(10).fill(8), 16]);
  });

  it("a plan whose rows are still on their way is made with the newer ones", async () => {
    const controller = await opened();
    controller.state.set({ betPeriodsNumber: "50", multiple: "3" });
    // Not awaited, so the period changes while the 50 rows are still being fetched.
    const older = controller.generate();
    next = 101;
    await Promise.all([older, controller.periodChanged("101")]);
    expect(checked(controller)).toHaveLength(50);
    expect(checked(controller)[0]).toBe("101");
    expect(new Set(multiples(controller))).toEqual(new Set([3]));
  });

  it("what is ticked and typed until its periods have come stays as it is", async () => {
    const controller = await opened();
    controller.checkAll(true);
    next = 101;
    const change = controller.periodChanged("101");
    // Both edits come before the answer. It must not shift them: the 7 at place 3 is still there
    // afterwards.
    controller.checkFirst(5);
    controller.changeRow(3, { chaseMultiplier: 7 });
    await change;
    expect(checked(controller)).toEqual(["101", "102", "103", "104", "105"]);
    expect(multiples(controller).slice(0, 5)).toEqual([1, 1, 1, 7, 1]);
  });

  it("periods that are offered again are chased again", async () => {
    const controller = await opened();
    controller.checkFirst(5);
    controller.changeRow(0, { checked: false });
    controller.changeRow(4, { chaseMultiplier: 7 });
    next = 101;
    offered = 2;
    await controller.periodChanged("101");
    // Only two rows are left, but the plan remembers the marks below them: 103 and 104 return
    // ticked, the latter with its 7.
    expect(checked(controller)).toEqual(["101", "102"]);
    offered = 500;
    await controller.periodChanged("101");
    expect(checked(controller)).toEqual(["101", "102", "103", "104"]);
    expect(multiples(controller).slice(0, 5)).toEqual([1, 1, 1, 7, 1]);
  });

  it("an answer that still begins with the closed period doesn't bring it back", async () => {
    const controller = await opened();
    controller.checkFirst(3);
    // `next` is still 100, so the answer begins with the closed period, which must not reappear as
    // a row.
    await controller.periodChanged("101");
    expect(checked(controller)).toEqual(["101", "102", "103"]);
  });

  it("drops the closed period even when the rows can't be fetched", async () => {
    const controller = await opened();
    controller.checkFirst(2);
    failing = true;
    await controller.periodChanged("102");
    expect(checked(controller)).toEqual(["102", "103"]);
    // Of the 30 rows, 100 and 101 go without an answer to refill the list. Both were ticked, so
    // their marks pass to 102 and 103.
    expect(rowsOf(controller)).toHaveLength(28);
  });
});

it("an answer for the tab before fills no rows", async () => {
  const controller = chase(10);
  const first = controller.periodChanged("100");
  const second = controller.changeTab(1);
  // Both requests run at once. The one for the first tab must neither fill the rows nor leave the
  // loading flag set.
  await Promise.all([first, second]);
  expect(controller.state.get()).toMatchObject({ index: 1, getPeriodsLoading: false });
  expect(multiples(controller).slice(0, 4)).toEqual([1, 2, 4, 8]);
});
