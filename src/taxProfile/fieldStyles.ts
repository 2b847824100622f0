/*
 * Adds the colour of a field's state to the caller's style, on the text of a title or the border
 * of a container. The colour comes last in the array, so it wins over one the caller has set.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { themeColor } from '@/constants/themeColors';

type FieldState = { isError?: boolean; isHighlighted?: boolean };

const markOf = ({ isError, isHighlighted }: FieldState): string | undefined => {
  // An error outranks a highlight when both are set.
  if (isError) return themeColor.errorRed;
  return isHighlighted ? themeColor.velmorYellow : undefined;
};

export const getInputFieldTitleStyle = (
  style: StyleProp<TextStyle>,
  state: FieldState,
): StyleProp<TextStyle> => {
  const color = markOf(state);
  return color ? [style, { color }] : style;
};

export const getInputFieldContainerStyle = (
  style: StyleProp<ViewStyle>,
  state: FieldState,
): StyleProp<ViewStyle> => {
  const borderColor = markOf(state);
  // Without a mark the caller's style goes back unwrapped.
  return borderColor ? [style, { borderColor }] : style;
};
