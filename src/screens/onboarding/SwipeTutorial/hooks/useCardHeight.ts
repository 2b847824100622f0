import { useWindowDimensions } from 'react-native';
import { useIsSideways } from '@/kit/hooks';

const TALLEST = 400;
/** The instruction above the card and the correction below it. */
const AROUND = 164;
const LEAST = { upright: 226, sideways: 140 };

/** Of a sample card: as tall as the window allows, and never too low for its buttons. */
export const useCardHeight = () => {
  const { height } = useWindowDimensions();
  const least = useIsSideways() ? LEAST.sideways : LEAST.upright;
  return Math.min(TALLEST, Math.max(least, height - AROUND));
};
