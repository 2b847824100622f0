/*
 * Plays a Lottie animation on phones by steering the native view through its ref. The effect plays
 * or pauses whenever the settings it depends on change; a still loop is held at progress 0.5.
 */
import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { AnimationProps } from './types';

export type { AnimationProps } from './types';

export const Animation = (props: AnimationProps) => {
  const { source, autoPlay = true, loop = true, speed = 1, frames, onFinish, style } = props;
  const view = useRef<LottieView>(null);
  // Taken apart into numbers, which the effect compares by value: a new but equal `frames` array
  // does not restart playback.
  const [from, to] = frames ?? [];
  // A loop is decoration, which people who ask for less motion see in its middle.
  const isStill = useReducedMotion() && autoPlay && loop;
  useEffect(() => {
    if (isStill) return;
    if (autoPlay) view.current?.play(from, to);
    else view.current?.pause();
  }, [autoPlay, from, to, isStill]);
  return (
    <LottieView
      ref={view}
      source={typeof source === 'string' ? { uri: source } : (source as never)}
      loop={loop}
      progress={isStill ? 0.5 : undefined}
      speed={speed}
      style={style}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onFinish?.();
      }}
    />
  );
};
