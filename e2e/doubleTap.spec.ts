import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './pages/signIn';
import { tapTwice } from './pages/taps';

test.use({ isMobile: true, hasTouch: true });

const tapButtonTwice = async (page: Page, button: Locator) => {
  await button.hover();
  const box = (await button.boundingBox())!;
  await tapTwice(page, { x: box.x + box.width / 2, y: box.y + box.height / 2 });
};

test('the second tap of a double tap does not press what the first one brought', async ({
  page,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.method() !== 'GET') sent.push(new URL(request.url()).pathname);
  });
  await signIn(page);

  await test.step('the introduction of the tax report leads to its form', async () => {
    await page.goto('/?screen=velmor.TaxReport.GetYourTaxReport');
    await tapButtonTwice(page, page.getByRole('button', { name: 'Next', exact: true }));
    await expect(page.getByRole('heading', { name: /report/i })).toBeVisible();
    await page.waitForTimeout(500);
  });

  await test.step('that of a call with a CPA leads to its form', async () => {
    await page.goto('/?screen=FileTaxScheduleCallIntro');
    await tapButtonTwice(page, page.getByRole('button', { name: /Schedule|Next/ }).last());
    await page.waitForTimeout(1000);
  });

  await test.step('back leads one screen back', async () => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'More' }).tap();
    await page.getByRole('button', { name: 'Tax profile' }).tap();
    await page.getByRole('button', { name: /^Add professional information/ }).tap();
    await expect(page.getByRole('button', { name: /^Your freelance profession/ })).toBeVisible();
    await tapButtonTwice(page, page.getByRole('button', { name: 'Back' }).last());
    await page.waitForTimeout(500);
    await expect(page.getByText(/% complete$/)).toBeVisible();
  });
  console.log(sent);
});
