import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { enterCode, openApp } from './pages/signIn';

test.use({ scenario: 'new-user' });

const answer = async (page: Page, question: string, role: 'checkbox' | 'radio', option: RegExp) => {
  await expect(page.getByText(question)).toBeVisible();
  // Presses do not count while the question slides in, nor within half a second of the last.
  await expect(async () => {
    const choice = page.getByRole(role, { name: option });
    if (!(await choice.isChecked())) await choice.click();
    await page.getByRole('button', { name: 'Next', exact: true }).click({ timeout: 1000 });
    await expect(page.getByText(question)).toBeHidden({ timeout: 2000 });
  }).toPass();
};

test('a newcomer answers, signs up, gives a name and is offered the banks', async ({ page }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Get started' }).click();
  await answer(page, 'How can we help?', 'checkbox', /Finding every deduction/);
  await answer(page, 'What kinds of work do you do?', 'checkbox', /Self-employed/);
  await answer(page, 'Do you work from home?', 'radio', /Yes/);
  await answer(page, 'Do you travel for your business?', 'checkbox', /Flights/);
  await answer(page, 'Do you have business meals?', 'radio', /Rarely/);
  await expect(page.getByText('What do you do for work?')).toBeVisible();
  await page.getByPlaceholder(/Nurse/).fill('photo');
  await answer(page, 'What do you do for work?', 'checkbox', /^Photographer/);
  await answer(page, 'approximate total annual income?', 'radio', /\$50K - \$75K/);

  await page.getByRole('button', { name: 'Find my deductions' }).click();
  await page.getByRole('button', { name: 'Continue with email' }).click();
  await page.getByRole('textbox', { name: 'Email ID' }).fill('ann@velmor.test');
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await enterCode(page);
  await page.getByRole('textbox', { name: 'First name' }).fill('Ann');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Lee');
  await page.getByRole('button', { name: /Let.s go/ }).click();
  await expect(page.getByRole('radio', { name: /Connect your statements/ })).toBeVisible();
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await expect(page.getByText('Select your bank')).toBeVisible();
});
