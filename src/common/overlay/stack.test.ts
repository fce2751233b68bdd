/*
 * Exercises the overlay stack from outside: overlays and spinners are put up and taken away, and
 * the order of what remains is compared by element type. It also covers listeners, the back key
 * and the toast, which share the same module state. That state lasts between tests, so it is
 * emptied before each one.
 */
import { createElement } from "react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { setForeground } from "@/common/testing/appState";
import { RT } from "./RT";
import {
  backKeyOnOverlays,
  clearOverlays,
  currentOverlays,
  currentToast,
  dropMask,
  holdMask,
  ROVirivir,
  setCloseRequest,
  subscribeOverlays,
  updateOverlay,
  whenOverlayGone,
} from "./stack";

vi.mock("@/platform/appState", () => import("@/common/testing/appState"));
vi.mock("./MaskLoadingView", () => ({}));

const element = (name: string) => createElement(name);
/**
 * The elements are made from plain strings, so their type serves as a readable name, oldest first.
 */
const shown = () => currentOverlays().map((overlay) => overlay.element.type);
beforeEach(clearOverlays);

describe("the overlay stack", () => {
  it("closes the overlay of a key, and nothing when it is gone", () => {
    const first = ROVirivir.show(element("first"));
    ROVirivir.show(element("second"));
    ROVirivir.hide(first);
    ROVirivir.hide(first);
    expect(shown()).toEqual(["second"]);
  });

  it("closes the newest without a key, and never a spinner", () => {
    ROVirivir.hide();
    ROVirivir.show(element("first"));
    ROVirivir.show(element("second"));
    holdMask(element("spinner"));
    // The spinner is on top here, yet "second" goes: without a key, masks are skipped in the
    // search for the newest.
    ROVirivir.hide();
    expect(shown()).toEqual(["first", "spinner"]);
    ROVirivir.hideAll();
    ROVirivir.hide();
    expect(shown()).toEqual(["spinner"]);
  });

  it("leaves a popup that came up during a load when the load ends", () => {
    const release = holdMask(element("spinner"));
    ROVirivir.show(element("popup"));
    release();
    expect(shown()).toEqual(["popup"]);
  });

  it("shows one spinner for all who ask, until the last of them has ended", () => {
    const first = holdMask(element("first"));
    const second = holdMask(element("second"));
    // The second call redraws the existing spinner under its key instead of adding another.
    expect(shown()).toEqual(["second"]);
    first();
    // A repeated release finds its holder already gone, so it can't use up the need of the second
    // one.
    first();
    expect(shown()).toEqual(["second"]);
    second();
    expect(shown()).toEqual([]);
  });

  it.each([dropMask, clearOverlays])(
    "a spinner that %o took away leaves the next one alone",
    (drop) => {
      const before = holdMask(element("before"));
      drop();
      expect(shown()).toEqual([]);
      const after = holdMask(element("after"));
      // Dropping the mask forgot all its holders, so this late release matches none and must not
      // end the newer spinner.
      before();
      expect(shown()).toEqual(["after"]);
      after();
      expect(shown()).toEqual([]);
    },
  );

  it("draws an overlay anew in its place", () => {
    const first = ROVirivir.show(element("first"));
    ROVirivir.show(element("second"));
    updateOverlay(first, element("changed"));
    expect(shown()).toEqual(["changed", "second"]);
    ROVirivir.hide(first);
    // An update for a key that has gone is ignored; it must not bring the overlay back.
    updateOverlay(first, element("late"));
    expect(shown()).toEqual(["second"]);
  });

  it("tells its listeners of every change until they leave", () => {
    const listener = vi.fn();
    const leave = subscribeOverlays(listener);
    ROVirivir.show(element("first"));
    leave();
    ROVirivir.hide();
    expect(listener).toHaveBeenCalledTimes(1);
  });

  it("tells whoever opened an overlay once that others have closed it, even if a listener fails", () => {
    const failing = vi.spyOn(console, "error").mockReturnValue();
    const leave = subscribeOverlays(() => {
      throw new Error("broken");
    });
    const key = ROVirivir.show(element("panel"));
    // Opening an overlay in here tells the listeners again. The watcher has to leave before it
    // calls this, or it would find its key gone once more and run again without end.
    const gone = vi.fn(() => ROVirivir.show(element("next")));
    const forgotten = vi.fn();
    // Called off at once, so this one must stay silent when the panel goes.
    whenOverlayGone(key, forgotten)();
    whenOverlayGone(key, gone);
    ROVirivir.hideAll();
    // Removes "next" and tells the listeners again, which shows that `gone` isn't called a second
    // time.
    ROVirivir.hideAll();
    leave();
    expect(gone).toHaveBeenCalledTimes(1);
    expect(forgotten).not.toHaveBeenCalled();
    expect(failing).toHaveBeenCalled();
    failing.mockRestore();
  });
});

describe("the back key", () => {
  it("asks the top overlay to close, and is used up by one that stays", () => {
    expect(backKeyOnOverlays()).toBe(false);
    const below = ROVirivir.show(element("below"));
    const closeBelow = vi.fn(() => ROVirivir.hide(below));
    setCloseRequest(below, closeBelow);
    const top = ROVirivir.show(element("must stay"));
    // The top overlay has no close request, so nothing closes, but the key still counts as handled
    // and doesn't reach the one below.
    expect(backKeyOnOverlays()).toBe(true);
    expect(closeBelow).not.toHaveBeenCalled();
    ROVirivir.hide(top);
    expect(backKeyOnOverlays()).toBe(true);
    expect(shown()).toEqual([]);
  });
});

it("keeps a message for whoever is in another app", () => {
  vi.useFakeTimers();
  setForeground(false);
  RT.toast("sent");
  vi.advanceTimersByTime(60_000);
  expect(currentToast()?.message).toBe("sent");
  setForeground(true);
  // The 2500 ms start only on coming back: at 2000 the message still stands, at 3000 it has gone.
  vi.advanceTimersByTime(2000);
  expect(currentToast()?.message).toBe("sent");
  vi.advanceTimersByTime(1000);
  expect(currentToast()).toBeUndefined();
  vi.useRealTimers();
});
