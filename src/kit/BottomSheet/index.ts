export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export {
  BottomSheetStack,
  type BottomSheetStackProps,
  DynamicBottomSheetStack,
} from './BottomSheetStack';
export { BottomSheetTextInput } from './BottomSheetTextInput';
export { ChildContainer } from './ChildContainer';
export { BottomSheetContext, HANDLE_VARIANT } from './context';
export { DynamicBottomSheet, type DynamicBottomSheetProps } from './DynamicBottomSheet';
export { useKeyboard } from './useKeyboard';
