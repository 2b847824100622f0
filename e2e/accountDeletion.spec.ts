/*
 * Deletes the demo account through the app's own screens while a second tab is signed in too.
 * Afterwards it checks three places in turn: the other tab, the browser's storage and the
 * backend's sign-in.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { askForCode, openApp, openLogin, signIn } from './pages/signIn';

test('an account is deleted from the More tab, and no tab or backend knows it any more', async ({
  page,
  context,
}) => {
  const press = async (name: string | RegExp) => {
    await page.getByRole('button', { name }).click();
    await expectAccess(page);
  };
  await signIn(page);
  // A page of the same context shares its localStorage, so this tab is signed in without a code of
  // its own.
  const other = await context.newPage();
  await openApp(other);
  await expect(other.getByRole('tab', { name: /Home/ })).toBeVisible();

  await page.bringToFront();
  await page.getByRole('tab', { name: /More/ }).click();
  await press('Account details');
  await press('Delete Velmor account');
  await press('Delete account');
  // The keys go to whatever has the focus, so the screen has to focus its text field by itself.
  await page.keyboard.type('I am retiring.');
  await press('Continue');
  await press('Yes, delete my account');
  await expect(page.getByRole('heading', { name: /has been deleted/ })).toBeVisible();
  await other.bringToFront();
  // Nothing was pressed in this tab, so it has to notice the deletion by itself.
  await expect(other.getByRole('button', { name: /Existing user/ })).toBeVisible();
  await page.bringToFront();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toMatch(/Dana|demo@velmor/);

  await press('Close the app');
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await openLogin(page);
  await askForCode(page, 'demo@velmor.test');
  await expect(page.getByText('This email is not registered with us.')).toBeVisible();
});
