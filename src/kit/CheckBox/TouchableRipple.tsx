import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { themeColor } from '../theme';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const ripple = { color: themeColor.black70 };

export const TouchableRipple = ({ style, ...others }: Props) => (
  <Pressable
    android_ripple={ripple}
    {...others}
    style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
  />
);
