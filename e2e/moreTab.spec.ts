import { expect, test } from './fixtures';
import { signIn } from './pages/signIn';

test.use({ scenario: 'expired-bank' });

test('whoever has an older version finds the new one in the store', async ({ page, context }) => {
  await context.route(/play\.google\.com/, (route) => route.fulfill({ body: 'Velmor' }));
  await signIn(page);
  await page.getByRole('tab', { name: /More/ }).click();
  const store = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(await store).toHaveURL(/\/store\/apps\/details\?id=app\.velmor/);
});
