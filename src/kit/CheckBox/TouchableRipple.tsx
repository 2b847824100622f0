/*
 * Gives a touchable default press feedback; the caller's props come last and replace it.
 */
import { Touchable, type TouchableProps } from '../Buttons/Touchable';
import { themeColor } from '../theme';

const ripple = { color: themeColor.black70 };

export const TouchableRipple = (props: TouchableProps) => (
  <Touchable android_ripple={ripple} activeOpacity={0.7} {...props} />
);
