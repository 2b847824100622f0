/*
 * Goes through the deductions as a list instead of cards: one expense is found by search and
 * reclassified, then all the others at once. After that the review must lead on to the possible
 * deductions, even when the page has been reloaded in between.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('deductions are gone through in a list, and the next bucket follows', async ({ page }) => {
  const inFront = page.getByRole('main');
  const press = (name: string | RegExp) => inFront.getByRole('button', { name }).click();
  await signIn(page);
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto('/?screen=ReviewTransactionsDeductions');
  await expect(inFront.getByText(/Deductions found!/)).toBeVisible();
  await expectAccess(page);
  await press('Let’s review');
  await expect(inFront.getByRole('checkbox', { name: /^Select All/ })).toBeVisible();
  await expectAccess(page);

  await press('Search');
  // Typed without naming a field, so the press on "Search" must have put the focus there.
  await page.keyboard.type('host');
  await expectAccess(page);
  await press('Hostwell');
  await inFront.getByRole('checkbox', { name: /^Hostwell/ }).click();
  await press('NON DEDUCTION');
  // The search had one match, and that one has just left the list, so nothing remains for this
  // text.
  await expect(inFront.getByText('No related expenses in to review')).toBeVisible();
  await expectAccess(page);
  // Leaves the search; otherwise "Select All" would not see the whole list.
  await press('Cancel');

  await inFront.getByRole('checkbox', { name: /^Select All/ }).click();
  await press('NON DEDUCTION');
  await expect(inFront.getByText('Well Done')).toBeVisible();
  await inFront.getByRole('tab', { name: /^Reviewed/ }).click();
  // What was just decided in bulk has to turn up among the reviewed ones.
  await expect(inFront.getByRole('button', { name: /^Adloop/ })).toBeVisible();
  await expectAccess(page);
  await page.reload();
  // After the reload the app must still know that this bucket is done, and offer the next one.
  await press('Continue');
  await expect(inFront.getByText('Now let’s review A.I. classified possible')).toBeVisible();
  await press('Review Possible');
  await expect(inFront.getByText('Total deductions')).toBeVisible();
});
