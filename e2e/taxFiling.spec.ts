import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import { denyTaxPayments, enterBusinessShare, enterPerson } from './pages/taxProfile';

test('a tax return is prepared up to the upload of its documents', async ({ page }) => {
  test.slow();
  const press = async (name: string | RegExp) => {
    // The same button does not count twice within half a second.
    await page.waitForTimeout(500);
    await page.getByRole('button', { name }).click();
  };
  const expectTitle = async (name: string | RegExp) => {
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await expectAccess(page);
  };
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Tax filing');
  await expectTitle('2026 tax filing window hasn’t opened yet');
  await press('Switch to 2025');
  await expectTitle('2025 Tax Filing Is Marked Complete');
  await press('Switch year');
  await expectTitle('File your 2025 tax return');
  await press('Next');
  await page.getByRole('radio', { name: 'All accounts are linked' }).click();
  await expectAccess(page);
  await press('Next');

  await expectTitle('Missing Details');
  await press('Add missing details');
  await expectTitle('Your details');
  await enterPerson(page);
  await press('Next');
  await expectTitle('Professional details');
  await page.getByRole('textbox', { name: 'Business name' }).fill('Pine Studio');
  await page.getByRole('radio', { name: 'No' }).click();
  await page.getByRole('switch', { name: 'Use my home address' }).click();
  await press('Next');
  await expectTitle('Tax filing Information');
  await page.getByRole('radio', { name: 'No' }).click();
  await press('Next');
  await expectTitle('Business expenses & deductions');
  await enterBusinessShare(page);
  await page.getByRole('radio', { name: 'No' }).last().click();
  await press('Next');
  await expectTitle('Tax Payments');
  await denyTaxPayments(page);
  await press('Next');
  await expectTitle('Review your tax profile');
  await press('Continue');

  await expectTitle('Choose either standard or itemized deductions');
  await page.getByRole('button', { name: 'View details' }).last().click();
  await expect(page.getByText('State and local taxes')).toBeVisible();
  await expectAccess(page);
  await page.goBack();
  await press('Proceed with Itemized');
  await expectTitle('Review your final business deduction summary');
  await press('Continue');
  await expectTitle('Congrats! Here are your total tax deductions');
  await expect(page.getByText('(Itemized)', { exact: true })).toBeVisible();
  await press('Continue');
  await expect(page.getByRole('button', { name: 'Upload documents' })).toBeVisible();
  await expectAccess(page);

  await page.reload();
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Tax filing');
  await expectTitle('2025 Tax filing status');
  await press('Upload documents');
  await expect(page.getByRole('button', { name: 'Upload documents' })).toBeVisible();
});
