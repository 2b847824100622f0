import { act, render } from '@testing-library/react-native';
import type { VideoPlayerProps } from '@/platform/video';
import { Video } from './Video';

let player: VideoPlayerProps;
jest.mock('@/platform/video', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    player = props;
    return null;
  },
}));

/**
 * Each report has its own act, so the component has rendered again before the next one reaches the
 * newest handler.
 */
const play = (...reports: [currentTime: number, seekableDuration: number][]) => {
  for (const [currentTime, seekableDuration] of reports)
    act(() => player.onProgress?.({ currentTime, seekableDuration }));
};

test('a clip ends once, half a second early, and never before its length is known', () => {
  const onEnd = jest.fn();
  render(<Video source={1} onEnd={onEnd} />);
  // Lengths of 0 and NaN count as unknown, and 3.5 of 4 lies exactly on the limit, which is not
  // yet past it.
  play([0, 0], [1, Number.NaN], [1, 4], [3.5, 4]);
  expect(onEnd).not.toHaveBeenCalled();
  expect(player.paused).toBe(false);
  play([3.6, 4], [3.8, 4]);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(player.paused).toBe(true);
});

test.each([false, true])(
  'a clip that cannot play counts as ended once (repeating: %s)',
  (repeat) => {
    const onEnd = jest.fn();
    render(<Video source={1} repeat={repeat} onEnd={onEnd} />);
    act(() => player.onError?.());
    act(() => player.onError?.());
    expect(onEnd).toHaveBeenCalledTimes(1);
  },
);

test('a repeating clip goes on', () => {
  const onEnd = jest.fn();
  render(<Video source={1} repeat onEnd={onEnd} />);
  play([3.6, 4], [3.8, 4], [0.1, 4], [3.7, 4]);
  // 3.6, 3.8 and 3.7 are past 3.5 and each calls onEnd; 0.1 does not.
  expect(onEnd).toHaveBeenCalledTimes(3);
  expect(player.paused).toBe(false);
});
