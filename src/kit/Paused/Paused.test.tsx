/*
 * Checks that `Paused` holds back a state update made inside its children and shows it once the
 * pause ends.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Paused } from '.';

let count: (value: number) => void;
const drawn = jest.fn();
const Counter = () => {
  const [value, setValue] = useState(0);
  // The setter is handed out so that the test can update the counter without rendering its parent
  // again.
  count = setValue;
  drawn(value);
  return <Text>{value}</Text>;
};

test('nothing within is drawn during the pause, and nothing is lost', () => {
  const app = (isPaused: boolean) => (
    <Paused isPaused={isPaused}>
      <Counter />
    </Paused>
  );
  render(app(false));
  act(() => count(1));
  screen.rerender(app(true));
  act(() => count(2));
  expect(drawn).not.toHaveBeenCalledWith(2);
  screen.rerender(app(false));
  screen.getByText('2');
});
