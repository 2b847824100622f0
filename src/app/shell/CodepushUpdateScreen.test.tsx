/*
 * Runs the update overlay on fake timers against the real store, with the restart mocked. Root
 * holds the overlay type as the app would, and the tests set it from outside through show.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { restartApp } from '@/platform/updates';
import { store } from '@/store';
import { CODEPUSH_OVERLAY_TYPE, type CodepushOverlayType } from '../App/fields';
import { CodepushUpdateScreen } from './CodepushUpdateScreen';

// Has to return a promise, because closing the overlay calls catch on the result.
jest.mock('@/platform/updates', () => ({ restartApp: jest.fn(async () => {}) }));

const { NONE, UPDATING } = CODEPUSH_OVERLAY_TYPE;
let show: (type: CodepushOverlayType) => void;

const Root = () => {
  const [overlayType, setOverlayType] = useState<CodepushOverlayType>(NONE);
  // Hands the state setter to the tests at each render, so show works only after open has run.
  show = setOverlayType;
  return <CodepushUpdateScreen overlayType={overlayType} setCodepushOverlayType={setOverlayType} />;
};
const open = (minimumSupportedAppVersion: string | null) => {
  store.dispatch({ type: 'SET_APP_VERSION_DATA', payload: { minimumSupportedAppVersion } });
  render(
    <Provider store={store}>
      <Root />
    </Provider>,
  );
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an update is told of, and can be closed once the app has stood for a while', async () => {
  open(null);
  await pass(1000);
  await act(async () => show(UPDATING));
  screen.getByText('Updating the app to make it better');
  // Now 4500 ms after mounting: the 2000 ms bar has finished, but the 6000 ms before closing have
  // not passed.
  await pass(3500);
  screen.getByText('Update completed. The app will restart now');
  expect(screen.queryByText('Close')).toBeNull();
  // 1000 + 3500 + 1500 makes 6000 ms, just when Close appears.
  await pass(1500);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText(/^Update completed/)).toBeNull();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a version that only the store can update hears nothing of it', async () => {
  open('99.0.0');
  await act(async () => show(UPDATING));
  expect(screen.queryByText(/updat/i)).toBeNull();
});
