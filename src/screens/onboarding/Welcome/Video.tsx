/*
 * Wraps the platform player and works out the end of a clip from its progress reports. A clip that
 * does not repeat ends once and pauses; a repeating one plays on and calls onEnd for each report
 * near its end. An error ends either kind for good.
 */
import { useRef, useState } from 'react';
import { VideoPlayer, type VideoPlayerProps, type VideoProgress } from '@/platform/video';

const END_SECONDS_BEFORE_LAST_FRAME = 0.5;

type VideoProps = Pick<
  VideoPlayerProps,
  'source' | 'repeat' | 'onProgress' | 'onReadyForDisplay'
> & {
  onEnd?: () => void;
};

/** A clip that stops on its last visible frame. One that cannot play counts as ended. */
export const Video = ({ source, repeat, onProgress, onEnd, onReadyForDisplay }: VideoProps) => {
  const [paused, setPaused] = useState(false);
  // A ref changes at once, so a second report that arrives before the next render is already
  // turned away.
  const hasEnded = useRef(false);

  const endOnce = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setPaused(true);
    onEnd?.();
  };

  const handleProgress = (progress: VideoProgress) => {
    const { currentTime, seekableDuration } = progress;
    onProgress?.(progress);
    // Catches both 0 and NaN, the lengths reported before the real one is known.
    if (hasEnded.current || !seekableDuration) return;
    if (currentTime <= seekableDuration - END_SECONDS_BEFORE_LAST_FRAME) return;
    if (repeat) onEnd?.();
    else endOnce();
  };

  return (
    <VideoPlayer
      source={source}
      repeat={repeat}
      paused={paused}
      onProgress={handleProgress}
      onError={endOnce}
      onReadyForDisplay={onReadyForDisplay}
    />
  );
};
