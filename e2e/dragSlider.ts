import type { Locator, Page } from "@playwright/test";

/** Drags a slider's button to the right, as a thumb would: in steps, and not quite level. */
export async function dragSlider(page: Page, button: Locator, distance: number) {
  // Whatever covers the page while it loads has to be gone.
  await button.click({ trial: true });
  const place = await button.boundingBox();
  if (!place) throw new Error("No slider");
  const [x, y] = [place.x + place.width / 2, place.y + place.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance / 2, y + 3, { steps: 4 });
  await page.mouse.move(x + distance, y + 1, { steps: 4 });
  await page.mouse.up();
}
