import { act, screen } from '@testing-library/react-native';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { AppRoutes } from '@/kit/navigation/types';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import type { TestSession } from '@/services/testing';
import { updateExpense } from '@/services/transactions/changes';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { TAX_FILING_YEAR } from './data/vocabulary';
import { openFiling, unhurried } from './testing';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const UPDATE = '/tax_engine/tax_filing_status/update_or_create_v2/';

/** Has the backend record a step before the filing opens. */
const isAt =
  (completed_return_status?: number, completed_return_sub_status?: number) =>
  ({ send }: TestSession) => {
    void send('PATCH', UPDATE, {
      app_year: TAX_FILING_YEAR,
      completed_return_status,
      completed_return_sub_status,
    });
  };

const open = async (...how: Parameters<typeof openFiling>) => {
  const app = await openFiling(...how);
  return { ...app, press: unhurried(app.press) };
};

const openScreenOfThisYear = (
  screen: 'FileTaxReturnLinkAccount' | 'FileTaxReturnSummary' | undefined,
  isFiled: boolean,
) =>
  open(screen && { screen }, () => {
    countsAsFiled(isFiled);
    dispatch(setCurrentYear(APP_CURR_YEAR));
  });

const yearExpenses = () => getState().transactionsData.allYearsExpenses[TAX_FILING_YEAR];

test('a filing starts once the backend knows of it, and both steps can be tried again', async () => {
  expectReports('TaxFilingStatusNotSaved');
  const { failing, press, steps, sent } = await open();
  expect(steps()).toEqual(['FileTaxReturnIntro']);
  failing.add(UPDATE);
  await press('Next');
  expect(steps()).toEqual(['FileTaxReturnIntro']);
  screen.getByText('This could not be saved. Please try again.');

  failing.clear();
  await press('Next');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Link another account', 'radio');
  await press('Next');
  expect(steps()).toEqual(['FileTaxReturnIntro']);
  expect(getState().app.plaidActiveAppFlow).toBe('FileTaxReturn');
  expect(sent.filter(({ url }) => url.endsWith(UPDATE)).map(({ data }) => data)).toEqual([
    { app_year: TAX_FILING_YEAR },
    { app_year: TAX_FILING_YEAR },
    { app_year: TAX_FILING_YEAR, completed_return_status: 1, completed_return_sub_status: 1 },
  ]);
});

test('expenses that have not come yet do not count as reviewed', async () => {
  const { press, steps, failing, settled } = await open({
    screen: 'FileTaxReturnLinkAccount',
  });
  const [first] = yearExpenses();
  await act(() => dispatch(updateExpense([first.id], { classification_status: 'PS' })));
  await settled();
  expectReports('fetchTransactions-transactionData_ER');
  failing.add('/transaction/list');
  act(() => {
    dispatch({ type: TRANSACTIONS_RECEIVED, ...initialState, allTxns: [] });
  });
  await press('All accounts are linked', 'radio');
  await press('Next');
  expect(steps()).toEqual(['FileTaxReturnLinkAccount']);
  failing.clear();
  await press('Retry');
  expect(steps()).toEqual(['FileTaxReturnIntro', 'FileTaxFinishReview']);
});

const countsAsFiled = (answer: boolean) =>
  dispatch(
    saveTaxProfileAnswerToStore(
      { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, answer },
      TAX_FILING_YEAR,
    ),
  );

test.each([
  ['a start without a target asks for the year', undefined, false, 'FiledTaxesPrevYear'],
  ['a target selects it', 'FileTaxReturnLinkAccount', false, 'FileTaxReturnLinkAccount'],
  ['a filed year is asked for', 'FileTaxReturnLinkAccount', true, 'FiledTaxesPrevYear'],
  ['from the upload on it is selected', 'FileTaxReturnSummary', true, 'FileTaxReturnSummary'],
] as const)('with this year selected, %s', async (_, target, isFiled, step) => {
  const { steps, settled } = await openScreenOfThisYear(target, isFiled);
  await settled();
  expect(steps()).toEqual([step]);
  const isAsked = step === 'FiledTaxesPrevYear';
  expect(getState().appYear).toBe(isAsked ? APP_CURR_YEAR : TAX_FILING_YEAR);
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryAllByText(`Year switched to ${TAX_FILING_YEAR}`)).toHaveLength(
    isAsked ? 0 : 1,
  );
});

test('another year selected above an open filing is put right on the way back', async () => {
  const { steps, settled } = await open({ screen: 'FileTaxProgressStatus' }, isAt(3));
  expect(steps()).toEqual(['FileTaxProgressStatus']);
  act(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await settled();
  expect([getState().appYear, ...steps()]).toEqual([TAX_FILING_YEAR, 'FileTaxProgressStatus']);

  countsAsFiled(true);
  act(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await settled();
  expect([getState().appYear, ...steps()]).toEqual([
    APP_CURR_YEAR,
    'FileTaxProgressStatus',
    'FiledTaxesPrevYear',
  ]);
});

test('the status names what comes next, leads there, and says when it cannot be read', async () => {
  const { press, steps, failing, settled, routes, session } = await open(
    { screen: 'FileTaxProgressStatus' },
    isAt(3),
  );
  screen.getByRole('header', { name: `${TAX_FILING_YEAR} Tax filing status` });
  await press('Resume filing');
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxChoosePersonalDeduction']);
  const answer = { question_id: 15, answer: 'STANDARDIZE', years: [TAX_FILING_YEAR] };
  await session.send('POST', '/tax_engine/save_tax_profile_question_v2/', answer);
  await press('Back');
  screen.getByRole('button', { name: 'Upload documents' });
  await press('View documents');
  expect(steps().at(-1)).toBe('FileTaxMailDocuments');

  expectReports('TaxFilingDataError');
  failing.add('get_tax_filing_data_v2');
  await press('Got it');
  await settled();
  await press('Go Back');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('with the tax profile looked through, the filing goes on with the deductions alone', async () => {
  const { press, steps, routes, sent } = await open({ screen: 'FileTaxReviewTaxProfile' });
  await press('Continue');
  expect([...routes(), ...steps()]).toEqual([
    'tabBarScreens',
    'FileTaxReturn',
    'FileTaxChoosePersonalDeduction',
  ]);
  const { data } = sent.findLast(({ url }) => url.endsWith(UPDATE)) ?? {};
  expect(data).toEqual({ app_year: TAX_FILING_YEAR, completed_return_status: 3 });
});

test('what a newly linked bank brought is reviewed before the checks go on', async () => {
  const { steps, routes, container, settled } = await open({ doneLinkNewAccount: true });
  expect(routes()).toEqual(['tabBarScreens', 'FileTaxReturn', 'PossibleCards']);
  const review = container.getCurrentRoute()?.params as AppRoutes['PossibleCards'];
  act(() => review?.onDoneReview?.());
  await settled();
  expect(routes()).toEqual(['tabBarScreens', 'FileTaxReturn']);
  expect(steps()).toEqual(['FileTaxReturnIntro', 'FileTaxMissingInformation']);
});
