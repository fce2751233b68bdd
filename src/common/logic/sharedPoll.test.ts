/*
 * Drives a shared poll by hand, with fake time, a replaced app state and requests that stay open
 * until a test settles them. Each test builds its own poll through `start`, takes holds from it,
 * and then moves the clock or the foreground. What was asked and which answers got through are
 * read from the two arrays that `start` returns.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { setForeground } from "@/common/testing/appState";
import { sharedPoll } from "./sharedPoll";

// `poll` reads the app state through this path, so the replacement makes `setForeground` reach its
// listeners.
vi.mock("@/platform/appState", () => import("@/common/testing/appState"));

// Fake timers have to be in place before a hold starts, because that is when the interval is set.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe("a shared poll", () => {
  /** Requests under way, to be answered in any order. */
  const start = () => {
    const asked: { question: string; answer: (text: string) => void; fail: () => void }[] = [];
    const answers: string[] = [];
    const poll = sharedPoll<string, string>({
      interval: 1000,
      ask: (question) =>
        new Promise((resolve, reject) => {
          // Keeps both ends of the promise, so that a test can settle requests out of order or
          // leave them open.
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
    // The second release must not count against the other holder: "b" is still held, so the next
    // turn asks it.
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
    // The interval is already running by now, since `start` sets it before the answer comes.
    // Releasing clears it, and the late answer doesn't set it again.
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
    // Turn 2 is answered first, so turn 1 no longer reaches `onAnswer`, though its own caller
    // still gets "old".
    asked[1]?.answer("new");
    await late;
    asked[0]?.answer("old");
    expect(await early).toBe("old");
    expect(answers).toEqual(["new"]);
  });

  it("rests while the app is in the background, and asks once on return", () => {
    const { asked, poll } = start();
    const hold = poll.hold();
    hold.start("a");
    setForeground(false);
    vi.advanceTimersByTime(5000);
    expect(asked).toHaveLength(1);
    setForeground(true);
    expect(asked).toHaveLength(2);
    vi.advanceTimersByTime(1000);
    expect(asked).toHaveLength(3);
    // Releasing also ends the listening for the foreground; otherwise the return below would ask a
    // fourth time.
    hold.release();
    setForeground(false);
    setForeground(true);
    vi.advanceTimersByTime(5000);
    expect(asked).toHaveLength(3);
  });

  it("goes on after a failure", async () => {
    const { asked, answers, poll } = start();
    const first = poll.hold().start("a");
    asked[0]?.fail();
    await expect(first).rejects.toThrow("offline");
    await vi.advanceTimersByTimeAsync(1000);
    asked[1]?.answer("back");
    // Moves no time, but lets the pending promise steps run, so that `onAnswer` has been called
    // before the check.
    await vi.advanceTimersByTimeAsync(0);
    expect(answers).toEqual(["back"]);
  });
});
