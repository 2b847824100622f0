/*
 * Checks how the error boundary, its last fallback and the onboarding error screen behave when
 * drawing fails. Part throws or draws depending on a shared flag, which lets a test repair it
 * between two presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { Provider } from 'react-redux';
import { expectReports } from '@/platform/crashReporting/testing';
import { fetchIsConnected } from '@/platform/network';
import { recordedCalls } from '@/platform/recorder';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import { store } from '@/store';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorScreen } from './ErrorScreen';

jest.mock('@/platform/network', () => ({ fetchIsConnected: jest.fn(async () => true) }));

/**
 * Shared by the tests and changed by them, so each one that needs a failure sets it to true first.
 */
let isBroken = true;
const Part = () => {
  if (isBroken) {
    // Carries a request with a header, as a network error might, to prove that such details stay
    // out of the reports.
    throw Object.assign(new Error('broken'), { request: { headers: { authorization: 'token' } } });
  }
  return <Text>content</Text>;
};

test('a part that cannot be drawn gives way to a way back, without the details of a request', () => {
  expectReports('ErrorBoundaryDidCatch');
  // React writes every caught failure to the console.
  jest.mocked(console.error).mockImplementation(() => {});
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Part />
      </ErrorBoundary>
    </Provider>,
  );
  expect(screen.queryByText('content')).toBeNull();
  // Part is still broken here, so the retry must end at the error page again, with its button
  // ready for the next press.
  fireEvent.press(screen.getByText('Go Back'));
  expect(screen.queryByText('content')).toBeNull();

  isBroken = false;
  fireEvent.press(screen.getByText('Go Back'));
  expect(screen.getByText('content')).toBeTruthy();
  const reported = JSON.stringify(recordedCalls());
  expect(reported).toContain('ErrorBoundaryDidCatch');
  expect(reported).not.toContain('authorization');
});

test('without a network it is the network that is missing', async () => {
  expectReports('ErrorBoundaryDidCatch');
  jest.mocked(console.error).mockImplementation(() => {});
  // Applies to one call only; later checks find a network again.
  jest.mocked(fetchIsConnected).mockResolvedValueOnce(false);
  isBroken = true;
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Part />
      </ErrorBoundary>
    </Provider>,
  );
  // Has to wait, since the network check finishes after the error page is first drawn.
  expect(await screen.findByText(/No internet found/)).toBeTruthy();
});

test('an error page that cannot be drawn either ends at a plain text', () => {
  expectReports('ErrorBoundaryDidCatch');
  jest.mocked(console.error).mockImplementation(() => {});
  isBroken = true;
  // The page reads the store, and here is none.
  render(
    <ErrorBoundary>
      <Part />
    </ErrorBoundary>,
  );
  expect(screen.getByText(/Something went wrong/)).toBeTruthy();
});

test('from a step that failed both the button and the back key lead back', () => {
  const send = renderScreen('ErrorScreen', ErrorScreen);
  fireEvent.press(screen.getByText('Go back'));
  // React Native's Modal calls onRequestClose for the Android back key, so this stands in for
  // pressing it.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(send.mock.calls).toEqual([['PREV'], ['PREV']]);
});
