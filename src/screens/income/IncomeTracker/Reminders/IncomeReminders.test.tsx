/*
 * Runs the income reminders through the real screen against the test backend: answering for due
 * income, creating and editing in the form, and the wording of due dates. `open` stores the
 * reminders while the list's own fetch fails, then retries, so each test starts from a loaded
 * list. `answer` and `stored` serve the tests for pressing in the sheet and for reading what the
 * backend holds.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { IncomeReminder } from '@/contract/records/reminders';
import { expectReports } from '@/platform/crashReporting/testing';
import { getDueLabel, isDueThisMonth } from './data/dueDates';

// The list hands its form what to do next, of which the navigation warns in development.
beforeEach(() => {
  // Taken before the spy replaces it, since calling console.warn inside the spy would call the spy
  // again.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});
// The tests switch to fake timers midway, and those must not reach the next one.
afterEach(() => jest.useRealTimers());

const open = async (...reminders: [payer: string, amount: number, date: string][]) => {
  // The first fetch is made to fail, so its crash report is expected.
  expectReports('getIncomeReminders');
  const app = await openScreen('IncomeRemindersList', undefined, {
    below: 'TOS',
    before: ({ failing }) => failing.add('get_reminders'),
  });
  // Awaited one by one, so they are created in the order given.
  for (const [amount_received_from, amount_to_receive, expected_date] of reminders)
    await app.session.send('POST', '/earning_tracker/create_reminder/', {
      amount_received_from,
      amount_to_receive,
      expected_date,
    });
  app.failing.clear();
  // Comes after the setup, which runs on real timers. nextTick and setImmediate stay real so that
  // pending replies can still arrive while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  // A failed fetch is not taken for an empty list.
  await app.press('Retry');
  /** In the sheet, whose answers are called like those of the card behind it. */
  const answer = async (name: string) => {
    await act(async () => {
      // The card and the sheet can both have a button of this name; the last match is the one in
      // the sheet.
      fireEvent.press(screen.getAllByRole('button', { name }).slice(-1)[0]);
      await app.session.settled();
    });
    // The card slides away, and a button takes the next press only after a while.
    await act(() => jest.advanceTimersByTimeAsync(600));
    await app.settled();
  };
  // Asks the backend directly, so a change that only reached the display would not pass.
  const stored = async () => {
    const reply = await app.session.send<{ reminders: IncomeReminder[] }>(
      'GET',
      '/earning_tracker/get_reminders/',
    );
    return reply.data.reminders;
  };
  return { ...app, answer, stored };
};

// Gallery is due yesterday and Studio next month, so only Gallery asks for an answer. Both the
// update and the removal are refused first, and each time Gallery has to return with its old due
// date.
test('received income leaves the active ones; what is refused comes back', async () => {
  const { answer, press, failing, stored } = await open(
    ['Studio', 900, '2026-07-01'],
    ['Gallery', 10000, '2026-06-14'],
  );
  // Only what is due this month, at first.
  for (const text of ['DUE YESTERDAY', '$10,000', 'Did you receive the income?'])
    screen.getByText(text);
  expect(screen.queryByText('Studio')).toBeNull();

  expectReports('updateIncomeReminder', 'deleteIncomeReminder');
  failing.add('update_reminder').add('delete_reminder');
  await press('Yes');
  await answer('No');
  screen.getByText('Gallery');
  screen.getByText('DUE YESTERDAY');
  screen.getByText('Your reminder could not be changed. Please try again.');
  await press('No');
  await answer('No, remove reminder');
  screen.getByText('DUE YESTERDAY');

  failing.clear();
  // The second answer says whether the income came on time, which is why 'ON TIME' and
  // RECEIVED_ON_TIME are expected further down.
  await press('Yes');
  await answer('Yes');
  screen.getByText('DUE ON JUL. 01, 2026');
  expect(screen.queryByText('Did you receive the income?')).toBeNull();
  await press('No');
  await answer('No, remove reminder');
  // Nothing is active any more, so the other tab shows.
  screen.getByText('ON TIME');
  // Studio was removed for good, while Gallery stays stored with its new status.
  expect(await stored()).toMatchObject([
    { amount_received_from: 'Gallery', status: 'RECEIVED_ON_TIME' },
  ]);
  await press('Active', 'tab');
  screen.getByText('There are no active reminders set!');
});

test('the first reminder is made and changed in the form', async () => {
  const { answer, press, failing, stored, routes } = await open();
  await answer('Set up income reminder');
  const save = () => screen.getByRole('button', { name: 'Save' });
  const payer = screen.getByLabelText('Income to be received from');
  fireEvent.changeText(payer, '  Studio');
  // A payer without an amount is not enough to save.
  expect(save()).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('Ex: $10,000'), '9');

  expectReports('createIncomeReminder');
  failing.add('create_reminder');
  await answer('Save');
  screen.getByText('The reminder could not be saved. Please try again.');
  failing.clear();
  await answer('Save');
  // A refused save stays in the form with its message; only the successful one returns to the
  // list.
  expect(routes()).toEqual(['TOS', 'IncomeRemindersList']);
  screen.getByText('DUE TODAY');

  await press('Edit the reminder of Studio');
  screen.getByText('Edit your reminder');
  fireEvent.changeText(screen.getByLabelText('Income to be received from'), 'Studio 2');
  await answer('Save');
  screen.getByText('Studio 2');
  // Still a single entry, so editing changed the reminder instead of adding one. The typed '9' is
  // stored as a number, and the date nobody touched is the current day.
  expect(await stored()).toEqual([
    {
      id: expect.any(Number),
      status: 'ACTIVE',
      amount_received_from: 'Studio 2',
      amount_to_receive: 9,
      expected_date: '2026-06-15',
    },
  ]);
});

// The last two rows differ in month or year alone: 1 April is near but not this month, and March
// 2023 has the right month in the wrong year.
test.each([
  ['2024-03-10', 'DUE TODAY', true],
  ['2024-03-11', 'DUE TOMORROW', true],
  ['2024-03-09', 'DUE YESTERDAY', true],
  ['2024-03-08', 'DUE ON MAR. 08, 2024', true],
  ['2024-04-01', 'DUE ON APR. 01, 2024', false],
  ['2023-03-10', 'DUE ON MAR. 10, 2023', false],
])('on 10 March 2024, what is due on %s reads %s', (expected_date, text, isThisMonth) => {
  // Months count from 0, so 2 is March. At 23:30 local time the UTC date can already be the 11th,
  // and labels worked out in UTC would then be a day off.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 23, 30) });
  expect(getDueLabel({ expected_date }).text).toBe(text);
  expect(isDueThisMonth({ expected_date })).toBe(isThisMonth);
});
