/*
 * Holds the frame that the summary's cards share: padding, border, corners and background.
 */
import { StyleSheet } from 'react-native';
import { themeColor } from '@/kit/theme';

export const cardStyles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
});
