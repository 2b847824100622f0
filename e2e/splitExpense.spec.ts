import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { addExpense, openExpenses } from './pages/expenses';
import { signIn } from './pages/signIn';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

const amountOf = (page: Page, row: string) =>
  page.getByRole('group', { name: row, exact: true }).getByPlaceholder('Amount');

test('an expense is split to the cent, its parts are reviewed and listed, and the split is discarded', async ({
  page,
  backend,
}) => {
  await addExpense(backend.url, { merchant_name: 'Corner Phones', amount: 88 });
  await signIn(page);
  await openExpenses(page);
  const row = page.getByRole('button', { name: /^Corner Phones/ });
  await row.click();
  await press(page, 'Split expense');
  await amountOf(page, 'Deduction').pressSequentially('30.25');
  await expect(amountOf(page, 'Non-Deduction')).toHaveValue('57.75');
  await expectAccess(page);
  await press(page, 'Continue');
  await press(page, 'Got it');
  await press(page, 'Services & fees');
  await page.getByRole('radio', { name: 'Contract labor' }).click();
  await press(page, 'Continue');
  await press(page, 'Confirm');

  await expect(page.getByText('Review split expenses')).toBeVisible();
  await expectAccess(page);
  await press(page, 'Continue');
  await expect(row).toHaveText([/\$30\.25Contract labor/, /\$57\.75/]);

  await page.getByRole('button', { name: 'UNDO' }).click();
  await press(page, 'Discard split');
  await expect(page.getByText('Discard Split Expenses?')).toBeVisible();
  await press(page, 'Discard split');
  await expect(row).toHaveText([/\$88\.00/]);
});

test('an expense that no bank knows of is added by hand', async ({ page }) => {
  await signIn(page);
  await openExpenses(page);
  const openForm = async () => {
    await press(page, 'Add expense');
    await press(page, 'Add expense manually');
  };
  await openForm();
  await press(page, 'Cancel');
  await openForm();
  await page.getByRole('textbox', { name: 'Name' }).fill('Booth at the fair');
  await page.getByRole('textbox', { name: 'Amount' }).pressSequentially('1012.55');
  await press(page, /^Is this a deduction/);
  await page.getByRole('radio', { name: /^No/ }).click();
  await expectAccess(page);
  await press(page, 'Next');
  await press(page, 'Save');
  await expect(page.getByText('Expense added')).toBeVisible();
  const row = page.getByRole('button', { name: /^Booth at the fair/ });
  await expect(row).toContainText('$1,012.55');
  await page.reload();
  await openExpenses(page);
  await expect(row).toContainText('$1,012.55');
});
