/*
 * Tests the help offered on the cards of possible expenses: the A.I. chat, questions to the CPA
 * team, putting a card off, and the tip about the chat. Each test opens the cards with two
 * expenses left to review, then works through button presses on fake timers. Requests can be made
 * to fail or be held back, which lets a test decide something on screen before an answer arrives.
 * Results are checked on the screen, in the store and in the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { openScreen } from '@/app/testing';
import { ASK_AI_SWITCH, POSSIBLE_FLOW_BUCKET } from '@/constants/buckets';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expense, expenses } from '@/services/transactions/testing';
import { setAskAIBucketId, setPossibleFlowBucketId } from '@/store/buckets/setters';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

/** The stack of the tests has no transitions; the cards explain themselves only after one. */
let mockEndTransition = () => {};
// Wraps useNavigation to capture the transitionEnd listener, so a test can end a transition by
// hand. The "mock" prefix lets the factory, which jest hoists above the imports, refer to the
// variable outside it. useMemo keeps the object the same between renders, so effects that depend
// on it do not run again each time.
jest.mock('@react-navigation/native', () => {
  const actual = jest.requireActual('@react-navigation/native');
  const { useMemo } = jest.requireActual('react');
  const useNavigation = () => {
    const navigation = actual.useNavigation();
    return useMemo(() => {
      const addListener = (type: string, listener: () => void) => {
        if (type === 'transitionEnd') mockEndTransition = listener;
        return navigation.addListener(type, listener);
      };
      return { ...navigation, addListener };
    }, [navigation]);
  };
  return { ...actual, useNavigation };
});

/** Two expenses of different merchants are left to review, and nothing is explained before them. */
const leaveTwoCards = () => {
  const [first] = expenses();
  // Different merchants are needed because merchantOnTop tells the cards apart by name.
  const second = expenses().find(({ merchant_name }) => merchant_name !== first.merchant_name);
  const left = [first.id, second?.id];
  const others = expenses()
    .map(({ id }) => id)
    .filter((id) => !left.includes(id));
  // Everything else is marked as decided, so that it does not turn up among the cards.
  const decided = { classification_status: 'ND', state: 'USER_ACCEPTED' } as const;
  void dispatch(updateExpense(others, decided));
  const undecided = { classification_status: 'PS', state: 'READY', bucket: 'NORMAL' } as const;
  void dispatch(updateExpense(left as number[], undecided));
  // Marking the learning cards as shown keeps them from coming before the two expenses.
  const names = Object.values(getState().categoryTaxonomy.expense_txn_categories)
    .flatMap(({ learning_card }) => learning_card || [])
    .map(({ name }) => name);
  dispatch(savePersistedData('learningCardCategoriesShown', names));
};

const openCards = async (isUnsureVariant = false, isAskAIEnabled = true) => {
  const app = await openScreen('PossibleCards', undefined, {
    before: () => {
      const { HIDDEN, SHOW_ASK_AI_OPTION } = ASK_AI_SWITCH;
      const { WITH_LATER_AND_CPA, WITH_UNSURE } = POSSIBLE_FLOW_BUCKET;
      dispatch(setAskAIBucketId(isAskAIEnabled ? SHOW_ASK_AI_OPTION : HIDDEN));
      dispatch(setPossibleFlowBucketId(isUnsureVariant ? WITH_UNSURE : WITH_LATER_AND_CPA));
      leaveTwoCards();
    },
  });
  // Timers become fake only once the screen is open. The three left real let promises go on
  // settling while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  /** A button takes the next press only after a while; what moves needs some time as well. */
  const press: typeof app.press = async (...target) => {
    await wait(500);
    await app.press(...target);
    await wait(500);
  };
  const send = async (message: string) => {
    fireEvent.changeText(screen.getByLabelText('Your message'), message);
    await press('Send');
  };
  const threads = () =>
    app.sent
      .filter(({ url }) => url.includes('ask_ai'))
      .map(({ data }) => data as { conversation_thread: { content: string }[] });
  return { ...app, wait, press, send, threads };
};

/**
 * Read from the store, so it also counts the card that is not on top.
 */
const undecided = () =>
  expenses().filter((one) => one.classification_status === 'PS' && one.bucket === 'NORMAL');
const merchantOnTop = () => {
  const shown = undecided().filter(({ merchant_name }) => screen.queryByText(merchant_name));
  return shown[0].merchant_name;
};
/**
 * The greeting marks a chat in which nothing has been asked yet.
 */
const greeting = () => screen.queryByText(/^Hi 👋/);

afterEach(() => jest.useRealTimers());

test('the chat is about one card: it goes on until the next one is on top', async () => {
  expectReports('AskAIApiFailed');
  const { press, send, threads, failing } = await openCards();
  expect(screen.queryByRole('button', { name: 'Open chat' })).toBeNull();
  await press('Ask CPA');
  screen.getByText('Help');
  await press(/Ask AI/);
  const field = screen.getByLabelText('Your message');
  expect(field.props.value).toMatch(/^Can i take .+ as deduction\?$/);
  // Spaces alone are no message, so there is nothing to send.
  fireEvent.changeText(field, '   ');
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();

  // Requests to this address fail until failing is cleared.
  failing.add('ask_ai');
  await send(' Is it? ');
  screen.getByText(/^No answer came/);
  failing.clear();
  await send('And now?');
  // The question that failed stays in the thread and goes out again, untrimmed, with the next one.
  // Arrays must match in length here, so the notice about the failure is not part of what is sent.
  expect(threads().at(-1)).toMatchObject({
    conversation_thread: [
      { content: ' Is it? ', role: 'user' },
      { content: 'And now?', role: 'user' },
    ],
    query_data: { txn_ids: [expect.any(Number)] },
    query_type: 'TXN_RELATED',
  });
  screen.getByText(/^An expense is a deduction when/);

  // Closing the chat keeps its thread; deciding the card ends it, and the next card starts with a
  // greeting.
  await press('Close chat');
  expect(greeting()).toBeNull();
  await press('Open chat');
  screen.getByText('And now?');
  await press('Close chat');
  await press('Reject');
  expect(screen.queryByRole('button', { name: 'Open chat' })).toBeNull();
  await press('Ask CPA');
  await press(/Ask AI/);
  expect(greeting()).not.toBeNull();
  expect(screen.queryByText('And now?')).toBeNull();
});

test('an answer that comes after its conversation has ended belongs to no thread', async () => {
  const { press, send, hold, release, settled, wait } = await openCards();
  await press('Ask CPA');
  await press(/Ask AI/);
  // The lunch question is held back while its card is rejected and a second conversation starts.
  // Were the late answer added to whichever thread is open, the text about meals would show at the
  // end.
  hold('ask_ai');
  await send('Is lunch a deduction?');
  screen.getByLabelText('Waiting for an answer');
  await press('Close chat');
  await press('Reject');
  await press('Ask CPA');
  await press(/Ask AI/);
  await send('What about this one?');
  release();
  await settled();
  await wait(100);
  expect(screen.queryByText(/^A meal counts/)).toBeNull();
  screen.getByText(/^An expense is a deduction when/);
});

test('from the chat a question goes to the CPA team, and takes the card along', async () => {
  expectReports('postUserCPAQuery');
  const { press, failing, pressBack, wait } = await openCards();
  await press('Ask CPA');
  await press(/Ask AI/);
  const count = undecided().length;
  // Several buttons bear this name while the chat is open, so the last one rendered is pressed
  // directly.
  fireEvent.press(screen.getAllByRole('button', { name: 'Ask CPA' }).at(-1) as never);
  await wait(1000);
  const question = () => screen.getByLabelText('Your question');
  expect(question().props.value).toBe('');
  fireEvent.changeText(question(), ' Is it? ');
  failing.add('cpa_question');
  await press('Submit');
  // After a failure the question is still in the field and the card still undecided, so the same
  // Submit can be tried again.
  expect(question().props.value).toBe(' Is it? ');
  expect(undecided()).toHaveLength(count);

  failing.clear();
  await press('Submit');
  screen.getByText('Your query submitted');
  // One card fewer: the expense leaves the undecided ones once its question has been accepted.
  expect(undecided()).toHaveLength(count - 1);
  await pressBack();
  expect(screen.queryByText('Your query submitted')).toBeNull();
});

test('a question that arrives late leaves alone what was decided since', async () => {
  const { press, hold, release, settled, sent } = await openCards();
  const ids = undecided().map(({ id }) => id);
  await press('Ask CPA');
  await press(/Ask your question/);
  fireEvent.changeText(screen.getByLabelText('Your question'), 'Is it?');
  // The question stays under way while its sheet is closed and the card rejected.
  hold('cpa_question');
  await press('Submit');
  await press('Close');
  await press('Reject');
  // Which card was on top is not known beforehand, so it is found by its new status; the next
  // check makes sure that the question was about this same expense.
  const rejected = ids.find((id) => expense(id).classification_status === 'ND') as number;
  expect(sent).toContainEqual(
    expect.objectContaining({ data: expect.objectContaining({ txn_ids: [rejected] }) }),
  );
  release();
  await settled();
  // The late success must overwrite neither the status nor the bucket of the rejection.
  expect(expense(rejected)).toMatchObject({ classification_status: 'ND', bucket: 'NORMAL' });
});

test('who is unsure may put the card off, also without the A.I.', async () => {
  const { press } = await openCards(true, false);
  const merchant = merchantOnTop();
  await press('Unsure');
  expect(screen.queryByText('Ask AI')).toBeNull();
  await press(/^Later/);
  const put = expenses().find(
    ({ bucket, merchant_name }) => bucket === 'LATER' && merchant_name === merchant,
  );
  // Putting off changes the bucket alone; the expense remains undecided.
  expect(put?.classification_status).toBe('PS');
  expect(getState().persistedUserData.isAskHelpTipShown).toBe(true);
});

test('the tip about the A.I. does not outlive the card it stands on', async () => {
  // Nothing is laid out in tests, so the tip gets a made-up place to stand: x 200, y 500, width
  // 56, height 60.
  jest
    .spyOn(View.prototype as never, 'measureInWindow')
    .mockImplementation(((done: (...place: number[]) => void) => done(200, 500, 56, 60)) as never);
  const { press, wait } = await openCards();
  const tip = () => screen.queryByText(/^CPA certified/, { includeHiddenElements: true });
  // Has to come after the cards have opened, since the listener is captured while they render.
  act(mockEndTransition);
  await wait(1000);
  expect(tip()).toBeTruthy();
  await press('Reject');
  // Long enough for a tip that was merely delayed to show up again.
  await wait(5000);
  expect(tip()).toBeNull();
  // The second rejection uses up the last of the two cards, which shows that the tip did not block
  // the buttons.
  await press('Reject');
  expect(undecided()).toEqual([]);
});
