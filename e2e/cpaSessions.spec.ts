/*
 * Books calls with an accountant from three places in the app: tax planning, the tax return and
 * the feedback about sorted expenses. Each test signs in, waits for the home screen and then opens
 * its screen by address. Bookings happen in frames, one deep for planning and feedback but two
 * deep for the tax return, so the locators differ.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { pressOn } from './pages/newcomer';
import { signIn } from './pages/signIn';
import { clickInFrame } from './pages/taps';

const openFromHome = async (page: Page, screen: string) => {
  await signIn(page);
  // Waiting for the home screen lets the sign-in finish before the address changes, which loads
  // the page anew.
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto(`/?screen=${screen}`);
};

test('a tax planning session is booked, and a call about the tax return moved', async ({
  page,
}) => {
  // Names have to match in full here, so a button whose name merely contains the given words is
  // not taken.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await openFromHome(page, 'PlanTaxWithCPA');
  await expect(page.getByRole('button', { name: 'Save for later' })).toBeVisible();
  await expectAccess(page);
  await press('Schedule now');
  const booking = page.frameLocator('iframe');
  // A link inside the frame must open within it and leave the app around it, so that `Close` still
  // works afterwards.
  await clickInFrame(page, booking.getByRole('link', { name: 'Privacy' }));
  await expect(booking.getByRole('heading', { name: 'Privacy' })).toBeVisible();
  await press('Close');
  const book = booking.getByRole('button', { name: 'Book the call' });
  // The same button does not count twice within half a second.
  await expect(async () => {
    // Pressed again only while the booking is hidden, so a further try leaves an opened booking
    // alone.
    if (await book.isHidden()) await press('Schedule now');
    await expect(book).toBeVisible({ timeout: 2000 });
  }).toPass();
  await clickInFrame(page, book);
  await expect(page.getByText(/^Your tax planning session .* is now scheduled/)).toBeVisible();
  await expectAccess(page);
  await press('Got it');

  await page.goto('/?screen=FileTaxScheduleCallIntro');
  await press('Next');
  // The number is filled in beforehand from the user's account.
  await expect(page.getByLabel('Mobile number')).toHaveValue('(503) 555-0142');
  await expectAccess(page);
  await press('Next');
  // `booking` is found anew on the current page, so the same locator now serves as the outer
  // frame.
  const widget = booking.frameLocator('iframe');
  await clickInFrame(page, widget.getByRole('button', { name: 'Book the call' }));
  await expect(page.getByText('Video call scheduled successfully')).toBeVisible();
  await press('Reschedule');
  await clickInFrame(page, widget.getByRole('radio').nth(4));
  // The time is read before the move, while the list is still on screen, to compare it with the
  // app's message afterwards.
  const time = await widget.locator('time').nth(4).textContent();
  await widget.getByRole('button', { name: 'Move the call' }).click();
  // "Fri, Dec 25, 1:30 PM" becomes "1:30 pm on Friday, December 25".
  const [, , hour = ''] = time?.split(', ') ?? [];
  // Just the hour is compared: `1:30 PM` is looked for as `1:30 pm on `.
  await expect(page.getByText(`${hour.toLowerCase()} on `)).toBeVisible();
});

test('the feedback about sorted expenses leads to a call', async ({ page }) => {
  await openFromHome(page, 'ExpenseClassificationFeedback');
  // Each pair holds an answer to choose and the text that is to follow once `Next` is pressed. The
  // order is that of the questions.
  for (const [answer, then] of [
    ['Yes', /assign appropriate IRS categories/],
    ['Somewhat', 'How was your experience'],
    ['Good', 'Schedule a call'],
  ] as const) {
    await page.getByRole('radio', { name: answer }).click();
    await pressOn(page, 'Next', then);
  }
  await page.getByRole('button', { name: 'Schedule a call' }).click();
  await clickInFrame(
    page,
    page.frameLocator('iframe').getByRole('button', { name: 'Book the call' }),
  );
  await expect(page.getByText('Your call with the CPA is scheduled.')).toBeVisible();
  await expectAccess(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  // Leaving the confirmation has to lead back to the home screen.
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
});
