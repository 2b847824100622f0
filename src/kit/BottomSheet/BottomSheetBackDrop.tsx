import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { getSheetKit } from '@/platform/sheetKit';
import { Touchable } from '../Buttons';
import { themeColor } from '../theme';
import { BottomSheetContext, HANDLE_VARIANT, useInsets } from './context';

/** The kit's own press would hear of taps that the press shield keeps away. */
const SILENT = {
  pressBehavior: 'none',
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
} as const;

export const BottomSheetBackDrop = (props: BottomSheetBackdropProps) => {
  const { BottomSheetBackdrop, useBottomSheet } = getSheetKit();
  const { close } = useBottomSheet();
  // The sheet's room ends below the status bar; the dark must not.
  const { top } = useInsets();
  // The other handles have a button that closes.
  const isOnlyButton = useContext(BottomSheetContext).handleVariant === HANDLE_VARIANT.DEFAULT;
  return (
    <BottomSheetBackdrop
      {...props}
      {...SILENT}
      opacity={0.7}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      style={[props.style, { top: -top, backgroundColor: themeColor.black }]}
    >
      <Touchable
        accessibilityLabel="Dismiss"
        aria-hidden={!isOnlyButton}
        tabIndex={isOnlyButton ? 0 : -1}
        activeOpacity={1}
        onPress={() => close()}
        style={styles.area}
      />
    </BottomSheetBackdrop>
  );
};

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, outlineOffset: -2 } });
