import { expect, test } from './fixtures';
import { signIn } from './pages/signIn';

test('code that does not arrive is missing only where it is needed', async ({ page }) => {
  const late = /\/(screens|shared|Profile)-\w+\.js$/;
  const retry = page.getByRole('button', { name: 'Retry' });
  const tab = (name: string) => page.getByRole('tab', { name });
  await signIn(page);
  await expect(tab('Home')).toBeVisible();
  await page.route(late, (route) => route.abort());
  await page.reload();
  await tab('Expenses').click();
  await expect(retry).toBeVisible();
  await tab('Home').click();
  await page.getByRole('button', { name: /^Tax year/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await tab('Expenses').click();

  await page.unroute(late);
  await retry.click();
  await expect(page.getByText('All expenses')).toBeVisible();
});

test('a page whose connection was lost while it loaded comes with one press', async ({
  page,
  context,
}) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  for (const [screen, text] of [
    ['QtcFlow', 'Takes less than 5 minutes'],
    ['DeductionSummary', 'TOTAL DEDUCTIONS IN 2026'],
    ['PossibleCards', 'Reject'],
  ] as const) {
    const asked = page.waitForRequest(/list_v2/);
    let lose = () => {};
    const lost = new Promise<void>((resolve) => {
      lose = resolve;
    });
    await page.route(/\/api\//, (route) => lost.then(() => route.abort()));
    await page.goto(`/?screen=${screen}`);
    await asked;
    await context.setOffline(true);
    lose();
    await expect(page.getByText(/No internet found/)).toBeVisible();
    await page.unrouteAll();
    await context.setOffline(false);
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText(text).first()).toBeVisible();
    await expect(page.getByRole('button', { name: 'Retry' })).toBeHidden();
  }
});

test('a page that lost one of its first scripts says so, and begins again', async ({ page }) => {
  const first = /\/start-\w+\.js$/;
  let count = 0;
  await page.route(first, (route) => {
    count += 1;
    return count === 2 ? route.abort() : route.continue();
  });
  // What has arrived cannot do without the rest.
  page.removeAllListeners('pageerror');
  await page.goto('/');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
});
