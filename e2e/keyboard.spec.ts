import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { action, decideOneByOne, openReview } from './pages/review';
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

test('arrows lead between options, the space bar chooses, and neither decides the card', async ({
  page,
}) => {
  await signIn(page);
  await openReview(page);
  const [together, alone] = ['All together', 'One at a time'].map((name) =>
    page.getByRole('radio', { name }),
  );
  const merchant = page.getByRole('heading', { level: 1 });
  const title = (await merchant.textContent()) ?? '';
  await together.focus();
  await page.keyboard.press('ArrowRight');
  await expect(alone).toBeFocused();
  await expect(alone).not.toBeChecked();
  await page.keyboard.press('ArrowRight');
  await expect(together).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Space');
  await expect(alone).toBeChecked();
  await expect(merchant).toHaveText(title);
});

test('what comes after a press has the focus, and nothing under it can be reached', async ({
  page,
}) => {
  await signIn(page);
  await openReview(page);
  const focused = page.locator(':focus');
  const card = page.getByRole('heading', { name: 'Quillmate' });
  await expect(card).toBeFocused();
  const pressOn = async (button: Locator) => {
    await button.focus();
    await page.keyboard.press('Enter');
  };
  await decideOneByOne(page);
  await pressOn(action(page, 'Accept'));
  await expect(focused).toHaveText('Yayyy!');
  await expect(card.and(page.locator(':not([inert] *)'))).toHaveCount(0);
  await pressOn(page.getByRole('button', { name: 'Got it!' }));
  await page.getByRole('radio', { name: 'Design & writing tools' }).focus();
  await page.keyboard.press('Space');
  await pressOn(page.getByRole('button', { name: 'Confirm' }));
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(focused.and(card)).toBeVisible();
});

test('people who ask for less motion get each screen in its place at once', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page);
  await page.getByRole('tab', { name: /More/ }).click();
  const entry = page.getByRole('button', { name: 'Account details' });
  await entry.waitFor();
  const places = page.evaluate(
    () =>
      new Promise<number[]>((resolve) => {
        const seen = new Set<number>();
        const end = performance.now() + 1500;
        const look = () => {
          for (const screen of document.querySelectorAll('main'))
            seen.add(Math.round(screen.getBoundingClientRect().left));
          if (performance.now() < end) requestAnimationFrame(look);
          else resolve([...seen]);
        };
        look();
      }),
  );
  await entry.click();
  await page.getByRole('heading', { name: 'Account details' }).waitFor();
  expect(await places).toEqual([0]);
});
