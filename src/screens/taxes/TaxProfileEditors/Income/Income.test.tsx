/*
 * Drives the income editor through its rendered screen: presses and typed text go in, and visible
 * fields or stored answers are checked. Two cases let another device save in between, and one
 * breaks the connection by adding request names to the failing and unanswered sets. They fix how a
 * save must combine its own change with what is stored by then.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_FLOWS } from '@/constants/routeNames';
import { FILING_STATUS_ANSWER, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { dispatch } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { saveAnswers, savedAnswers } from '@/taxProfile/testing';
import { answerOf, openEditor } from '../testing';

const open = (before?: () => void) =>
  openScreen('TaxProfile', { screen: 'TaxProfileEditIncomeDetails' }, { before });
const done = () => screen.getByRole('button', { name: 'Done' });

// Fake timers that a test may have switched on must not leak into the next one.
afterEach(() => jest.useRealTimers());

test('income sources ask for their amounts, and what the picker does not offer stays', async () => {
  const { press } = await open();
  expect(screen.queryByLabelText('Capital gains income')).toBeNull();
  await press('Combined income sources: Freelancing');
  screen.getByText('Select all that apply to you');
  // The saved answer has no row in the picker, so the selection starts empty and Done is disabled.
  expect(done()).toBeDisabled();
  await press('None of the above', 'radio');
  await press('Capital gains', 'checkbox');
  // The radio was chosen first; checking a row has taken it out of the selection again.
  expect(screen.getByRole('radio', { name: 'None of the above' })).not.toBeChecked();
  await press('Done');

  fireEvent.changeText(screen.getByLabelText('Capital gains income'), '1,200.50');
  fireEvent.changeText(
    screen.getByLabelText(`Estimated annual 1099 income for ${APP_CURR_YEAR}`),
    '',
  );
  await press('Save');
  // Saving writes the comma-separated text as a number, and an emptied amount as '' rather than 0.
  expect(answerOf(Q.INCOME_SOURCES)).toEqual(['Freelancing', 'Capital gains']);
  expect(answerOf(Q.CAPITAL_GAINS_INCOME)).toBe(1200.5);
  expect(answerOf(Q.FREELANCE_INCOME)).toBe('');
});

// Close drops the checked Alabama, while Done keeps it. The tax-paid answer is keyed by state and
// must gain a null entry for a new one.
test.each([
  ['Close', ['Oregon'], { Oregon: null }],
  // For each state follow questions of its own.
  ['Done', ['Oregon', 'Alabama'], { Oregon: null, Alabama: null }],
])('%s leads from the earning states back', async (way, states, isTaxPaid) => {
  const { press } = await open();
  await press('Earning State(s): Oregon');
  await press('Alabama', 'checkbox');
  await press(way);
  screen.getByText(states.join(', '));
  await press('Save');
  expect(answerOf(Q.EARNING_STATES)).toEqual(states);
  expect(answerOf(Q.STATE_TAX_PAID)).toEqual(isTaxPaid);
});

test('a source that another device adds while the picker is open stays', async () => {
  const { press } = await open();
  await press(/^Combined income sources/);
  await press('Capital gains', 'checkbox');
  // This save and the reload come after the picker took its selection, which therefore knows
  // nothing of 'W2 income'. The final save must combine both: Capital gains from here and W2
  // income from the other device.
  await saveAnswers({ [Q.INCOME_SOURCES]: ['Freelancing', 'W2 income'] });
  await act(() => dispatch(reloadTaxProfileOfYear(APP_CURR_YEAR)));
  await press('Done');
  await press('Save');
  expect(answerOf(Q.INCOME_SOURCES)).toEqual(['Freelancing', 'Capital gains', 'W2 income']);
});

test('a source that is taken back after a broken connection is gone, and no other one', async () => {
  const { press, failing, unanswered, session } = await openEditor('EditIncomeDetails', {
    answers: { [Q.INCOME_SOURCES]: ['W2 income'] },
  });
  const toggle = async () => {
    await press(/^Combined income sources/);
    await press('Capital gains', 'checkbox');
    await press('Done');
  };
  const savedSources = async () => (await savedAnswers(session)).get(Q.INCOME_SOURCES);
  await toggle();
  // The request takes effect but its reply does not arrive: the next check finds Capital gains
  // stored, while the editor stays open and can be used again.
  unanswered.add('question_bulk');
  await press('Save');
  expect(await savedSources()).toEqual(['W2 income', 'Capital gains']);
  unanswered.clear();
  // The second toggle unchecks Capital gains. Before it is saved, the other device adds Dividends.
  await toggle();
  await saveAnswers({ [Q.INCOME_SOURCES]: ['W2 income', 'Capital gains', 'Dividends'] });
  // With the newest answers out of reach, the save must not overwrite the stored list from an
  // outdated copy, so Dividends has to survive.
  failing.add('get_tax_profile_v2');
  await press('Save');
  expect(await savedSources()).toContain('Dividends');
  failing.clear();
  await press('Save');
  // Once the connection works, just the source that was unchecked here is removed.
  expect(await savedSources()).toEqual(['W2 income', 'Dividends']);
});

test('who files jointly answers for both', async () => {
  const { press } = await open(
    () => void saveAnswers({ [Q.FILING_STATUS]: FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY }),
  );
  // The filing status changes the wording in two places, the title of the form and the subtitle of
  // the picker.
  screen.getByText('Income Details (you & your spouse)');
  await press(/^Combined income sources/);
  screen.getByText('Select all that apply to you and your spouse');
});

test('a flow waits for the amounts that it needs; 0 is one', async () => {
  await openScreen(
    'ReviewTaxProfile',
    { screen: 'ReviewEditIncomeDetails', params: { appFlow: APP_FLOWS.QtcFlow } },
    {
      before: () => void saveAnswers({ [Q.INCOME_SOURCES]: ['W2 income', 'Income from interest'] }),
    },
  );
  const save = () => screen.getByRole('button', { name: 'Save' });
  expect(save()).toBeDisabled();
  fireEvent.changeText(
    screen.getByLabelText(`Estimated annual W-2 income for ${APP_CURR_YEAR}`),
    '0',
  );
  // The text '0' counts as a given amount. A check for a truthy number would leave Save disabled.
  expect(save()).toBeEnabled();
});
