import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('medical expenses, one of them paid in cash, are dropped together', async ({ page }) => {
  const press = async (name: string, role: 'button' | 'radio' = 'button') => {
    await page.getByRole(role, { name }).click();
    await expectAccess(page);
  };
  await signIn(page);
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  const params = JSON.stringify({ screen: 'MedicalExpenses', fromPossibleCard: true });
  await page.goto(`/?screen=MedicalFlow&params=${encodeURIComponent(params)}`);
  await press('See examples');
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await press('Close');
  await press('Maybe, not sure', 'radio');
  await press('Next');

  await press('Which items are tax deductible?');
  await page.keyboard.press('Escape');
  await press('Yes, add cash expense');
  await page.getByLabel('Name').fill('Night dentist');
  await page.getByPlaceholder('Eg: $ 2,599').fill('80');
  await press('Is this a deduction');
  await press('Yes, this is a deduction', 'radio');
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await press('Save');
  await expect(page.getByText('Night dentist')).toBeVisible();

  await press('Don’t bother');
  await expect(page.getByRole('heading', { name: /moved to Non-Deduction/ })).toBeVisible();
  await press('Next');
  await expect(page.getByText('Total deductions')).toBeVisible();
});
