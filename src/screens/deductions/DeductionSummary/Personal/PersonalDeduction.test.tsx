/*
 * Checks the personal deductions in the running app: which option comes first, how a decision or a
 * new filing status changes the figures, and what happens when a request fails. Expected amounts
 * are computed from the store at the time of the check and compared with the text on the screen.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { wholeDollars } from '@/constants/helpers/money';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';

const figures = () => getState().transactionsData.itemizedData[getState().appYear];
/**
 * Expenses of the current year that still await a decision, read from the store on each call.
 */
const undecided = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsExpenses[appYear].filter(
    ({ classification_status }) => classification_status === 'PS',
  );
};
/**
 * The standard amount plus the charity part, each counted as zero when missing: 15000 and 300
 * would give 15300.
 */
const standard = () => (figures().standard_deductions ?? 0) + (figures().charity_cap ?? 0);

/**
 * Enters through the nested target, so the screen opens within the summary's own navigator and has
 * its period.
 */
const open = () => openScreen('DeductionSummary', { screen: 'PersonalDeduction' });

test('the higher deduction comes first; the other one shows its categories', async () => {
  const { press, routes, settled } = await open();
  expect(screen.getByRole('tab', { name: 'Standard' })).toBeSelected();
  expect(screen.getAllByText(wholeDollars(standard()))).toHaveLength(2);
  // Takes the first undecided expense; the sample data has to hold at least one, or the
  // destructuring throws.
  const [{ id }] = undecided();
  await act(async () => {
    const irs_category = 'State and local income tax';
    await dispatch(updateExpense([id], { classification_status: 'DE', irs_category }));
  });
  await settled();
  await press('Itemized', 'tab');
  // On the tab too, as the other itemized deductions are too small to count.
  expect(screen.getAllByText(wholeDollars(figures().tax_deductions))).toHaveLength(3);
  await press(/^State and local income tax/);
  screen.getByText(/^Expenses classified/);
  await press('Back');
  await press(/^Medical & dental/);
  screen.getByText(/^Deductions/);
  // The category opened inside the summary's navigator, so the outer route is unchanged.
  expect(routes().at(-1)).toBe('DeductionSummary');
});

const chooseJointFiling = async ({ press }: Awaited<ReturnType<typeof open>>) => {
  await press('Change tax filing status');
  await press('Married filing jointly', 'radio');
  await press('Save');
};

test('a new filing status brings new figures', async () => {
  const app = await open();
  // Kept as a number before the change, because the helper reads whatever the store holds when it
  // is called.
  const before = standard();
  await chooseJointFiling(app);
  expect(standard()).toBeGreaterThan(before);
  expect(screen.getAllByText(wholeDollars(standard()))).toHaveLength(2);
});

test('a refused filing status can be sent again and changes nothing', async () => {
  const app = await open();
  // Kept by reference. The check at the end uses identity, so even an equal copy written to the
  // store would count as a change.
  const before = getCurrentAppYearTaxProfileDetails(getState());
  app.failing.add('/save_tax_profile_question_v2/');
  await chooseJointFiling(app);
  await screen.findByText('Your filing status could not be saved. Please try again.');
  // The choice stays in the form after the failure, so that it can be saved again without being
  // picked anew.
  expect(screen.getByRole('radio', { name: 'Married filing jointly' })).toBeChecked();
  expect(getCurrentAppYearTaxProfileDetails(getState())).toBe(before);
});

test('the standard deduction explains itself, once its figures are there', async () => {
  expectReports('fetchItemizedData_failed');
  const { press, failing } = await openScreen('StandardDeductionDetails', undefined, {
    before: ({ failing }) => failing.add('/schedule_wise_deduction_summary/'),
  });
  // Matches a zero amount anywhere in a text, so that one within a sentence is found too.
  expect(screen.queryByText(/\$0/)).toBeNull();
  // The request has to work again before the retry, or the press would only repeat the failure.
  failing.clear();
  await press('Retry');
  screen.getByText('A.I. recommends');
  screen.getByText('Single');
  await press('Your deduction breakdown');
  screen.getByText('Charitable deduction: ');
  screen.getByText(wholeDollars(standard()));
  await press('Okay!');
  // The breakdown has to be gone after it is confirmed, not merely covered.
  expect(screen.queryByText('Total deductions:')).toBeNull();
});
