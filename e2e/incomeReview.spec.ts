/*
 * Classifies pending deposits in two ways, one after the other. The card view accepts a group
 * together and gives it a category; the list view then selects what is left and does the same
 * through a question that lies over the list. The test ends with the summary that names the
 * classified income. Both ways share one helper for choosing the category.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('deposits become income by card and by list, and the total counts them', async ({ page }) => {
  const inFront = page.getByRole('main');
  // Searched within the main area, so buttons outside the screen in front are not hit.
  const press = (name: string | RegExp) =>
    inFront.getByRole('button', { name, exact: true }).click();
  const giveCategory = async () => {
    await inFront.getByRole('radio', { name: 'Freelance income', exact: true }).click();
    // The button that ends the choice is called "Select" or "Confirm category"; the pattern takes
    // either, so the helper fits the card view and the list view.
    await press(/^(Select|Confirm category)$/);
  };
  await signIn(page);
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto('/?screen=PossibleIncomeCards');
  await expect(inFront.getByText(/deposits pending$/)).toBeVisible();
  await expectAccess(page);

  await inFront.getByRole('radio', { name: 'All together' }).click();
  await press('Accept all');
  await expect(inFront.getByRole('heading', { name: 'Income category' })).toBeVisible();
  await expectAccess(page);
  await press('Assign income category');
  await giveCategory();
  await expect(inFront.getByText(/classified$/)).toBeVisible();

  await press('Change to list view');
  await inFront.getByRole('checkbox', { name: /^Select All/ }).click();
  await expectAccess(page);
  await press('ACCEPT');
  await expect(inFront.getByText('Select the income category for the marked')).toBeVisible();
  // The first one lies under the question.
  await inFront
    .getByRole('checkbox', { name: /^Select All/ })
    .last()
    .click();
  await press('Select an IRS category');
  await giveCategory();
  await press('Confirm IRS category');
  await press('Done');
  // This text appears after the last group, and replaces the shorter message that followed the
  // cards.
  await expect(inFront.getByText(/in income deposits classified$/)).toBeVisible();
  await expect(inFront.getByText('Congrats!')).toBeVisible();
  await press('View Financial tracker');
});
