/*
 * Checks in an emulated phone what touch and small windows can break: the page height, taps that
 * close something lying over a card or list, and buttons that must stay in sight. The touch tests
 * wait until the page takes taps again before the next touch. The tests of low windows change the
 * viewport and ask for whole elements in view, not just a part of them.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { openExpenses } from './pages/expenses';
import { action, openReview } from './pages/review';
import { openLogin, signIn } from './pages/signIn';
import { middleOf, touch, waitForTaps } from './pages/taps';

// Touch has to be switched on for the context, as tap() and the touchscreen throw without it.
test.use({ isMobile: true, hasTouch: true });

test('a screen that slides in leaves the page as high as the window', async ({ page }) => {
  await openLogin(page);
  await expect(page.getByRole('textbox', { name: 'Phone number or email' })).toBeInViewport();
  // Polled, because the height may be off while the screen still slides. The expected 844 is the
  // viewport height from the configuration.
  const height = () => page.evaluate(() => document.body.clientHeight);
  await expect.poll(height).toBe(844);
});

test('the tap that closes a menu does not open the expense below it', async ({ page }) => {
  await signIn(page);
  await openExpenses(page);
  await page.goto('/?screen=AllTransactions');
  const dots = page.getByRole('button', { name: 'More options' });
  const option = page.getByRole('button', { name: 'Add expense' });
  await dots.tap();
  await expect(option).toBeVisible();
  await waitForTaps(page);
  // A tap by coordinates lands on whatever lies there, without the checks a locator makes. 195 is
  // the middle of the 390 pixel wide window.
  await page.touchscreen.tap(195, 400);
  await expect(option).toBeHidden();
  // A press right after the last one does not count.
  await expect(async () => {
    // That the dots can open the menu again shows that the list is still in front and no expense
    // has taken its place.
    await dots.tap({ timeout: 1000 });
    await expect(option).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 10_000 });
});

test('the touch that closes a tip over a card does not decide the card', async ({ page }) => {
  await signIn(page);
  await openReview(page);
  await page.getByRole('radio', { name: 'One at a time' }).tap();
  const tip = page.getByText('INTRODUCING');
  await tip.waitFor();
  await waitForTaps(page);
  // Listening starts before the touch that closes the tip. Had that touch decided the card, its
  // request would be caught first, and the bucket would not be LATER.
  const save = page.waitForRequest(/bulk_partial_update/);
  // Touches the place of the button rather than the button, since tap() on a covered locator would
  // wait until nothing lies over it.
  await touch(page, await middleOf(action(page, 'Reject')));
  await expect(tip).toBeHidden();
  await waitForTaps(page);
  await action(page, 'Later').tap();
  expect((await save).postDataJSON()).toMatchObject({ patch_data: { bucket: 'LATER' } });
});

test('a low window shows all buttons of a card, upright or held sideways', async ({ page }) => {
  await signIn(page);
  const expectInSight = async (...names: string[]) => {
    // First a phone held sideways, then an upright window that is only 400 high.
    for (const [width, height] of [
      [740, 320],
      [390, 400],
    ]) {
      // The size changes while the screen is open, so the layout has to adapt without a reload.
      await page.setViewportSize({ width, height });
      for (const name of names)
        await expect(page.getByRole('button', { name, exact: true })).toBeInViewport({ ratio: 1 });
    }
  };
  await openReview(page);
  await expectInSight('Reject', 'Later', 'Ask CPA', 'Accept');
  await page.goto('/?screen=PossibleIncomeCards');
  await expectInSight('Reject all', 'Accept all', 'Skip for later');

  // What was just classified covers nothing where there is room for both.
  await page.setViewportSize({ width: 390, height: 500 });
  await page.getByRole('radio', { name: 'All together' }).tap();
  await page.getByRole('button', { name: 'Reject all' }).tap();
  const undo = page.getByRole('button', { name: 'UNDO', exact: true });
  // Waits until it stands still.
  await undo.hover();
  // Measured only after the hover above, since the position of something that still moves would be
  // worthless.
  const pending = await middleOf(page.getByText(/deposits pending$/));
  // y grows downwards, so a positive difference means that the text stands below the undo button.
  // Middles at 460 and 430 give 30 and pass, while 460 and 450 give 10 and fail.
  expect(pending.y - (await middleOf(undo)).y).toBeGreaterThan(16);
});

test('in a low window pictures make room for headlines and choices', async ({ page }) => {
  // Set before the first page loads, so that the welcome screen is laid out for the low window
  // from the start.
  await page.setViewportSize({ width: 390, height: 400 });
  const expectInSight = (part: Locator) => expect(part).toBeInViewport({ ratio: 1 });
  await page.goto('/');
  await expectInSight(page.getByRole('heading', { name: 'A.I. finds tax deductions' }));
  await expectInSight(page.getByRole('button', { name: /Existing user/ }));
  await signIn(page);
  // The tab shows that signing in is over; loading another address earlier could cut it short.
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await page.goto('/?screen=QtcFlow&params={"screen":"SelectQtcFlow"}');
  await expectInSight(page.getByRole('heading', { name: /^Easily estimate/ }));
  await expectInSight(page.getByRole('radio', { name: /income and deductions/ }));
  await page.goto('/?screen=RecommendationEngine');
  await expectInSight(page.getByRole('button', { name: 'Remove recommendation' }).first());
});
