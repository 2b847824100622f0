import type { GestureResponderEvent } from 'react-native';
import type { PressHandler } from '../Buttons/useClick';
import type { IconProps } from '../Icon';

/** The props of an icon as a record; an empty one stands for no icon. */
export type IconDescription = Partial<IconProps>;

export type RightIconDescription = IconDescription & {
  /** What a screen reader calls its press; by default the icon's name. */
  spokenName?: string;
  onPress?: PressHandler<GestureResponderEvent>;
};

/** "CROSS_FILLED" is "cross filled". */
export const spokenIconName = ({ spokenName, type }: RightIconDescription) =>
  spokenName ?? type?.toLowerCase().replaceAll('_', ' ');
