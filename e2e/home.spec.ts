/*
 * Covers the action cards of the home on a day in September 2026, a week before the third
 * quarterly payment is due. The first test follows cards to their targets and dismisses one. The
 * second holds back the answer that brings the cards, and compares where a button stands before
 * and after they appear.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

// The deadline of a payment is near: its card comes first, and the bar leads to the expenses.
test.use({ date: '2026-09-08' });

test('the home leads to what is to be done, and lets go of what is not wanted', async ({
  page,
}) => {
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' }).first()).toBeVisible();
  await expectAccess(page);

  // The waiting starts before the click and is awaited after it; begun later, it could miss a
  // request that is sent at once.
  const pressed = page.waitForRequest(/create_action_widget_log/);
  await page.getByRole('link', { name: 'Find more deductions' }).click();
  expect((await pressed).postDataJSON()).toMatchObject({ widget_id: 'FindDeductions' });
  // No such heading may be left, which tells that the link has led away from the home.
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' })).toHaveCount(0);
  await page.goBack();

  // Half way down the home tells once of the financial tracker.
  await page.getByRole('heading', { name: 'TAX RECOMMENDATIONS' }).scrollIntoViewIfNeeded();
  const news = page.getByRole('dialog');
  await expect(news).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(news).toHaveCount(0);

  await page.getByRole('button', { name: 'Close: Pay Q3 by Sep 15' }).click();
  await expect(page.getByText('Pay Q3 by Sep 15')).toHaveCount(0);
  await page.getByRole('link', { name: 'Review now' }).click();
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' })).toHaveCount(0);
});

test('a card that comes late finds its room, and moves nothing that somebody may press', async ({
  page,
}) => {
  let answer = () => {};
  // The promise runs its function at once, so answer() is the real release by the time it is
  // called. Until then the route keeps each matching request waiting.
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(/action_center\/action_cards/, async (route) => {
    await held;
    await route.continue();
  });
  await signIn(page);
  const explore = page.getByRole('button', { name: 'Explore' });
  // The screen slides in.
  await (await explore.elementHandle())?.waitForElementState('stable');
  const before = await explore.boundingBox();
  answer();
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' }).first()).toBeVisible();
  // The whole box is compared, position and size, so even a shift by a pixel fails.
  expect(await explore.boundingBox()).toEqual(before);
});
