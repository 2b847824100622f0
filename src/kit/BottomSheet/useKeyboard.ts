/*
 * Keeps two things apart: whether the keyboard is shown, set by its events, and how far the lift
 * has come, which an effect then animates. `isKeyboardHandled` is shared with the caller; while it
 * is true, events and effect leave the lift alone.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { steadyNow } from '@/constants/helpers/timing';
import { isIOS } from '@/platform/device';
import { focusedField } from '../KeyboardView/focusedField';

/**
 * Android tells of the keyboard only once it has moved.
 */
const SHOW = isIOS ? 'keyboardWillShow' : 'keyboardDidShow';
export const KEYBOARD_HIDES = isIOS ? 'keyboardWillHide' : 'keyboardDidHide';

/**
 * Lifts a container by the height of the keyboard, in step with it. The container takes `liftStyle`,
 * or moves itself by `translateAnim` (0 to 1) times `positionToTranslate`.
 */
export const useKeyboard = ({ isActive = true }: { isActive?: boolean } = {}) => {
  const bottomContainer = useRef<View>(null);
  const isKeyboardHandled = useRef(false);
  const translateAnim = useSharedValue(0);
  // A start value, replaced by the real height at the first show that counts.
  const [positionToTranslate, setPositionToTranslate] = useState(410);
  const [isShown, setIsShown] = useState(false);
  const lastShow = useRef<{ duration: number; eventTime: number }>(undefined);
  lastShow.current ??= { duration: 250, eventTime: steadyNow() };

  const startsActive = useRef(isActive);
  // Only a hook that is active from its first render dismisses the keyboard; becoming active later
  // does not.
  useEffect(() => {
    if (startsActive.current) Keyboard.dismiss();
  }, []);

  useEffect(() => {
    if (!isActive) return;
    const show = (event: KeyboardEvent) => {
      if (isKeyboardHandled.current || !focusedField()) return;
      lastShow.current = { duration: event.duration, eventTime: steadyNow() };
      setPositionToTranslate(event.endCoordinates.height);
      setIsShown(true);
    };
    const hide = () => {
      if (!isKeyboardHandled.current) setIsShown(false);
    };
    const listeners = [
      Keyboard.addListener(SHOW, show),
      Keyboard.addListener(KEYBOARD_HIDES, hide),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      // With the listeners gone no hide would arrive, so the lift is ended here.
      setIsShown(false);
    };
  }, [isActive]);

  useEffect(() => {
    if (isKeyboardHandled.current || !lastShow.current) return;
    const { duration, eventTime } = lastShow.current;
    // The keyboard has been moving since the event: of 250 ms, 40 spent on rendering leave 210 for
    // the lift.
    const remaining = duration - (steadyNow() - eventTime);
    const target = isShown ? 1 : 0;
    translateAnim.value = remaining > 0 ? withTiming(target, { duration: remaining }) : target;
  }, [isShown, translateAnim]);

  const liftStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: -translateAnim.value * positionToTranslate }] }),
    [positionToTranslate],
  );

  return { bottomContainer, translateAnim, positionToTranslate, isKeyboardHandled, liftStyle };
};
