import type { Page } from '@playwright/test';

export const KNOWN_USER = 'demo@velmor.test';
const CODE = '123456';

export const openApp = (page: Page) => page.goto('/');

export const enterCode = async (page: Page, code = CODE) => {
  await page.getByRole('textbox').first().fill(code);
  await page.getByRole('button', { name: 'Approve & Continue' }).click();
};

/** From the welcome screen to wherever a known user belongs. */
export const signIn = async (page: Page, address = KNOWN_USER) => {
  await openApp(page);
  await page.getByRole('button', { name: /Existing user/ }).click();
  await page.getByRole('textbox').first().fill(address);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await enterCode(page);
};
