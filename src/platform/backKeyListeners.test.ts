import { expect, it } from "vitest";
import { createBackKeyListeners } from "./backKeyListeners";

it("asks what lies above first, then the newest, until one uses the key", () => {
  const listeners = createBackKeyListeners();
  const asked: string[] = [];
  const ask = (name: string, uses = false) => {
    return () => {
      asked.push(name);
      return uses;
    };
  };
  listeners.add(ask("panel"), "panel");
  const close = listeners.add(ask("dialog", true), "overlay");
  listeners.add(ask("home", true));
  listeners.add(ask("screen"));

  expect(listeners.press()).toBe(true);
  expect(asked).toEqual(["dialog"]);
  close();
  listeners.press();
  expect(asked).toEqual(["dialog", "panel", "screen", "home"]);
});
