/*
 * Drives the hook on fake time through a failed request, overlapping requests, a restart and an
 * unmount, with a simulated backend answering.
 */
import { act, renderHook } from '@testing-library/react-native';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { startSession } from '@/services/testing';
import { postTaxProfileBulkDetails } from '@/taxProfile/answerSaves';
import { REANALYSING_EXPENSE_STATUS as STATUS } from '@/taxProfile/editorTexts';
import { useTaxProfile } from './useTaxProfile';

// These stay real so that replies can be worked through while the timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('the analysis is followed to its end, and the expenses are loaded anew once', async () => {
  const { sent, pass, failing, hold, release, settled } = await startSession({
    scenario: 'returning',
  });
  const newAnswerDetails = [{ question_id: Q.PROFESSION, answer: ['Baker'] }];
  await postTaxProfileBulkDetails({ appYear: APP_CURR_YEAR, newAnswerDetails });
  const { result, unmount } = renderHook(useTaxProfile);
  const status = () => result.current.reanalysingExpenseStatus;
  const wait = (ms: number) =>
    act(async () => {
      jest.advanceTimersByTime(ms);
      await settled();
    });
  const loads = () => sent.filter(({ url }) => url.includes('category_taxonomy')).length;
  const start = () => act(() => result.current.setShouldFetchReanalysingExpenseStatus(true));

  start();
  await wait(2000);
  // The failed request counts as no answer, and the interval goes on asking.
  failing.add('historical_txns_status');
  await wait(2000);
  expect(status()).toBe(STATUS.IN_PROGRESS);

  failing.clear();
  pass(10_000);
  hold('historical_txns_status');
  // Two requests, sent at 2000 and 4000 ms, are held under way together; both are then released,
  // yet the expenses load once.
  await wait(4000);
  await act(async () => {
    release();
    await settled();
  });
  expect(status()).toBe(STATUS.SUCCESS);
  expect(loads()).toBe(1);
  // 4000 of the 5000 ms of success are over when it starts again. The old timer, were it not
  // cleared, would set IDLE 1000 ms later, before the next 1500 ms are up.
  await wait(4000);
  start();
  await wait(1500);
  expect(status()).toBe(STATUS.IN_PROGRESS);
  await wait(500);
  expect(status()).toBe(STATUS.SUCCESS);
  await wait(5000);
  expect(status()).toBe(STATUS.IDLE);

  start();
  unmount();
  sent.length = 0;
  await wait(4000);
  expect(sent).toEqual([]);
});
