/*
 * Walks through the routine form as a person would, once for a new routine and twice for a stored
 * one. The helpers wrap the app harness so that each press is followed by a pause, and the fields
 * are read through their accessibility labels. That way the tests see what a screen reader would
 * announce.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';

// The platform picker becomes a plain View that keeps its props, so a test can call onPick
// directly. The modules are required inside the factory because jest lifts this call above the
// imports.
jest.mock('@/platform/datePicker', () => {
  const { createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    isDialog: false,
    PlatformDatePicker: (props: object) => createElement(View, { ...props, testID: 'wheels' }),
  };
});

const FORM = 'velmor.ManageReminder.ReviewDeductionForm';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Replaces the harness press with one that also waits; without the pause the next sheet would not
 * be there yet.
 */
const walk = (app: Awaited<ReturnType<typeof openScreen>>) => {
  /** Long enough for the next sheet to come, and for a further press to count. */
  const pause = () => act(async () => void jest.advanceTimersByTime(600));
  const press = async (name: string | RegExp, role?: 'radio') => {
    await app.press(name, role);
    await pause();
  };
  const close = () => press('Close');
  const goOn = async () => {
    // While a sheet is open there can be two buttons named Next, so the first one is taken instead
    // of searching by name alone.
    fireEvent.press(next());
    await pause();
  };
  return { ...app, press, close, goOn, choose: (name: string) => press(name, 'radio') };
};

/** Of the sheet, as long as one is open. */
const next = () => screen.getAllByRole('button', { name: 'Next' })[0];
/**
 * The colon and the anchor make the name match as a whole: 'on' finds 'on: Select date' and
 * nothing that merely begins with those letters.
 */
const field = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name}: `) });
const texts = () =>
  ['after', 'on', 'around'].map((name) => field(name).props.accessibilityLabel as string);
const inSheet = (name: string) => screen.queryByRole('header', { name });

test('a new routine asks for one thing after the other', async () => {
  const { press, choose, close, goOn, routes } = walk(
    await openScreen('velmor.ManageReminder.ExpenseHabitForm'),
  );
  await choose('Twice a month');
  await goOn();
  expect(routes().at(-1)).toBe(FORM);
  // The day stays shut as no habit is chosen yet.
  expect(field('on')).toBeDisabled();
  expect(next()).toBeDisabled();

  await press(/^after/);
  await close();
  expect(inSheet('Pick day')).toBeNull();

  await press(/^after/);
  await choose('Getting a haircut');
  await goOn();
  // Shown before anything is picked: the sheet begins with a pair of days of its own.
  screen.getByText('and 3rd Sunday');
  await choose('Monthly on a day of the month');
  await press('Day: 1');
  await choose('17');
  // Choosing the 17th brings the 1st with it, and both end up in the text of the field.
  screen.getByText('and 1st day of the month');
  await goOn();
  // 19:32 is picked on purpose off the five-minute steps; it is rounded down, so the label below
  // reads 07:30 pm.
  act(() => screen.getByTestId('wheels').props.onPick(new Date('2026-03-05T19:32:00')));
  await press('OK');
  expect(texts()).toEqual(['after: Getting a haircut', 'on: 17th and 1st', 'around: 07:30 pm']);
  await goOn();
  screen.getByText(/twice a month on 17th and 1st after getting a haircut around 7:30 pm/);
});

/**
 * In the stored shape: the habit in capitals and, as the routine is monthly, the day as JSON text.
 */
const STORED: ExpenseReminderForm = {
  frequency: 'MONTHLY',
  after: 'PAYING RENT',
  on: '{"isMonthlyOnWeekday":true,"selectedFrequency":"THIRD","selectedWeekday":"FRIDAY"}',
  around: new Date('2026-03-05T19:30:00'),
};
const openStored = async () =>
  walk(await openScreen(FORM, { manageReminderExpenseHabitFormInitialState: STORED }));

test('a stored routine keeps its parts until another frequency is confirmed', async () => {
  const { press, choose, close, goOn } = await openStored();
  const shown = texts();
  expect(shown).toEqual(['after: Paying rent', 'on: third-friday', 'around: 07:30 pm']);

  await press(/^I will review expenses/);
  // The sheet opens with the stored frequency, and confirming that one would change nothing.
  expect(next()).toBeDisabled();
  await choose('Weekly');
  await choose('Twice a month');
  // Two previews were made by now. Closing must drop both and bring back Monthly along with the
  // other parts.
  await close();
  expect([field('I will review expenses').props.accessibilityLabel, ...texts()]).toEqual([
    'I will review expenses: Monthly',
    ...shown,
  ]);

  await press(/^I will review expenses/);
  await choose('Weekly');
  // Only this confirms the frequency, and it empties habit, day and time.
  await goOn();
  expect(texts()).toEqual([
    'after: Select reminder habit',
    'on: Select date',
    'around: Select time',
  ]);
  // The sheet is gone, so this is the button of the screen, disabled because the form is
  // incomplete again.
  expect(next()).toBeDisabled();
});

test('the day of a stored routine is where its sheet begins, and no other sheet follows', async () => {
  const { press, goOn } = await openStored();
  await press(/^on/);
  // Third comes from the stored JSON, which shows that the pickers begin at the saved choice.
  screen.getByRole('button', { name: 'Week: Third' });
  await press('Weekday: Friday');
  await press('Monday', 'radio');
  await goOn();
  expect(texts()).toEqual(['after: Paying rent', 'on: third-monday', 'around: 07:30 pm']);
  // The day sheet names the time as its follower, yet with the time already set no picker may
  // open.
  expect(screen.queryByTestId('wheels')).toBeNull();
});
