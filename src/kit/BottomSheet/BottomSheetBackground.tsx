/*
 * Draws the body behind a sheet's content, bordered at the top and sides; its own look comes after
 * the kit's style and so wins where both set a property.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { risen } from '../styles/risen';
import { themeColor } from '../theme';

export const BottomSheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, bodyStyles.body]} />
);

const bodyStyles = StyleSheet.create({
  body: {
    ...risen,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black60,
    // The side borders lie just outside the screen.
    left: -1,
    right: -1,
  },
});
