import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useEffectEvent } from '../effectEvent';
import type { AnimationProps } from './types';

export type { AnimationProps } from './types';

type Fetch = () => Promise<{ default: object }>;

/** What the index of animations gives a browser is fetched first. */
const load = async (source: AnimationProps['source']): Promise<object | string> =>
  typeof source === 'function' ? (await (source as Fetch)()).default : source;

/** For people who ask for less motion: a loop in its middle, anything else as it ends. */
const standStill = (item: AnimationItem, isLoop: boolean, frames: [number, number]) => {
  const [from, to] = frames;
  item.goToAndStop(isLoop ? (from + to) / 2 : to - 1, true);
};

export const Animation = (props: AnimationProps) => {
  const { source, autoPlay = true, loop = true, speed = 1, frames, onFinish, style } = props;
  const host = useRef<View>(null);
  const finish = useEffectEvent(() => onFinish?.());
  const [from, to] = frames ?? [];
  const isStill = useReducedMotion() && autoPlay;
  useEffect(() => {
    let end: ReturnType<typeof setTimeout>;
    let item: AnimationItem | undefined;
    let gone = false;
    const start = async () => {
      // The player is large and no first screen needs it.
      const playerCode = import('lottie-web/build/player/lottie_light');
      const [{ default: player }, animation] = await Promise.all([playerCode, load(source)]);
      if (gone || !host.current) return;
      item = player.loadAnimation({
        container: host.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: autoPlay && !isStill && from === undefined,
        // The player writes into what it is given.
        ...(typeof animation === 'string'
          ? { path: animation }
          : { animationData: structuredClone(animation) }),
      });
      item.setSpeed(speed);
      item.addEventListener('complete', finish);
      const part: [number, number] | undefined =
        from === undefined || to === undefined ? undefined : [from, to];
      if (isStill) {
        const still = item;
        still.addEventListener('DOMLoaded', () => {
          standStill(still, loop, part ?? [0, still.totalFrames]);
          // Whoever waits for the end has as much time to read as everybody else.
          if (!loop) end = setTimeout(finish, still.getDuration() * 1000);
        });
      } else if (autoPlay && part) item.playSegments(part, true);
    };
    // Whoever waits for the end of an animation goes on without it.
    start().catch(() => {
      if (!gone) finish();
    });
    return () => {
      gone = true;
      clearTimeout(end);
      item?.destroy();
    };
  }, [source, autoPlay, loop, speed, from, to, isStill]);
  return <View ref={host} style={style} />;
};
