import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import {
  answer,
  giveName,
  INCOME,
  linkBank,
  PROFESSION,
  pickProfession,
  pressOn,
  signUp,
  TAX_QUESTIONS,
  tellUse,
  WORK_QUESTIONS,
} from './pages/newcomer';
import { action, readIntro } from './pages/review';
import { openApp } from './pages/signIn';
import { learnToSwipe } from './pages/tutorial';

test.use({ scenario: 'new-user' });

test('a newcomer gets from the welcome screen to the first deduction', async ({ page }) => {
  test.slow();
  await openApp(page);
  await pressOn(page, 'Get started', WORK_QUESTIONS[0][0]);
  for (const [question, choice] of WORK_QUESTIONS) await answer(page, question, choice);
  await pickProfession(page);
  await answer(page, ...INCOME);
  await pressOn(page, 'Find my deductions', '2 simple steps');
  await signUp(page, 'ann@velmor.test');
  await giveName(page);

  await expect(page.getByRole('radio', { name: /Connect your statements/ })).toBeVisible();
  await linkBank(page, 'Chase');
  await pressOn(page, 'Next', 'Classify your accounts');
  await tellUse(page, '1/2', 'Business and personal expenses');
  await tellUse(page, '2/2', 'Business expenses only');
  await expect(page.getByText('Total added so far (2)')).toBeVisible();
  await pressOn(page, 'Continue', 'A.I. is fetching');

  await pressOn(page, 'Next', TAX_QUESTIONS[0][0]);
  for (const [question, choice] of TAX_QUESTIONS) await answer(page, question, choice);
  await expect(page.getByText(/expenses analyzed/)).toBeVisible({ timeout: 30_000 });

  await learnToSwipe(page);
  await readIntro(page);
  await expect(action(page, 'Accept')).toBeVisible();
});

test('who leaves and comes back goes on where they were', async ({ page }) => {
  test.slow();
  /** The browser forgets all but what was saved; the same screen has to come back. */
  const comeBack = async (mark: string | RegExp, to: Page = page) => {
    await expect(to.getByText(mark).first()).toBeVisible({ timeout: 30_000 });
    await to.reload();
    await expect(to.getByText(mark).first()).toBeVisible({ timeout: 30_000 });
  };
  await openApp(page);
  await pressOn(page, 'Get started', WORK_QUESTIONS[0][0]);
  for (const [question, choice] of WORK_QUESTIONS) {
    await comeBack(question);
    await answer(page, question, choice);
  }
  await comeBack(PROFESSION);
  await pickProfession(page);
  await comeBack(INCOME[0]);
  await answer(page, ...INCOME);
  await pressOn(page, 'Find my deductions', '2 simple steps');
  await comeBack('2 simple steps');
  await signUp(page, 'ben@velmor.test');
  await comeBack('What’s your legal name?');
  await giveName(page);

  await comeBack('Connect your statements');
  await linkBank(page, 'Chase');
  await comeBack('Select accounts to link');
  await pressOn(page, 'Next', 'Classify your accounts');
  await tellUse(page, '1/2', 'Business and personal expenses');
  await tellUse(page, '2/2', 'Business expenses only');
  await comeBack('Total added so far (2)');
  await pressOn(page, 'Continue', 'A.I. is fetching');

  await comeBack(/answer a few key tax questions/);
  await pressOn(page, 'Next', TAX_QUESTIONS[0][0]);
  for (const [question, choice] of TAX_QUESTIONS) {
    await comeBack(question);
    await answer(page, question, choice);
  }
  await comeBack(/expenses analyzed/);
});
