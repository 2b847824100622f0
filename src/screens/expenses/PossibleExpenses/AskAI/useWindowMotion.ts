/*
 * Animates the chat window between the button and its full size, and tells the caller how long to
 * keep it mounted.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { CHAT_ICON_SIZE } from './thread';

const MOVE = { duration: 400, easing: Easing.inOut(Easing.exp) };
const DARKNESS = 0.7;

/** The window grows out of the chat button, and stays on the screen until it has gone back into it. */
export const useWindowMotion = (isOpen: boolean) => {
  const [isShown, setIsShown] = useState(isOpen);
  // Set during render, so the window mounts without waiting for an effect.
  if (isOpen && !isShown) setIsShown(true);
  // The screen's height stands in until the window has been measured.
  const [height, setHeight] = useState(useWindowDimensions().height);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.value = withTiming(isOpen ? 1 : 0, MOVE);
    if (isOpen) return;
    // Unmounting waits for the 400 ms motion; reopening earlier cancels it.
    const gone = setTimeout(() => setIsShown(false), MOVE.duration);
    return () => clearTimeout(gone);
  }, [isOpen, progress]);

  const darkening = useAnimatedStyle(() => ({ opacity: progress.value * DARKNESS }));
  // Scaling is about the centre, so the shift is half the height plus the button: a window of 400
  // starts 200 + 56 = 256 lower.
  const growing = useAnimatedStyle(
    () => ({
      transform: [
        { translateY: interpolate(progress.value, [0, 1], [height / 2 + CHAT_ICON_SIZE, 0]) },
        { scale: progress.value },
      ],
    }),
    [height],
  );
  return { isShown, setHeight, darkening, growing };
};
