/*
 * Finishes a review three times by link, since two one-time questions come before the reward, and
 * then rates the app from the More tab. The picture requests gathered on the way show that the
 * reward's picture is loaded only when it is needed. A low rating asks for reasons, while a high
 * one leads to the store in a page of its own.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('a finished review is rewarded, and who likes the app is led to its store', async ({
  page,
  context,
}) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  const pictures: string[] = [];
  // Listens only after signing in, so pictures loaded before do not count. An address with
  // "img3.ab.jpg" in it is gathered.
  page.on('request', (request) => {
    if (/img\d+\..*jpg/.test(request.url())) pictures.push(request.url());
  });
  const invitation = page.getByRole('button', { name: 'Invite now' });
  const finishReview = async () => {
    await page.goto('/?link=velmor://REFER_EARN_POSSIBLE_COMPLETE');
    await expect(invitation).toBeVisible();
  };
  // Once each, the person is asked about the review and told what to set aside.
  for (const first of [/^Are you confident/, /^You need to set aside/]) {
    await finishReview();
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByRole('heading', { name: first })).toBeVisible();
  }
  // Both questions have been asked by now, so this time "Continue" leads to the reward.
  await finishReview();
  // Has to stand before the press, as it shows that the invitation alone fetches no picture.
  expect(pictures).toEqual([]);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(invitation).toHaveCount(0);
  await expectAccess(page);
  // Polled, because the request may follow the screen a little later.
  await expect.poll(() => pictures).toHaveLength(1);
  await page.getByRole('button', { name: 'Continue' }).click();

  await page.getByRole('tab', { name: /More/ }).click();
  await page.getByRole('button', { name: 'Rate us' }).click();
  await page.getByRole('radio', { name: '2 stars' }).click();
  await page.getByRole('checkbox', { name: 'Others' }).press('Space');
  // The reason "Others" brings a field for one's own words.
  await expect(page.getByRole('textbox')).toBeVisible();
  await expectAccess(page);
  await page.getByRole('radio', { name: '5 stars' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  // Waiting starts before the click, otherwise a page that opens at once could be missed.
  const store = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Rate us on Play Store' }).click();
  await store;
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' }).first()).toBeVisible();
});
