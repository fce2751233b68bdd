import { expect, it } from "vitest";
import { phoneSize } from "./phoneSize";

it.each([
  ["a phone", { width: 375, height: 812 }, { width: 375, height: 812 }],
  ["a long phone", { width: 411, height: 960 }, { width: 411, height: 960 }],
  ["a laptop", { width: 1280, height: 720 }, { width: 405, height: 720 }],
  ["a low window", { width: 1280, height: 400 }, { width: 320, height: 400 }],
  ["a tall screen", { width: 2560, height: 1440 }, { width: 430, height: 1032 }],
])("on %s", (_name, window, expected) => {
  const most = phoneSize(window);
  expect({
    width: Math.min(window.width, most.width),
    height: Math.min(window.height, most.height),
  }).toEqual(expected);
});
