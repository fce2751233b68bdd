import type { Page } from "@playwright/test";
import { expect, expectClearOfBar } from "./app";

/** Types the six digits; the last one is pressed twice, as a hurried finger does. */
export async function confirmWith(page: Page, password: string) {
  const keypad = page.getByTestId("trade-password");
  await expectClearOfBar(page);
  const digits = [...password];
  for (const digit of digits.slice(0, -1)) await keypad.getByTestId(`key-${digit}`).click();
  await expect(page.getByTestId("trade-password-digit")).toHaveCount(digits.length - 1);
  await keypad.getByTestId(`key-${digits.at(-1)}`).dblclick({ force: true });
  await expect(keypad).toBeHidden();
}
