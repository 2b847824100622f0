import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './types';

export type { AnimationProps } from './types';

type Fetch = () => Promise<{ default: object }>;

/** What the index of animations gives a browser is fetched first. */
const load = async (source: AnimationProps['source']): Promise<object | string> =>
  typeof source === 'function' ? (await (source as Fetch)()).default : source;

export const Animation = (props: AnimationProps) => {
  const { source, autoPlay = true, loop = true, speed = 1, frames, onFinish, style } = props;
  const host = useRef<View>(null);
  const finished = useRef(onFinish);
  finished.current = onFinish;
  const [from, to] = frames ?? [];
  useEffect(() => {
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
        autoplay: autoPlay && from === undefined,
        // The player writes into what it is given.
        ...(typeof animation === 'string'
          ? { path: animation }
          : { animationData: structuredClone(animation) }),
      });
      item.setSpeed(speed);
      item.addEventListener('complete', () => finished.current?.());
      if (autoPlay && from !== undefined && to !== undefined) item.playSegments([from, to], true);
    };
    // Whoever waits for the end of an animation goes on without it.
    start().catch(() => {
      if (!gone) finished.current?.();
    });
    return () => {
      gone = true;
      item?.destroy();
    };
  }, [source, autoPlay, loop, speed, from, to]);
  return <View ref={host} style={style} />;
};
