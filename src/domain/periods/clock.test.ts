/*
 * Runs the clock on fake timers against a server that answers by hand. Each `ask` leaves a
 * function in `questions`, so a test decides when a question is answered and in what order, while
 * `offset` does the work of the stored server time. That makes late answers, several holders and
 * trips to the background repeatable.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { setForeground } from "@/common/testing/appState";
import { createClock } from "./clock";

vi.mock("@/platform/appState", () => import("@/common/testing/appState"));

describe("the shared clock", () => {
  beforeEach(() => {
    // Starting 400 ms past a full second shows whether ticks move onto full seconds or just follow
    // 1000 ms after the answer.
    vi.useFakeTimers({ now: 1_000_400 });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  /** A server that runs `ahead` of the device and answers when told. */
  function setup(ahead = 5000) {
    let offset: number | undefined;
    const questions: ((time: number | undefined) => Promise<void>)[] = [];
    const clock = createClock({
      ask: () =>
        new Promise((resolve) => {
          // Advancing by 0 ms lets the code waiting on `ask` finish, so a test can check the clock
          // right after the answer.
          questions.push(async (time) => {
            resolve(time);
            await vi.advanceTimersByTimeAsync(0);
          });
        }),
      set: (time) => {
        offset = time - Date.now();
      },
      read: () => (offset === undefined ? 0 : Date.now() + offset),
    });
    // Passing undefined would bring in the default, so a test that wants no usable time passes 0.
    const answer = (question: number, time: number | undefined = Date.now() + ahead) =>
      questions[question]?.(time);
    return { clock, questions, answer };
  }

  it("ticks on the server's full seconds and asks again every 20 seconds", async () => {
    const { clock, questions, answer } = setup();
    const heard: number[] = [];
    clock.subscribe(() => heard.push(clock.now()));
    clock.hold();
    await vi.advanceTimersByTimeAsync(3000);
    expect(clock.now()).toBe(0);
    await answer(0);
    // 1_000_400 plus 3000 waited plus 5000 ahead; the answer itself causes the first tick.
    expect(heard).toEqual([1_008_400]);
    await vi.advanceTimersByTimeAsync(1700);
    // The second tick comes after 600 ms, on the full second, and the third 1000 ms later.
    expect(heard).toEqual([1_008_400, 1_009_000, 1_010_000]);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(questions).toHaveLength(2);
  });

  it("runs until its last holder lets go; a late answer does not start it again", async () => {
    const { clock, questions, answer } = setup();
    const first = clock.hold();
    const second = clock.hold();
    await answer(0);
    first();
    // Letting go twice counts once; otherwise the second holder would lose its clock here.
    first();
    await vi.advanceTimersByTimeAsync(20_000);
    expect(clock.now()).toBe(1_025_000);
    expect(questions).toHaveLength(2);
    second();
    // This question was sent before the stop, so its answer belongs to an ended run and is
    // dropped.
    await answer(1, 9_000_000);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(clock.now()).toBe(1_025_000);
    expect(questions).toHaveLength(2);
  });

  it("is not set back by an answer to an older question", async () => {
    const { clock, answer } = setup();
    clock.hold();
    await answer(0);
    await vi.advanceTimersByTimeAsync(40_000);
    // Questions went out at 0, 20 and 40 seconds; the third is answered before the second, whose
    // answer must then be ignored.
    await answer(2);
    const now = clock.now();
    await answer(1, 1_020_000);
    expect(clock.now()).toBe(now);
  });

  it("stands still in the background and is right on return", async () => {
    const { clock, questions, answer } = setup();
    const heard: number[] = [];
    clock.subscribe(() => heard.push(clock.now()));
    const release = clock.hold();
    await answer(0);
    setForeground(false);
    await vi.advanceTimersByTimeAsync(60_000);
    expect([heard.length, questions.length]).toEqual([1, 1]);
    setForeground(true);
    // Coming back ticks and asks at once, without waiting for the next second or the next 20.
    expect([heard.length, questions.length]).toEqual([2, 2]);
    // 1_005_400 plus the 60 seconds away: the offset holds although no tick ran.
    expect(clock.now()).toBe(1_065_400);
    release();
    setForeground(false);
    setForeground(true);
    expect(questions).toHaveLength(2);
  });

  it("keeps running when the server does not answer", async () => {
    const { clock, questions, answer } = setup();
    clock.hold();
    await answer(0, 0);
    expect(clock.now()).toBe(0);
    // The timer asks again even though the first question brought no time.
    await vi.advanceTimersByTimeAsync(20_000);
    await answer(1);
    expect(clock.now()).toBeGreaterThan(0);
    expect(questions).toHaveLength(2);
  });
});
