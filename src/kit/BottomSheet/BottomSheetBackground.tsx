import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { themeColor } from '../theme';

export const BottomSheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, bodyStyles.body]} />
);

const bodyStyles = StyleSheet.create({
  body: {
    backgroundColor: themeColor.offBlack,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black60,
    // The side borders lie just outside the screen.
    left: -1,
    right: -1,
  },
});
