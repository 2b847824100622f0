import type { ViewStyle } from 'react-native';
import { themeColor } from '@/kit/theme';

/** The look of the cards that show an example summary. */
export const sampleCard: ViewStyle = {
  padding: 16,
  borderWidth: 1,
  borderRadius: 12,
  borderColor: themeColor.black80,
  backgroundColor: themeColor.black90,
};
