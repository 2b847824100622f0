/*
 * Leads a newcomer through the introduction pages and four sample cards until the total of the
 * deductions shows. Every step waits for the text it should bring before the next one acts, so the
 * order is fixed by the app's own tutorial. The samples are passed by a drag, a button, an arrow
 * key and a button again.
 */
import { expect, type Page } from '@playwright/test';
import { expectAccess } from './access';
import { pressOn } from './newcomer';
import { action, drag } from './review';

/** From the end of the analysis through the sample cards to the first real one. */
export const learnToSwipe = async (page: Page) => {
  await pressOn(page, 'Next', /Your journey with Velmor/);
  for (const place of ['Page 2 of 3', 'Page 3 of 3'])
    await expect(async () => {
      // Press and check are repeated together, so a press that had no effect is made again. The
      // short limits of one second leave room for several tries.
      await page.getByRole('button', { name: 'Next', exact: true }).click({ timeout: 1000 });
      await expect(page.getByLabel(place)).toBeVisible({ timeout: 1000 });
    }).toPass();
  await pressOn(page, 'Next', /Learn how to claim/);
  await expect(page.getByText(/all you need to know about expense cards/)).toBeVisible();
  await pressOn(page, 'Next', 'Loading sample');

  // Whoever drags too early must not take hold of the texts.
  await page.mouse.move(195, 80);
  await page.mouse.down();
  // Moving in eight steps sends several move events, as a hand would, instead of one jump.
  await page.mouse.move(195, 380, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByText('Sample merchant 1')).toBeVisible();
  await expectAccess(page);
  // To the left is the wrong way for this sample: it only brings the hint, and the same card is
  // then dragged to the right.
  await drag(page, action(page, 'Ask CPA'), { x: -120 });
  await expect(page.getByText('Oops! Try swiping right')).toBeVisible();
  await drag(page, action(page, 'Ask CPA'), { x: 120 });
  await expect(page.getByText('Sample merchant 2')).toBeVisible();
  await action(page, 'Reject').click();
  await expect(page.getByText('Sample merchant 3')).toBeVisible();
  await page.keyboard.press('ArrowUp');
  await expect(page.getByText('Sample merchant 4')).toBeVisible();
  await action(page, 'Later').click();
  await expect(page.getByText('Well done!')).toBeVisible();
  await expectAccess(page);
  await pressOn(page, 'Next', 'Total deductions');
};
