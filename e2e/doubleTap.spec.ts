/*
 * Checks that quick repeated presses act on what was there at the first one, and not on what
 * appears under the finger afterwards. The page runs as a touch device throughout. The first test
 * taps twice at one spot in four situations where something else comes to lie there, the second
 * counts the requests that a double tap on a review card sends, and the third makes sure that this
 * protection does not block scrolling or controls that stayed in place.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { decideOneByOne, openReview } from './pages/review';
import { seenCard } from './pages/seenCard';
import { signIn } from './pages/signIn';
import { middleOf, tapTwice } from './pages/taps';

test.use({ isMobile: true, hasTouch: true });

const tapButtonTwice = async (page: Page, button: Locator) => {
  // Hovering scrolls the button into view and waits until it stands still, so the point measured
  // next is where the button really is.
  await button.hover();
  await tapTwice(page, await middleOf(button));
  // By then the second tap has done its harm.
  await page.waitForTimeout(700);
};

test('the second tap of a double tap does not press what the first one brought', async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  // Earlier screens can remain in the document with a button of the same name; the last one
  // belongs to the screen in front.
  const back = page.getByRole('button', { name: 'Back', exact: true }).last();
  await signIn(page);
  const more = page.getByRole('tab', { name: 'More' });
  await more.tap();

  await test.step('back leads one screen back', async () => {
    await button('Tax profile').tap();
    await button(/^Add your details/).tap();
    await expect(page.getByLabel('Social Security number')).toBeVisible();
    await tapButtonTwice(page, back);
    // Being in the viewport is asked for, as a second step back would have led past this screen.
    await expect(button(/^Add your details/)).toBeInViewport();
  });

  await test.step('a sheet that closes does not open the tab below it', async () => {
    await back.tap();
    await page.getByRole('tab', { name: 'Expenses' }).tap();
    await button('Filter').tap();
    await tapButtonTwice(page, button('Cancel'));
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Expenses', selected: true })).toBeVisible();
  });

  await test.step('back to the home does not open the profile, which stands there', async () => {
    await page.getByRole('tab', { name: 'Home' }).tap();
    await button(/^Tax deduction \$/).tap();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
    await tapButtonTwice(page, back);
    await expect(page.getByRole('tab', { name: 'Home' })).toBeInViewport();
  });

  await test.step('the introduction of a call leads to its form, which is not sent', async () => {
    await page.goto('/?screen=FileTaxScheduleCallIntro');
    await tapButtonTwice(page, page.getByRole('button', { name: 'Next', exact: true }));
    await expect(page.getByText('Enter your mobile number')).toBeInViewport();
  });
});

test('a double tap decides one expense, not the next one too', async ({ page }) => {
  // Decisions are counted by what goes over the network: a PATCH whose body names "bucket". The
  // listener is there before signing in, so no decision is missed.
  let changes = 0;
  page.on('request', (request) => {
    if (request.method() === 'PATCH' && request.postData()?.includes('"bucket"')) changes += 1;
  });
  await signIn(page);
  await openReview(page);
  await decideOneByOne(page);
  const { buttons } = await seenCard(page);
  await tapTwice(page, buttons.Reject, 250);
  await seenCard(page);
  await expect.poll(() => changes).toBe(1);
});

test('right after a press what it brought can be scrolled, and what has stayed can be pressed', async ({
  page,
}) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  const press = async (name: string) => {
    // A click at bare coordinates skips the waiting that tap() does for a locator, so it lands
    // right after the press before it.
    const { x, y } = await middleOf(tab(name));
    await page.mouse.click(x, y);
  };
  const row = page.getByText('Dec 19, 2026').first();
  await signIn(page);
  await tab('Expenses').tap();
  await expect(row).toBeInViewport();
  await tab('Home').tap();
  await press('Expenses');
  // The wheel turns whatever lies under the mouse, so the pointer first leaves the tab bar for the
  // list.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 900);
  await expect(row).not.toBeInViewport();
  await press('Home');
  await press('Expenses');
  await expect(page.getByRole('tab', { name: 'Expenses', selected: true })).toBeVisible();
});
