/*
 * Tests the More tab within the running app: where its rows lead, how it follows the store while
 * it is open, and when it names a tax deadline. `openMore` opens the tab bar and presses the tab,
 * and `store` dispatches within `act`, so that the screen has rendered again before the next
 * check. The texts of the clicks are read back from the recorded analytics calls. The table at the
 * end calls `getPendingActionTag` directly, without a screen.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { device } from '@/platform/device';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import {
  SET_APP_VERSION_DATA,
  SET_PROFILE_MULTIPLE_FIELDS,
  SET_TAX_CALCULATOR_TOOLS_BUCKET_ID,
} from '@/store/actionTypes';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { getPendingActionTag } from './data/pendingActions';

const questionId = TAX_PROFILE_QUESTIONS.FILED_TAXES;

// Stands here rather than at the end of the tests, so that a failing one does not leave its faked
// clock to the next.
afterEach(() => jest.useRealTimers());

const openMore = async () => {
  const app = await openScreen('tabBarScreens');
  await app.press('More', 'tab');
  return app;
};
const store = (action: Parameters<typeof dispatch>[0]) => act(() => void dispatch(action));
/**
 * Other events are recorded on the way too; only the clicks with this name count, in the order
 * they were made.
 */
const loggedTexts = () =>
  recordedCalls('firebaseAnalytics')
    .map(({ args }) => args[1] as Record<string, unknown>)
    .filter((fields) => fields?.short_desc === 'UnderProfileTabOnButtonClick')
    .map(({ text }) => text);

test('rows and top buttons lead to their screens', async () => {
  const { press, container, routes } = await openMore();
  for (const [name, route] of [
    ['Linked accounts', 'MyCards'],
    [/^Tax payment links/, 'TaxPaymentLinks'],
    ['Deposits', 'AllDeposits'],
    ['Rate us', 'AppRateAndFeedback'],
  ] as const) {
    await press(name);
    // Compares the whole stack, so a screen opened twice or left open by the round before would
    // show.
    expect(routes()).toEqual(['tabBarScreens', route]);
    await act(async () => container.goBack());
  }
  // Comes last because it switches the tab instead of opening a screen, so there is nothing to go
  // back from.
  await press('Expenses');
  expect(screen.getByRole('tab', { name: 'Expenses' })).toBeSelected();
  // The logged text lacks the first space of the row's name: "Tax payment links" becomes
  // "Taxpayment links".
  expect(loggedTexts()).toEqual([
    'Linkedaccounts',
    'Taxpayment links',
    'Deposits',
    'Rateus',
    'Expenses',
  ]);
});

test('the screen follows what changes while it is open', async () => {
  await openMore();
  const email = 'a1@privaterelay.appleid.com';
  // A relay address with a second one that is not verified yet makes the row ask for attention.
  // Verifying the second, with nothing else changed, ends that.
  await store({
    type: SET_PROFILE_MULTIPLE_FIELDS,
    payload: { email, secondaryEmail: 'd@x.test' },
  });
  screen.getByRole('button', { name: 'Account details, needs your attention' });
  await store({ type: SET_PROFILE_MULTIPLE_FIELDS, payload: { isSecondaryEmailVerified: true } });
  screen.getByRole('button', { name: 'Account details' });

  expect(screen.queryByText('More tools & calculators')).toBeNull();
  await store({ type: SET_TAX_CALCULATOR_TOOLS_BUCKET_ID, bucketId: 1 });
  screen.getByText('More tools & calculators');

  const offer = (latestAppVersion: string) =>
    store({ type: SET_APP_VERSION_DATA, payload: { latestAppVersion } });
  // The version that is installed is no update, so the button must stay away.
  await offer(device.appVersion);
  expect(screen.queryByText('Update')).toBeNull();
  // Far above the installed version, whatever that is, so the test need not change with a release.
  await offer('999.0.0');
  screen.getByText('Update');
});

test('the deadline stands beside the tax filing only for last year, until that is filed or too late', async () => {
  // Here `setTimeout` stays real, so the app's own waits end by themselves while the date is set
  // by the test.
  const fakeDate = (now: string) =>
    jest.useFakeTimers({
      now: Date.parse(now),
      doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick', 'setTimeout', 'clearTimeout'],
    });
  const chooseYear = (year: number) => act(async () => void dispatch(setCurrentYear(year)));
  // Answers for last year, whichever year is chosen at the moment.
  const setFiled = (answer: boolean) =>
    act(() => dispatch(saveTaxProfileQuestion({ questionId, answer, appYear: APP_PREV_YEAR })));
  await openMore();
  // A week before the usual April 15, in the year after the tax year.
  fakeDate(`${APP_PREV_YEAR + 1}-04-08T12:00:00Z`);
  await chooseYear(APP_PREV_YEAR);
  // The date would fit, but the question is not answered yet. Only the answer that taxes are not
  // filed brings the deadline.
  expect(screen.queryAllByText(/days to deadline/)).toHaveLength(0);
  await setFiled(false);
  screen.getByText(/^\d+ days to deadline$/);
  await chooseYear(APP_CURR_YEAR);
  expect(screen.queryAllByText(/days to deadline/)).toHaveLength(0);
  // Moving the clock renders nothing by itself. Changing the year afterwards does, and on May 8
  // the deadline has passed.
  fakeDate(`${APP_PREV_YEAR + 1}-05-08T12:00:00Z`);
  await chooseYear(APP_PREV_YEAR);
  expect(screen.queryAllByText(/days to deadline/)).toHaveLength(0);
});

test('once an extension is filed, the home has the app name the later deadline', async () => {
  // Unlike in the test before, `setTimeout` is faked as well, so the test itself makes the app's
  // waits end.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  const { press, pass, session, settled } = await openScreen('tabBarScreens', undefined, {
    // Both sides get the same answer before the app opens: the session by a request, the store by
    // a dispatch.
    before: ({ send }) => {
      const answer = { question_id: questionId, answer: false, years: [APP_PREV_YEAR] };
      void send('POST', '/tax_engine/save_tax_profile_question_v2/', answer);
      dispatch(saveTaxProfileAnswerToStore({ questionId, answer: false }, APP_PREV_YEAR));
      dispatch(setCurrentYear(APP_PREV_YEAR));
    },
  });
  const extension = { tax_extension_status: 'REQUEST', year: APP_PREV_YEAR };
  // Goes to the session and not through the store, so the app has to learn of the extension by
  // itself.
  await session.send('PATCH', '/tax_engine/tax_filing/update_tax_extension_status/', extension);
  pass(3_600_000);
  await act(async () => jest.advanceTimersByTime(3000));
  await settled();
  await press('More', 'tab');
  screen.getByText('Extended to Oct 15');
  await press(/^Tax journey/);
  // The deadline for last year's taxes falls in the current year.
  screen.getByText(`(Deadline: Oct 15, ${APP_CURR_YEAR})`);
});

// Ids 1 and 3 give one action while 3 alone gives no tag, so a bare 3 does not count. With a
// `card_list` the two cards inside it count instead, which also brings the plural. A year without
// cards has no tag.
test.each([
  [[{ id: 1 }, { id: 3 }], '1 PENDING ACTION'],
  [
    [{ id: 3, type: 'secondary_multiple_list', card_list: [{ id: 6 }, { id: 11 }] }],
    '2 PENDING ACTIONS',
  ],
  [[{ id: 3 }], undefined],
  [undefined, undefined],
])('the cards %j of a year give the tag %s', (cards, tag) => {
  expect(getPendingActionTag(cards)).toBe(tag);
});
