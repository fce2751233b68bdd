/*
 * Runs the timing wrappers on fake time, so that each wait ends exactly when a test moves the
 * clock.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { debounce, delay, once, throttle } from "./timing";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("throttles: the first call runs at once, the last of a burst later", () => {
  const run = vi.fn();
  // An interval of 0 falls back to 500 milliseconds, which is why the wait below is that long.
  const throttled = throttle(0, run);
  throttled(1);
  vi.advanceTimersByTime(100);
  throttled(2);
  throttled(3);
  expect(run.mock.calls).toEqual([[1]]);
  // The call with 3 came at 100 and replaced the one with 2, so it runs at 600.
  vi.advanceTimersByTime(500);
  expect(run.mock.calls).toEqual([[1], [3]]);
});

it("debounces to the last call", () => {
  const run = vi.fn();
  const debounced = debounce(200, run);
  debounced(1);
  // Stops 50 milliseconds before the first call is due; the second cancels it and runs at 350.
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
    // Needs no waiting: the wrapper calls `run` before its first pause, so the call is recorded at
    // once.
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
