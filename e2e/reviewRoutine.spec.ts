/*
 * Sets up reminders for reviewing expenses in steps, by sheets that can lie over each other. The
 * first test carries one routine through creating, editing and deleting, and opens it again after
 * each change to see what was kept. The second one follows a routine with two days a month and
 * checks what Escape discards. Both use a press that also runs the accessibility check on whatever
 * it brought.
 */
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('a routine follows a habit of one’s own, is edited after a reload, and deleted', async ({
  page,
}) => {
  // Takes regular expressions for buttons whose label also shows the current choice.
  const press = async (name: string | RegExp) => {
    // A sheet stands after what it covers.
    await page.getByRole('button', { name }).last().click();
    await expectAccess(page);
  };
  // Starts from the More tab, so it works only where the tabs can be reached: after signing in, a
  // reload, or the last "Continue".
  const openReminder = async () => {
    await page.getByRole('tab', { name: /More/ }).click();
    await press('Manage Reminders');
    await press('Expense review reminder');
  };
  await signIn(page);
  await openReminder();
  await press('Set a reminder');
  await press('Next');
  await press(/Select reminder habit/);
  await press('Add custom');
  // The new field must take the focus by itself, since the typing below goes to whatever has it.
  await expect(page.getByLabel('Add your custom habit')).toBeFocused();
  await page.keyboard.type('Walk the dog');
  await press('Save');
  await press('Next');
  await page.getByRole('radio', { name: 'Monday' }).click();
  await press('Next');
  // Confirms the time that is offered, without changing it.
  await press('OK');
  await press('Next');
  // The summary writes the choices as part of a sentence, so "Walk the dog" appears in lower case.
  await expect(
    page.getByRole('heading', { name: /weekly on monday after walk the dog/ }),
  ).toBeVisible();
  await press('Start routine');
  await expect(page.getByText(/successfully created your/)).toBeVisible();
  await press('Continue');

  // From here on, the routine has to come from what was saved and not from the memory of the page.
  await page.reload();
  await openReminder();
  await press('Edit Routine');
  // The button carries the present day, so finding it also proves that Monday was kept.
  await press(/Monday/);
  await page.getByRole('radio', { name: 'Friday' }).click();
  await press('Next');
  await press('Next');
  await press('Start routine');
  await expect(page.getByText(/successfully updated your/)).toBeVisible();
  await press('Continue');

  await openReminder();
  // Opening the reminder again shows the change to Friday before the routine is deleted.
  await expect(page.getByRole('heading', { name: /on friday/ })).toBeVisible();
  await press('Delete existing routine');
  await press('Yes, delete the routine');
  await press('Continue');
  await openReminder();
  // With the routine gone, the reminder offers to set one up, as it did at the start.
  await expect(page.getByRole('button', { name: 'Set a reminder' })).toBeVisible();
});

test('of two days a month only the first is asked for, and Escape takes back one sheet at a time', async ({
  page,
}) => {
  // Only texts are matched exactly: "Day: 1" must not find "Day: 14", nor "30" a longer label.
  // Regular expressions set their own limits.
  const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
    await page
      .getByRole(role, { name, exact: typeof name === 'string' })
      .last()
      .click();
    await expectAccess(page);
  };
  await signIn(page);
  await page.getByRole('tab', { name: /More/ }).click();
  await press('Manage Reminders');
  await press('Expense review reminder');
  await press('Set a reminder');
  await press('Twice a month', 'radio');
  await press('Next');
  await press(/Select reminder habit/);
  await press('Getting a haircut', 'radio');
  await press('Next');
  await press('Monthly on a day of the month', 'radio');
  await press('Day: 1');
  await page.keyboard.press('Escape');
  // Escape has closed just the list of days, so the button beneath it is still there to be pressed
  // again.
  await press('Day: 1');
  await press('30', 'radio');
  // Only the 30th was picked; the 14th is added by the app.
  await expect(page.getByText('and 14th day of the month')).toBeVisible();
  await press('Next');
  // A time field takes 24 hours, and the summary at the end shows the same time as 7:30 pm.
  await page.getByLabel('Time', { exact: true }).fill('19:30');
  await press('OK');

  await press(/^on:/);
  await press('Monthly on a weekday', 'radio');
  // The weekday was chosen but not confirmed. Escape drops it, and the button below still names
  // the 30th and 14th.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'on: 30th and 14th' })).toBeVisible();
  await press('Next');
  await expect(
    page.getByRole('heading', { name: /on 30th and 14th after getting a haircut around 7:30 pm/ }),
  ).toBeVisible();
});
