import type { Page } from '@playwright/test';
import { expectAccess } from './access';

export const openReview = async (page: Page) => {
  const entry = page.getByRole('link', { name: 'Review now' });
  await entry.waitFor();
  await expectAccess(page);
  // Whoever scrolls there is first told of the financial tracker.
  await entry.dispatchEvent('click');
  await page.getByText('Total deductions').waitFor();
  await expectAccess(page);
  await readIntro(page);
};

/** A kind of expense is explained before its first card. */
export const readIntro = (page: Page) =>
  page.getByRole('button', { name: 'Next', exact: true }).click();

export const action = (page: Page, name: 'Reject' | 'Later' | 'Ask CPA' | 'Accept') =>
  page.getByRole('button', { name, exact: true });

/** Drags by the mouse, from the middle of what is named. */
export const drag = async (
  page: Page,
  from: ReturnType<typeof action>,
  travel: { x?: number; y?: number },
) => {
  // Waits until the card stands still.
  await from.hover();
  const box = await from.boundingBox();
  if (!box) throw new Error('There is nothing to drag');
  const x = box.x + box.width / 2;
  const y = box.y + box.height / 3;
  await page.mouse.move(x, y);
  await page.mouse.down();
  // A frame for each step: a busy browser would make one of them, and a drag has more.
  for (let step = 1; step <= 6; step += 1) {
    await page.mouse.move(x + ((travel.x ?? 0) * step) / 6, y + ((travel.y ?? 0) * step) / 6);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
};

/** The place of the top card in its group; the one waiting underneath does not count. */
export const place = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).and(page.locator(':not([inert] *)'));

/** The first card that can be decided introduces the assistant; that lies over the card until pressed. */
export const decideOneByOne = async (page: Page) => {
  await page.getByRole('radio', { name: 'One at a time' }).click();
  const introduction = page.getByText('INTRODUCING');
  await introduction.waitFor();
  await page.getByRole('button', { name: 'Close' }).click({ position: { x: 9, y: 9 } });
  await introduction.waitFor({ state: 'detached' });
};
