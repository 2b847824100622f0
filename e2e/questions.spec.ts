/*
 * Answers the first questions of a new user and opens the counter of deduction categories that
 * stands over them. The scenario belongs to someone without answers, which is why the app is
 * opened here without signing in.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { answer, pressOn, WORK_QUESTIONS } from './pages/newcomer';
import { openApp } from './pages/signIn';

test.use({ scenario: 'new-user' });

test('the counter over the questions tells which deductions the answers open up', async ({
  page,
}) => {
  await openApp(page);
  await pressOn(page, 'Get started', WORK_QUESTIONS[0][0]);
  // Just the first two answers, given in the order in which the app asks.
  for (const [question, choice] of WORK_QUESTIONS.slice(0, 2)) await answer(page, question, choice);
  // The first digit may not be zero: "12 deduction categories" matches, "0 deduction categories"
  // does not. The click thus waits until the answers have opened up something.
  await page.getByRole('button', { name: /^[1-9]\d* deduction categories/i }).click();
  await expect(page.getByText(/total deduction categories/)).toBeVisible();
  await expectAccess(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(/total deduction categories/)).toBeHidden();
});
