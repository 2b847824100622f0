import type { ViewStyle } from 'react-native';
import { themeColor } from '../theme';

const RADIUS = 12;

/** The look of every sheet and card that rises from below. */
export const risen = {
  borderTopLeftRadius: RADIUS,
  borderTopRightRadius: RADIUS,
  backgroundColor: themeColor.offBlack,
} satisfies ViewStyle;
