import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { getSheetKit } from '@/platform/sheetKit';
import { themeColor } from '../theme';
import { BottomSheetContext, HANDLE_VARIANT, useInsets } from './context';

const DISMISS = { accessibilityLabel: 'Dismiss' } as const;
const SILENT = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

export const BottomSheetBackDrop = (props: BottomSheetBackdropProps) => {
  const { BottomSheetBackdrop } = getSheetKit();
  // The sheet's room ends below the status bar; the dark must not.
  const { top } = useInsets();
  // The other handles have a button that closes.
  const isOnlyButton = useContext(BottomSheetContext).handleVariant === HANDLE_VARIANT.DEFAULT;
  return (
    <BottomSheetBackdrop
      {...props}
      opacity={0.7}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      {...(isOnlyButton ? DISMISS : SILENT)}
      style={[props.style, { top: -top, backgroundColor: themeColor.black, outlineOffset: -2 }]}
    />
  );
};
