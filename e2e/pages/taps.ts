import type { Page } from '@playwright/test';

/** Presses at a point do not wait, as buttons do, until what has just opened takes taps. */
export const waitForTaps = (page: Page) =>
  page.locator('#press-shield').waitFor({ state: 'detached' });

type Point = { x: number; y: number };

/** Two taps of an impatient thumb, at the point where the button was. */
export const tapTwice = async (page: Page, { x, y }: Point, pause = 300) => {
  await waitForTaps(page);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(pause);
  await page.touchscreen.tap(x, y);
};
