/*
 * Fills in the filing details of a couple with two dependents and checks the list that results.
 * The middle part provokes a difficult press: an unfinished number shows its error as soon as the
 * field is left, which moves the next button just while it is being pressed.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import { waitForTaps } from './pages/taps';

test('a couple enters how it files and whom it supports', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const box = (name: string) => page.getByRole('textbox', { name, exact: true });
  await signIn(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await button('Tax profile').click();
  await button('Edit Tax filing Information').click();

  await button(/^Filing status/).click();
  await page.getByRole('radio', { name: 'Married filing jointly' }).click();
  await expectAccess(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await box('Spouse first name').fill('Sam');
  await box('Spouse first name').press('Enter');
  await expect(box('Spouse last name')).toBeFocused();

  await page.getByRole('radio', { name: 'Yes' }).click();
  await box('First name and middle initial').fill('Ann');
  // Two digits are too few, so leaving the field brings up the error. It is emptied again before
  // saving.
  await box('Social Security number').fill('12');
  const relationship = button(/^Relationship to you/);
  await relationship.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const { x, y } = (await relationship.boundingBox())!;
  // The error below the field pushes the next one away from under the mouse.
  await waitForTaps(page);
  // Pressed 4 pixels below the top edge and held for 100 ms, the button slides down from under the
  // mouse before the release. The press must count all the same and open the choice.
  await page.mouse.click(x + 40, y + 4, { delay: 100 });
  await expect(page.getByText("Ann's Relationship to you")).toBeVisible();
  await expectAccess(page);
  await page.getByRole('radio', { name: 'Daughter' }).click();
  await box('Social Security number').fill('');
  await button('Add another dependent').click();
  await box('First name and middle initial').fill('Ben');
  await expectAccess(page);
  await button('Save').click();
  await expect(page.getByText('1. Ann, Daughter')).toBeVisible();
  // Ben was given no relationship, and is listed by name alone.
  await expect(page.getByText('2. Ben')).toBeVisible();
});
