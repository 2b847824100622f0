import { expect, test } from './fixtures';
import { signIn } from './pages/signIn';

test('by keyboard: a sheet holds the focus and gives it back, a new screen begins with its heading', async ({
  page,
}) => {
  await signIn(page);
  const year = page.getByRole('button', { name: /^Tax year/ });
  await year.focus();
  await page.keyboard.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Select Year' });
  await expect(sheet).toBeFocused();
  // All the way round, and through the browser's own controls.
  for (let press = 0; press < 8; press += 1) {
    await page.keyboard.press('Tab');
    await expect(page.locator('main :focus')).toHaveCount(0);
  }
  await page.keyboard.press('Escape');
  await expect(year).toBeFocused();

  const review = page.getByRole('link', { name: 'Review now' });
  await review.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { level: 1 }).and(page.locator(':focus'))).toBeVisible();
  await expect(review).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(review).toBeFocused();
});
