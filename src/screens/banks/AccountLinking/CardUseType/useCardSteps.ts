import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE = { duration: 400 };

/**
 * The card moves at once, the question below it changes while it is faded out. Until both belong
 * to the same account again nothing may be answered and no further step begins.
 */
export const useCardSteps = () => {
  const [carouselIndex, setCarouselIndex] = useState(0);
  const [currentCardIndex, setCurrentCardIndex] = useState(0);
  const isMoving = useRef(false);
  const bottomContainerOpacity = useSharedValue(1);

  const isFocused = useIsFocused();
  useEffect(() => {
    // Saved and left once, the screen begins anew with whatever is to be classified next.
    if (!isFocused) return;
    setCarouselIndex(0);
    setCurrentCardIndex(0);
  }, [isFocused]);

  const arrive = (index: number) => {
    isMoving.current = false;
    setCurrentCardIndex(index);
    bottomContainerOpacity.value = withTiming(1, FADE);
  };

  const moveBy = (step: 1 | -1) => {
    const index = currentCardIndex + step;
    isMoving.current = true;
    setCarouselIndex(index);
    // Also after an interrupted fade, which would otherwise leave card and question apart.
    bottomContainerOpacity.value = withTiming(0, FADE, () => {
      scheduleOnRN(arrive, index);
    });
  };

  return { carouselIndex, currentCardIndex, isMoving, moveBy, bottomContainerOpacity };
};
