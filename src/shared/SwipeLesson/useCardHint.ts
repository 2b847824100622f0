import { type RefObject, useCallback, useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { isIOS } from '@/platform/device';
import { type HintLoop, type HintTiming, useHintLoop } from './useHintLoop';

const TALL_WINDOW = 800;

export type CardMove = {
  /** How far the hint tilts the card, in degrees. */
  rotation: number;
  translationAxis: 'horizontal' | 'vertical';
  /** How far the hint moves the card; negative is left or up. */
  translateTo: number;
};

export type CardHintProps = HintTiming & {
  /** Receives what starts and stops the hint. */
  loopAnimationRef: RefObject<HintLoop | null>;
  startAnimation: () => void;
  stopAnimation: () => void;
};

/** A sample card hints at the only way it can go, as long as the app is in front. */
export const useCardHint = (move: CardMove, props: CardHintProps) => {
  const { rotation, translationAxis, translateTo } = move;
  const { loopAnimationRef, startAnimation, stopAnimation } = props;
  const hint = useHintLoop(loopAnimationRef, props);
  const hinting = useAnimatedStyle(() => {
    const offset = hint.value * translateTo;
    return {
      transform: [
        translationAxis === 'horizontal' ? { translateX: offset } : { translateY: offset },
        { rotate: `${hint.value * rotation}deg` },
      ],
    };
  });

  useEffect(() => {
    let isActive = currentAppState() === 'active';
    return subscribeToAppState((state) => {
      const wasActive = isActive;
      isActive = state === 'active';
      if (isActive && !wasActive) startAnimation();
      if (!isActive && wasActive) stopAnimation();
    });
  }, [startAnimation, stopAnimation]);

  const edge = useWindowDimensions().height > TALL_WINDOW ? 150 : 60;
  const fullShadow = useSharedValue(0);
  /** On an iPhone the edge shines while a drag has nearly reached it. */
  const lightEdge = useCallback(
    (dx: number, dy: number) => {
      'worklet';
      if (!isIOS) return;
      const travel = translationAxis === 'horizontal' ? dx : dy;
      fullShadow.value = travel * Math.sign(translateTo) >= edge ? 1 : 0;
    },
    [edge, fullShadow, translateTo, translationAxis],
  );
  return { hint, hinting, fullShadow, lightEdge };
};
