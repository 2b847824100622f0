import { expect, test } from './fixtures';
import { enterCode, openApp, signIn } from './pages/signIn';

test('a wide window shows the app in a phone-sized frame, a narrow one the app itself', async ({
  page,
}) => {
  await openApp(page);
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await page.setViewportSize({ width: 1280, height: 900 });
  await openApp(page);
  const app = page.frameLocator('iframe');
  await expect(app.getByRole('button', { name: 'Get started' })).toBeVisible();
});

test('a wrong code is refused, the right one opens the home screen, also after a reload', async ({
  page,
}) => {
  await openApp(page);
  await page.getByRole('button', { name: /Existing user/ }).click();
  await page.getByRole('textbox').first().fill('demo@velmor.test');
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await enterCode(page, '111111');
  await expect(page.getByRole('button', { name: 'Approve & Continue' })).toBeVisible();
  await enterCode(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
});

test('an unknown address learns that there is no account', async ({ page }) => {
  await signIn(page, 'nobody@velmor.test').catch(() => {});
  await expect(page.getByText(/exist/i).first()).toBeVisible();
});
