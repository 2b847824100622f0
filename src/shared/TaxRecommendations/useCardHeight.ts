import { useWindowDimensions } from 'react-native';
import { isSmallDevice } from '@/platform/device/layout';

/** All cards in the row of recommendations are as high as this. */
export const useCardHeight = () => {
  const { height } = useWindowDimensions();
  return Math.max(440, height * (isSmallDevice ? 0.67 : 0.57));
};
