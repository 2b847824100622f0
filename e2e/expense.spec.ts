/*
 * Takes one expense through its edits and checks that the details, the list and a fresh load
 * agree. The expense is put into the backend directly and then changed in the browser: note and
 * amount first, category next, business share last. The order matters, since the share is worked
 * out from the new amount.
 */
import { expect, test } from './fixtures';
import { addExpense, changeCategory, openExpenses } from './pages/expenses';
import { signIn } from './pages/signIn';

test('an expense is changed all over, and the list and a reload show it', async ({
  page,
  backend,
}) => {
  // Added before signing in, so that the expense is already there when the app first loads its
  // data.
  await addExpense(backend.url, { merchant_name: 'Corner Phones', amount: 45.6 });
  await signIn(page);
  await openExpenses(page);
  const row = page.getByRole('button', { name: /^Corner Phones/ });
  await row.click();

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('textbox', { name: 'Note' }).fill('For the studio');
  const amount = page.getByRole('textbox', { name: 'Total amount' });
  await amount.clear();
  await amount.pressSequentially('112.5');
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(page.getByText('$112.50').first()).toBeVisible();

  await changeCategory(page, 'Advertising', 'Phone');
  await page.getByRole('button', { name: /%\s*Edit$/ }).click();
  const share = page.getByRole('textbox', { name: 'Business usage amount' });
  await share.clear();
  // Half of the new amount: 56.25 of 112.50 is 50 percent, which the slider has to follow although
  // only the amount was typed.
  await share.pressSequentially('56.25');
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuenow', '50');
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await expect(page.getByText('$56.25')).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(row).toContainText('$112.50');
  await expect(row).toContainText('Phone');

  await page.reload();
  await openExpenses(page);
  await expect(row).toContainText('$112.50');
  // The locator is looked up anew at each use, so it also finds the row drawn after the reload.
  await row.click();
  for (const text of ['For the studio', '$112.50', '50%', '$56.25'])
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
});
