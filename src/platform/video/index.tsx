/*
 * Wraps an expo-video player in a muted component that tells of progress, end, failure and the
 * first frame through optional callbacks. One effect subscribes to the player's events, another
 * applies `paused` and `repeat`, and both run again when the player is replaced. Callbacks are
 * read from a ref at the moment of an event, so a parent may pass new functions with each render
 * without a new subscription.
 */
import { useVideoPlayer, type VideoSource, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type VideoProgress = {
  /** Both in seconds; the duration is 0 until it is known. */
  currentTime: number;
  seekableDuration: number;
};

export type VideoPlayerProps = {
  source: VideoSource;
  paused: boolean;
  repeat?: boolean;
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: () => void;
  onError?: () => void;
  onReadyForDisplay?: () => void;
  style?: StyleProp<ViewStyle>;
};

const REPORT_EVERY_SECONDS = 0.25;

/** A silent clip without controls. */
export const VideoPlayer = (props: VideoPlayerProps) => {
  const { source, paused, repeat = false } = props;
  const listeners = useRef(props);
  listeners.current = props;
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    // Lets the sound of other apps go on while the clip plays.
    created.audioMixingMode = 'mixWithOthers';
    // While this is 0, its default, expo-video sends no 'timeUpdate' and `onProgress` would stay
    // silent.
    created.timeUpdateEventInterval = REPORT_EVERY_SECONDS;
  });

  useEffect(() => {
    // `|| 0` also turns a NaN duration into 0.
    const progress = player.addListener('timeUpdate', ({ currentTime }) =>
      listeners.current.onProgress?.({ currentTime, seekableDuration: player.duration || 0 }),
    );
    const status = player.addListener('statusChange', (change) => {
      if (change.status === 'error') listeners.current.onError?.();
    });
    const end = player.addListener('playToEnd', () => listeners.current.onEnd?.());
    // It may have failed before anybody listened.
    if (player.status === 'error') listeners.current.onError?.();
    // Another source can bring another player, so the listeners must leave the old one.
    return () => {
      progress.remove();
      status.remove();
      end.remove();
    };
  }, [player]);

  useEffect(() => {
    player.loop = repeat;
    if (paused) player.pause();
    else player.play();
  }, [player, paused, repeat]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      playsInline
      contentFit="contain"
      onFirstFrameRender={() => listeners.current.onReadyForDisplay?.()}
      style={[videoStyles.fill, props.style]}
    />
  );
};

// In a browser insets alone do not size a clip.
const videoStyles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
