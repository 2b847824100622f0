import { act, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { loadedAtFirstVisit } from './loadedAtFirstVisit';

const Hello = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a screen comes as soon as its code has, and at once when that was loaded before', async () => {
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

  await preload();
  screen.unmount();
  render(<Screen name="Ben" />);
  expect(screen.getByText('Hello Ben')).toBeTruthy();
});

class Boundary extends Component<{ children: ReactNode }> {
  state = { message: '' };
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  render() {
    return this.state.message ? <Text>{this.state.message}</Text> : this.props.children;
  }
}

test('code that cannot be loaded is an error of the screen, and is asked for again', async () => {
  // React writes every caught failure to the console.
  jest.mocked(console.error).mockImplementation(() => {});
  const load = jest
    .fn<Promise<{ default: typeof Hello }>, []>()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue({ default: Hello });
  const { component: Screen } = loadedAtFirstVisit(load);
  render(<Screen name="Ann" />, { wrapper: Boundary });
  await act(async () => {});
  expect(screen.getByText('No network')).toBeTruthy();
  screen.unmount();

  render(<Screen name="Ann" />, { wrapper: Boundary });
  await act(async () => {});
  expect(screen.getByText('Hello Ann')).toBeTruthy();
});
