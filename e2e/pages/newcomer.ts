import { expect, type Page } from '@playwright/test';
import { expectAccess } from './access';
import { enterCode } from './signIn';

type Choice = { role: 'checkbox' | 'radio'; option: RegExp };

const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true });

/**
 * Presses do not count while a question slides in, nor within half a second of the last one, so
 * each step is tried until the screen has moved on.
 */
export const answer = async (page: Page, question: string, { role, option }: Choice) => {
  await expect(page.getByText(question)).toBeVisible();
  await expectAccess(page);
  await expect(async () => {
    // The next screen may have come late.
    if (await page.getByText(question).isHidden()) return;
    const choice = page.getByRole(role, { name: option });
    if (!(await choice.isChecked({ timeout: 1000 }))) await choice.click({ timeout: 1000 });
    await next(page).click({ timeout: 1000 });
    await expect(page.getByText(question)).toBeHidden({ timeout: 2000 });
  }).toPass();
};

/** Presses a button until what belongs to the next screen is there. */
export const pressOn = async (page: Page, button: string | RegExp, then: string | RegExp) => {
  const mark = page.getByText(then).first();
  let isPressed = false;
  await expect(async () => {
    // The next screen may have come late, and the button has gone with the last one.
    if (isPressed && (await mark.isVisible())) return;
    isPressed = true;
    await page
      .getByRole('button', { name: button, exact: typeof button === 'string' })
      .click({ timeout: 1000 });
    await expect(mark).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expectAccess(page);
};

export const WORK_QUESTIONS: [string, Choice][] = [
  ['How can we help?', { role: 'checkbox', option: /Finding every deduction/ }],
  ['What kinds of work do you do?', { role: 'checkbox', option: /Self-employed/ }],
  ['Do you work from home?', { role: 'radio', option: /Yes/ }],
  ['Do you travel for your business?', { role: 'checkbox', option: /Flights/ }],
  ['Do you have business meals?', { role: 'radio', option: /Rarely/ }],
];
export const PROFESSION = 'What do you do for work?';
export const INCOME: [string, Choice] = [
  'approximate total annual income?',
  { role: 'radio', option: /\$50K - \$75K/ },
];
export const TAX_QUESTIONS: [string, Choice][] = [
  ['How long have you been freelancing?', { role: 'radio', option: /2 to 3 years/ }],
  ['Do you have a separate office?', { role: 'radio', option: /^No/ }],
  ["What's your tax filing status?", { role: 'radio', option: /Single/ }],
  ['Select all income sources', { role: 'checkbox', option: /Freelancing/ }],
];

export const pickProfession = async (page: Page) => {
  await expect(page.getByText(PROFESSION)).toBeVisible();
  await page.getByPlaceholder(/Nurse/).fill('photo');
  await answer(page, PROFESSION, { role: 'checkbox', option: /^Photographer/ });
};

export const signUp = async (page: Page, address: string) => {
  await pressOn(page, 'Continue with email', 'Enter your email address');
  await page.getByRole('textbox', { name: 'Email ID' }).fill(address);
  await pressOn(page, 'Continue', 'Please enter the code');
  await enterCode(page);
};

export const giveName = async (page: Page) => {
  await page.getByRole('textbox', { name: 'First name' }).fill('Ann');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Lee');
  await page.getByRole('button', { name: /Let.s go/ }).click();
};

/** Through the bank's own sheet, as far as the accounts it found. */
export const linkBank = async (page: Page, bank: string) => {
  await pressOn(page, 'Next', 'Select your bank');
  await pressOn(page, bank, `Sign in to ${bank}`);
  await pressOn(page, 'Sign in', 'Select accounts');
  await pressOn(page, 'Continue', 'Select accounts to link');
};

/** One of the chosen accounts after the other; `place` is its number as the screen counts them. */
export const tellUse = (page: Page, place: string, use: string) =>
  answer(page, `Account: ${place}`, { role: 'radio', option: new RegExp(use) });
