/*
 * Reviews expense cards by drag, arrow key and button, and checks that a decision outlives the
 * page it was made on. The second test accepts a card, gives it a category and compares the total
 * before and after. The counter on the cards and the number of merchants left serve as proof of
 * each step.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { action, decideOneByOne, drag, openReview, place } from './pages/review';
import { signIn } from './pages/signIn';

test('cards are decided by mouse, button and arrow key, and another device sees the same', async ({
  page,
  browser,
}) => {
  await signIn(page);
  await openReview(page);
  await decideOneByOne(page);
  await expect(place(page, '1/3')).toBeVisible();

  // By its own button: the drag decides, and the button under the mouse is not pressed as well.
  await drag(page, action(page, 'Accept'), { x: -170 });
  await expect(place(page, '2/3')).toBeVisible();
  // Twenty pixels are too short to decide. Only the arrow key moves on, from 2/3 to 3/3; had the
  // drag counted as well, the counter would have gone past that.
  await drag(page, action(page, 'Accept'), { x: -20 });
  await page.keyboard.press('ArrowLeft');
  await expect(place(page, '3/3')).toBeVisible();
  await page.getByRole('button', { name: 'Undo' }).click();
  // Undo takes back just the last decision, so the second card is up again and gets another
  // answer.
  await expect(place(page, '2/3')).toBeVisible();
  await action(page, 'Later').click();
  await expect(place(page, '3/3')).toBeVisible();
  await action(page, 'Reject').click();
  await expect(page.getByText('4 merchants remaining')).toBeVisible();

  // A page made from the browser has a context of its own, without the cookies and storage of the
  // first, like another device. It needs the base address handed over, as signing in opens the app
  // by a relative one.
  const other = await browser.newPage({ baseURL: new URL(page.url()).origin });
  await signIn(other);
  await openReview(other);
  await expect(other.getByText('4 merchants remaining')).toBeVisible();
  await other.close();
});

test('an accepted card gets its category and raises the total', async ({ page }) => {
  await signIn(page);
  await openReview(page);
  // The total is an image to assistive technology, and its label holds the amount, for instance
  // "$1,234".
  const total = page.getByRole('img', { name: /^\$[\d,]+$/ });
  // Read before anything is accepted, since the old amount cannot be had afterwards.
  const before = await total.getAttribute('aria-label');
  await page.getByRole('radio', { name: 'All together' }).click();
  await action(page, 'Accept').click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  await page.getByRole('radio', { name: 'Hosting & domains' }).click();
  await expectAccess(page);
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await expect(page.getByText('4 merchants remaining')).toBeVisible();
  // Retries until the label differs, as the total may follow the decision with a delay.
  await expect(total).not.toHaveAttribute('aria-label', before ?? '');
});
