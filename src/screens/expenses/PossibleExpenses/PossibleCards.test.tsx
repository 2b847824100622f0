/*
 * Drives the review through its screens, the real store and a network that tests can answer
 * themselves, then checks the store, the requests sent and the text shown. Each test begins with
 * openReview, which loads the data before it renders. The helpers that read the queue compute it
 * anew from the store, so a test must keep the ids of a group before deciding it: afterwards
 * another group is on top. Swipes and presses run inside act where the updates they cause have to
 * settle before the next check.
 */
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR } from '@/constants/years';
import type { PossibleToShow } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { postCreateSplitExpenses } from '@/services/api/transactions';
import { postExpenseSplitAction } from '@/services/transactions/additions';
import { classifyExpense, updateExpense } from '@/services/transactions/changes';
import { fetchPossibleTxns } from '@/services/transactions/loads';
import {
  expense,
  expenses,
  refuse,
  startAsReturningUser,
  until,
} from '@/services/transactions/testing';
import { pushUndoStack } from '@/services/transactions/undo';
import { store } from '@/store';
import { POSSIBLE_EXPENSES_RECEIVED } from '@/store/actionTypes';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { buildReviewQueue, groupingOf, remainingExpenses } from './data/reviewQueue';
import LaterCardScreen from './LaterCardScreen';
import PossibleCont from './PossibleCont';

// Jest lifts this call above the imports, so the screens already get the silent function when they
// load.
jest.mock('@/platform/sound', () => ({ playSound: jest.fn() }));

const Stack = createStackNavigator();
const { getState } = store;

/**
 * Meant for use after the order has been loaded: the cast hides the case of a year without an
 * entry.
 */
const shownOrder = () =>
  getState().possibleTxnsData.possibleToShow[APP_CURR_YEAR] as PossibleToShow;

const queue = () =>
  buildReviewQueue(
    remainingExpenses(expenses()),
    groupingOf(getState().possibleTxnsData.possibleToShow[APP_CURR_YEAR]),
  );

/** The user knows all kinds of expenses: nothing is explained before the cards. */
const skipLearningCards = () => {
  // Categories without a learning card yield an empty list, which flatMap drops, so only real
  // names are saved as shown.
  const categories = Object.values(getState().categoryTaxonomy.expense_txn_categories);
  const names = categories
    .flatMap(({ learning_card }) => learning_card || [])
    .map(({ name }) => name);
  store.dispatch(savePersistedData('learningCardCategoriesShown', names));
};

/**
 * prepare runs after the load and before the render, so the first render already sees what it
 * changed. With later given, LaterCardScreen is the first screen of the navigator and therefore
 * the one it opens with; otherwise the review is. The returned session gives access to the network
 * and to what was sent.
 */
const openReview = async (prepare?: () => Promise<unknown>, later?: string) => {
  const session = await startAsReturningUser();
  store.dispatch(fetchPossibleTxns());
  // The fetch isn't awaited by its dispatch, so the status in the store tells when the order is
  // there. The preparations and the first render depend on it.
  await until(() => getState().possibleTxnsData.status === REDUX_STATUS.SUCCEEDED);
  skipLearningCards();
  await prepare?.();
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <PortalProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              {later ? (
                <Stack.Screen
                  name="LaterCardScreen"
                  component={LaterCardScreen as never}
                  initialParams={{ merchant_name: later, bucket: 'LATER' }}
                />
              ) : null}
              <Stack.Screen name="PossibleCards" component={PossibleCont as never} />
              <Stack.Screen name="ExpenseDetail" component={View} />
              <Stack.Screen name="tabBarScreens" component={View} />
            </Stack.Navigator>
          </NavigationContainer>
        </PortalProvider>
      </GestureHandlerRootView>
    </Provider>,
  );
  await screen.findByText('Total deductions');
  return session;
};

/**
 * The direction decides: left (-200) rejects, right (200) accepts, and up (translationY of -300)
 * starts a question to the CPA.
 */
const swipeCard = (id: number, translationX: number, translationY = 0) =>
  act(async () => {
    // The gesture has to begin and become active at zero before it moves; the end repeats the last
    // offset, since that is where the card is let go.
    fireGestureHandler(getByGestureTestId(`card-${id}`), [
      { state: State.BEGAN, translationX: 0, translationY: 0 },
      { state: State.ACTIVE, translationX: 0, translationY: 0 },
      { translationX, translationY },
      { state: State.END, translationX, translationY },
    ]);
  });

/**
 * A group is swiped by the card of its first expense.
 */
const swipe = (translationX: number) => swipeCard(queue().groups[0][0].id, translationX);

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const idsOnTop = () => queue().groups[0].map(({ id }) => id);
/**
 * The Set folds equal results, so a list with one entry proves that all the ids agree. Two
 * expenses that are both rejected give ['ND NORMAL']; if one were left behind, 'PS NORMAL' would
 * stand beside it and the comparison would fail.
 */
const statusOf = (ids: number[]) => [
  ...new Set(ids.map((id) => `${expense(id).classification_status} ${expense(id).bucket}`)),
];
/**
 * Keeps the order of sending, so the length counts the updates so far and the last entry is the
 * newest.
 */
const patches = (sent: { method: string; url: string; data: unknown }[]) =>
  sent.filter(({ url }) => url.includes('bulk_partial_update')).map(({ data }) => data);

/** A group of several expenses asks first how it is to be decided. */
const swipeTogether = async (translationX: number) => {
  // A single expense offers no such choice, and getByRole would throw on the missing radio.
  if (idsOnTop().length > 1)
    await act(async () => {
      fireEvent.press(screen.getByRole('radio', { name: 'All together' }));
    });
  await swipe(translationX);
};

test('a group waits for a choice, is decided together, and comes back by an undo', async () => {
  const { sent } = await openReview();
  const { length } = queue().groups;
  const several = queue().groups.find((group) => group.length > 1);
  // Rejects single expenses until a group of several is on top. Each rejection takes the top group
  // out of the queue, so the loop ends; if there is no group of several, it isn't entered at all.
  while (idsOnTop().length === 1 && several) await swipe(-200);
  const ids = idsOnTop();
  // The loop above may have sent updates of its own, so the wait further down looks for one beyond
  // this count.
  const decided = patches(sent).length;

  // Without a choice the swipe only brings up the hint: the expenses must still be undecided.
  await swipe(-200);
  screen.getByText('First select one of the options');
  expect(statusOf(ids)).toEqual(['PS NORMAL']);
  // More than one radio can bear this name here, for which getByRole would throw, so the last of
  // them is taken.
  await act(async () => {
    fireEvent.press(screen.getAllByRole('radio', { name: 'All together' }).at(-1) as never);
  });
  await swipe(-200);
  expect(statusOf(ids)).toEqual(['ND NORMAL']);
  expect(queue().groups.length).toBeLessThan(length);
  await until(() => patches(sent).length > decided);
  expect(patches(sent).at(-1)).toMatchObject({ ids, patch_data: { classification_status: 'ND' } });

  await act(async () => press('Undo'));
  expect(idsOnTop()).toEqual(ids);
  expect(statusOf(ids)).toEqual(['PS NORMAL']);
});

test('an undo right after a press keeps the card, which can be decided again', async () => {
  const { sent } = await openReview();
  await swipeTogether(-200);
  const ids = idsOnTop();
  if (ids.length > 1)
    await act(async () => {
      fireEvent.press(screen.getByRole('radio', { name: 'All together' }));
    });
  // Both presses share one act, so the undo arrives before the rejection has had time to settle.
  await act(async () => {
    press('Reject');
    press('Undo');
  });
  await act(async () => press('Later'));
  await waitFor(() => expect(statusOf(ids)).toEqual(['PS LATER']));
  await until(() => patches(sent).length === 2);
  // Arrays must match in length, so this also proves that the undone rejection sent nothing. The
  // empty object stands for the first group's update, whose content doesn't matter here; the
  // second is the press on Later.
  expect(patches(sent)).toMatchObject([{}, { ids, patch_data: { bucket: 'LATER' } }]);
});

test('a kind of expense is explained before its first card, and only once', async () => {
  await openReview(async () => {
    // This runs after skipLearningCards and replaces its list, so every category but Medical
    // counts as not yet explained.
    store.dispatch(savePersistedData('learningCardCategoriesShown', ['Medical']));
  });
  await screen.findByText('Let’s learn how to classify');
  const [[{ txn_category }]] = queue().groups;
  const card = getState().categoryTaxonomy.expense_txn_categories[txn_category ?? ''].learning_card;
  if (!card) throw new Error('The first category has no learning card');
  screen.getByText(card.tax_tip);
  await act(async () => press('Next'));
  expect(screen.queryByText('Let’s learn how to classify')).toBeNull();
  // The name is added to the known ones rather than replacing them, and this list is what keeps
  // the card from coming a second time.
  expect(getState().persistedUserData.learningCardCategoriesShown).toEqual(['Medical', card.name]);
});

test('in the list many are decided at once, and one undo takes all of it back', async () => {
  const { sent } = await openReview();
  const { groups } = queue();
  const ids = groups
    .slice(0, 2)
    .flat()
    .map(({ id }) => id);
  await act(async () => {
    fireEvent.press(screen.getByRole('tab', { name: 'List' }));
  });
  // The name is matched as a pattern because the label of the checkbox may hold more than the
  // merchant.
  for (const [{ merchant_name }] of groups.slice(0, 2))
    fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(merchant_name) }));
  await act(async () => press('NON DEDUCTION'));
  expect(statusOf(ids)).toEqual(['ND NORMAL']);
  expect(queue().groups).toHaveLength(groups.length - 2);
  await until(() => patches(sent).length > 0);
  // One update carries the ids of both groups, in the order of the queue. This is what lets the
  // single undo below restore them together.
  expect(patches(sent)).toMatchObject([{ ids }]);
  await act(async () => press('Undo'));
  expect(statusOf(ids)).toEqual(['PS NORMAL']);
});

test('who decides all of the list gets the cards of the next category', async () => {
  await openReview();
  const ids = queue()
    .groups.flat()
    .map(({ id }) => id);
  await act(async () => {
    fireEvent.press(screen.getByRole('tab', { name: 'List' }));
  });
  fireEvent.press(screen.getByRole('checkbox', { name: `Select All (${ids.length})` }));
  await act(async () => press('LATER'));
  expect(statusOf(ids)).toEqual(['PS LATER']);
  // getByRole throws when nothing is found, so this line is itself the check that cards have taken
  // the place of the list.
  screen.getByRole('radio', { name: 'All together' });
});

test('the first accept ever explains itself, and a deduction never lacks its category', async () => {
  // Only this flag is set. The tests further down also set deductionIntroScreenCount to 1, and
  // there the accept goes on without the 'Got it!' step.
  store.dispatch(savePersistedData('isIRSCategoryUpdatedShown', true));
  await openReview();
  const ids = idsOnTop();
  await swipeTogether(200);
  expect(statusOf(ids)).toEqual(['PS NORMAL']);
  await act(async () => press('Got it!'));
  // Closing the explanation decides nothing yet; the status changes only once a category is chosen
  // and confirmed.
  expect(statusOf(ids)).toEqual(['PS NORMAL']);
  await act(async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'Hosting & domains' }));
  });
  await act(async () => press('Confirm'));
  await waitFor(() => expect(statusOf(ids)).toEqual(['DE NORMAL']));
  for (const id of ids) expect(expense(id).irs_category).toBeTruthy();
});

const openList = () => fireEvent.press(screen.getByRole('tab', { name: 'List' }));
const leave = () => press('Home');
// The second column serves the test's title only; the third is the action that follows the button.
test.each([
  ['Reject', 'the list is opened', openList],
  ['Reject', 'the screen is left', leave],
  ['Accept', 'the list is opened', openList],
  ['Accept', 'the screen is left', leave],
])('%s counts, though %s at once', async (button, _, goOn) => {
  store.dispatch(savePersistedData('isIRSCategoryUpdatedShown', true));
  store.dispatch(savePersistedData('deductionIntroScreenCount', 1));
  await openReview();
  const ids = idsOnTop();
  await act(async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'All together' }));
  });
  // The next action comes in the same act as the press, with no pause in which the decision could
  // finish first.
  await act(async () => {
    press(button);
    goOn();
  });
  // An accept still needs its category, so the question must outlive the opened list or the screen
  // that was left.
  if (button === 'Accept') {
    await act(async () => {
      fireEvent.press(screen.getByRole('radio', { name: 'Hosting & domains' }));
    });
    await act(async () => press('Confirm'));
  }
  const status = button === 'Accept' ? 'DE NORMAL' : 'ND NORMAL';
  await waitFor(() => expect(statusOf(ids)).toEqual([status]));
});

test('a decision that the backend refuses brings the card back and is not called done', async () => {
  expectReports('bulkPartialUpdateFailed');
  const { network } = await openReview();
  const ids = idsOnTop();
  // The promise runs its function at once, so answer holds the resolver before any request comes.
  // Until the test calls it, the update stays pending, and the state between decision and refusal
  // can be checked.
  let answer = () => {};
  const isAsked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  network.answer = async (path) => {
    // Other requests get undefined, meaning no answer of this test's own.
    if (!path.includes('bulk_partial_update')) return undefined;
    await isAsked;
    return refuse();
  };
  await swipeTogether(-200);
  // The store shows the decision before the backend has answered; the refusal afterwards has to
  // turn it back.
  expect(statusOf(ids)).toEqual(['ND NORMAL']);
  await screen.findByText(/classified$/);
  await act(async () => answer());
  await waitFor(() => expect(statusOf(ids)).toEqual(['PS NORMAL']));
  expect(idsOnTop()).toEqual(ids);
  await waitFor(() => expect(screen.queryByText(/classified$/)).toBeNull());
});

// Two shapes of the same reply, 4711 or { id: 4711 }. The undo must find the question's id in
// either.
test.each([
  ['the id', (id: number) => id],
  ['the question', (id: number) => ({ id })],
])(
  'an undo takes back the question to the CPA, which the backend answered with %s',
  async (_, reply) => {
    const { network, sent } = await openReview();
    const ids = idsOnTop();
    const questionId = 4711;
    network.answer = async (path) =>
      path.endsWith('/cpa_question/') ? Response.json(reply(questionId)) : undefined;
    if (ids.length > 1)
      await act(async () => {
        fireEvent.press(screen.getByRole('radio', { name: 'All together' }));
      });
    await swipeCard(ids[0], 0, -300);
    await act(async () => press('Submit'));
    await waitFor(() => expect(statusOf(ids)).toEqual(['PS CPA']));
    // From here on only the update of the question is answered by the test, since the undo
    // addresses the question just created.
    network.answer = async (path) => (path.includes('update_v2') ? Response.json({}) : undefined);
    await act(async () => press('Undo'));
    expect(statusOf(ids)).toEqual(['PS NORMAL']);
    // Exactly one such request may go out, with the id from the reply in its address.
    expect(sent.filter(({ url }) => url.includes('update_v2'))).toMatchObject([
      { url: expect.stringContaining(`/cpa_question/${questionId}/`), data: { state: 'IGNORE' } },
    ]);
  },
);

test.each([
  ['brings the expense back', true],
  ['changes nothing when the backend refuses', false],
])('the undo of a split shows its parts, and %s', async (_, isDiscarded) => {
  expectReports('postDiscardSplitExpenses');
  const { network, sent } = await openReview();
  const [whole] = queue().groups[0];
  // Two equal parts add up to the whole: an amount of 100 is split into 50 and 50.
  const half = { amount: whole.current_amount / 2 };
  await act(async () => {
    // The split is made through the services instead of the screens, so its undo entry has to be
    // pushed by hand below. That entry describes the whole expense as it was before the split.
    const { data } = await postCreateSplitExpenses({
      parent_expense_id: whole.id,
      split_details: [
        { ...half, classification_status: 'DE', irs_category: 'Advertising' },
        { ...half, classification_status: 'ND' },
      ],
    });
    await store.dispatch(
      postExpenseSplitAction({
        parentExpenseId: whole.id,
        childExpenses: data.child_expenses_details,
      }),
    );
    store.dispatch(
      pushUndoStack([whole.id], {
        child_expense_ids: [],
        classification_status: 'PS',
        state: 'READY',
        bucket: 'NORMAL',
      }),
    );
  });
  const exists = () => expenses().some(({ id }) => id === whole.id);
  // A split expense gives way to its parts, so its id must be gone from the store before the undo
  // can be judged.
  expect(exists()).toBe(false);

  // This undo restores nothing by itself. It opens a sheet with the parts: the deduction under its
  // category, the other as a personal expense.
  await act(async () => press('Undo'));
  screen.getByText('Advertising');
  screen.getByText('Personal expense');
  // The same name is on the button of the sheet and on that of the confirmation, hence the last
  // one. The first call asks for the confirmation, the second confirms it.
  const discardSplit = () =>
    act(async () => {
      fireEvent.press(screen.getAllByRole('button', { name: 'Discard split' }).at(-1) as never);
    });
  await discardSplit();
  await screen.findByText('Discard Split Expenses?');
  // Set only now, so that the split itself succeeded and the refusal meets the discarding alone.
  if (!isDiscarded) network.answer = refuse;
  await discardSplit();
  await until(() => sent.some(({ url }) => url.includes('discard_split')));
  // One flag covers both cases: on success the expense is back, on top, and the confirmation
  // closed; on a refusal it stays away and the confirmation stays open.
  await waitFor(() => expect(exists()).toBe(isDiscarded));
  expect(idsOnTop().includes(whole.id)).toBe(isDiscarded);
  expect(screen.queryByText('Discard Split Expenses?') === null).toBe(isDiscarded);
});

test('a category goes to the merchant that was accepted, whatever stands first by then', async () => {
  store.dispatch(savePersistedData('isIRSCategoryUpdatedShown', true));
  store.dispatch(savePersistedData('deductionIntroScreenCount', 1));
  const { network } = await openReview();
  const ids = idsOnTop();
  // These are the records as they stand now, kept whole to prove at the end that no other merchant
  // was changed.
  const others = queue()
    .groups.slice(1)
    .flat()
    .map(({ id }) => expense(id));
  // The choice between one at a time and all together exists only for a group of several.
  expect(ids.length).toBeGreaterThan(1);
  await act(async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'One at a time' }));
  });
  // The accept opens the question for a category, which stays unanswered while the order changes
  // below.
  await swipeCard(ids[0], 200);

  // Turns round the groups within each category, so another merchant comes first although the
  // expenses are the same.
  const turned = Object.entries(shownOrder().lc_grouped_txns ?? {}).map(([name, groups]) => [
    name,
    groups.toReversed(),
  ]);
  network.answer = async (path) =>
    path.includes('possible_to_show')
      ? Response.json({ lc_grouped_txns: Object.fromEntries(turned) })
      : undefined;
  await act(async () => {
    store.dispatch(fetchPossibleTxns());
    await until(() => getState().possibleTxnsData.status === REDUX_STATUS.SUCCEEDED);
  });
  expect(idsOnTop()).not.toEqual(ids);
  // The counter of single cards, such as 1/3, must not carry over to the merchant that is now
  // first.
  expect(screen.queryByText(/^1\/\d+$/)).toBeNull();

  await act(async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'Hosting & domains' }));
  });
  await act(async () => press('Confirm'));
  await waitFor(() => expect(statusOf([ids[0]])).toEqual(['DE NORMAL']));
  // Only the first expense was accepted, yet the category is set on all of this merchant's
  // expenses.
  for (const id of ids) expect(expense(id).l2).toBe('Hosting & domains');
  expect(others.map(({ id }) => expense(id))).toEqual(others);
});

test('what an undo brings back is shown, though the order left it out meanwhile', async () => {
  const { network } = await openReview();
  const ids = idsOnTop();
  await swipeTogether(-200);
  const reload = () =>
    act(async () => {
      store.dispatch(fetchPossibleTxns());
      await until(() => getState().possibleTxnsData.status === REDUX_STATUS.SUCCEEDED);
    });
  // The order is fetched again while the group is decided, so the new one no longer names it.
  await reload();
  // Holds the resolver only once the undo's update has been requested. Called earlier, it would do
  // nothing and the request would stay pending.
  let save = () => {};
  network.answer = async (path) => {
    if (path.includes('bulk_partial_update'))
      await new Promise<void>((resolve) => {
        save = resolve;
      });
    return undefined;
  };
  await act(async () => press('Undo'));
  await act(async () => save());
  // The group is missing from the loaded order, yet it has to come back to the top with the same
  // ids.
  await waitFor(() => expect(idsOnTop()).toEqual(ids));
});

test.each([
  ['a category with a name', (name: string) => name],
  ['the category without a name', () => ''],
])('the last decision of the year, in %s, ends the review', async (_, rename) => {
  const { sent } = await openReview(async () => {
    const { lc_grouped_txns = {} } = shownOrder();
    // Only the first category is kept, under its own name or under the empty one, so that the
    // review can end with a single group.
    const [name] = Object.keys(lc_grouped_txns);
    const groups = lc_grouped_txns[name];
    const order = { lc_grouped_txns: { [rename(name)]: groups } };
    // The expenses must bear the same category as the order; for the nameless case theirs is
    // emptied as well.
    if (!rename(name)) await store.dispatch(updateExpense(groups.flat(), { txn_category: '' }));
    store.dispatch({
      type: POSSIBLE_EXPENSES_RECEIVED,
      possibleToShow: { [APP_CURR_YEAR]: order },
    });
    // Everything outside the top group is rejected beforehand, which leaves one merchant. The
    // queue is read after the new order was stored, so the group kept is the one the screen will
    // show.
    const others = Object.values(remainingExpenses(expenses())).filter(
      ({ id }) => !idsOnTop().includes(id),
    );
    const expenseIds = others.map(({ id }) => id);
    await store.dispatch(classifyExpense({ expenseIds, action: 'Reject' }));
  });
  screen.getByText('Last merchant');
  await swipeTogether(-200);
  screen.getByText('Classified 100% of all possible deductions.');
  await act(async () => press('Continue'));
  // Finishing is also told to the backend, and only after Continue; then the review is left.
  await until(() => sent.some(({ url }) => url.includes('reached_possible_complete')));
  expect(screen.queryByText('Total deductions')).toBeNull();
});

test('what was put aside of a merchant is decided, and brought back as a whole', async () => {
  const merchant = 'Hostwell';
  // Splits the merchant's expenses by whether the status is still PS.
  const idsOfMerchant = (isUndecided: boolean) =>
    expenses()
      .filter(({ merchant_name }) => merchant_name === merchant)
      .filter(({ classification_status }) => (classification_status === 'PS') === isUndecided)
      .map(({ id }) => id);
  let ids: number[] = [];
  await openReview(async () => {
    ids = idsOfMerchant(true);
    const decided = idsOfMerchant(false);
    expect(decided).not.toEqual([]);
    // The decided expenses are put in the same bucket on purpose: the bucket alone must not bring
    // them back among the cards. The check above makes sure there are some, as otherwise this
    // would prove nothing.
    await store.dispatch(updateExpense(decided, { bucket: 'LATER' }));
    await store.dispatch(classifyExpense({ expenseIds: ids, action: 'Later' }));
  }, merchant);
  // Counts the undecided ones alone.
  screen.getByText(`${ids.length} EXPENSES`);
  await act(async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'All together' }));
  });
  await swipeCard(ids[0], -200);
  await screen.findByText('Great Going!');
  expect(statusOf(ids)).toEqual(['ND NORMAL']);
  await act(async () => press('Undo'));
  // The undo restores the bucket along with the status, so they are put aside again and not back
  // in the normal review.
  expect(statusOf(ids)).toEqual(['PS LATER']);
  screen.getByText('Total deductions');
});
