/*
 * Follows the short way to a quarterly estimate from its first question to the amount owed, and
 * opens by address the screens for setting aside, paying and changing the tax year. Each test
 * starts from a finished sign-in and then loads its own address. The estimate is checked by its
 * shape and not by an exact figure.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { pressOn } from './pages/newcomer';
import { signIn } from './pages/signIn';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  // The tab appears only after signing in, so the tests can load other addresses without
  // interrupting it.
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
});

test('four questions lead to an estimate of the quarter, and on', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // Names just the heading that the press on "Next" should bring, so every step also proves that
  // the page has changed.
  const next = (heading: string | RegExp) => pressOn(page, 'Next', heading);
  await page.goto('/?screen=QTCReengagement');
  await next('What’s your filing status?');
  await page.getByRole('radio', { name: 'Single' }).click();
  await expectAccess(page);
  await next('Select state for tax filing');
  await page.getByRole('textbox', { name: 'Search for states' }).fill('ma');
  // A list of texts checks number and order too. The states that begin with "ma" come first, then
  // those that merely contain it, as Alabama and Oklahoma do, each group in alphabetical order.
  await expect(page.getByRole('radio')).toHaveText([
    'Maine',
    'Maryland',
    'Massachusetts',
    'Alabama',
    'Oklahoma',
  ]);
  await page.getByRole('radio', { name: 'Maine' }).click();
  await expectAccess(page);
  await next('Enter your annual income');
  await page.getByRole('textbox', { name: 'Freelance income' }).fill('84000');
  await page.getByRole('switch', { name: 'I also have W2 income' }).click();
  await expectAccess(page);
  await next(/Add your deductions/);
  await page.getByRole('radio', { name: /already calculated/ }).click();
  // The half dollar makes sure that the field takes a decimal.
  await page.getByRole('textbox', { name: 'Estimated deductions' }).fill('9500.5');
  await expectAccess(page);
  // Takes whole dollars from $1,000 to $9,999: "You owe $4,210" matches, "You owe $950" and "You
  // owe $12,300" do not.
  await next(/^You owe \$\d,\d{3}$/);
  // The deadline stands on the page twice, so a plain check for visibility would fail with two
  // matches.
  await expect(page.getByText('Deadline: Jan 15')).toHaveCount(2);
  await expectAccess(page);
  await press('Learn more');
  await expect(page.getByRole('heading', { name: /Accurately find all/ })).toBeVisible();
  await expectAccess(page);
});

test('links lead to what to set aside, and to the pages to pay on in another year', async ({
  page,
}) => {
  await page.goto('/?link=velmor://SET_ASIDE_RESULT');
  await expect(page.getByRole('heading', { name: /for December 2026$/ })).toBeVisible();
  await expectAccess(page);
  await page.goto('/?screen=TaxPaymentLinks');
  await expect(page.getByRole('link', { name: /Oregon state taxes/ })).toBeVisible();
  await expectAccess(page);

  // The link carries the year and, behind it, two names parted by a bar.
  await page.goto('/?link=velmor://SWITCH_YEAR_SCREEN/2025/TAX_PROFILE|TAX_PROFILE_DETAILS');
  // The notice is there only for a while, so it is checked before the profile that follows it.
  await expect(page.getByText('Switching to tax year 2025')).toBeVisible();
  await expectAccess(page);
  await expect(page.getByRole('heading', { name: 'Tax profile', exact: true })).toBeVisible();
  // The notice must be gone for good once the profile is open, not lie over it.
  await expect(page.getByText('Switching to tax year 2025')).toHaveCount(0);
});
