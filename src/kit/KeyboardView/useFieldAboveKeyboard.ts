import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, type ScrollView, type View } from 'react-native';
import { isIOS } from '@/platform/device';
import { focusedField } from './focusedField';

const SHOW = isIOS ? 'keyboardWillShow' : 'keyboardDidShow';
const HIDE = isIOS ? 'keyboardWillHide' : 'keyboardDidHide';

/**
 * Scrolls so far that the focused field ends `extraHeight` above the keyboard. Frames are measured
 * in the window, which holds whether or not the system has made room for the keyboard itself.
 */
export const useFieldAboveKeyboard = (options: { isEnabled: boolean; extraHeight: number }) => {
  const { isEnabled, extraHeight } = options;
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardTop = useRef<number>(undefined);
  const [coveredHeight, setCoveredHeight] = useState(0);

  const showField = useCallback(() => {
    const top = keyboardTop.current;
    const field = focusedField();
    if (!isEnabled || top === undefined || !field) return;
    field.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + extraHeight - top;
      if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden, animated: true });
    });
  }, [isEnabled, extraHeight]);

  useEffect(() => {
    if (!isEnabled) return;
    const show = (event: KeyboardEvent) => {
      const top = event.endCoordinates.screenY;
      keyboardTop.current = top;
      const frame = scrollView.current?.getNativeScrollRef() as View | null | undefined;
      frame?.measureInWindow((_x, y, _width, height) =>
        setCoveredHeight(Math.max(y + height - top, 0)),
      );
    };
    const hide = () => {
      keyboardTop.current = undefined;
      setCoveredHeight(0);
    };
    const listeners = [Keyboard.addListener(SHOW, show), Keyboard.addListener(HIDE, hide)];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [isEnabled]);

  // Once the room below the form is there, it can be scrolled far enough.
  useEffect(() => {
    if (coveredHeight > 0) showField();
  }, [coveredHeight, showField]);

  return { scrollView, offset, coveredHeight, showField };
};
