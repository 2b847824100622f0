import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { action, decideOneByOne, openReview, place, readIntro } from './pages/review';
import { openApp, openLogin, signIn } from './pages/signIn';

const SAVES = '**/bulk_partial_update/**';

test('decisions of an ended session arrive with the next sign-in', async ({ page }) => {
  await signIn(page);
  await openReview(page);
  await decideOneByOne(page);
  // The backend has forgotten the session.
  await page.route(SAVES, (route) => route.fulfill({ status: 401, json: {} }));
  await action(page, 'Reject').click();
  await expect(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();
  await page.unroute(SAVES);

  const saved = page.waitForResponse(SAVES);
  await signIn(page);
  expect((await saved).status()).toBe(200);
});

test('a log-out over a hanging save asks first, and reaches the other tabs', async ({
  page,
  context,
}) => {
  await signIn(page);
  await openReview(page);
  await decideOneByOne(page);
  const other = await context.newPage();
  await openApp(other);
  await expect(other.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.bringToFront();

  await page.route(SAVES, () => {});
  await action(page, 'Reject').click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('tab', { name: /More/ }).click();
  await page.getByRole('button', { name: 'Account details' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await expectAccess(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('1 decision is not saved yet')).toBeVisible();
  await page.getByRole('button', { name: 'Log out anyway' }).click();
  for (const tab of [page, other]) {
    await tab.bringToFront();
    await expect(tab.getByRole('button', { name: /Existing user/ })).toBeVisible();
  }
});

test('of two tabs the newer decision stands, and neither loses those of the other', async ({
  page,
  context,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: /Home/ }).waitFor();
  const other = await context.newPage();
  for (const tab of [page, other]) {
    await tab.bringToFront();
    await tab.goto('/?screen=PossibleCards');
    if (tab === page) await readIntro(tab);
    await tab.getByRole('radio', { name: 'One at a time' }).click();
    await expect(place(tab, '1/3')).toBeVisible();
  }

  const sent: string[] = [];
  context.on('request', (request) => {
    if (request.url().includes('bulk_partial_update')) sent.push(request.postData() ?? '');
  });
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(SAVES, async (route) => {
    await held;
    await route.continue();
  });
  await page.bringToFront();
  await action(page, 'Reject').click();
  await expect(place(page, '2/3')).toBeVisible();
  await action(page, 'Reject').click();
  await expect(place(page, '3/3')).toBeVisible();
  await other.bringToFront();
  await action(other, 'Later').click();
  await expect(place(other, '2/3')).toBeVisible();
  release();

  await expect.poll(() => sent.length).toBe(3);
  const [first, second, third] = sent.map((text) => JSON.parse(text));
  expect([first, second, third].map(({ patch_data }) => patch_data.bucket)).toEqual([
    'NORMAL',
    'NORMAL',
    'LATER',
  ]);
  expect(third.ids).toEqual(first.ids);
  expect(second.ids).not.toEqual(first.ids);
});

test('a link followed while signed out opens after the sign-in', async ({ page }) => {
  await page.goto('/?link=velmor://POSSIBLE/notificationTxnId');
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await signIn(page);
  await expect(page.getByText('Total deductions')).toBeVisible();
});

test('a link is followed once: after a reload the home opens', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.goto('/?link=velmor://ACCOUNT_DETAILS');
  const details = page.getByRole('main').getByRole('heading', { name: 'Account details' });
  await expect(details).toBeVisible();
  await page.goBack();
  await expect(details).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await expect(details).toHaveCount(0);
});

test('a phone number is corrected in its middle', async ({ page }) => {
  await openLogin(page);
  const field = page.getByRole('textbox', { name: 'Phone number or email' });
  await field.pressSequentially('5135550142');
  for (let step = 0; step < 11; step++) await field.press('ArrowLeft');
  await field.press('Backspace');
  await field.press('Backspace');
  await field.pressSequentially('50');
  await expect(field).toHaveValue('(503) 555-0142');
});

test('Escape leads from the login back to a welcome screen that is a web page', async ({
  page,
}) => {
  await openApp(page);
  const isChosen = await page.waitForFunction(() => {
    const state = JSON.parse(localStorage.getItem('velmor.files.root') ?? 'null');
    if (!state) return false;
    state.state.bucketInfo.preSignupBucketId = 12;
    localStorage.setItem('velmor.files.root', JSON.stringify(state));
    return true;
  });
  expect(await isChosen.jsonValue()).toBe(true);
  await page.reload();
  const welcome = page.frameLocator('iframe').getByRole('button', { name: /already have/ });
  await welcome.click();
  await expect(page.getByRole('textbox', { name: 'Phone number or email' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(welcome).toBeVisible();
});
