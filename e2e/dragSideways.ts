import { expect, type Locator, type Page } from "@playwright/test";

/** Drags a slider's button to the right, or a page away, as people do: in steps, and not quite level. */
export async function dragSideways(page: Page, dragged: Locator, distance: number) {
  // Whatever covers the page has to be gone. The click alone doesn't see what lies over a frame.
  await expect(page.getByTestId("second-tap-shield")).toHaveCount(0);
  await dragged.click({ trial: true });
  const place = await dragged.boundingBox();
  if (!place) throw new Error("Nothing to drag");
  const [x, y] = [place.x + place.width / 2, place.y + place.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance / 2, y + 3, { steps: 4 });
  await page.mouse.move(x + distance, y + 1, { steps: 4 });
  await page.mouse.up();
}
