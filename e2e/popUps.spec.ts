/*
 * Covers a pop-up opened by an unknown link and two information screens opened by address. Each
 * test starts signed in on the home screen, loads its screen and has the accessibility check run
 * on what appears.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  // Signing in must have come this far before a test loads another address, which would interrupt
  // it.
  await expect(page.getByText('Classify Possible Deductions')).toBeVisible();
});

test('a link that this version does not know offers an update, and can be dropped', async ({
  page,
}) => {
  await page.goto('/?link=velmor://NEW_FEATURE');
  // The locator is looked up anew at each use, so it also serves after the page has been loaded
  // again.
  const popUp = page.getByRole('dialog', { name: 'There are some cool features waiting for you' });
  await expect(popUp).toBeVisible();
  await expectAccess(page);
  await popUp.getByRole('button', { name: 'Close' }).click();
  await expect(popUp).toBeHidden();
  await page.goto('/');
  // The home screen has to be there first: on a page that is still empty, the check for a hidden
  // pop-up would pass at once.
  await expect(page.getByText('Classify Possible Deductions')).toBeVisible();
  await expect(popUp).toBeHidden();
});

test('the tax journey can be read by everybody', async ({ page }) => {
  await page.goto('/?screen=MyTaxJourney');
  await expect(page.getByRole('heading', { name: /Your tax journey/ })).toBeVisible();
  await expectAccess(page);
  await page.getByRole('button', { name: /^About/ }).click();
  await expect(page.getByText(/the IRS requires you/)).toBeVisible();
  await expectAccess(page);
  // Closes the explanation that "About" opened.
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.goto('/?screen=QTCReengagement');
  await expect(page.getByText(/to avoid penalties/)).toBeVisible();
  await expectAccess(page);
});
