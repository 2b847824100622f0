/*
 * Opens the financial tracker by its address, moves through the months of a graph and then adds a
 * state of residence. The graph is worked both by key and by mouse. The estimated tax is read
 * before the state is chosen, so that the end of the test can tell whether the choice had an
 * effect.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('the tracker shows the year, by graph and by amount, and learns the state of residence', async ({
  page,
}) => {
  const inFront = page.getByRole('main');
  await signIn(page);
  // The home has to be up before the address changes, which shows that signing in is finished.
  await expect(page.getByRole('button', { name: /Classify Possible Deductions/ })).toBeVisible();
  await page.goto('/?screen=FinancialTracker.Introduction');
  await expectAccess(page);
  await inFront.getByRole('button', { name: 'Continue' }).click();
  await expect(inFront.getByRole('heading', { name: /is out of date$/ })).toBeVisible();
  await expectAccess(page);
  await inFront.getByRole('button', { name: 'Skip to Financial Tracker' }).click();

  const netSavings = inFront.getByRole('slider').last();
  await expect(netSavings).toHaveAttribute('aria-valuetext', /^DEC: /);
  await expectAccess(page);
  await netSavings.press('ArrowLeft');
  await expect(inFront.getByText('Till November, 2026')).toBeVisible();
  const { width = 0 } = (await netSavings.boundingBox()) ?? {};
  // Five pixels from the right edge lies the last month, so the click takes the graph from
  // November back to December.
  await netSavings.click({ position: { x: width - 5, y: 60 } });
  await expect(inFront.getByText('Till December, 2026')).toBeVisible();

  const tax = inFront.getByRole('button', { name: /^EST. TAX YTD/ });
  const before = await tax.textContent();
  await tax.click();
  const sheet = page.getByRole('dialog');
  await expectAccess(page);
  await sheet.getByRole('button', { name: 'Add state' }).click();
  await sheet.getByRole('radio', { name: 'Colorado' }).click();
  await expectAccess(page);
  await sheet.getByRole('button', { name: 'Select' }).click();
  await expect(sheet.getByRole('button', { name: /^State tax.- Colorado/ })).toBeVisible();
  await sheet.getByRole('button', { name: 'Got it' }).click();
  await expect(sheet).toHaveCount(0);
  // No amount is fixed here; it is enough that the text differs once Colorado's tax is counted.
  await expect(tax).not.toHaveText(before ?? '');
});
