import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { renderLevels } from '@/flows/levels/testing';
import { recordedCalls } from '@/platform/recorder';
import { ExpenseCardTutorial } from './ExpenseCardTutorial';
import { JourneySetup } from './JourneySetup';
import { SwipeLearn } from './SwipeLearn';

const STEP = 100;

const SCREENS = {
  JourneySetup,
  ExpenseCardTutorial,
  SwipeLearnComp: SwipeLearn,
  SampleTutorial: SwipeLearn,
};
const OTHERS = ['PossibleCards', 'LinkLater', 'ConnectStatementsIntro'] as const;

type Route = { name: keyof typeof SCREENS | (typeof OTHERS)[number]; params?: object };

const App = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <PortalProvider>{children}</PortalProvider>
  </GestureHandlerRootView>
);

/** For tests: the way from the end of onboarding to the first card, with these routes open. */
export const openTutorial = (...open: Route[]) => {
  const { container, routes } = renderLevels({
    start: 'LinkLater',
    routes: open,
    screens: SCREENS,
    others: [...OTHERS],
    wrapper: App,
  });
  return { routes, goBack: () => act(async () => container.goBack()) };
};

/** In short steps, since a timer may lead to a picture that starts the next one. */
export const pass = async (ms: number) => {
  for (let left = ms; left > 0; left -= STEP)
    await act(async () => void jest.advanceTimersByTime(Math.min(left, STEP)));
};

export const press = async (name: string) => {
  // A press within half a second of the last does not count.
  await pass(500);
  const [button] = screen.getAllByRole('button', { name }).slice(-1);
  await act(async () => void fireEvent.press(button));
};

/** The events of a kind in their order. */
export const events = (name = 'info') =>
  recordedCalls('firebaseAnalytics').flatMap(({ args: [event, params] }) =>
    event === name ? [(params as { short_desc?: string; tutorial?: string }).short_desc] : [],
  );
