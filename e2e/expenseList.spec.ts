/*
 * Works on the expense list by search, filter, swipe and selection. The first test narrows the
 * list to one merchant, rejects an expense and takes that back, then gives the remaining possible
 * ones a category together. The second watches how far a row is shifted sideways, and expects it
 * to return to its place after its question is closed and when the list scrolls.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { openExpenses } from './pages/expenses';
import { drag } from './pages/review';
import { signIn } from './pages/signIn';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const rows = (page: Page) => page.getByRole('button', { name: /^Hostwell/ });

test('expenses are searched and filtered, one is decided by a swipe, and many get a category', async ({
  page,
}) => {
  await signIn(page);
  await openExpenses(page);
  await page.getByRole('textbox', { name: 'Merchant or category' }).click();
  await page.keyboard.type('hostw');
  await expectAccess(page);
  await rows(page).click();
  await page.getByRole('checkbox', { name: 'Possible', exact: true }).click();
  // The header changes its name with the selection, from "Select all (3)" to one that ends in
  // "selected", and the pattern covers both. Case matters: the "Select All" of the sheet further
  // down is not matched.
  const header = page.getByRole('checkbox', { name: /^Select all|selected$/ });
  await expect(header).toHaveAccessibleName(/^Select all \(\d\)$/);
  await expectAccess(page);

  await drag(page, rows(page).first(), { x: -150 });
  await press(page, 'Reject');
  await expect(page.getByText('Marked as non-deduction')).toBeVisible();
  // The undo puts the expense back among the possible ones before the whole selection is decided.
  await press(page, 'UNDO');
  await expect(page.getByText('Last action reverted')).toBeVisible();

  await header.click();
  await expect(header).toHaveAccessibleName(/selected$/);
  await press(page, 'DEDUCTION');
  await expectAccess(page);
  await page.getByRole('checkbox', { name: /^Select All/ }).click();
  await press(page, /Select an IRS category/);
  await page.getByRole('radio', { name: 'Shipping' }).click();
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await press(page, 'Done');
  await expect(page.getByText('Marked as deductions')).toBeVisible();
  await expect(rows(page).first()).toContainText('Shipping');

  // What was decided is no longer possible.
  await page.getByRole('checkbox', { name: 'Possible', exact: true }).click();
  // The filter moves from possible expenses to deductions, where the merchant must now turn up
  // with its new category.
  await page.getByRole('checkbox', { name: 'Deduction', exact: true }).click();
  await expect(rows(page).first()).toContainText('Shipping');
});

test('a row that was swiped open closes with its question, and when the list scrolls', async ({
  page,
}) => {
  await signIn(page);
  await openExpenses(page);
  const row = page.getByRole('button', { name: /^Quillmate/ }).first();
  // The left edge in whole pixels, so that fractions left by an animation do not spoil the
  // comparison. A row that is not drawn counts as 0.
  const place = async () => Math.round((await row.boundingBox())?.x ?? 0);
  const closed = await place();
  await drag(page, row, { x: -150 });
  await expect.poll(place).toBeLessThan(closed);
  await press(page, 'Accept');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Until it would have opened again.
  await page.waitForTimeout(500);
  expect(await place()).toBe(closed);

  await drag(page, row, { x: -150 });
  await expect.poll(place).toBeLessThan(closed);
  // A small turn is enough; the row must close without being touched itself.
  await page.mouse.wheel(0, 30);
  await expect.poll(place).toBe(closed);
});
