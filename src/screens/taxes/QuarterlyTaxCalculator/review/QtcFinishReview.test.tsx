/*
 * Walks through the whole review with faked time: one expense is left in each of the three piles,
 * and each pile is emptied in turn. After each, the test looks for the praise, the prompt of the
 * next pile and the screen that Next opens. At the end it checks the mark for resuming and that
 * the flow moves on.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { postUserCPAQuery } from '@/services/api/cpa';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { dispatch, getState } from '@/store/storeRef';

// These three stay real so that awaited work can still settle, while setTimeout is faked and pass
// can skip the fades and the praise.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Patch = Parameters<typeof updateExpense>[1];
const isPossible = ({ classification_status }: TransactionRecord) => classification_status === 'PS';
/**
 * Patches the expenses that isMeant picks, or those still possible if it is left out.
 */
const change = (patch: Patch, isMeant = isPossible) =>
  act(async () => {
    const ids = expenses()
      .filter(isMeant)
      .map(({ id }) => id);
    await dispatch(updateExpense(ids, patch));
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('pile after pile is reviewed, and each is praised when the person is back', async () => {
  const { press, routes } = await openScreen('QtcFlow', { screen: 'QtcFinishReview' });
  const next = async () => {
    pass(1000);
    await press('Next');
  };
  // The first three possible expenses stand for the piles; the others become 'ND' and so no longer
  // count.
  const [normal, later, cpa, ...others] = expenses().filter(isPossible);
  const isOneOf = (list: TransactionRecord[]) => (one: TransactionRecord) =>
    list.some(({ id }) => id === one.id);
  await change({ classification_status: 'ND' }, isOneOf(others));
  await change({ bucket: 'LATER' }, isOneOf([later]));
  await change({ bucket: 'CPA' }, isOneOf([cpa]));
  await postUserCPAQuery({
    query: 'Can I deduct this?',
    txn_ids: [cpa.id],
    app_year: APP_CURR_YEAR,
    type: 'TXN_RELATED',
  });
  pass(5000);

  screen.getByText(`Review your remaining ${APP_CURR_YEAR} expenses`);
  await next();
  expect(routes().at(-1)).toBe('PossibleCards');
  await change({ classification_status: 'ND' }, isOneOf([normal]));
  pass(5000);
  // Nobody pressed Back here: emptying the pile has closed its screen.
  expect(routes()).toEqual(['tabBarScreens', 'QtcFlow']);
  screen.getByText('Your Expenses were reviewed successfully!');
  // As long as PRAISE_MS, after which the next prompt replaces the praise.
  pass(4000);

  screen.getByText('Review expenses marked for later');
  await next();
  expect(routes().at(-1)).toBe('LaterScreen');
  await change({ classification_status: 'ND' }, isOneOf([later]));
  expect(routes()).toEqual(['tabBarScreens', 'QtcFlow']);
  pass(4000);

  screen.getByText('Review your CPA questions');
  await next();
  expect(routes().at(-1)).toBe('CPAQueries');
  // Leaving with the question still undecided empties nothing, so the same prompt is there without
  // praise.
  await press('Back');
  screen.getByText('Review your CPA questions');
  await change({ classification_status: 'ND' }, isOneOf([cpa]));
  screen.getByText('You have successfully reviewed all expenses');
  pass(5000);
  // The mark was set when the screen opened and stays until Next leaves the finished review.
  expect(getState().resumeActionPopUp.showResumeQTCPopUp[APP_CURR_YEAR]).toBe(true);
  await next();
  expect(getState().resumeActionPopUp.showResumeQTCPopUp[APP_CURR_YEAR]).toBe(false);
  screen.getByRole('button', { name: 'Add missing details' });
});
