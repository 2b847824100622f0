import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, pressOn, TAX_QUESTIONS } from './pages/newcomer';
import { signIn } from './pages/signIn';

test.use({ scenario: 'onboarding' });

const pick = async (page: Page, button: string, ...names: string[]) => {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: button, exact: true }).click(),
  ]);
  const file = { mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  await chooser.setFiles(names.map((name) => ({ ...file, name })));
  for (const name of names)
    await expect(page.getByRole('button', { name: `Delete ${name}` })).toBeVisible();
};

test('statements uploaded in place of linking a bank are analyzed, after one that cannot be read', async ({
  page,
}) => {
  test.slow();
  await signIn(page);
  await page.getByRole('radio', { name: /Upload PDF statements/ }).click({ timeout: 30_000 });
  await pressOn(page, 'Next', /98% of users/);
  await pressOn(page, 'Upload PDF statements', '2 simple steps');
  await pressOn(page, 'Next', 'Upload bank statements');
  // The local backend cannot read files of this name.
  await pick(page, 'Upload statements', 'error.pdf');
  await pressOn(page, 'Submit', 'A.I. is fetching');

  await pressOn(page, 'Upload another statement', 'Upload corrected statements');
  await page.getByRole('button', { name: 'Delete error.pdf' }).click();
  await pick(page, 'Upload statements', 'march.pdf', 'april.pdf');
  await pressOn(page, 'Submit', 'A.I. is fetching');

  await pressOn(page, 'Next', TAX_QUESTIONS[0][0]);
  for (const [question, choice] of TAX_QUESTIONS) await answer(page, question, choice);
  await expect(page.getByText(/expenses analyzed/)).toBeVisible({ timeout: 30_000 });
});
