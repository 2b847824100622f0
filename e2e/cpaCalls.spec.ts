/*
 * Takes one booked call through its whole life: a question is asked, the call is booked, moved and
 * cancelled, and the home screen no longer announces it. The app's own buttons are pressed on the
 * page, those of the booking service inside its frame. The steps build on each other, as only a
 * booked call can be moved or cancelled.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import { clickInFrame } from './pages/taps';

test('a call with a CPA is booked about a question, moved and cancelled', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  // The service sits in a frame within a frame, so both have to be passed to reach its buttons.
  const service = page.frameLocator('iframe').frameLocator('iframe');
  await signIn(page);
  await press(/^CPA center/);
  await press('Contact CPA team');
  await expect(page.getByText('Call can be scheduled in 3-7 days')).toBeVisible();
  await expectAccess(page);
  await press(/^Schedule a call with CPA/);
  await page
    .getByRole('textbox', { name: 'Your question' })
    .fill('Which part of my car can I deduct?');
  await press('Continue');
  // Nobody typed the address here, so the app must have handed it to the service.
  await expect(service.getByLabel('Email')).toHaveValue('demo@velmor.test');
  await clickInFrame(page, service.getByRole('button', { name: 'Book the call' }));
  await expect(page.getByText('Your video call is scheduled successfully')).toBeVisible();
  await expectAccess(page);

  await press('Reschedule');
  // Counting starts at 0, so this is the fifth time on offer.
  await clickInFrame(page, service.getByRole('radio').nth(4));
  await service.getByRole('button', { name: 'Move the call' }).click();
  await expect(page.getByText(/^Your video call is scheduled on /)).toBeVisible();

  await press('Cancel call');
  await expectAccess(page);
  await press('Yes, cancel the call');
  await expect(page.getByText('CPA response')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Contact CPA team' })).toBeVisible();
  // The cancelled call must be gone from the home screen as well as from its own.
  await expect(page.getByText('Upcoming CPA call')).toBeHidden();

  // A link that says nothing sensible about a call.
  await page.goto('/?link=velmor://CPA_CALL_STATUS/UNKNOWN/5');
  await expect(page.getByRole('button', { name: 'Contact CPA team' })).toBeVisible();
});
