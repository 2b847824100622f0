/*
 * Walks from the tax deduction button of the home into the summary behind it. One test, fixed to a
 * day in June 2026, moves through year, month and year to date; the next goes down to a category
 * and its expenses and then over to personal deductions; the last counts what is in the document
 * when thousands of expenses are loaded. Each test signs in first and enters through the home's
 * button, and the accessibility check is repeated wherever a new screen or sheet has come up.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { openExpenses } from './pages/expenses';
import { signIn } from './pages/signIn';

/**
 * With a plain string the whole name has to match, so '2025' does not hit a longer label. For a
 * pattern Playwright ignores exact, and the anchors in the pattern do that work.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const inFront = (page: Page) => page.getByRole('main');
const homeTotal = (page: Page) => page.getByRole('button', { name: /^Tax deduction \$/ });

test.describe('in June', () => {
  test.use({ date: '2026-06-10' });

  test('the deductions of the home are broken down by year, month and category', async ({
    page,
  }) => {
    await signIn(page);
    // The label carries the amount: "Tax deduction $1,234" leaves "$1,234", which the summary must
    // show as a text of its own. The full label is kept for the comparison after the reload.
    const name = (await homeTotal(page).getAttribute('aria-label')) ?? '';
    const total = name.replace('Tax deduction ', '');
    await homeTotal(page).click();
    await expect(page.getByText('TOTAL DEDUCTIONS IN 2026')).toBeVisible();
    await expect(inFront(page).getByText(total, { exact: true })).toBeVisible();
    await expectAccess(page);

    await page.getByRole('tab', { name: 'MONTHLY' }).click();
    await press(page, 'MAY ‘26');
    // On June 10, 2026 July still lies ahead and cannot be chosen. One year back the same month is
    // over, so the next steps can pick it.
    await expect(page.getByRole('radio', { name: 'JUL' })).toBeDisabled();
    await expectAccess(page);
    await press(page, 'Year before');
    await page.getByRole('radio', { name: 'JUL' }).click();
    await press(page, 'Apply');
    await expect(page.getByText('BUSINESS DEDUCTIONS IN JUL')).toBeVisible();
    await press(page, 'View all categories');
    await expect(page.getByText('BUSINESS CATEGORIES IN JUL')).toBeVisible();
    await expectAccess(page);

    await page.getByRole('tab', { name: 'YTD' }).click();
    await press(page, '2025');
    await expectAccess(page);
    await page.getByRole('radio', { name: '2026' }).click();
    await press(page, 'Apply');
    await expect(page.getByText('BUSINESS DEDUCTIONS IN 2026')).toBeVisible();

    await page.reload();
    // Choosing other periods in the summary must not leak into the home, which shows the same
    // amount as at the start.
    await expect(homeTotal(page)).toHaveAccessibleName(name);
  });
});

test('a category is explained, loses an expense, and personal deductions are compared', async ({
  page,
}) => {
  await signIn(page);
  await homeTotal(page).click();
  await press(page, 'View all categories');
  await press(page, /^Rent /);
  await expect(page.getByRole('heading', { name: 'Rent' })).toBeVisible();
  await expectAccess(page);
  await press(page, 'How this is calculated');
  await expect(page.getByText('Home - Business use %')).toBeVisible();
  await expectAccess(page);
  await press(page, 'Got it!');
  await press(page, 'Select');
  await page.getByRole('checkbox', { name: /^Select All/ }).click();
  await expectAccess(page);
  await press(page, 'NON DEDUCTION');
  await expect(page.getByText('You’ve no Rent expenses marked as deductions.')).toBeVisible();
  await expectAccess(page);
  await press(page, 'Back');
  // Rent had its expenses taken away one screen further in, so its row must be gone from the
  // categories as well.
  await expect(page.getByRole('button', { name: /^Rent / })).toHaveCount(0);
  await press(page, 'Back');

  await press(page, /^Personal deductions/);
  await expect(page.getByRole('tab', { name: /Standard/ })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expectAccess(page);
  await press(page, 'Change tax filing status');
  await expectAccess(page);
  await page.getByRole('radio', { name: 'Head of household' }).click();
  await press(page, 'Save');
  await page.getByRole('tab', { name: /Itemized/ }).click();
  await expectAccess(page);
  await press(page, 'About state and local taxes');
  await press(page, 'Got it!');
  await press(page, /^State and local income tax/);
  await expect(page.getByText(/^Expenses classified/)).toBeVisible();
});

test.describe('with thousands of expenses', () => {
  test.use({ scenario: 'many' });

  test('their list is not drawn in full while the summary covers it', async ({ page }) => {
    await signIn(page);
    await openExpenses(page);
    // The list has to be opened once before the summary, so that its rows count in the measurement
    // below.
    await page.getByRole('tab', { name: 'Home' }).click();
    await homeTotal(page).click();
    await expect(page.getByText(/^TOTAL DEDUCTIONS IN/)).toBeVisible();
    // The covered list is measured anew once the summary has slid over it.
    await page.waitForTimeout(1500);
    // A count is read once and does not retry, unlike the expectations above, which is why the
    // pause has to come before it.
    expect(await page.locator('*').count()).toBeLessThan(5000);
  });
});
