import type { ReactNode } from 'react';
import type {
  ScrollViewProps,
  StatusBarProps,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { OverlayType } from '@/constants/loadStatus';
import type { BottomButtonConfig, BUTTON_GROUP } from '../BottomContainer';
import type { ClickLogEvent } from '../Buttons';
import type { NavBarVariant } from '../NavBar';

type Press = BottomButtonConfig['onPress'];

export type ScreenOverlayProps = {
  overlayType?: OverlayType;
  isVisible?: boolean;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  onButtonPress?: () => unknown;
  /** Nobody may leave before it is over. */
  isHeld?: boolean;
};

export type FrameProps = {
  children?: ReactNode;
  /** Name of the screen, for the reports of its overlay. */
  screen?: string;
  overlayProps?: ScreenOverlayProps;
  useNewBackground?: boolean;
  outerMostStyles?: StyleProp<ViewStyle>;
  hasExplicitStatusBar?: boolean;
  explicitStatusBarAndroidProps?: StatusBarProps;
  iOSStatusBarStyle?: StyleProp<ViewStyle>;
};

export type HeaderProps = {
  withoutHeader?: boolean;
  navBarVariant?: NavBarVariant;
  withBack?: boolean;
  /** Takes the place of going back. */
  onBackPress?: () => unknown;
  backText?: string;
  withoutLogo?: boolean;
  whiteLogo?: boolean;
  middleTitle?: string;
  middleTitleOpacity?: SharedValue<number>;
  middleTitleStyle?: StyleProp<TextStyle>;
  rightCta?: ReactNode;
  showLoader?: boolean;
  logEvent?: ClickLogEvent;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** Stays below the nav bar while the children scroll. */
  underHeader?: ReactNode;
  navBarStyle?: StyleProp<ViewStyle>;
};

export type BodyProps = {
  viewContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The children scroll, the buttons stay. */
  scrollableChildren?: boolean;
  childrenWrapperProps?: ScrollViewProps;
  /** The children and the buttons scroll together. */
  scrollableChildrenWithButton?: boolean;
  childrenWithBottomButtonsWrapperProps?: ScrollViewProps;
  wrapperStyles?: StyleProp<ViewStyle>;
  stickyfooter?: ReactNode;
  /** The children scroll by themselves: without buttons they run on to the lower edge. */
  runsToLowerEdge?: boolean;
  shouldShowLinearGradient?: boolean;
};

export type ButtonGroupProps = {
  buttonCase?: BUTTON_GROUP;
  bottomContainerOpacityValue?: number | SharedValue<number>;
  primaryButtonTitle?: string;
  primaryButtonOnPress?: Press;
  primaryButtonDisabled?: boolean;
  primaryButtonLoading?: boolean;
  primaryButtonIcon?: ReactNode;
  primaryButtonIsError?: boolean;
  primaryLogEvent?: ClickLogEvent;
  secondaryButtonTitle?: string;
  secondaryButtonOnPress?: Press;
  secondaryButtonDisabled?: boolean;
  tertiaryButtonTitle?: string;
  tertiaryButtonOnPress?: Press;
  tertiaryButtonDisabled?: boolean;
  tertiaryButtonIsError?: boolean;
};

export type VelmorScreenProps = FrameProps & HeaderProps & BodyProps & ButtonGroupProps;
