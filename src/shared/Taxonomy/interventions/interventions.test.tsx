/*
 * Renders the category sheet against the real store with a simulated network, and checks which
 * questions come between Confirm and the saved category. A test picks an expense, opens the sheet
 * through the small caller component, and then answers, puts off, goes back or closes. It compares
 * the tax profile, the settled questions and the expense before and after. The store outlives a
 * single test, so the setup before each one clears the answers and settled questions that would
 * otherwise keep a question from appearing.
 */
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { ClassificationPatch } from '@/contract/records/transactions';
import { createPlainStack } from '@/kit/navigation/testing';
import { ToastBarProvider } from '@/kit/ToastBar';
import { getTransactions } from '@/services/api/transactions';
import { updateExpense } from '@/services/transactions/changes';
import { expense, expenses, refuse, startAsReturningUser } from '@/services/transactions/testing';
import { store } from '@/store';
import { RESET_PERSISTED_DATA, SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { PERSIST_REDUX_PATHS } from '@/store/slices/persistedUserData';
import { Taxonomy } from '..';

const Stack = createPlainStack();
const onDone = jest.fn();
const onBackPress = jest.fn();

/**
 * Waits for one setImmediate turn inside act, so that promise callbacks already queued can run and
 * their state updates are rendered before the next check.
 */
const settle = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));
/**
 * The async act covers the handler of the press, and the extra turn covers what it started.
 * Without the wait, a check right after Confirm could still see the page from before the question.
 */
const press = async (name: string, role: 'button' | 'radio' = 'button') => {
  await act(async () => {
    fireEvent.press(screen.getByRole(role, { name }));
  });
  await settle();
};
const type = (label: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Undefined when the profile holds no entry for the question, null after the reset in the setup.
 */
const answerTo = (questionId: number) =>
  store.getState().taxProfile[APP_CURR_YEAR].details[questionId]?.answer;
/**
 * Puts an answer straight into the store without any request, so a test can start from a given
 * profile. Null takes an earlier answer away, and the sheet then counts it as 0.
 */
const answer = (questionId: number, value: unknown) =>
  store.dispatch({
    type: SAVE_FILE_TAX_QUESTION,
    payload: { questionId, answer: value, appYear: APP_CURR_YEAR },
  });
/**
 * The questions that were answered or put off, as an object such as { INTERNET: true }; empty when
 * none is settled.
 */
const settled = () => store.getState().persistedUserData.blacklistedBusinessInterventions;

/**
 * Throws when the merchant is missing from the test data, so that a test fails here and not later
 * on an undefined id.
 */
const idOf = (merchant: string) => {
  const found = expenses().find(({ merchant_name }) => merchant_name === merchant);
  if (!found) throw new Error(`There is no expense at ${merchant}`);
  return found.id;
};

type Accepted = { expenseIds: number[]; defaultUserSelectedCategory: string };
/**
 * Does nothing until the caller component has rendered and put its state setter here. From then
 * on, tests open the sheet by calling it from outside the component tree.
 */
let accept = (_accepted: Accepted) => {};

/** As the card screen does it: the sheet stands until it closes itself. */
const Caller = () => {
  const [accepted, setAccepted] = useState<Accepted>();
  accept = setAccepted;
  return accepted ? (
    <Taxonomy
      screen="SingleCardList"
      {...accepted}
      onDone={onDone}
      onBackPress={onBackPress}
      close={() => setAccepted(undefined)}
    />
  ) : null;
};

/**
 * Goes as far as Confirm. When a question is due, the sheet then stands on its second page and the
 * expense is still unchanged; otherwise the category is saved at once.
 */
const categorise = async (id: number, category: string) => {
  act(() => accept({ expenseIds: [id], defaultUserSelectedCategory: category }));
  await press('Confirm');
};

let network: Awaited<ReturnType<typeof startAsReturningUser>>['network'];
let sent: Awaited<ReturnType<typeof startAsReturningUser>>['sent'];

beforeEach(async () => {
  ({ network, sent } = await startAsReturningUser());
  // Both lists suppress questions: the first by kind of business use, the second by merchant of a
  // mortgage. An entry left by an earlier test would make the sheet skip its question.
  for (const path of [
    PERSIST_REDUX_PATHS.blacklistedBusinessInterventions,
    PERSIST_REDUX_PATHS.whiteListMortgagePaymentBottomSheet,
  ])
    store.dispatch({ type: RESET_PERSISTED_DATA, path });
  for (const question of [Q.PHONE_PCT, Q.INTERNET_PCT, Q.HOME_OFFICE_AREA]) answer(question, null);
  onDone.mockClear();
  onBackPress.mockClear();
  render(
    <Provider store={store}>
      <ToastBarProvider>
        <PortalProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Caller" component={Caller} />
            </Stack.Navigator>
          </NavigationContainer>
        </PortalProvider>
      </ToastBarProvider>
    </Provider>,
  );
});

/**
 * One accessibility action moves the slider by one step of five points, so nine steps up from 0
 * give 45. A negative count moves it down. The slider is looked up again for each step, so that
 * each event reaches what is rendered at that moment.
 */
const slide = (steps: number) => {
  for (let step = 0; step < Math.abs(steps); step += 1)
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName: steps > 0 ? 'increment' : 'decrement' },
    });
};

test('the business share of a phone is asked for once and goes to the expense', async () => {
  const id = idOf('Clearwave Mobile');
  await categorise(id, 'Phone');
  screen.getByText("What % of 'Clearwave Mobile' is used for business?");
  expect(onDone).not.toHaveBeenCalled();
  slide(9);
  await press('Save');
  expect(answerTo(Q.PHONE_PCT)).toBe(45);
  expect(expense(id)).toMatchObject({ irs_category: 'Phone', biz_usage_pct: 45 });
  expect(onDone).toHaveBeenCalledTimes(1);

  // The kind is settled now, so the second Confirm goes through without a question and onDone is
  // called again.
  await categorise(id, 'Phone');
  expect(onDone).toHaveBeenCalledTimes(2);
});

test('the answer takes the place of a share that was set by hand before, the backend’s too', async () => {
  const id = idOf('Fiberline');
  const change = (patch: ClassificationPatch) =>
    act(
      () =>
        new Promise<void>((resolve) => void store.dispatch(updateExpense([id], patch, resolve))),
    );
  const saved = async () =>
    (await getTransactions({ year: APP_CURR_YEAR })).data.find((one) => one.id === id);
  // Leaves the expense unclassified but with a share of 35 set by hand. The answer of 80 given
  // below (16 steps of 5) must replace it, in the store and in what the backend returns.
  await change({ irs_category: 'Internet (WiFi)' });
  await change({ biz_usage_pct: 35 });
  await change({ classification_status: 'ND', irs_category: null });

  await categorise(id, 'Internet (WiFi)');
  slide(16);
  await press('Save');
  // The store changes before the backend has to, so this polls the transactions until the saved
  // share is 80. If it never gets there, the test ends by its timeout.
  await act(async () => {
    while ((await saved())?.biz_usage_pct !== 80) await new Promise(setImmediate);
  });
  expect(expense(id)).toMatchObject({ irs_category: 'Internet (WiFi)', biz_usage_pct: 80 });

  // Nobody is asked again.
  await change({ biz_usage_pct: 45 });
  await change({ classification_status: 'ND', irs_category: null });
  // The question is settled by now, so classifying again must leave the 45 set by hand and not
  // bring back the 80 from the profile.
  await categorise(id, 'Internet (WiFi)');
  await settle();
  expect([expense(id).biz_usage_pct, (await saved())?.biz_usage_pct]).toEqual([45, 45]);
});

test('the questions begin with what is answered, and nothing at all is no answer', async () => {
  answer(Q.PHONE_PCT, 60);
  answer(Q.WFH, 'Yes');
  answer(Q.HOME_OFFICE_AREA, { home_area: '1000', office_area: 100 });
  const phone = idOf('Clearwave Mobile');
  await categorise(phone, 'Phone');
  // Twelve steps of 5 take the answered 60 down to 0, which cannot be saved; twelve steps up
  // restore it.
  slide(-12);
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  slide(12);
  // Emptied in place, because the list that records the requests must stay the same array. Saving
  // the unchanged 60 must then add no tax profile request, although the expense still gets its
  // share.
  sent.length = 0;
  await press('Save');
  expect(sent.filter(({ url }) => url.includes('tax_profile'))).toEqual([]);
  expect(expense(phone)).toMatchObject({ irs_category: 'Phone', biz_usage_pct: 60 });

  const home = idOf('Northside Apartments');
  // Opened without the helper, since Home has to be chosen before Confirm is pressed.
  act(() => accept({ expenseIds: [home], defaultUserSelectedCategory: 'Utilities' }));
  await press('Home', 'radio');
  await press('Confirm');
  // 100 of 1000 square feet is 10%. The stored home area is a string here, so this also covers
  // amounts that arrive as text.
  screen.getByText(/for work: 10%/);
  type('Area of your home office space (sq. ft.)', '0');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  type('Area of your home office space (sq. ft.)', '250');
  await press('Save');
  expect(answerTo(Q.HOME_OFFICE_AREA)).toEqual({ home_area: '1000', office_area: 250 });
  expect(expense(home)).toMatchObject({ biz_usage_pct: 25, tax_deductible_amount: 370 });
});

test('an answer that cannot be saved is kept in the sheet, and can be saved again', async () => {
  const id = idOf('Fiberline');
  const before = expense(id);
  await categorise(id, 'Internet (WiFi)');
  slide(4);
  network.answer = async (path) => (path.includes('tax_profile') ? refuse() : undefined);
  await press('Save');
  await screen.findByText('Your answer could not be saved. Please try again.');
  // A question is settled only after its answer has been saved, so a refused request leaves both
  // untouched and the page stays open for another try.
  expect([answerTo(Q.INTERNET_PCT), settled()]).toEqual([null, {}]);
  // Compares by identity: the record was not even replaced by an equal one.
  expect(expense(id)).toBe(before);

  network.answer = undefined;
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
  await press('Save');
  expect(expense(id)).toMatchObject({ irs_category: 'Internet (WiFi)', biz_usage_pct: 20 });
  expect(settled()).toEqual({ INTERNET: true });
});

test('going back keeps the choice and saves nothing; putting off settles the question', async () => {
  const id = idOf('Roadwise Insurance');
  const before = expense(id);
  answer(Q.TRAVEL, ['Personal vehicle']);
  await categorise(id, 'Vehicle insurance');
  screen.getByText('How much of your personal vehicle miles were used for work?');
  await press('Back');
  screen.getByText('Selected category');
  expect(expense(id)).toBe(before);
  // Going back stops the confirmation without leaving the sheet, so neither callback runs and the
  // question stays open for the next Confirm.
  expect([onDone.mock.calls, onBackPress.mock.calls, settled()]).toEqual([[], [], {}]);

  await press('Confirm');
  await press("I'll add later to tax profile");
  expect(expense(id).irs_category).toBe('Vehicle insurance');
  expect(settled()).toEqual({ BUSINESS_TRAVEL: true });
});

test('a save that ends after the sheet was closed confirms nothing', async () => {
  const id = idOf('Clearwave Mobile');
  const before = expense(id);
  let arrive = () => {};
  // Holds back the reply to the tax profile request until the test calls arrive, so that the sheet
  // can be closed while the save is still running.
  network.answer = (path) =>
    path.includes('tax_profile')
      ? new Promise((resolve) => {
          arrive = () => resolve(undefined);
        })
      : Promise.resolve(undefined);
  await categorise(id, 'Phone');
  slide(9);
  await press('Save');
  await press('Close');
  expect(onBackPress).toHaveBeenCalledTimes(1);
  arrive();
  await settle();
  await settle();
  // The answer itself is kept, because its request went through. Closing had already stopped the
  // waiting confirmation, so the expense stays as it was.
  expect(answerTo(Q.PHONE_PCT)).toBe(45);
  expect(expense(id)).toEqual(before);
  expect(onDone).not.toHaveBeenCalled();
});

test('a doubtful mortgage is asked about, then the home; no more work area than there is home', async () => {
  const id = idOf('Northside Apartments');
  answer(Q.WFH, 'Yes');
  // Without a separate office only Home is offered for this category, which is why no radio is
  // pressed and the expense ends with Home.
  answer(Q.SEPARATE_OFFICE, 'no');
  await categorise(id, 'Mortgage payment');
  screen.getByText('Are you sure this is a mortgage payment?');
  await press('Yes, I am sure');
  const merchants = store.getState().persistedUserData.whiteListMortgagePaymentBottomSheet;
  expect(merchants).toEqual({ 'Northside Apartments': true });

  const office = 'Area of your home office space (sq. ft.)';
  type('Total area of your home (sq. ft.)', '1200');
  // 1300 is more than the 1200 of the whole home, so the field does not take it and shows 0. With
  // 300 the share is 300 / 1200 = 25%.
  type(office, '1300');
  expect(screen.getByLabelText(office)).toHaveProp('value', '0');
  type(office, '300');
  screen.getByText(/for work: 25%/);
  // Shrinking the home to 120 leaves the 300 of office larger than the whole, so saving is blocked
  // until the total is put right.
  type('Total area of your home (sq. ft.)', '120');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  type('Total area of your home (sq. ft.)', '1200');
  await press('Save');
  expect(answerTo(Q.HOME_OFFICE_AREA)).toEqual({ home_area: 1200, office_area: 300 });
  expect(expense(id)).toMatchObject({ irs_category: 'Mortgage payment', l2: 'Home' });
  expect(onDone).toHaveBeenCalledTimes(1);
});
