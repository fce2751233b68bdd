import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { debounce, delay, once, sharedPoll, throttle } from "./timing";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("throttles: the first call runs at once, the last of a burst later", () => {
  const run = vi.fn();
  const throttled = throttle(0, run);
  throttled(1);
  vi.advanceTimersByTime(100);
  throttled(2);
  throttled(3);
  expect(run.mock.calls).toEqual([[1]]);
  vi.advanceTimersByTime(500);
  expect(run.mock.calls).toEqual([[1], [3]]);
});

it("debounces to the last call", () => {
  const run = vi.fn();
  const debounced = debounce(200, run);
  debounced(1);
  vi.advanceTimersByTime(150);
  debounced(2);
  vi.advanceTimersByTime(200);
  expect(run.mock.calls).toEqual([[2]]);
});

describe("once", () => {
  it("does nothing while the first call runs, waits included, and works again afterwards", async () => {
    const run = vi.fn(async (amount: number) => {
      await delay(100);
      return amount;
    });
    const send = once(run);
    const first = send(1);
    expect(await send(2)).toBeUndefined();
    await vi.advanceTimersByTimeAsync(100);
    expect(await first).toBe(1);
    send(3);
    expect(run.mock.calls).toEqual([[1], [3]]);
  });

  it("works again after a failure", async () => {
    const run = vi.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValueOnce("sent");
    const send = once(run);
    await expect(send()).rejects.toThrow("offline");
    expect(await send()).toBe("sent");
  });
});

describe("a shared poll", () => {
  /** Requests under way, to be answered in any order. */
  const start = () => {
    const asked: { question: string; answer: (text: string) => void; fail: () => void }[] = [];
    const answers: string[] = [];
    const poll = sharedPoll<string, string>({
      interval: 1000,
      ask: (question) =>
        new Promise((resolve, reject) => {
          asked.push({ question, answer: resolve, fail: () => reject(new Error("offline")) });
        }),
      onAnswer: (answer) => answers.push(answer),
    });
    return { asked, answers, poll };
  };

  it("runs while at least one holder wants it", () => {
    const { asked, poll } = start();
    const [one, two] = [poll.hold(), poll.hold()];
    one.start("a");
    two.start("b");
    one.release();
    one.release();
    vi.advanceTimersByTime(1000);
    expect(asked.map(({ question }) => question)).toEqual(["a", "b", "b"]);
    two.release();
    vi.advanceTimersByTime(5000);
    expect(asked).toHaveLength(3);
  });

  it("stays off when it was released before the first answer", async () => {
    const { asked, poll } = start();
    const hold = poll.hold();
    const first = hold.start("a");
    hold.release();
    asked[0]?.answer("one");
    await first;
    vi.advanceTimersByTime(5000);
    expect(asked).toHaveLength(1);
  });

  it("drops an answer that is older than the newest one", async () => {
    const { asked, answers, poll } = start();
    const hold = poll.hold();
    const early = hold.start("a");
    const late = hold.start("b");
    asked[1]?.answer("new");
    await late;
    asked[0]?.answer("old");
    expect(await early).toBe("old");
    expect(answers).toEqual(["new"]);
  });

  it("goes on after a failure", async () => {
    const { asked, answers, poll } = start();
    const first = poll.hold().start("a");
    asked[0]?.fail();
    await expect(first).rejects.toThrow("offline");
    await vi.advanceTimersByTimeAsync(1000);
    asked[1]?.answer("back");
    await vi.advanceTimersByTimeAsync(0);
    expect(answers).toEqual(["back"]);
  });

  it("ends for everybody", () => {
    const { asked, poll } = start();
    poll.hold().start("a");
    poll.hold().start("b");
    poll.releaseAll();
    vi.advanceTimersByTime(5000);
    expect(asked).toHaveLength(2);
  });
});
