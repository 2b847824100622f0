/*
 * Runs the tax payments editor through the opened app screen: answers are stored first, then boxes
 * and buttons are used by label, and the result is read from the store or from the requests sent.
 * The cases cover which boxes show, how amounts are saved, what a save leaves out, and where
 * Return stops. Auto focus is mocked as enabled for the whole file, which the last test needs.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { saveAnswers } from '@/taxProfile/testing';

// As on Android, where Return leads from box to box.
jest.mock('@/taxProfile/editorTexts', () => ({
  ...jest.requireActual('@/taxProfile/editorTexts'),
  IS_AUTO_FOCUS_ENABLED: true,
}));

/**
 * The answers are saved before the screen opens, because the editor reads its values from them.
 */
const open = (answers: Record<number, unknown> = {}) =>
  openScreen(
    'TaxProfile',
    { screen: 'TaxProfileEditTaxPaymentDetails' },
    { before: () => void saveAnswers(answers) },
  );
const answerOf = (question: number) =>
  getCurrentAppYearTaxProfileQuestionDetails(getState(), question).answer;

/**
 * Federal and state boxes share this label, so a test has to tell them apart by their position.
 */
const FIRST = 'Estimated tax paid for 1st quarter';
/**
 * Counts the Yes buttons in screen order: 0 is the federal question, 1 that of the first state.
 */
const yes = (position: number) =>
  fireEvent.press(screen.getAllByRole('radio', { name: 'Yes' })[position]!);

test('who has paid enters the quarters that have begun, for the country and for each state', async () => {
  const { press } = await open({ [Q.INCOME_SOURCES]: ['W2 income'] });
  // The quarters stay hidden until the question above them is answered with Yes.
  expect(screen.queryByLabelText(FIRST)).toBeNull();
  yes(0);
  fireEvent.changeText(screen.getByLabelText(FIRST), '1,250.75');
  yes(1);
  // The first match is the federal box, the second Oregon's, since the federal block stands above
  // the states.
  const [, ofOregon] = screen.getAllByLabelText(FIRST);
  fireEvent.changeText(ofOregon!, '300');
  fireEvent.changeText(
    screen.getByLabelText('Monthly Oregon state tax withheld on W2 income'),
    '80',
  );
  await press('Save');
  expect(answerOf(Q.FEDERAL_TAX_PAID)).toBe(true);
  // The comma typed above is gone and the text has become a number; toMatchObject leaves the other
  // quarters open.
  expect(answerOf(Q.FEDERAL_TAX)).toMatchObject({ first_quarter_tax: 1250.75 });
  expect(answerOf(Q.STATE_TAX_PAID)).toEqual({ Oregon: true });
  // A quarter that nobody filled in is kept as '' and does not turn into 0.
  expect(answerOf(Q.STATE_TAX)).toMatchObject({
    Oregon: { first_quarter_tax: 300, second_quarter_tax: '' },
  });
  expect(answerOf(Q.STATE_W2_WITHHELD)).toEqual({ Oregon: 80 });
});

test('an amount stored as null is no answer, and nobody gives one by saving', async () => {
  const { press, routes, sent } = await open({
    [Q.FEDERAL_TAX]: { first_quarter_tax: null },
    [Q.FEDERAL_W2_WITHHELD]: null,
  });
  // Forgets the requests made while opening, so that just those of the save count below.
  sent.length = 0;
  await press('Save');
  // Stored nulls read into the form and saved untouched make no difference, so nothing is posted,
  // yet the editor is left.
  expect(sent.filter(({ method }) => method === 'POST')).toEqual([]);
  expect(routes().at(-1)).not.toBe('TaxProfile');
});

test('saving payments after a deadline tells them anew as they are, and nothing of empty boxes', async () => {
  const { press, sent, pass, settled } = await open({
    [Q.FEDERAL_TAX_PAID]: false,
    [Q.FEDERAL_TAX]: { first_quarter_tax: '' },
  });
  // 24 × 60 × 60 × 1000 milliseconds, which is one day.
  pass(86_400_000);
  void dispatch(reloadTaxProfileOfYear(APP_CURR_YEAR));
  await settled();
  sent.length = 0;
  await press('Save');
  // The unchanged No is posted again, but the quarters, which hold nothing but an empty text, are
  // not.
  expect(sent.filter(({ method }) => method === 'POST').map(({ data }) => data)).toEqual([
    {
      questions_data: [{ question_id: Q.FEDERAL_TAX_PAID, answer: false }],
      years: [APP_CURR_YEAR],
    },
  ]);
});

test('Return does not lead past a state that has not been answered', async () => {
  const amounts = { first_quarter_tax: 1, second_quarter_tax: 2 };
  await open({
    [Q.FEDERAL_TAX_PAID]: true,
    [Q.FEDERAL_TAX]: amounts,
    [Q.STATE_TAX_PAID]: { Oregon: null, Ohio: true },
    [Q.STATE_TAX]: { Oregon: {}, Ohio: amounts },
  });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const [first] = screen.getAllByLabelText(FIRST);
  const [second] = screen.getAllByLabelText('Estimated tax paid for 2nd quarter');
  fireEvent(first!, 'submitEditing');
  expect(dismiss).not.toHaveBeenCalled();
  // The second quarter is expected to be the last federal box, so stopAtOpenQuestions puts the
  // closing of the keyboard there and not on the first.
  fireEvent(second!, 'submitEditing');
  expect(dismiss).toHaveBeenCalled();
});
