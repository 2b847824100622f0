import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { AnimationProps } from './types';

export type { AnimationProps } from './types';

export const Animation = (props: AnimationProps) => {
  const { source, autoPlay = true, loop = true, speed = 1, frames, onFinish, style } = props;
  const view = useRef<LottieView>(null);
  const [from, to] = frames ?? [];
  useEffect(() => {
    if (autoPlay) view.current?.play(from, to);
    else view.current?.pause();
  }, [autoPlay, from, to]);
  return (
    <LottieView
      ref={view}
      source={typeof source === 'string' ? { uri: source } : (source as never)}
      loop={loop}
      speed={speed}
      style={style}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onFinish?.();
      }}
    />
  );
};
