import type { GestureResponderEvent } from 'react-native';
import type { PressHandler } from '../Buttons/useClick';
import type { IconProps } from '../Icon';

/** The props of an icon as a record; an empty one stands for no icon. */
export type IconDescription = Partial<IconProps>;

export type RightIconDescription = IconDescription & {
  onPress?: PressHandler<GestureResponderEvent>;
};

/** What a screen reader calls an icon that can be pressed: "CROSS_FILLED" is "cross filled". */
export const spokenIconName = (type: string) => type.toLowerCase().replaceAll('_', ' ');
