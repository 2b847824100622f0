/*
 * Plays the swipe tutorial from start to end on fake timers and checks the texts, the logged
 * events and the resulting routes. One helper opens the screen in the app, others press, drag and
 * let time pass in the order the animations need. The last test builds its own small navigation
 * stack, because it depends on which screens lie below and above the tutorial.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openScreen } from '@/app/testing';
import type { SwipeLearnFlow } from '@/constants/classification';
import { renderLevels } from '@/flows/levels/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { PossibleIncomeCardsIntro } from './PossibleIncomeCardsIntro';

// The listed functions stay real, so promises and immediates still settle while the clock moves
// only by hand.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Must cover the time `IncomeCardStack` waits before it reports a swipe.
 */
const FLIGHT = 500;
/**
 * How long the outcome text stays before the next card takes its place.
 */
const OUTCOME = 1500;

/** In short steps, since a timer may lead to a picture that starts the next one. */
const wait = async (ms: number) => {
  // A wait of 250 advances by 100, 100 and 50, each in its own `act`, so React renders in between
  // and timers set by that render run in the next step.
  for (let left = ms; left > 0; left -= 100)
    await act(async () => void jest.advanceTimersByTime(Math.min(left, 100)));
};

/**
 * Presses the three buttons in the order of the lessons. Any other order would stall, as a card
 * ignores actions that are not its own.
 */
const finishLessons = async (press: (name: string) => Promise<void>) => {
  for (const button of ['Accept', 'Reject', 'Skip for later']) {
    await press(button);
    await wait(FLIGHT + OUTCOME);
  }
};

const open = async (flow?: SwipeLearnFlow) => {
  const app = await openScreen('PossibleIncomeCardsIntro', flow && { flow });
  // Drops what was recorded while the app opened, so the tests see only the tutorial's own events.
  forgetRecordedCalls();
  const press = async (name: string) => {
    // A press within half a second of the last does not count.
    await wait(600);
    await app.press(name);
  };
  // This `press` overrides the one spread from `app`, so the tests get the version that waits.
  return { ...app, press };
};

/**
 * Cards are addressed by their index, which counts down: 3 is the first and 1 the last. A positive
 * x goes right and a positive y goes down.
 */
const drag = (card: number, translationX: number, translationY = 0) =>
  act(async () => {
    const at = { translationX, translationY };
    // The gesture becomes active at zero before it moves, then ends at the same place it moved to,
    // so the release is judged on the full distance.
    fireGestureHandler(getByGestureTestId(`card-${card}`), [
      { state: State.BEGAN, translationX: 0, translationY: 0 },
      { state: State.ACTIVE, translationX: 0, translationY: 0 },
      at,
      { state: State.END, ...at },
    ]);
  });

/**
 * Keeps the order of recording and merges two kinds of event: those whose own name starts with
 * `help_tutorial`, and `info` events whose short description starts with `Swipe`. Everything else
 * is dropped.
 */
const tutorialEvents = () =>
  recordedCalls('firebaseAnalytics').flatMap(({ args: [event, params] }) => {
    const { short_desc = '' } = (params ?? {}) as { short_desc?: string };
    if (/^help_tutorial/.test(String(event))) return [String(event)];
    return event === 'info' && /^Swipe/.test(short_desc) ? [short_desc] : [];
  });

test('each card leaves in its own direction only, and the last one leads to the review', async () => {
  const { press, routes } = await open();
  await press('Start tutorial');
  // The first card leaves to the right only, so the drags to the left and down and the two wrong
  // buttons must all leave it in place.
  await drag(3, -300);
  await drag(3, 0, 300);
  await press('Reject');
  await press('Skip for later');
  // Without this wait the card would still be found even if a wrong move had been accepted,
  // because a swipe is reported only after the flight.
  await wait(FLIGHT);
  screen.getByText('Alma Community Payment');

  await drag(3, 200);
  await wait(FLIGHT);
  screen.getByText('Classified as income');
  await wait(OUTCOME);
  screen.getByText('Paypal');
  await press('Reject');
  await wait(FLIGHT + OUTCOME);
  await drag(1, 0, 300);
  await wait(FLIGHT + OUTCOME);
  screen.getByText('Tutorial Complete');
  expect(tutorialEvents()).toEqual(['SwipeRight', 'SwipeLeft', 'SwipeBottom', 'help_tutorial_end']);
  await press('Start reviewing deposits');
  expect(routes()).toContain('PossibleIncomeCards');
  expect(routes()).not.toContain('PossibleIncomeCardsIntro');
});

test('before the sign-up, cards are loaded first and the closing text shows once', async () => {
  const { press } = await open('SIGN_UP');
  await press('Start tutorial');
  screen.getByText('Loading sample expenses');
  // Long enough for the loading text to give way to the first card.
  await wait(5500);
  expect(tutorialEvents()).toEqual(['help_tutorial_start']);
  await finishLessons(press);
  screen.getByText('Sign up to find all your\ndeductions');
  await wait(4000);
  expect(screen.queryByText(/^Sign up/)).toBeNull();

  // Playing again goes straight to the cards: the lessons are finished with neither the start
  // button nor the loading wait.
  await press('View tutorial again');
  await finishLessons(press);
  screen.getByText('Tutorial Complete');
  expect(screen.queryByText(/^Sign up/)).toBeNull();
});

const Surroundings = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <PortalProvider>{children}</PortalProvider>
  </GestureHandlerRootView>
);

test.each([
  [true, ['LinkLater', 'PossibleIncomeCardsIntro', 'ConnectStatementsIntro']],
  [false, ['LinkLater']],
])(
  'the last words lead on to the statements if somebody stays for them: %s',
  async (stays, end) => {
    // `LinkLater` lies below the tutorial so that there is something to go back to.
    const { container, routes } = renderLevels({
      start: 'LinkLater',
      routes: [
        { name: 'LinkLater' },
        { name: 'PossibleIncomeCardsIntro', params: { flow: 'UNLINKED_SCREEN' } },
      ],
      screens: { PossibleIncomeCardsIntro },
      others: ['LinkLater', 'ConnectStatementsIntro'],
      wrapper: Surroundings,
    });
    const press = async (name: string) => {
      await wait(600);
      await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
    };
    await press('Start tutorial');
    await wait(5500);
    await finishLessons(press);
    screen.getByText('Now try with your\nactual expenses');
    // Leaves while the closing text is still playing. The wait below then runs past its end, and
    // the route list shows that it no longer navigates. If the user stays, the statements screen
    // is added on top and the tutorial remains beneath it.
    if (!stays) act(() => container.goBack());
    await wait(4000);
    expect(routes()).toEqual(end);
  },
);
