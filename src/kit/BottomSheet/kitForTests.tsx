/*
 * Stands in for the sheet kit in tests, with plain views and with commands that call the props
 * directly. Mounting reports nothing, so a test that needs a sheet at rest must call `onChange` or
 * `snapToIndex` itself.
 */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { createElement, type Ref, useImperativeHandle } from 'react';
import { ScrollView, View } from 'react-native';

// Nothing is measured or animated in a test, so the real kit would never close. This one closes at
// once and tells of it in the same order:
// jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

type Commands = Record<'close' | 'expand' | 'collapse', () => void> & {
  snapToIndex: (index: number) => void;
};
type Props = BottomSheetProps & { ref?: Ref<Commands> };

export default function Kit({ ref, ...props }: Props) {
  const close = () => {
    props.onChange?.(-1, 0, 0);
    props.onClose?.();
  };
  const snapToIndex = (index: number) => props.onChange?.(index, 0, 0);
  const expand = () => snapToIndex(1);
  const collapse = () => snapToIndex(0);
  // Without dependencies the commands are made anew at each render and so call the newest props.
  useImperativeHandle(ref, () => ({ close, snapToIndex, expand, collapse }));
  const Handle = props.handleComponent as (() => null) | undefined;
  // The view carries the props it was given, so a test can find it by `testID` and read or call
  // them.
  return createElement(
    View,
    { ...(props as object), testID: 'bottomSheetKit' },
    Handle ? <Handle /> : null,
    props.children,
  );
}

export const BottomSheetView = View;
export const BottomSheetScrollView = ScrollView;
export const BottomSheetBackdrop = View;

const animatedLayoutState = { value: { containerHeight: 800, handleHeight: 28 } };
const animatedKeyboardState = { set: () => {} };

export const useBottomSheetInternal = () => ({
  animatedLayoutState,
  animatedKeyboardState,
  enableDynamicSizing: true,
});

/**
 * One object for every call, so an effect that depends on `snapToIndex` does not run again.
 */
const commands = { snapToIndex: () => {} };
export const useBottomSheet = () => commands;
export const useBottomSheetTimingConfigs = (configs: object) => configs;
