import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { themeColor } from '../theme';
import { useInsets } from './context';

export const BottomSheetBackDrop = (props: BottomSheetBackdropProps) => {
  // The sheet's room ends below the status bar; the dark must not.
  const { top } = useInsets();
  return (
    <BottomSheetBackdrop
      {...props}
      opacity={0.7}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      accessibilityLabel="Dismiss"
      style={[props.style, { top: -top, backgroundColor: themeColor.black, outlineOffset: -2 }]}
    />
  );
};
