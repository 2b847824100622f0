/*
 * Walks through the quarterly tax calculator as someone finds it from the More tab, then enters it
 * at two later screens by address and follows it to the estimate. A second block sets another date
 * and checks where the calculator opens in January. Each press is followed by a check of what it
 * brought, which also keeps the next press from coming too early.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('the quarterly tax calculator leads from the More tab to its questions', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // Jumps to a screen inside the calculator, so that a later part can be tested without answering
  // everything before it.
  const open = async (screen: string) => {
    const params = encodeURIComponent(JSON.stringify({ screen }));
    await page.goto(`/?screen=QtcFlow&params=${params}`);
  };
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Quarterly tax calculator');
  await expect(page.getByText('Pay by Jan 15 to avoid penalties')).toBeVisible();
  await expectAccess(page);
  await press('Next');
  await page.getByRole('radio', { name: /^Using last year’s taxes/ }).click();
  await expectAccess(page);
  await press('Next');
  await expect(page.getByText('Select state for tax filing')).toBeVisible();
  await expectAccess(page);
  // An estimate is for one state.
  await press('Remove Oregon');
  // A click into the field is enough for the states to be offered; nothing is typed.
  await page.getByRole('textbox', { name: 'Search' }).click();
  await page.getByRole('checkbox', { name: 'Alabama' }).click();
  await expectAccess(page);
  await press('Next');
  await expect(page.getByText("Calculate using last year's taxes")).toBeVisible();

  await open('QtcFinishReview');
  await expect(page.getByRole('heading', { name: /^Review your remaining/ })).toBeVisible();
  await expectAccess(page);
  await press('Next');
  // Going back in the browser's history must return to the review, so "Next" has to add an entry
  // of its own instead of replacing this one.
  await page.goBack();
  await expect(page.getByRole('heading', { name: /^Review your remaining/ })).toBeVisible();

  await open('QtcChoosePersonalDeduction');
  // Both ways are offered here. The itemized one is only looked for, and the standard one is
  // taken.
  await expect(page.getByRole('button', { name: 'Proceed with Itemized' })).toBeVisible();
  await expectAccess(page);
  await press('Proceed with Standard');
  await expect(page.getByText('TOTAL BUSINESS DEDUCTIONS')).toBeVisible();
  await expectAccess(page);
  await press('Continue');
  await expect(page.getByText('Your quarterly tax estimates')).toBeVisible({ timeout: 15_000 });
  await expectAccess(page);
});

test.describe('in January', () => {
  // Holds for this block only; the test above keeps the date that the fixtures give.
  test.use({ date: '2027-01-05' });

  test('whose return is filed is not sent back to the year before', async ({ page }) => {
    await signIn(page);
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
    // Without parameters the calculator picks its own first screen, and that pick is what the
    // heading below checks.
    await page.goto('/?screen=QtcFlow');
    await expect(page.getByRole('heading', { name: 'Quarterly Tax Calculator' })).toBeVisible();
  });
});
