import { useWindowDimensions } from 'react-native';

const SMALLEST = 48;

/**
 * For a picture in a scroll view, where nothing makes it shrink by itself: in a low window it gives
 * way to the headline and the choices below, which with the rest of the screen take so many points.
 */
export const usePictureHeight = (full: number, rest: number) => {
  const free = useWindowDimensions().height - rest;
  return free < SMALLEST ? 0 : Math.min(full, free);
};
