import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import { waitForTaps } from './pages/taps';

test('the tax profile leads to what is missing, and another profession has the expenses analysed', async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await button('Tax profile').click();
  await expect(page.getByText(/% complete$/)).toBeVisible();
  await expectAccess(page);

  // A mouse that drags a card aside does not press it.
  const card = await button(/^Add your details/).boundingBox();
  const y = (card?.y ?? 0) + 40;
  await waitForTaps(page);
  await page.mouse.move(320, y);
  await page.mouse.down();
  await page.mouse.move(60, y, { steps: 8 });
  await page.mouse.up();
  await button(/^Add professional information/).click();

  await button(/^Your freelance profession/).click();
  await page.getByPlaceholder(/^Nurse/).fill('astronaut');
  await page.getByRole('checkbox', { name: /^astronaut/i }).click();
  await button('Done').click();
  await button('Save').click();
  await button('Save changes').click();
  await expect(page.getByText('Analyzing your expenses...')).toBeVisible();
  await expect(button('Edit Your details')).toBeDisabled();
  await expectAccess(page);
  await expect(page.getByText('Expense analysis successful')).toBeVisible();
  await expect(button('Edit Your details')).toBeEnabled();
  await expect(page.getByRole('main').getByText(/astronaut/i)).toBeVisible();
});
