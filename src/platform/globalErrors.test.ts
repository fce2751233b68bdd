import { afterEach, expect, it, vi } from "vitest";
import { onUncaughtError } from "./globalErrors";

afterEach(() => vi.unstubAllGlobals());

it("shows an error in place of ending the app, and then gives the handler back", () => {
  const phones = vi.fn();
  let handler: (error: unknown, isFatal?: boolean) => void = phones;
  const setGlobalHandler = (next: typeof handler) => {
    handler = next;
  };
  vi.stubGlobal("ErrorUtils", { getGlobalHandler: () => handler, setGlobalHandler });

  const report = vi.fn(() => {
    throw new Error("the page can't be shown");
  });
  const stop = onUncaughtError(report);
  handler("broken", true);
  expect(report).toHaveBeenCalledWith("broken");
  expect(phones).toHaveBeenCalledWith("broken", false);

  stop();
  expect(handler).toBe(phones);
});
