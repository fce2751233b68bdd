/*
 * Runs `askOverlay` on the real stack and checks that its promise settles either way: with the
 * answer given, or with nothing once the overlay is removed from outside.
 */
import type { ReactElement } from "react";
import { beforeEach, expect, it } from "vitest";
import { askOverlay } from "./ask";
import { clearOverlays, currentOverlays, ROVirivir } from "./stack";

const element = {} as ReactElement;
let answer: (given?: string) => void;
const ask = () =>
  askOverlay<string>((give) => {
    answer = give;
    return element;
  });

beforeEach(clearOverlays);

it("closes with the answer, and only itself", async () => {
  const asked = ask();
  const above = ROVirivir.show(element);
  // `answer` resolves before it hides, so the `undefined` that follows the removal comes too late.
  answer("yes");
  expect(await asked).toBe("yes");
  expect(currentOverlays().map(({ key }) => key)).toEqual([above]);
});

it("ends without an answer when somebody else clears the screen", async () => {
  const asked = ask();
  ROVirivir.hideAll();
  expect(await asked).toBeUndefined();
});
