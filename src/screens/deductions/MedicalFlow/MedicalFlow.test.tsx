/*
 * Walks through the medical flow in the opened app and checks what the user sees, which routes are
 * open and where the expenses end up in the store. Most tests start from the possible cards with
 * exactly three medical expenses in three different buckets, so that a move, and above all its
 * reversal, shows for each of them. The last two check the threshold's arithmetic without any
 * screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expense, expenses } from '@/services/transactions/testing';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { getMedicalTxns } from './data/medicalExpenses';
import { getThreshold, isBelow } from './data/threshold';

const isMedical = ({ txn_category }: TransactionRecord) => txn_category === 'Medical & dental';
const medicalIds = () => getMedicalTxns(getState()).map(({ id }) => id);
/**
 * Gives one text per expense, such as "PS LATER", in the order of the ids, so that a single
 * comparison covers status and bucket.
 */
const pilesOf = (ids: number[]) =>
  ids.map(expense).map(({ classification_status, bucket }) => `${classification_status} ${bucket}`);

/**
 * Puts both incomes into the store as tax profile answers for the current year. The freelance
 * income is given as text, the W-2 income as a number.
 */
const earn = (freelance: string, w2: number) => {
  const { appYear } = getState();
  const answers = { FREELANCE_INCOME: freelance, W2_INCOME: w2 } as const;
  for (const [question, answer] of Object.entries(answers)) {
    const questionId = TAX_PROFILE_QUESTIONS[question as keyof typeof answers];
    dispatch(saveTaxProfileAnswerToStore({ questionId, answer }, appYear));
  }
};

/** Only medical expenses are left to review, three of them, each in another pile. */
const leaveThreeMedicalExpenses = () => {
  const possible = expenses().filter(({ classification_status }) => classification_status === 'PS');
  // Needs at least three medical expenses in the test data; with fewer, reading the missing id
  // would throw.
  const [first, second, third, ...others] = expenses().filter(isMedical);
  const ids = [first, second, third].map(({ id }) => id);
  // The first three may be among the possible ones too, so they are filtered out here and stay
  // undecided.
  const rest = [...possible, ...others].map(({ id }) => id).filter((id) => !ids.includes(id));
  void dispatch(updateExpense(rest, { classification_status: 'ND', state: 'USER_ACCEPTED' }));
  const undecided = { classification_status: 'PS', state: 'READY' } as const;
  void dispatch(updateExpense([first.id], { ...undecided, bucket: 'NORMAL' }));
  void dispatch(updateExpense([second.id], { ...undecided, bucket: 'LATER' }));
  void dispatch(updateExpense([third.id], { ...undecided, bucket: 'CPA' }));
};

const openCards = async () => {
  const app = await openScreen('PossibleCards', undefined, { before: leaveThreeMedicalExpenses });
  // The clock is faked only after the app has opened, so the opening runs in real time. The three
  // functions left real let pending asynchronous work settle while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  /** A button takes the next press only after a while. */
  const press: typeof app.press = async (...target) => {
    await wait(500);
    await app.press(...target);
  };
  const openFlow = async () => {
    await press('Next');
    await press('Next');
  };
  // The option has to come first, because Next is disabled until one is chosen.
  const answer = async (option: RegExp) => {
    fireEvent.press(screen.getByRole('radio', { name: option }));
    await press('Next');
  };
  return { ...app, wait, press, openFlow, answer };
};

// Without this the fake clock would still be running when the next test opens the app.
afterEach(() => jest.useRealTimers());

test('who wants to decide one by one gets the cards, and no second explanation', async () => {
  const { press, openFlow, answer, routes } = await openCards();
  // Taken before anything is decided, so that the same three expenses are followed through all
  // later checks.
  const ids = medicalIds();
  await openFlow();
  expect(routes()).toEqual(['tabBarScreens', 'PossibleCards', 'MedicalFlow']);
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await answer(/^Yes, it can exceed/);
  await press('I haven’t paid in cash');
  await press('Classify these expenses');
  expect(routes()).toEqual(['tabBarScreens', 'PossibleCards']);
  expect(screen.queryByText('Let’s learn how to classify')).toBeNull();
  // Choosing to classify decides nothing yet: each expense is still possible and in its own
  // bucket.
  expect(pilesOf(ids)).toEqual(['PS NORMAL', 'PS LATER', 'PS CPA']);
  // Both names are recorded as shown, which goes with the missing explanation checked above.
  expect(getState().persistedUserData.learningCardCategoriesShown).toEqual([
    'Medical & dental',
    'Medical',
  ]);
});

test('all expenses are dropped together, and return to their own piles in one step', async () => {
  const { press, openFlow, answer, routes, wait } = await openCards();
  const ids = medicalIds();
  await openFlow();
  await answer(/^No/);
  // Dropping also sets the bucket to NORMAL, so the earlier LATER and CPA have to be remembered
  // for the way back.
  expect(pilesOf(ids)).toEqual(['ND NORMAL', 'ND NORMAL', 'ND NORMAL']);
  await press('Back');
  expect(pilesOf(ids)).toEqual(['PS NORMAL', 'PS LATER', 'PS CPA']);
  // Going back reverses the move completely and leaves no entry that Undo could apply a second
  // time.
  expect(getState().transactionsData.undoCardStack).toEqual([]);

  // The answer No is still chosen. The first press drops the expenses again, the second confirms
  // the list.
  await press('Next');
  await press('Next');
  screen.getByText('Medical done!');
  await wait(2200);
  expect(routes()).toEqual(['tabBarScreens', 'PossibleCards']);
  // A single press restores all three, each to its own bucket, although the flow has been closed
  // by now.
  await press('Undo');
  expect(pilesOf(ids)).toEqual(['PS NORMAL', 'PS LATER', 'PS CPA']);
});

test('skipped expenses wait in the later pile', async () => {
  const { press, openFlow, routes, wait } = await openCards();
  const ids = medicalIds();
  await openFlow();
  await press('Skip Medical');
  // The second expense was there already; the first comes from NORMAL and the third from CPA.
  expect(pilesOf(ids)).toEqual(['PS LATER', 'PS LATER', 'PS LATER']);
  await wait(2200);
  expect(routes()).toEqual(['tabBarScreens', 'PossibleCards']);
});

test('what the backend refuses is not called done, and can be tried again', async () => {
  const { failing, press, openFlow, answer, wait } = await openCards();
  const ids = medicalIds();
  const undecided = pilesOf(ids);
  const isLearned = () =>
    getState().persistedUserData.learningCardCategoriesShown.includes('Medical & dental');
  // Two reports, because two saves are refused below: the skip and the answer No.
  expectReports('bulkPartialUpdateFailed', 'bulkPartialUpdateFailed');
  await openFlow();
  // Set only after the flow is open, so that the changes made in preparation are not refused.
  failing.add('bulk_partial_update');
  await press('Skip Medical');
  await wait(2200);
  expect(screen.queryByText('Medical done!')).toBeNull();
  screen.getByText('Your medical expenses could not be moved. Please try again.');

  await answer(/^No/);
  screen.getByText('Following Medical expenses could not be moved:');
  // A refused change must leave status and bucket as they were, not just show an error.
  expect(pilesOf(ids)).toEqual(undecided);
  // There is no going on before the move has succeeded; the screen offers another try instead.
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  failing.clear();
  await press('Try again');
  screen.getByText('Following Medical expenses moved to Non-Deduction:');
  // The saved move alone does not count the category as learned; the confirmation with Next does.
  expect(isLearned()).toBe(false);
  await press('Next');
  expect(isLearned()).toBe(true);
  screen.getByText('Medical done!');
});

test('without medical expenses nothing is sent, and earlier decisions stay', async () => {
  const { sent, press, routes } = await openScreen(
    'MedicalFlow',
    { screen: 'MedicalNonDeductionList', fromPossibleCard: false },
    {
      // Turns the medical expenses into decided ones, which leaves a total of $0.00, and adds an
      // undo entry that stands for an earlier decision.
      before: () => {
        void dispatch(updateExpense(medicalIds(), { classification_status: 'ND' }));
        dispatch({ type: 'PUSH_UNDO_STACK_CARD', ids: [1], prevData: { bucket: 'NORMAL' } });
      },
    },
  );
  const changes = () => sent.filter(({ url }) => url.includes('bulk_partial_update')).length;
  // The preparation dispatches an update as well, so the count is compared with this one and not
  // with zero.
  const before = changes();
  screen.getByText('$0.00');
  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(changes()).toBe(before);
  // Going back with nothing to restore must not use up the entry of the earlier decision.
  expect(getState().transactionsData.undoCardStack).toHaveLength(1);
});

test('an expense paid in cash joins the others', async () => {
  const { press, openFlow, answer, wait } = await openCards();
  // 400 and 330 make an income of 730, which gives the $55 in the question below.
  act(() => earn('400', 330));
  await openFlow();
  screen.getByText('Can unreimbursed medical expenses exceed $55?');
  await answer(/^Maybe/);
  await press('Yes, add cash expense');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Night dentist');
  // The amount arrives in two steps, as if typed; the list must show the final 80, not the 8.
  fireEvent.changeText(screen.getByPlaceholderText('Eg: $ 2,599'), '8');
  fireEvent.changeText(screen.getByPlaceholderText('Eg: $ 2,599'), '80');
  await press(/^Is this a deduction/);
  await press('Yes, this is a deduction', 'radio');
  await press('Next');
  await wait(500);
  await press('Save');
  screen.getByText('Night dentist');
  screen.getByText('$80.00');
  // The new 80 alone is already above the 55.
  screen.getByText(/exceed the minimum limit/);
  // Back passes over the expense form and lands on the cash question.
  await press('Back');
  screen.getByText('Have you paid for any of your medical expenses in cash?');
});

// 3750 of 50,000 is 7.5 percent. The same rate makes 54.75 of 730, which is rounded to 55. The
// plain text is meant for calculating, the formatted one for display.
test.each([
  [0, '0', '0'],
  [730, '55', '55'],
  [50_000, '3750', '3,750'],
])('of an income of %d dollars, medical expenses have to exceed %s', (income, plain, formatted) => {
  expect(getThreshold(income, 2026)).toMatchObject({
    medicalIncome: plain,
    formattedMedicalIncome: formatted,
  });
});

test('a sum that only looks smaller than the threshold is not below it', () => {
  // In cents these add up to exactly 3750.00, but binary fractions can leave the sum a hair below.
  // That must not count as below, while the one missing cent in the next check must.
  expect(isBelow(1679.04 + 1210.61 + 860.35, 3750)).toBe(false);
  expect(isBelow(3749.99, 3750)).toBe(true);
});
