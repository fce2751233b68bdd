/*
 * Drives the tap cover through the real overlay stack on fake timers: touches are noted by hand,
 * overlays come and go, and `currentCover` is read around the moment when a cover should end. The
 * cover is module state and outlives a test unless it runs out.
 */
import { createElement } from "react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  coverTouched,
  currentCover,
  forgetTouch,
  holdCover,
  noteTouch,
  releaseCover,
} from "./hastyTap";
import { clearOverlays, holdMask, letThrough, ROVirivir } from "./stack";

const finger = { x: 10, y: 20 };
const element = createElement("popup");
const pass = (ms: number) => vi.advanceTimersByTime(ms);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  clearOverlays();
  // Emptying the stack can lay a new cover, whose timer must fire while timers are still fake.
  pass(1000);
  vi.useRealTimers();
});

it("covers the place of the last touch until a second tap can no longer follow", () => {
  noteTouch(finger);
  pass(200);
  ROVirivir.show(element);
  // The touch at 0 counts until 550, so a popup at 200 is covered for 350 ms.
  pass(349);
  expect(currentCover()).toEqual(finger);
  pass(1);
  expect(currentCover()).toBeUndefined();
});

it("covers everything for a moment where nothing was touched", () => {
  noteTouch(finger);
  const popup = ROVirivir.show(element);
  pass(600);
  ROVirivir.hide(popup);
  pass(299);
  expect(currentCover()).toBe("everything");
  pass(1);
  expect(currentCover()).toBeUndefined();
});

it("covers only the place of the last touch after a spinner, however long that stood", () => {
  const popup = ROVirivir.show(element);
  noteTouch(finger);
  const uncover = holdMask(element);
  pass(2000);
  expect(currentCover()).toBeUndefined();
  uncover();
  pass(150);
  // What closes upon the answer doesn't make it longer.
  ROVirivir.hide(popup);
  // The spinner's end moved the limit of the touch to 300 ms from then; closing the popup at 150
  // reuses that limit.
  pass(149);
  expect(currentCover()).toEqual(finger);
  pass(1);
  expect(currentCover()).toBeUndefined();
});

it("doesn't cover what is touched while a panel slides away", () => {
  const panel = ROVirivir.show(element);
  pass(1000);
  noteTouch(finger);
  letThrough(panel, true);
  expect(currentCover()).toEqual(finger);
  noteTouch({ x: 200, y: 300 });
  // The panel no longer counts as in front, so removing it lays no cover at the new touch.
  ROVirivir.hide(panel);
  expect(currentCover()).toEqual(finger);
});

it("stays under a finger until that has left, and the browser has pressed", () => {
  noteTouch(finger);
  coverTouched();
  pass(500);
  holdCover();
  pass(1000);
  expect(currentCover()).toEqual(finger);
  // Released at 1500, well past 550, the cover gets 50 ms more and ends at 1550.
  releaseCover();
  pass(20);
  expect(currentCover()).toEqual(finger);
  pass(30);
  expect(currentCover()).toBeUndefined();
});

it("leaves alone what may be pressed twice, a notice, and what lies under another popup", () => {
  const below = ROVirivir.show(element);
  ROVirivir.show(element);
  pass(1000);
  noteTouch(finger);
  ROVirivir.showNotice(element);
  ROVirivir.hide(below);
  expect(currentCover()).toBeUndefined();
  forgetTouch();
  coverTouched();
  // The forgotten touch leaves a cover far off the screen, where it blocks nothing.
  expect(currentCover()).not.toEqual(finger);
  expect(currentCover()).not.toBe("everything");
});
