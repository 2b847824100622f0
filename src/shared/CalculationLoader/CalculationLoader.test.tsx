/*
 * Follows one loader through being shown, reaching the end of its clip, being hidden and being
 * shown again. The video player is replaced by a stub that keeps its latest props, so the test can
 * end the clip by hand.
 */
import { act, render } from '@testing-library/react-native';
import type { VideoPlayerProps } from '@/platform/video';
import { trackPopUpOpen } from '@/services/analytics/events';
import { CalculationLoader } from '.';

jest.mock('@/services/analytics/events');
let player: VideoPlayerProps | undefined;
jest.mock('@/platform/video', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    player = props;
    return null;
  },
}));

test('the loader stays after its clip, and only a later showing is reported', () => {
  const onEnd = jest.fn();
  const loader = (isVisible: boolean) => (
    <CalculationLoader isVisible={isVisible} loadingDoneOnce={onEnd} />
  );
  // Mounted visible, so the effect finds no change from hidden to shown and reports nothing.
  const view = render(loader(true));
  act(() => player?.onEnd?.());
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(view.toJSON()).not.toBeNull();
  expect(trackPopUpOpen).not.toHaveBeenCalled();
  view.rerender(loader(false));
  expect(view.toJSON()).toBeNull();
  view.rerender(loader(true));
  expect(trackPopUpOpen).toHaveBeenCalledTimes(1);
});
