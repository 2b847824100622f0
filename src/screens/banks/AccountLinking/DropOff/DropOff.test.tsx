import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { talkToBackend } from '@/screens/onboarding/Login/testing';
import { store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { FinancesOverview } from './FinancesOverview';
import { NotComfortableConnectingAccounts } from './NotComfortableConnectingAccounts';
import { PossibleCardsOverview } from './PossibleCardsOverview';
import { StaticDeductionSummary } from './StaticDeductionSummary';
import { StaticExpenseAnalysis } from './StaticExpenseAnalysis';
import { TaxRecommendationsOverview } from './TaxRecommendationsOverview';

const SCREENS = {
  NotComfortableConnectingAccounts,
  StaticExpenseAnalysis,
  PossibleCardsOverview,
  FinancesOverview,
  TaxRecommendationOverview: TaxRecommendationsOverview,
  StaticDeductionSummary,
};

/** A link was opened and closed without a bank. */
const leaveTheLink = async () => {
  const app = renderLevels({
    start: 'ConnectStatementsIntro',
    screens: SCREENS,
    others: ['ConnectStatementsIntro', 'LinkLater', 'PlaidLink'],
  });
  await app.send('NEXT');
  await app.send('PLAID_DROP_OFF');
  return app;
};

// In small steps: what one wait sets off is drawn, and waits in its turn, only between them.
const pass = async (milliseconds: number) => {
  for (let gone = 0; gone <= milliseconds; gone += 100) {
    await act(async () => void (await jest.advanceTimersByTimeAsync(gone ? 100 : 0)));
  }
};
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const press = async (name: string) => {
  fireEvent.press(button(name));
  await pass(0);
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: USER_LOGOUT });
  talkToBackend({ scenario: 'onboarding' });
});
afterEach(() => jest.useRealTimers());

test('the explanation leads through its screens to the start, and back step by step', async () => {
  const { route } = await leaveTheLink();
  await press('See how it works');

  const steps = [
    ['StaticExpenseAnalysis', 1200],
    ['PossibleCardsOverview', 1200],
    ['FinancesOverview', 1700],
    ['TaxRecommendationOverview', 2000],
  ] as const;
  for (const [name, wait] of steps) {
    expect(route()?.name).toBe(name);
    await pass(wait - 100);
    expect(button('Next')).toBeDisabled();
    await pass(200);
    await press('Next');
  }
  expect(route()?.name).toBe('StaticDeductionSummary');

  for (const name of Object.keys(SCREENS).slice(0, -1).reverse()) {
    await act(async () => void runHandlers());
    expect(route()?.name).toBe(name);
  }
  await act(async () => void runHandlers());
  expect(route()?.name).toBe('ConnectStatementsIntro');
});

test('the end leads to the start, and who has seen it before on without a bank', async () => {
  const { route, send } = await leaveTheLink();
  for (let step = 0; step < 5; step += 1) await send('NEXT');
  await press('Got it!');
  expect(route()?.name).toBe('ConnectStatementsIntro');

  await pass(500);
  for (const event of ['NEXT', 'PLAID_DROP_OFF'] as const) await send(event);
  for (let step = 0; step < 5; step += 1) await send('NEXT');
  await press('Got it!');
  expect(route()?.name).toBe('LinkLater');
});

test('the link can be tried again', async () => {
  const { route } = await leaveTheLink();
  await press('Retry connecting statements');
  expect(route()).toMatchObject({
    name: 'PlaidLink',
    params: {
      invokeKey: expect.stringMatching(/^NotComfortableConnectingAccounts\d+$/),
      prevState: 'NotComfortableConnectingAccounts',
    },
  });
});
