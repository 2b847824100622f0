/*
 * Shows that an effect calls the callback of the newest render although its dependencies do not
 * list it.
 */
import { render } from '@testing-library/react-native';
import { memo, useEffect } from 'react';
import { useEffectEvent } from './effectEvent';

const seen: string[] = [];

const Follower = memo(({ text, run }: { text: string; run: number }) => {
  const note = useEffectEvent(() => {
    seen.push(text);
  });
  useEffect(() => note(), [run]);
  return null;
});

test('an effect sees the newest props, also within memo', () => {
  const { rerender } = render(<Follower text="first" run={1} />);
  rerender(<Follower text="second" run={1} />);
  rerender(<Follower text="third" run={2} />);
  // The second render leaves `run` at 1, so the effect is skipped and 'second' is not noted.
  expect(seen).toEqual(['first', 'third']);
});
