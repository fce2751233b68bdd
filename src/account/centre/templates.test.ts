/*
 * Checks that known names pass, "losafa" is translated, and missing, miscased or inherited names
 * fall back.
 */
import { expect, it } from "vitest";
import { chosenTemplate } from "./templates";

it.each([
  [undefined, "sasani1"],
  ["Vesaqu", "sasani1"],
  ["toString", "sasani1"],
  ["Pasane", "Pasane"],
  ["losafa", "lolofa"],
])("the operator's choice %j is %s", (my, name) => {
  expect(chosenTemplate(my)).toBe(name);
});
