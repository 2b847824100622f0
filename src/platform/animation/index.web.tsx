import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './types';

export type { AnimationProps } from './types';

export const Animation = (props: AnimationProps) => {
  const { source, autoPlay = true, loop = true, speed = 1, frames, onFinish, style } = props;
  const host = useRef<View>(null);
  const finished = useRef(onFinish);
  finished.current = onFinish;
  const [from, to] = frames ?? [];
  useEffect(() => {
    let item: AnimationItem | undefined;
    let gone = false;
    // The player is large and no first screen needs it.
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (gone || !host.current) return;
      item = player.loadAnimation({
        container: host.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: autoPlay && from === undefined,
        // The player writes into what it is given.
        ...(typeof source === 'string'
          ? { path: source }
          : { animationData: structuredClone(source) }),
      });
      item.setSpeed(speed);
      item.addEventListener('complete', () => finished.current?.());
      if (autoPlay && from !== undefined && to !== undefined) item.playSegments([from, to], true);
    });
    return () => {
      gone = true;
      item?.destroy();
    };
  }, [source, autoPlay, loop, speed, from, to]);
  return <View ref={host} style={style} />;
};
