/*
 * Checks that the income tracker follows the review of deposits, and that the tutorial ends in
 * that review. The first test reads the gross income, classifies deposits from within the tracker
 * and compares the total on return and after a new load. The second works through three sample
 * cards, each with a different answer. Both open their screens by address once the home is ready.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('a deposit that becomes income counts in the tracker, also after a reload', async ({
  page,
}) => {
  const inFront = page.getByRole('main');
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).last().click();
  const gross = inFront.getByRole('button', { name: /^GROSS INCOME TO DATE/ });
  // Drops whatever is not a digit, so "$1,234" gives 1234. Cents would count as digits too, which
  // does no harm as long as results are only compared with each other.
  const amountOf = async () => Number((await gross.innerText()).replace(/\D/g, ''));

  await signIn(page);
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto('/?screen=IncomeTracker');
  await expect(gross).toBeVisible();
  await expectAccess(page);
  const before = await amountOf();

  await press('TABLE');
  await page.getByRole('radio', { name: 'CHART' }).click();
  const pie = inFront.getByRole('slider', { name: 'Income by category' });
  // The menu keeps the keys until it has closed.
  await expect(async () => {
    // The key is pressed again on each attempt, since one that is sent too early is lost. The
    // limit of 500 ms ends a vain attempt soon enough for the next.
    await pie.press('ArrowRight');
    await expect(pie).toHaveAttribute('aria-valuetext', /^Other: /, { timeout: 500 });
  }).toPass();
  await expectAccess(page);

  await press(/^Update report by reviewing/);
  await inFront.getByRole('radio', { name: 'All together' }).click();
  await press('Accept all');
  await press('Assign income category');
  await inFront.getByRole('radio', { name: 'Freelance income', exact: true }).click();
  await press(/^(Select|Confirm category)$/);
  await expect(inFront.getByText(/classified$/)).toBeVisible();
  await press('Back');
  // The total may be fetched anew after going back, so it is read repeatedly until it has grown.
  await expect.poll(amountOf).toBeGreaterThan(before);
  const after = await amountOf();
  await page.goto('/?screen=IncomeTracker');
  await expect(gross).toBeVisible();
  // Read once, without retrying: the loaded tracker must start with the total that was seen
  // before.
  expect(await amountOf()).toBe(after);
});

test('the tutorial leads through its sample cards to the review', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await signIn(page);
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto('/?screen=IncomeModuleIntro');
  await expect(page.getByText(/deposits totalling$/)).toBeVisible();
  await expectAccess(page);
  await page.goto('/?screen=PossibleIncomeCardsIntro');
  await press('Start tutorial');
  // The order is that of the tutorial. Each card must be in front before its button is pressed, or
  // the answer would go to the card before it.
  for (const [card, button] of [
    ['Alma Community Payment', 'Accept'],
    ['Paypal', 'Reject'],
    ['Adobe creative clouds charges', 'Skip for later'],
  ]) {
    await expect(page.getByRole('heading', { name: card })).toBeVisible();
    await expectAccess(page);
    await press(button);
  }
  await press('Start reviewing deposits');
  await expect(page.getByText(/deposits pending$/)).toBeVisible();
});
