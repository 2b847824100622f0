import { expect, test } from './fixtures';
import { askForCode, enterCode, KNOWN_USER, openApp, openLogin } from './pages/signIn';

test('a wide window shows the app in a phone-sized frame, a narrow one the app itself', async ({
  page,
}) => {
  await openApp(page);
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await page.setViewportSize({ width: 1280, height: 900 });
  await openApp(page);
  const app = page.frameLocator('iframe');
  await expect(app.getByRole('button', { name: 'Get started' })).toBeVisible();
  // The window of a browser whose zoom makes everything larger.
  await page.setViewportSize({ width: 850, height: 600 });
  await expect(page.locator('iframe')).toHaveJSProperty('offsetWidth', 390);
  await expect(app.getByRole('button', { name: 'Get started' })).toBeInViewport({ ratio: 1 });
});

test('a wrong code is refused, the right one opens the home screen, also after a reload', async ({
  page,
}) => {
  await openLogin(page);
  await askForCode(page, KNOWN_USER);
  await enterCode(page, '111111');
  await expect(page.getByText('Please check the OTP')).toBeVisible();
  // A press within half a second of the last does not count, and this hand is faster than that.
  await expect(async () => {
    await enterCode(page);
    await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible({ timeout: 8000 });
  }).toPass();
  await page.reload();
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
});

test('an unknown address learns that there is no account', async ({ page }) => {
  await openLogin(page);
  await askForCode(page, 'nobody@velmor.test');
  await expect(page.getByText('This email is not registered with us')).toBeVisible();
});
