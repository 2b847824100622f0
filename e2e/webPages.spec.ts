import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('a page of the web app knows its person, opens screens, closes and forgets', async ({
  page,
}) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.goto('/?link=velmor://DYNAMIC_WEBVIEW/app-tools%253Fclose_status%253Dtrue');
  const tools = page.frameLocator('iframe');
  await expect(tools.getByLabel('What the app has told this page')).toHaveText(
    /^token\S{4}…mwebtrueisOnboardingCompletetrue$/,
  );
  await expectAccess(page);

  await tools.getByRole('link', { name: 'Export my data' }).click();
  await expect(page.getByText('Export data for 2026')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByText('Export data for 2026')).toBeHidden();

  const { origin } = new URL((await page.locator('iframe').getAttribute('src')) ?? '');
  expect(origin).not.toBe(new URL(page.url()).origin);
  await tools.getByRole('link', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.goto(`${origin}/website/app-tools`);
  expect(await page.evaluate(() => localStorage.length)).toBe(0);
});
