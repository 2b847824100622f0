import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test.use({ scenario: 'link-later' });

test('who links no bank looks around, and goes on once statements have come by e-mail', async ({
  page,
}) => {
  const press = async (name: string, role: 'button' | 'tab' = 'button') => {
    await page.getByRole(role, { name, exact: true }).click();
    await expectAccess(page);
  };
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'Deduction summary' })).toBeVisible();
  await press('Business Meals');
  await press('Next tip');
  await expect(page.getByRole('heading', { name: 'Commissions & fees' })).toBeVisible();
  await press('Back');

  await press('More', 'tab');
  await press('Tax filing');
  await expect(page.getByText('Add expenses to continue using Velmor')).toBeVisible();
  await page.goBack();

  await press('Expenses', 'tab');
  await press('Or email statements');
  await press('Request email');
  await expect(async () => {
    await page.reload();
    await expect(page.getByText(/Welcome back/)).toBeVisible({ timeout: 4000 });
  }).toPass();
});
