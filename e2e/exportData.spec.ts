import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('the deductions of the year are sent by e-mail', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Export data');
  await expect(page.getByText('Includes summary by IRS category')).toBeVisible();
  await expectAccess(page);

  await press('Next');
  await expect(page.getByRole('heading', { name: /^First, finish reviewing/ })).toBeVisible();
  await expectAccess(page);
  await page.goBack();
  await press('Next');
  await press('Skip');
  await expectAccess(page);
  await press('Skip anyway');

  await page.getByRole('textbox', { name: 'Send to others (optional)' }).fill('cpa@example.com');
  await expectAccess(page);
  await press('Send my summary');
  await expect(page.getByText('Your report was sent')).toBeVisible();
  await expectAccess(page);
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();

  await page.goto('/website/outbox');
  await expect(page.getByText('To demo@velmor.test, cpa@example.com')).toBeVisible();
});
