import { forwardRef, useContext, useEffect } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { getSheetKit } from '@/platform/sheetKit';
import { TextInputBox, type TextInputBoxProps } from '../TextInputBox';
import { BottomSheetContext } from './context';
import { KEYBOARD_HIDES } from './useKeyboard';

// The kit makes room for the keyboard while it knows of a field in use; which one is all the same.
const SOME_FIELD = 1;

/** A text field for sheets whose content should make room for the keyboard by itself. */
export const BottomSheetTextInput = forwardRef<TextInput, TextInputBoxProps>(
  function BottomSheetTextInput({ onFocus, onBlur, ...others }, ref) {
    const { useBottomSheet, useBottomSheetInternal } = getSheetKit();
    const { animatedKeyboardState } = useBottomSheetInternal();
    const { snapToIndex } = useBottomSheet();
    const { isKeyboardHandled } = useContext(BottomSheetContext);

    useEffect(() => {
      const listener = Keyboard.addListener(KEYBOARD_HIDES, () => snapToIndex(0));
      return () => listener.remove();
    }, [snapToIndex]);

    const hand = (toKit: boolean) => {
      const target = toKit ? SOME_FIELD : undefined;
      animatedKeyboardState.set((state) => ({ ...state, target }));
      isKeyboardHandled.current = toKit;
    };
    return (
      <TextInputBox
        {...others}
        ref={ref}
        onFocus={() => {
          hand(true);
          onFocus?.();
        }}
        onBlur={() => {
          hand(false);
          onBlur?.();
        }}
      />
    );
  },
);
