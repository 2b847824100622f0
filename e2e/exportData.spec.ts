/*
 * Goes through the export of a year's deductions up to the mail that results. With expenses still
 * to review and a tax profile with gaps, the export first puts two hurdles in the way: the review
 * can be skipped, while the missing details are filled in here in three steps. After sending, the
 * backend's outbox page shows whom the report went to.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import { denyTaxPayments, enterBusinessShare, enterPerson } from './pages/taxProfile';

test('the deductions of the year are sent by e-mail, once the tax profile is complete', async ({
  page,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Export data');
  await expect(page.getByText('Includes summary by IRS category')).toBeVisible();
  await expectAccess(page);

  await press('Next');
  await expect(page.getByRole('heading', { name: /^First, finish reviewing/ })).toBeVisible();
  await expectAccess(page);
  // The browser's own way back must return to the export screen, from where Next works a second
  // time.
  await page.goBack();
  await press('Next');
  await press('Skip');
  await expectAccess(page);
  await press('Skip anyway');

  await expect(page.getByRole('heading', { name: 'Missing Details' })).toBeVisible();
  await expectAccess(page);
  await press('Add missing details');
  await expect(page.getByText('1 of 3 issues')).toBeVisible();
  await expectAccess(page);
  // The three issues come in a fixed order, and each helper fills in just the step that is named
  // by the counter before it.
  await enterPerson(page);
  await press('Next');
  await expect(page.getByText('2 of 3 issues')).toBeVisible();
  await enterBusinessShare(page);
  await press('Next');
  await expect(page.getByText('3 of 3 issues')).toBeVisible();
  await denyTaxPayments(page);
  await press('Next');
  await expect(page.getByText('Great! Your tax profile is complete.')).toBeVisible();
  await expectAccess(page);
  await press('Continue');

  await page.getByRole('textbox', { name: 'Send to others (optional)' }).fill('cpa@example.com');
  await expectAccess(page);
  await press('Send my summary');
  await expect(page.getByText('Your report was sent')).toBeVisible();
  await expectAccess(page);
  // Going back from the confirmation must not lead into the finished steps again.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Account details' })).toBeVisible();

  await page.goto('/website/outbox');
  await expect(page.getByText('To demo@velmor.test, cpa@example.com')).toBeVisible();
});
