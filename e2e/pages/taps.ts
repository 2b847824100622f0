import type { Locator, Page } from '@playwright/test';

/** Presses at a point do not wait, as buttons do, until what has just opened takes taps. */
export const waitForTaps = (page: Page) =>
  page.locator('#press-shield').waitFor({ state: 'detached' });

type Point = { x: number; y: number };

/** For presses at the place of a button, whatever stands there by then. */
export const middleOf = async (button: Locator): Promise<Point> => {
  const box = await button.boundingBox();
  if (!box) throw new Error('There is nothing to press');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};

/** Two taps of an impatient thumb, at the point where the button was. */
export const tapTwice = async (page: Page, { x, y }: Point, pause = 300) => {
  await waitForTaps(page);
  // A busy page answers late, and no thumb waits for that.
  const first = page.touchscreen.tap(x, y);
  await page.waitForTimeout(pause);
  await Promise.all([first, page.touchscreen.tap(x, y)]);
};

/** A thumb rests on the screen for a moment, longer than `touchscreen.tap`. */
export const touch = async (page: Page, { x, y }: Point, duration = 120) => {
  const browser = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchEnd', touchPoints: Point[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [{ x, y }]);
  await page.waitForTimeout(duration);
  await send('touchEnd', []);
  await browser.detach();
};

/** A click inside a frame does not notice what lies over the frame, such as the end of its loader. */
export const clickInFrame = async (page: Page, target: Locator) => {
  await target.waitFor();
  await page.waitForTimeout(600);
  await waitForTaps(page);
  await target.click();
};
