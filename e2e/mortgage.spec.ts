import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a linked mortgage account brings its interest into the deductions', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.goto('/?screen=Mortgage');
  await press(page, 'Connect mortgage accounts');
  await press(page, 'Wells Fargo');
  await press(page, 'Sign in');
  await page.getByRole('checkbox', { name: /^Home Mortgage/ }).waitFor();
  await press(page, 'Continue');
  await page.getByText('Mortgage accounts to link').waitFor();
  await press(page, 'Continue');

  const title = page.getByRole('textbox', { name: 'Mortgage title' });
  await title.fill('Town house');
  await expectAccess(page);
  await press(page, 'Save');
  const card = page.getByRole('button', { name: /^Town house/ });
  const interest = /\$[\d,]+$/.exec(await card.innerText())?.[0] ?? '';
  await expect(page.getByText(interest, { exact: true })).toBeVisible();
  await expectAccess(page);

  await page.reload();
  await card.click();
  await expect(title).toHaveValue('Town house');
  await expect(title).not.toBeEditable();
});
