/*
 * Opens the recommendations and presses through them as a user would: putting a card off, removing
 * one, failing to load, and showing some categories only. Cards are counted by their remove
 * buttons, as each card has exactly one. The clock is fake, so a test can stop just before a card
 * is gone and just after.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { PRESS_LOCK_MS } from '@/kit/Buttons/pressLock';
import { expectReports } from '@/platform/crashReporting/testing';
import { recommendationsReceived } from '@/services/transactions/recommendations';
import { dispatch } from '@/store/storeRef';
import { TODAY } from '../../../../scripts/jest/today';

const LIST = '/recomm_engine/get_recommendations';
const UNTIL_GONE_MS = 900;

// These three stay real so that awaited promises and renders can still settle while the timers
// stand still.
beforeEach(() =>
  jest.useFakeTimers({ now: TODAY, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }),
);

/**
 * The query gives an empty list where nothing matches, so a count of 0 can be expected without an
 * error.
 */
const buttons = (name: string) => screen.queryAllByRole('button', { name });
const countCards = () => buttons('Remove recommendation').length;
const pressFirst = (name: string) => act(async () => void fireEvent.press(buttons(name)[0]));
const wait = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));

test('a card marked for later moves out, is counted, and waits in a pile of its own', async () => {
  const { press, pressBack, routes } = await openScreen('RecommendationEngine');
  expect(countCards()).toBe(5);
  await pressFirst('Mark for later');
  // At 899 ms the leaving card is still there; the one millisecond after that takes it away.
  await wait(UNTIL_GONE_MS - 1);
  expect(countCards()).toBe(5);
  await wait(1);
  expect(countCards()).toBe(4);

  // One card was marked here and the label says 2, so the pile already held one.
  await press('Marked for Later: 2');
  screen.getByRole('header', { name: 'Marked for Later' });
  expect([countCards(), buttons('Mark for later').length]).toEqual([2, 0]);
  // The first step back only changes the pile, hence a header of the same screen; the second one
  // leaves it.
  await pressBack();
  screen.getByRole('header', { name: 'Tax recommendations' });
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a removal needs a reason, which may be in own words or none', async () => {
  const { press, sent } = await openScreen('RecommendationEngine', { firstItem: 1 });
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  await pressFirst('Remove recommendation');
  expect(submit()).toBeDisabled();
  await press('Other', 'radio');
  fireEvent.changeText(screen.getByLabelText(/^Write your reason/), 'Sold it');
  // Choosing another reason drops the text typed before, so 'Sold it' must neither come back nor
  // be sent.
  await press('Not useful to me', 'radio');
  await wait(PRESS_LOCK_MS);
  await press('Other', 'radio');
  expect(screen.getByLabelText(/^Write your reason/)).toHaveProp('value', '');
  // Forgets the requests made so far, so that the removal alone is compared.
  sent.length = 0;
  await press('Submit');
  expect(sent.map(({ data }) => data)).toEqual([
    { mark_as_reviewed: false, can_show: false, remove_reason: '' },
  ]);
  await wait(UNTIL_GONE_MS);
  expect(countCards()).toBe(4);
});

test('without the list nobody is told that there are no recommendations', async () => {
  expectReports('fetchRecommendations_ER');
  const { failing, press } = await openScreen('RecommendationEngine', undefined, {
    // The stored list is emptied and its request made to fail before the screen opens, so there is
    // nothing to fall back on.
    before: ({ failing }) => {
      dispatch(recommendationsReceived({}));
      failing.add(LIST);
    },
  });
  expect(screen.queryByText('No tax recommendations')).toBeNull();
  failing.clear();
  await press('Retry');
  expect(countCards()).toBe(5);
  screen.getByRole('button', { name: 'Invite now' });
});

test('opened for some categories it shows theirs only, and nothing can be put off', async () => {
  const { press, routes } = await openScreen('RecommendationEngine', {
    expenseCategories: ['Store', 'Vehicle rent/lease'],
  });
  // With categories given, both the button on the cards and the way to the later pile are gone.
  expect([countCards(), buttons('Mark for later').length]).toEqual([2, 0]);
  expect(screen.queryByRole('button', { name: /^Marked for Later/ })).toBeNull();
  await press('Add expenses');
  expect(routes().at(-1)).toBe('AddExpenseScreen');
});
