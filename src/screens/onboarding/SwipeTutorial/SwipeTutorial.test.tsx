/*
 * Plays the onboarding through on fake timers, from the journey cards over the sample cards to the
 * review or back to the screen before. The tests open real routes, press buttons or fire pan
 * gestures, let time pass, and then look at the texts, the routes, the logged events and the
 * store. Many waits stop one millisecond short of a change and then take the last step, which pins
 * the exact duration. The store is shared by the tests, so the setup before each one brings it to
 * a known state.
 */
import { act, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { ASK_AI_SWITCH, POSSIBLE_FLOW_BUCKET, WEB_SIGNUP_FLOW } from '@/constants/buckets';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { setAskAIBucketId, setPossibleFlowBucketId } from '@/store/buckets/setters';
import { markSwipeTutorialAsShown } from '@/store/slices/totalActions';
import { setAllWebBucketInfo } from '@/store/slices/webBucketInfo';
import { events, openTutorial, pass, press } from './testing';

const { dispatch, getState } = store;

beforeEach(() => {
  // The clock moves only when a test lets time pass. Microtasks stay real, so work queued that way
  // still runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  dispatch({ type: USER_LOGOUT });
  // These two buckets are the defaults of the suite: four sample cards, with Later and Ask CPA as
  // separate choices, and no Ask AI option. Tests for other variants dispatch over them before
  // opening a screen.
  dispatch(setPossibleFlowBucketId(POSSIBLE_FLOW_BUCKET.WITH_LATER_AND_CPA));
  dispatch(setAskAIBucketId(ASK_AI_SWITCH.HIDDEN));
  // Comes last, so that calls recorded during the setup do not show up in what a test counts.
  forgetRecordedCalls();
});
afterEach(() => jest.useRealTimers());

/** Holds the card at a place; what happens there is for the caller to look at. */
const dragTo = async (card: number, translationX: number, translationY = 0) => {
  // The id carries the card's index, which counts down: 4 is the first sample card, and 1 is the
  // last when there are four.
  const pan = getByGestureTestId(`card-${card}`);
  const at = { translationX, translationY };
  await act(async () => {
    // The entry without a state takes over ACTIVE from the one before it, so the card is moved
    // while the drag is active and is then let go at the same place.
    fireGestureHandler(pan, [
      { state: State.BEGAN, translationX: 0, translationY: 0 },
      { state: State.ACTIVE, translationX: 0, translationY: 0 },
      at,
      { state: State.END, ...at },
    ]);
  });
};

/**
 * Gives undefined when no message is shown, which lets a test compare it directly with an expected
 * text or with undefined.
 */
const error = () => screen.queryByText(/^Oops!/)?.children.join('');
const isDue = () => getState().total.showSwipeTutorial;

/**
 * Times in milliseconds. FLIGHT has to match SWIPE_OUT_MS in ExpenseCardStack, because a swipe is
 * reported only after that long.
 */
const LOADER = 1800;
const FLIGHT = 300;
const MESSAGE = 1800;

describe('the way to the sample cards', () => {
  // Three cards take three presses: two move the carousel and the third leaves. Only the two moves
  // log a cardSwiped event.
  test('the journey is walked card by card, then expense cards are explained', async () => {
    const { routes } = openTutorial({ name: 'JourneySetup' });
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await press('Next');
    expect(screen.getByLabelText('Page 2 of 3')).toBeTruthy();
    await press('Next');
    expect(routes()).toEqual(['JourneySetup']);
    await press('Next');
    expect(routes()).toEqual(['JourneySetup', 'ExpenseCardTutorial']);
    // Nor does the button come while the screen slides away.
    expect(screen.queryByLabelText('Back', { includeHiddenElements: true })).toBeNull();
    expect(events()).toEqual([
      'JourneySetup',
      'cardSwipedFrom0To1',
      'cardSwipedFrom1To2',
      'ExpenseCardTutorial',
    ]);

    // The closing text must appear at 3400 ms exactly: it is absent after 3399 and there one
    // later.
    await pass(3399);
    expect(screen.queryByText(/all you need to know/)).toBeNull();
    await pass(1);
    expect(screen.getByText(/all you need to know/)).toBeTruthy();
    await press('Next');
    expect(routes()).toEqual(['JourneySetup', 'ExpenseCardTutorial', 'SwipeLearnComp']);
    // The first flag is false here, where the Ask AI option is hidden, and true in the next test,
    // where it is shown.
    const { isNewUserAskHelpShown, isIRSCategoryUpdatedShown } = getState().persistedUserData;
    expect({ isNewUserAskHelpShown, isIRSCategoryUpdatedShown }).toEqual({
      isNewUserAskHelpShown: false,
      isIRSCategoryUpdatedShown: true,
    });
  });

  test('who came to have their taxes filed sees that card alone', async () => {
    // With this signup flow the journey has a single card, so it is also the last one, and the
    // first Next leaves without a cardSwiped event.
    dispatch(setAllWebBucketInfo({ webSignupFlow: WEB_SIGNUP_FLOW.TAX_FILING_FLOW_15_OCT }));
    dispatch(setAskAIBucketId(ASK_AI_SWITCH.SHOW_ASK_AI_OPTION));
    const { routes } = openTutorial({ name: 'JourneySetup' });
    expect(screen.getByLabelText('Page 1 of 1')).toBeTruthy();
    await press('Next');
    expect(routes()).toEqual(['JourneySetup', 'ExpenseCardTutorial']);
    expect(events()).toEqual(['JourneySetup', 'ExpenseCardTutorial']);
    expect(getState().persistedUserData.isNewUserAskHelpShown).toBe(true);
  });

  test('who has learnt it all before a restart goes on to the review', async () => {
    // The tutorial is no longer due, so the third Next resets the history instead of opening the
    // expense card tutorial. That is why a single route is left.
    dispatch(markSwipeTutorialAsShown());
    const { routes } = openTutorial({ name: 'JourneySetup' });
    for (let card = 0; card < 3; card += 1) await press('Next');
    expect(routes()).toEqual(['PossibleCards']);
  });
});

describe('the sample cards', () => {
  // Goes through the four cards in order: right by drag, left by button, up by button, down by
  // drag. Both kinds of input are thus tried on a sideways and on an upright direction.
  test('each goes its own way, by a swipe or a button, and the review follows', async () => {
    const { routes } = openTutorial({ name: 'JourneySetup' }, { name: 'SwipeLearnComp' });
    expect(screen.getByText(/^Loading sample\s+deduction expense/)).toBeTruthy();
    await pass(2000);
    await dragTo(4, 200);
    await pass(FLIGHT);
    expect(screen.getByText('Deduction')).toBeTruthy();
    await pass(MESSAGE);
    expect(screen.getByText(/^Loading sample\s+non deduction expense/)).toBeTruthy();
    await pass(LOADER);
    await press('Reject');
    await pass(FLIGHT + MESSAGE);
    await pass(LOADER);
    await press('Ask CPA');
    await pass(FLIGHT);
    expect(screen.getByText('CPA Review')).toBeTruthy();
    await pass(MESSAGE);
    await pass(LOADER);
    await dragTo(1, 0, 200);
    // After the last card the message takes 1500 ms instead of MESSAGE. One millisecond before its
    // end the tutorial still counts as due.
    await pass(FLIGHT + 1499);
    expect(screen.queryByText('Well done!')).toBeNull();
    expect(isDue()).toBe(true);
    await pass(1);
    expect(screen.getByText('Well done!')).toBeTruthy();
    expect(isDue()).toBe(false);

    // A dragged card logs two names and a pressed one three. For Reject, swiped_leftOnClick comes
    // from the press, SwipeLeft after the flight, and swiped_leftOnClick once more after that.
    expect(events()).toEqual([
      'SwipeRight',
      'swiped_rightOnClick',
      'swiped_leftOnClick',
      'SwipeLeft',
      'swiped_leftOnClick',
      'swiped_upOnClick',
      'SwipeTop',
      'swiped_upOnClick',
      'SwipeBottom',
      'swiped_downOnClick',
    ]);
    // The start is logged only in the flows that load the samples first; here just the end is.
    expect(events('help_tutorial_start')).toEqual([]);
    expect(events('help_tutorial_end')).toHaveLength(1);
    expect(recordedCalls('webengage').map(({ args }) => args[0])).toContain('SwipeDemocompleted');

    await press('Why do I need to classify?');
    expect(screen.getByText(/^The IRS has provisions/)).toBeTruthy();
    await press('Got it!');
    expect(screen.queryByText(/^The IRS has provisions/)).toBeNull();
    await press('Next');
    expect(routes()).toEqual(['PossibleCards']);
  });

  // A drag has two limits: the seal it earns and the distance that sends the card off. At -200 the
  // seal is the wrong one and at 40 the right one is not reached, so both are refused. At 60 the
  // seal is right but the distance too short, so the card returns without a complaint.
  test.each([
    ['far to the wrong side', [-200, 0], 'wrongSwipe'],
    ['hardly at all', [40, 0], 'wrongSwipe'],
    ['the right way, but not far enough', [60, 0], undefined],
  ])('a card that is dragged %s stays', async (_, [x, y], logged) => {
    openTutorial({ name: 'SwipeLearnComp' });
    await pass(2000);
    await dragTo(4, x, y);
    expect(events()).toEqual(logged ? [logged] : []);
    expect(error()).toBe(logged && 'Oops! Try swiping right');
    // The message is still there 2699 ms after the drag and gone at 2700.
    await pass(700 + 1999);
    expect(error()).toBe(logged && 'Oops! Try swiping right');
    await pass(1);
    expect(error()).toBeUndefined();
    expect(screen.getByText('Sample merchant 1')).toBeTruthy();
  });

  test('a wrong button is refused, and what it says outlasts the right swipe after it', async () => {
    openTutorial({ name: 'SwipeLearnComp' });
    await pass(2000);
    // The first card has to go right, while Later stands for down, so the press is refused and the
    // card stays for the drag that follows.
    await press('Later');
    expect(events()).toEqual(['wrongSwipeOnClick']);
    await dragTo(4, 200);
    await pass(FLIGHT);
    expect(screen.getByText('Deduction')).toBeTruthy();
    expect(error()).toBe('Oops! Try swiping right');
  });

  test('the seal names what the drag points to and goes soon after it', async () => {
    openTutorial({ name: 'SwipeLearnComp' });
    await pass(2000);
    await dragTo(4, -200);
    // The single match is the seal and not the button's title: half a second later nothing
    // matches, although the card with its button has stayed.
    expect(screen.getAllByText('Reject')).toHaveLength(1);
    await pass(500);
    expect(screen.queryByText('Reject')).toBeNull();
  });

  test('with "Unsure" in place of two choices, the third card is the last', async () => {
    // The three cards have the indexes 4, 3 and 2, so the lesson ends at 2, the card that goes up.
    dispatch(setPossibleFlowBucketId(POSSIBLE_FLOW_BUCKET.WITH_UNSURE));
    openTutorial({ name: 'SwipeLearnComp' });
    await pass(2000);
    for (const name of ['Accept', 'Reject']) {
      await press(name);
      await pass(FLIGHT + MESSAGE);
      await pass(LOADER);
    }
    expect(screen.queryByRole('button', { name: 'Later' })).toBeNull();
    await dragTo(2, 0, 200);
    expect(error()).toBe('Oops! Try swiping up');
    await press('Unsure');
    await pass(FLIGHT);
    expect(screen.getByText('Take help in classifying the expenses')).toBeTruthy();
    // No loader follows the last card, so its shorter message is the only wait left.
    await pass(1500);
    expect(screen.getByText('Well done!')).toBeTruthy();
  });
});

/**
 * The names stand in the order of the cards, because a button that does not fit the current card
 * is refused and the run would get stuck. After Later only the flight is waited for, so the caller
 * can time the ending itself.
 */
const swipeAll = async () => {
  for (const name of ['Accept', 'Reject', 'Ask CPA', 'Later']) {
    await press(name);
    if (name !== 'Later') {
      await pass(FLIGHT + MESSAGE);
      await pass(LOADER);
    }
  }
  await pass(FLIGHT);
};

describe('outside the review', () => {
  test.each([
    [
      'UNLINKED_SCREEN',
      'Now try with your\nactual expenses',
      ['LinkLater', 'SampleTutorial', 'ConnectStatementsIntro'],
    ],
    ['SIGN_UP', 'Sign up to find all your\ndeductions', ['LinkLater']],
  ])(
    'in the flow %s the samples load first, and the last words lead on',
    async (flow, text, end) => {
      const { routes } = openTutorial(
        { name: 'LinkLater' },
        { name: 'SampleTutorial', params: { flow } },
      );
      expect(screen.getByText('Loading sample expenses')).toBeTruthy();
      await pass(2500);
      expect(screen.getByText('Expenses Loaded')).toBeTruthy();
      // The lesson counts as started only once the loading layer has gone, 5500 ms after opening.
      expect(events('help_tutorial_start')).toEqual([]);
      await pass(3000);
      expect(screen.queryByText('Expenses Loaded')).toBeNull();
      expect(events('help_tutorial_start')).toHaveLength(1);

      await swipeAll();
      await pass(1500);
      expect(screen.getByText(text)).toBeTruthy();
      expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
      // The closing words stay for 4000 ms: the route is unchanged at 3999 and has moved on one
      // later.
      await pass(3999);
      expect(routes()).toEqual(['LinkLater', 'SampleTutorial']);
      await pass(1);
      expect(routes()).toEqual(end);
    },
  );

  test.each([
    ['before the last card', 'still due', 'Ask CPA'],
    ['right after the last card', 'done', 'Later'],
  ])('for who leaves %s the tutorial is %s', async (_, state, last) => {
    const { goBack } = openTutorial({ name: 'JourneySetup' }, { name: 'SwipeLearnComp' });
    await pass(2000);
    for (const name of ['Accept', 'Reject', 'Ask CPA', 'Later']) {
      await press(name);
      // Stops before any time passes, so the user goes back while the card is still in flight and
      // its timer is pending.
      if (name === last) break;
      await pass(FLIGHT + MESSAGE);
      await pass(LOADER);
    }
    await goBack();
    // Long enough for the pending timers to run. Leaving after Ask CPA must keep the tutorial due,
    // while the swipe of the last card must still count with its screen gone.
    await pass(10_000);
    expect(isDue()).toBe(state === 'still due');
  });
});
