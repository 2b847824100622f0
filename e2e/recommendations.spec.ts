/*
 * Tests what becomes of recommendations: they are put off, removed, or leave by themselves once
 * their expenses have been reviewed. Both tests use the same accounts and begin with five
 * recommendations, so the counts that follow can be worked out from the presses. Lookups stay
 * within the main region.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

// Their checking account pays the bills of a card that is not linked.
test.use({ scenario: 'linked-accounts' });

/**
 * Restricts each lookup to the main region, so that equal names elsewhere on the page do not
 * count. It is resolved anew at every use.
 */
const inFront = (page: Page) => page.getByRole('main');

test('recommendations are put off and removed, and stay so', async ({ page }) => {
  // place counts from zero among the buttons with the same name, in the order of the page; left
  // out, it takes the first.
  const press = (name: string | RegExp, place = 0) =>
    inFront(page).getByRole('button', { name }).nth(place).click();
  await signIn(page);
  await press(/^Tax deduction \$/);
  await press(/by linking your credit card/);
  const card = inFront(page).getByText(/by linking your credit card/);
  await expect(card).toBeInViewport();
  await expectAccess(page);

  // Index 2 is the third recommendation, the one about the credit card, as the next line proves by
  // its absence.
  await press('Mark for later', 2);
  await expect(card).toHaveCount(0);
  // With that one gone, the same index now means the one that has moved up.
  await press('Remove recommendation', 2);
  await page.getByRole('radio', { name: 'Not useful to me' }).click();
  await expectAccess(page);
  await press('Submit');
  // Of the five at the start, one was put off and one removed: 5 - 1 - 1 = 3.
  await expect(inFront(page).getByRole('button', { name: 'Remove recommendation' })).toHaveCount(3);

  await press('Marked for Later: 2');
  await expect(card).toBeInViewport();
  await expectAccess(page);
  await press('Back');
  await press('Back');
  // Drops what the page held in memory, so the choices must have been kept elsewhere to last.
  await page.reload();
  await press(/^Tax deduction \$/);
  // Waits for a recommendation to show first, because a count of zero would also be true of a page
  // that has not loaded yet.
  await expect(
    inFront(page)
      .getByRole('button', { name: /^Save up to/ })
      .first(),
  ).toBeVisible();
  await expect(inFront(page).getByText(/by linking your credit card/)).toHaveCount(0);
});

test('expenses that may be deductions are marked, and the recommendation leaves', async ({
  page,
}) => {
  const press = (name: string | RegExp) =>
    inFront(page).getByRole('button', { name }).first().click();
  await signIn(page);
  await expect(inFront(page).getByRole('button', { name: /^Tax deduction \$/ })).toBeVisible();
  await page.goto('/?screen=RecommendationEngine');
  await expect(inFront(page).getByRole('button', { name: 'Remove recommendation' })).toHaveCount(5);
  await press('Review expenses');
  await press('View more');
  await expectAccess(page);
  await press('Yes');
  await expectAccess(page);
  await press('Review Complete');
  await expect(inFront(page).getByText('Excellent!')).toBeVisible();
  await expectAccess(page);
  await press('Done');
  // One fewer than the five above: finishing its review took the recommendation away.
  await expect(inFront(page).getByRole('button', { name: 'Remove recommendation' })).toHaveCount(4);

  await press('Add expenses');
  await expect(inFront(page).getByRole('button', { name: 'Connect statements' })).toBeVisible();
  await expectAccess(page);
  // The screen for adding expenses is left by the browser's history, and the list must be there
  // again for the next press.
  await page.goBack();
  await press('Link your credit card');
  await expect(inFront(page).getByText('Discover Card ending with 7512')).toBeVisible();
});
