/*
 * Checks that a look at last year leaves its return counted as filed unless something was done
 * there. Each case starts a session whose user has filed, switches to last year through
 * returnToPrevYear, acts, comes back and reads the saved answer. In between the answer must be
 * false, and watchYearLook has to be running before the switch and stopped after the way back.
 * Failures, late saves and switches called off are played through the session's hold, failing and
 * unanswered controls.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { watchYearLook } from '@/services/actions/yearLook';
import { updateTaxFilingStatus } from '@/services/api/taxEngine';
import { startSession, type TestSession } from '@/services/testing';
import { updateExpense } from '@/services/transactions/changes';
import { fetchTransactions } from '@/services/transactions/loads';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from './answerSaves';
import { fetchTaxProfileDetails } from './backendActions';
import { returnToPrevYear } from './returnToPrevYear';
import { savedAnswers } from './testing';

const isFiled = async (session: TestSession) =>
  (await savedAnswers(session, APP_PREV_YEAR)).get(Q.FILED_TAXES);

/** Somebody who has filed elsewhere, at work on this year. */
const startFiled = async () => {
  // Both loads must settle first, since the tests read this year's expenses from the store.
  const session = await startSession({ scenario: 'returning' });
  dispatch(fetchTaxProfileDetails());
  dispatch(fetchTransactions());
  await session.settled();
  return session;
};

/** They look at last year, do something there, and come back. */
const visitPrevYear = async (
  doThere: (session: TestSession) => unknown,
  doBefore?: (session: TestSession) => unknown,
) => {
  const session = await startFiled();
  await doBefore?.(session);
  // The watcher starts after doBefore, so edits made there are already under way when it begins.
  const stop = watchYearLook();
  await dispatch(returnToPrevYear());
  await session.settled();
  // Guards the test itself: if the switch had not cleared the answer, a final true would prove
  // nothing.
  expect(await isFiled(session)).toBe(false);
  await doThere(session);
  dispatch(setCurrentYear(APP_CURR_YEAR));
  await session.settled();
  stop();
  return session;
};

test.each<[what: string, doThere: () => unknown, isFiledAfter: boolean]>([
  ['looks', () => {}, true],
  [
    'decides',
    () => {
      // Last year's expenses are in the store by now because returnToPrevYear fetches them and the
      // visit waits for that; with an empty list the destructuring would throw.
      const [{ id }] = getState().transactionsData.allYearsExpenses[APP_PREV_YEAR]!;
      return dispatch(updateExpense([id], { classification_status: 'ND' }));
    },
    false,
  ],
  [
    'answers',
    () =>
      dispatch(
        saveTaxProfileQuestion({ questionId: Q.MEALS, answer: 'Never', appYear: APP_PREV_YEAR }),
      ),
    false,
  ],
  ['begins to file', () => updateTaxFilingStatus({ app_year: APP_PREV_YEAR }), false],
])(
  'after somebody %s in last year, its return counts as filed or not',
  async (_, doThere, isFiledAfter) => {
    expect(await isFiled(await visitPrevYear(doThere))).toBe(isFiledAfter);
  },
);

// The first two disturbances strike the requests of the switch, while the last lets them pass and
// withdraws the wish through isWanted.
test.each<[what: string, disturb: (session: TestSession) => void, isWanted: boolean]>([
  ['whose answer got lost', ({ unanswered }) => unanswered.add('save_tax_profile'), true],
  ['that failed half way', ({ failing }) => failing.add('get_tax_profile'), true],
  ['that was called off', () => {}, false],
])('after a switch %s, last year still counts as filed', async (_, disturb, isWanted) => {
  const session = await startFiled();
  disturb(session);
  expect(await dispatch(returnToPrevYear(() => isWanted))).toBe(false);
  // The disturbance has to end before the next load, which must get through for the answer to be
  // read as filed again.
  session.unanswered.clear();
  session.failing.clear();
  dispatch(fetchTaxProfileDetails());
  await session.settled();
  expect(await isFiled(session)).toBe(true);
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});

test('decisions about this year that are saved late are none about last year', async () => {
  const decideBefore = ({ hold }: TestSession) => {
    // Held back, these saves of this year's expenses finish only during the visit, when they could
    // be mistaken for work on last year.
    hold('bulk_partial_update');
    for (const { id } of getState().transactionsData.allYearsExpenses[APP_CURR_YEAR]!.slice(0, 2))
      void dispatch(updateExpense([id], { note: 'For work' }));
  };
  const session = await visitPrevYear(({ release, settled }) => {
    release();
    return settled();
  }, decideBefore);
  // Both edits must really have been sent, or the next check would pass without testing anything.
  expect(session.sent.filter(({ url }) => url.includes('bulk_partial'))).toHaveLength(2);
  expect(await isFiled(session)).toBe(true);
});

test('what could not be saved on the way back is saved with the next load', async () => {
  // The failure is switched on during the visit and stays on, so it hits the save on the way back.
  const session = await visitPrevYear(({ failing }) => failing.add('save_tax_profile'));
  expect(await isFiled(session)).toBe(false);
  session.failing.clear();
  dispatch(fetchTaxProfileDetails());
  await session.settled();
  expect(await isFiled(session)).toBe(true);
  // The store has to agree with what was saved.
  expect(getFiledTaxesAnswerForPrevYear(getState())).toBe(true);
});
