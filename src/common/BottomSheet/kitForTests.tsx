import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { createElement, type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

// Nothing is measured or animated in a test, so the real kit would never close. This one closes at
// once and tells of it in the same order:
// jest.mock('@gorhom/bottom-sheet', () => require('@/common/BottomSheet/kitForTests'));

type Props = BottomSheetProps & { ref?: Ref<{ close: () => void }> };

export default function Kit({ ref, ...props }: Props) {
  const close = () => {
    props.onChange?.(-1, 0, 0);
    props.onClose?.();
  };
  useImperativeHandle(ref, () => ({ close }));
  const Handle = props.handleComponent as (() => null) | undefined;
  return createElement(
    View,
    { ...(props as object), testID: 'bottomSheetKit' },
    Handle ? <Handle /> : null,
    props.children,
  );
}

export const BottomSheetView = View;
export const BottomSheetBackdrop = View;

const animatedLayoutState = { value: { containerHeight: 800, handleHeight: 28 } };
const animatedKeyboardState = { set: () => {} };

export const useBottomSheetInternal = () => ({
  animatedLayoutState,
  animatedKeyboardState,
  enableDynamicSizing: true,
});

const commands = { snapToIndex: () => {} };
export const useBottomSheet = () => commands;
