import type { Page } from '@playwright/test';
import { TODAY } from '../today';
import { expectAccess } from './access';
import { KNOWN_USER } from './signIn';

/** Enters a deduction of this year by hand, as another device of the user would. */
export const addExpense = async (
  backend: string,
  expense: { merchant_name: string; amount: number; irs_category?: string },
) => {
  const post = async (path: string, body: object, headers = {}) => {
    const response = await fetch(`${backend}/api${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${path} gave ${response.status}`);
    return response;
  };
  const user = { to: KNOWN_USER, otp: '123456', new_user: true };
  const session = await post('/users/verify_otp/', user);
  const authorization = session.headers.get('authorization');
  const details = {
    classification_status: 'DE',
    irs_category: 'Advertising',
    start_date: TODAY,
  };
  await post('/transaction/manual_expense/', { ...details, ...expense }, { authorization });
};

export const openExpenses = async (page: Page) => {
  await page.getByRole('tab', { name: /Expenses/ }).click();
  await page.getByText('All expenses').waitFor();
  await expectAccess(page);
};

/** On the detail of an expense. */
export const changeCategory = async (page: Page, from: string, to: string) => {
  await expectAccess(page);
  await page.getByRole('button', { name: new RegExp(`^${from}\\s*Change$`) }).click();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByPlaceholder('Search IRS category').fill(to);
  await page.getByRole('radio', { name: to, exact: true }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await page.getByRole('button', { name: /add later/ }).click();
};
