/*
 * Goes through the quarterly calculator in two ways within one session: from last year's taxes to
 * an amount, a summary and a question to a CPA, then from deductions by category to the notice of
 * an incomplete profile. The second part starts from an address of its own, so it does not depend
 * on the screen where the first one ended. The accessibility check runs on most screens on the
 * way.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('an estimate from last year’s taxes, and another one from deductions by category', async ({
  page,
}) => {
  // Exact, so that a short name such as "Next" does not also match a longer one that contains it.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = (name: string) => page.getByRole('radio', { name }).click();
  const open = async (screen: string) => {
    // The inner parameters travel as JSON inside one query value, hence the encoding:
    // {"screen":"SelectQtcFlow"} becomes %7B%22screen%22%3A%22SelectQtcFlow%22%7D.
    const params = encodeURIComponent(JSON.stringify({ screen }));
    await page.goto(`/?screen=QtcFlow&params=${params}`);
  };
  const result = page.getByRole('heading', { name: 'Your quarterly tax estimates' });
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();

  await open('SelectQtcFlow');
  await choose('Using last year’s taxes');
  await press('Next');
  // The second press leaves the page after the choice as it stands.
  await press('Next');
  await expect(page.getByRole('heading', { name: /2026 tax filing status/ })).toBeVisible();
  await choose('Single');
  await expectAccess(page);
  await press('Next');
  await expect(page.getByRole('heading', { name: /filing status in 2025/ })).toBeVisible();
  await choose('Single');
  await press('Next');
  await page.getByRole('textbox', { name: 'Federal tax' }).fill('4000');
  await page.getByRole('textbox', { name: 'State tax' }).fill('800');
  await expectAccess(page);
  await press('Next');
  await choose('No, I don’t');
  await press('Next');
  await choose('Less than $150,000');
  await expectAccess(page);
  await press('Next');
  await expect(result).toBeVisible();
  // A quarter of each of last year's amounts: 4000 / 4 = 1000 federal and 800 / 4 = 200 for the
  // state.
  await expect(page.getByText('$1,000 to pay')).toBeVisible();
  await expect(page.getByText('$200 to pay')).toBeVisible();

  await press('View your tax summary');
  await expect(page.getByText('STEP 3')).toBeVisible();
  await expectAccess(page);
  await press('Pay IRS Now');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expectAccess(page);
  await page.keyboard.press('Escape');
  // The dialog has to be gone before the next press, as the button for the CPA would be covered by
  // it.
  await expect(page.getByRole('dialog')).toBeHidden();
  await press('Ask a CPA');
  await expectAccess(page);
  await press('Submit');
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first step back leaves the summary, and the second one brings the question about the
  // calculator.
  await press('Back');
  await press('Back');
  await expect(page.getByText('Are you happy with the calculator?')).toBeVisible();
  await expectAccess(page);

  await open('QtcReviewExpenseOptions');
  await choose('Manually enter business deductions');
  await expectAccess(page);
  await press('Next');
  // The switch goes first, before the amount is filled in. It is looked up without a name, so it
  // has to be the only one on the page.
  await page.getByRole('switch').click();
  await page.getByRole('textbox', { name: 'Rent' }).fill('12000');
  await expectAccess(page);
  await press('Continue');
  // This way ends at the missing profile and not at an amount.
  await expect(page.getByText('Your tax profile is incomplete')).toBeVisible();
});
