/*
 * Tests screens whose code is loaded at the first visit: the wait, the failure with its retry, and
 * a load that never answers. Each test passes its own load function and so decides when, or
 * whether, the code arrives. Bare getByText calls are checks too, as they throw when the text is
 * missing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expectReports } from '@/platform/crashReporting/testing';
import { store } from '@/store';
import { loadedAtFirstVisit } from './loadedAtFirstVisit';

const Hello = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a screen comes as soon as its code has, and at once when that was loaded before', async () => {
  // Does nothing until load runs and puts the real resolver in its place.
  let arrive = () => {};
  const load = () =>
    new Promise<{ default: typeof Hello }>((resolve) => {
      arrive = () => resolve({ default: Hello });
    });
  const { component: Screen, preload } = loadedAtFirstVisit(load);
  render(<Screen name="Ann" />);
  expect(screen.queryByText('Hello Ann')).toBeNull();
  await act(async () => arrive());
  expect(screen.getByText('Hello Ann')).toBeTruthy();

  // Returns without loading again, because the component is already kept. A second load would stay
  // open here, and the test would hang.
  await preload();
  screen.unmount();
  render(<Screen name="Ben" />);
  // Checked right after the drawing, with no waiting, so the screen must be there in the first
  // one.
  expect(screen.getByText('Hello Ben')).toBeTruthy();
});

test('only the place whose code is missing says so, and asks for it again', async () => {
  expectReports('LateCodeFailed');
  // Fails once and succeeds from the second call on, which is the one that Retry makes.
  const load = jest
    .fn<Promise<{ default: typeof Hello }>, []>()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue({ default: Hello });
  const { component: Screen } = loadedAtFirstVisit(load);
  render(
    <Provider store={store}>
      <Text>Around</Text>
      <Screen name="Ann" />
    </Provider>,
  );
  // An empty act gives the rejected promise time to reach the screen.
  await act(async () => {});
  screen.getByText('Around');
  await act(async () => void fireEvent.press(screen.getByText('Retry')));
  screen.getByText('Hello Ann');
});

test('a network that goes without a word is told as well, and what comes after all shows', async () => {
  jest.useFakeTimers();
  let arrive = () => {};
  const { component: Screen } = loadedAtFirstVisit(
    () =>
      new Promise((resolve) => {
        arrive = () => resolve({ default: Hello });
      }),
  );
  render(<Screen name="Ann" />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // The promise neither resolves nor rejects, so only the passing of time can bring up Retry.
  await act(async () => jest.advanceTimersByTime(15_000));
  screen.getByText('Retry');
  // The first request answers after all, and the screen replaces the failure without a press on
  // Retry.
  await act(async () => arrive());
  screen.getByText('Hello Ann');
  jest.useRealTimers();
});
