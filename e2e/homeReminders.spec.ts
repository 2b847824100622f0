/*
 * Checks two notices that the home shows under special conditions. One depends on the date, in the
 * weeks before taxes are due, and the other on a backend scenario in which a bank connection has
 * trouble. Both open a dialog and leave it by its main button.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test.describe('in the filing season', () => {
  test.use({ date: '2027-04-02' });

  test("the home invites to file last year's taxes, and leads there", async ({ page }) => {
    await signIn(page);
    // In April 2027 the home starts with the running year; the invitation concerns 2026, so that
    // year has to be chosen first.
    await page.getByRole('button', { name: /^Tax year 2027/ }).click();
    await page.getByRole('radio', { name: /^Year 2026/ }).click();
    await page.getByRole('button', { name: 'Switch year' }).click();
    const intro = page.getByRole('dialog', { name: 'File your taxes' });
    await expect(intro).toBeVisible();
    await expect(intro.getByText('April 15, 2027')).toBeVisible();
    await expectAccess(page);
    await intro.getByRole('button', { name: 'Start filing taxes' }).click();
    await expect(intro).toHaveCount(0);
    // The tab bar is gone, so the button has opened the filing and not merely closed the dialog.
    await expect(page.getByRole('tab', { name: 'Home' })).toHaveCount(0);
  });
});

test.describe('while a bank is hard to reach', () => {
  test.use({ scenario: 'expired-bank' });

  test('the home says so, and explains it', async ({ page }) => {
    await signIn(page);
    await page.getByRole('button', { name: /^Plaid is currently facing/ }).click();
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByText(/to be resolved by Dec 28, 2026/)).toBeVisible();
    await expectAccess(page);
    await sheet.getByRole('button', { name: 'Got it' }).click();
    await expect(sheet).toHaveCount(0);
  });
});
