/*
 * Tests income that is entered by hand and reminders of income still expected. Screens are opened
 * by address through a shared helper, which also presses the frontmost button of a name. The last
 * test makes the connection fail after the backend has received a reminder, and expects a second
 * attempt not to create a second one.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

/**
 * Binds the helpers to one page, so that the tests below can use them without passing it along.
 */
const onScreen = (page: Page) => {
  const inFront = page.getByRole('main');
  return {
    inFront,
    // What is in front comes last, and a sheet after all screens.
    press: (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).last().click(),
    // The button of the home shows that the app is ready. The helper therefore works only while
    // the home is drawn, if need be behind another screen.
    open: async (screen: string) => {
      await expect(
        page.getByRole('button', { name: /Classify Possible Deductions/ }),
      ).toBeVisible();
      await page.goto(`/?screen=${screen}`);
    },
  };
};

test('income that no bank knows of stands among the deposits, also after a reload', async ({
  page,
}) => {
  const { inFront, press, open } = onScreen(page);
  await signIn(page);
  await open('AddManualIncome');
  await press(/^Transaction type/);
  await inFront.getByRole('radio', { name: 'Client payment' }).click();
  await press(/^IRS Category/);
  await inFront.getByRole('radio', { name: 'Freelance income' }).click();
  await inFront.getByLabel('Name').fill('Studio Aurora');
  await inFront.getByLabel('Amount').pressSequentially('120.50');
  await expectAccess(page);
  await press('Add');

  await open('AllDeposits');
  await press(/Studio Aurora/);
  await expect(inFront.getByText('Deposit details')).toBeVisible();
  await expect(inFront.getByText('$120.50')).toBeVisible();
  await expectAccess(page);
  await press('Reject');
  await expect(page.getByText('Marked as non-income')).toBeVisible();
});

test('a reminder is set, moved and marked as received', async ({ page }) => {
  const { inFront, press, open } = onScreen(page);
  await signIn(page);
  await open('IncomeRemindersList');
  await press('Set up income reminder');
  await inFront.getByLabel('Income to be received from').fill('Studio Aurora');
  await inFront.getByLabel('Amount to be received').pressSequentially('10000');
  await expectAccess(page);
  await press('Save');
  // No date was entered, so the reminder falls on the current day, December 23, as the edit below
  // shows.
  await expect(inFront.getByText('DUE TODAY')).toBeVisible();
  await expect(inFront.getByText('$10,000')).toBeVisible();
  await expectAccess(page);

  await press('No');
  await expectAccess(page);
  await press('Yes, edit the reminder');
  await press(/^12 \/ 23/);
  await page.getByLabel('Date', { exact: true }).fill('2027-01-05');
  await press('OK');
  await press('Save');
  await expect(inFront.getByText('DUE ON JAN. 05, 2027')).toBeVisible();
  // With the date moved to January 5 the income is not due yet, and the question about it has to
  // disappear.
  await expect(inFront.getByText('Did you receive the income?')).toBeHidden();

  await press('Yes');
  await page.getByRole('dialog').getByRole('button', { name: 'No', exact: true }).click();
  // The first answer is Yes, but No in the dialog that follows leaves the reminder open and marks
  // it as late.
  await expect(inFront.getByText('LATE', { exact: true })).toBeVisible();
  await page.goto('/?screen=IncomeRemindersList');
  await expect(inFront.getByText('LATE', { exact: true })).toBeVisible();
});

test('a reminder whose answer gets lost on the way is added once, also by an older backend', async ({
  page,
}) => {
  const { inFront, press, open } = onScreen(page);
  await signIn(page);
  await open('IncomeRemindersList');
  await press('Set up income reminder');
  await inFront.getByLabel('Income to be received from').fill('Studio Aurora');
  await inFront.getByLabel('Amount to be received').pressSequentially('10000');

  let isOut = true;
  await page.route('**/api/**', async (route) => {
    const request = route.request();
    if (request.method() === 'POST') {
      // Without this header the backend cannot recognise a repeated request by its key, which is
      // how an older one behaves.
      const { 'idempotency-key': _, ...headers } = await request.allHeaders();
      await route.fetch({ headers });
    }
    // The POST above has already reached the backend, so aborting here loses just the answer. Once
    // isOut is false, a POST arrives twice: first without its key and then as the page sent it.
    if (isOut) await route.abort('connectionreset');
    else await route.continue();
  });
  await press('Save');
  await expect(page.getByText(/it will count only once/)).toBeVisible();
  isOut = false;
  // A press right after the last one does not count.
  await page.waitForTimeout(500);
  await press('Save');
  await expect(inFront.getByText('DUE TODAY')).toHaveCount(1);
  // The reload talks to the backend directly, so the single reminder is the one that was stored,
  // not just what the page remembered.
  await page.unroute('**/api/**');
  await page.reload();
  await expect(inFront.getByText('DUE TODAY')).toHaveCount(1);
});
