/*
 * Tells a card how far to move when the keyboard opens, and animates a progress value between 0
 * and 1 for it. A show event measures the focused field, then stores field position and keyboard
 * height, from which the distance and the duration follow.
 */
import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, TextInput, type View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { isAndroid, isIOS } from '@/platform/device';

const FALLBACK_TOP = 169;
const POINTS_PER_MS = 0.96;

/** Where the field that is typed into begins within the card; nothing when none is. */
const measureFocusedField = (card: RefObject<View | null>, onTop: (top: number) => void) => {
  // Falls back to the fixed top when the focus lookup or the card is missing, or when measuring
  // fails.
  const { currentlyFocusedInput } = TextInput.State ?? {};
  if (!currentlyFocusedInput || !card.current) return onTop(FALLBACK_TOP);
  currentlyFocusedInput()?.measureLayout(
    card.current,
    (_left, top) => onTop(top),
    () => onTop(FALLBACK_TOP),
  );
};

export const useKeyboardLift = (card: RefObject<View | null>, fixedDistance?: number) => {
  const [isKeyboardUp, setIsKeyboardUp] = useState(false);
  const [keyboard, setKeyboard] = useState({ y: 0, keyboardHeight: 0 });
  const translateAnim = useSharedValue(0);
  // A fixed distance wins, even 0. Otherwise, with height 300 and field top 169, Android gets 131
  // and iOS 300.
  const distance = fixedDistance ?? keyboard.keyboardHeight - (isAndroid ? keyboard.y : 0);

  useEffect(() => {
    // Android does not reliably emit the "will" events, so it listens for the "did" ones.
    const shown = Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', (event) => {
      const keyboardHeight = event.endCoordinates.height;
      measureFocusedField(card, (y) => {
        setKeyboard({ y, keyboardHeight });
        setIsKeyboardUp(true);
      });
    });
    const hidden = Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () =>
      setIsKeyboardUp(false),
    );
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [card]);

  useEffect(() => {
    // A distance of 96 takes 100 ms; the absolute value keeps a negative distance from giving a
    // negative duration.
    const duration = Math.abs(distance) / POINTS_PER_MS;
    translateAnim.value = withTiming(isKeyboardUp ? 1 : 0, { duration });
  }, [isKeyboardUp, distance, translateAnim]);

  return { isKeyboardUp, translateAnim, distance };
};
