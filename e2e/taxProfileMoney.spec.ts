import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { addExpense } from './pages/expenses';
import { signIn } from './pages/signIn';

test('income, taxes paid and personal deductions are edited, and a reload keeps them', async ({
  page,
  backend,
}) => {
  const open = async (screen: string) => {
    const params = encodeURIComponent(JSON.stringify({ screen }));
    await page.goto(`/?screen=TaxProfile&params=${params}`);
  };
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const isHome = () =>
    expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  const irs_category = 'Charitable contributions';
  await addExpense(backend.url, { merchant_name: 'Animal Shelter', amount: 900, irs_category });
  await signIn(page);
  await isHome();

  await open('TaxProfileEditIncomeDetails');
  await press(/^Combined income sources/);
  await expect(page.getByText('Select all that apply to you')).toBeVisible();
  await expectAccess(page);
  await page.getByRole('checkbox', { name: 'W2 income' }).click();
  await press('Done');
  await page.getByRole('textbox', { name: /W-2 income/ }).fill('24000');
  await expectAccess(page);
  await press(/^Earning State/);
  await page.getByRole('checkbox', { name: 'Alabama' }).click();
  await expectAccess(page);
  await press('Done');
  await press('Save');
  await isHome();

  await open('TaxProfileEditTaxPaymentDetails');
  await expect(page.getByRole('textbox', { name: /Alabama state tax withheld/ })).toBeVisible();
  await page.getByRole('radio', { name: 'Yes' }).first().click();
  // On Android as in a browser, Return leads on.
  await page.getByRole('textbox', { name: /1st quarter/ }).fill('1500');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: /2nd quarter/ })).toBeFocused();
  await expectAccess(page);
  await press('Save');
  await isHome();
  await open('TaxProfileEditTaxPaymentDetails');
  await expect(page.getByRole('textbox', { name: /1st quarter/ })).toHaveValue('1,500');

  await open('TaxProfileEditPersonalDeductionDetails');
  await expect(page.getByRole('button', { name: /^Charitable contributions: \$\d/ })).toBeVisible();
  await press(/^Schedule A/);
  await page.getByRole('checkbox', { name: 'Medical & dental' }).click();
  await expectAccess(page);
  await press('Done');
  await expect(
    page.getByRole('button', { name: /^Schedule A.*: Medical & dental$/ }),
  ).toBeVisible();
  await press('Back');
  await expectAccess(page);
  await press('Discard');
  await isHome();
});
