import type { Page } from '@playwright/test';
import { expectAccess } from './access';

export const KNOWN_USER = 'demo@velmor.test';
const CODE = '123456';

export const openApp = (page: Page) => page.goto('/');

export const askForCode = async (page: Page, address: string) => {
  await page.getByRole('textbox', { name: 'Phone number or email' }).fill(address);
  await expectAccess(page);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
};

export const enterCode = async (page: Page, code = CODE) => {
  await page.getByRole('textbox', { name: 'Verification code' }).fill(code);
  await expectAccess(page);
  await page.getByRole('button', { name: 'Approve & Continue' }).click();
};

export const openLogin = async (page: Page) => {
  await openApp(page);
  await page.getByRole('button', { name: /Existing user/ }).click();
};

/** From the welcome screen to wherever a known user belongs. */
export const signIn = async (page: Page, address = KNOWN_USER) => {
  await openLogin(page);
  await askForCode(page, address);
  await enterCode(page);
};
