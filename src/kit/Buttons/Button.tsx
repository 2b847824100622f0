/*
 * Draws a pressable row of an icon and a title, with a spinner laid over both while it is busy.
 * Presses go through useClick, whose loading flag joins the caller's isLoading in one busy state
 * that also disables the Pressable. Size and variant each pick a set of styles, and these are
 * merged in an array where later entries win.
 */
import { memo, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../Text';
import { Spinner } from './Spinner';
import { sameClickProps } from './sameClickProps';
import { type ButtonIconPosition, type ButtonSize, buttonMetrics } from './sizes';
import { type ClickLogEvent, type PressHandler, useClick } from './useClick';
import { VARIANT, type Variant, variantLooks } from './variants';

export type ButtonProps = {
  children?: ReactNode;
  variant?: Variant;
  size?: ButtonSize;
  iconPosition?: ButtonIconPosition;
  icon?: ReactNode;
  onPress?: PressHandler<GestureResponderEvent>;
  logEvent?: ClickLogEvent;
  disabled?: boolean;
  isLoading?: boolean;
  isError?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

/** A browser's zoom makes windows this narrow. */
const NARROW = 300;

/**
 * Decides between the titled and the icon-only layout: '', null and [] count as no title, while an
 * array with any entry counts as one.
 */
const hasTitle = (children: ReactNode) =>
  Array.isArray(children) ? children.length > 0 : Boolean(children);

/**
 * The order of the container styles matters. A narrow window cuts the 24 of side padding in size L
 * to 12, yet HYPERLINK still gets its 0, because the look comes later. containerStyle overrides
 * the look but yields to error, disabled and withoutTitle. With both isError and disabled, PRIMARY
 * ends up grey.
 */
const BaseButton = (props: ButtonProps) => {
  const { children, variant = 'PRIMARY', size = 'L', iconPosition = 'LEFT', icon } = props;
  const { disabled = false, isLoading = false, isError = false, containerStyle } = props;
  const { onPress, loading } = useClick({
    logEvent: props.logEvent,
    onPress: props.onPress,
    variant,
    title: children,
  });
  const metrics = buttonMetrics[size];
  const isNarrow = useWindowDimensions().width < NARROW;
  const look = variantLooks[variant];
  const titled = hasTitle(children);
  // The icon and title stay rendered beneath the cover, so the button keeps its size while busy.
  const busy = loading || isLoading;
  // row-reverse puts the icon on the right, so its gap has to change sides too: in size L,
  // marginLeft 16 instead of marginRight 16.
  const reversed = iconPosition === 'RIGHT';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={{ disabled: disabled || busy, busy }}
      testID={props.testID}
      disabled={disabled || busy}
      onPress={onPress}
      style={({ pressed }) => [
        buttonStyles.row,
        { opacity: pressed ? 0.3 : 1 },
        metrics.container,
        isNarrow && buttonStyles.narrow,
        look.container,
        containerStyle,
        isError && look.error.container,
        disabled && look.disabled.container,
        reversed && buttonStyles.reversed,
        !titled && look.withoutTitle,
      ]}
    >
      {icon ? (
        <View
          style={[
            metrics.icon,
            buttonStyles.icon,
            titled && (reversed ? { marginLeft: metrics.gap } : { marginRight: metrics.gap }),
          ]}
        >
          {icon}
        </View>
      ) : null}
      {titled ? (
        <Text
          numberOfLines={2}
          ellipsizeMode="tail"
          style={[
            metrics.title,
            buttonStyles.title,
            look.title,
            isError && look.error.title,
            disabled && look.disabled.title,
          ]}
        >
          {children}
        </Text>
      ) : null}
      {busy ? (
        <View
          style={[
            StyleSheet.absoluteFill,
            buttonStyles.cover,
            metrics.container,
            look.cover,
            disabled && look.disabled.container,
          ]}
        >
          <Spinner color={look.title.color as string} />
        </View>
      ) : null}
    </Pressable>
  );
};

/**
 * A logEvent rebuilt with equal fields causes no new render, but a new onPress function does,
 * since the other props are compared by identity.
 */
export const Button = Object.assign(memo(BaseButton, sameClickProps), { VARIANT });

const buttonStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  icon: { alignItems: 'center', justifyContent: 'center' },
  narrow: { paddingHorizontal: 12 },
  title: { flexShrink: 1, textAlign: 'center' },
  cover: { alignItems: 'center', justifyContent: 'center' },
});
