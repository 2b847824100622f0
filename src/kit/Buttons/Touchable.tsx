/*
 * Wraps a Pressable so that its taps, and in a browser its key presses, run through the same
 * useClick handler and share its lock. The role decides the details: which keys work, whether the
 * lock outlasts the handler, and what runs before a tab's press.
 */
import { forwardRef, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import type { ClickEventType } from '@/constants/events';
import { forgetPress } from '../Layers/newcomers';
import { hitAreaInBrowser } from './hitArea';
import { pressByKeyboard } from './pressByKeyboard';
import { type ClickLogEvent, type PressHandler, useClick } from './useClick';

export type TouchableProps = Omit<PressableProps, 'onPress' | 'style' | 'children'> & {
  children?: ReactNode;
  onPress?: PressHandler<GestureResponderEvent>;
  logEvent?: ClickLogEvent;
  title?: string;
  variant?: ClickEventType;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
};

const isBrowser = Platform.OS === 'web';
/** A second tap on a radio button would give up what the first has chosen. */
const CHOICES = ['checkbox', 'switch'] as const;

/**
 * Calls forgetPress before the handler and passes the handler's result on, because useClick has to
 * see a returned promise to wait for it.
 */
const pressingTab =
  (onPress: TouchableProps['onPress']): TouchableProps['onPress'] =>
  (event) => {
    forgetPress();
    return onPress?.(event);
  };

/** Anything that can be tapped and is no button. */
export const Touchable = forwardRef<View, TouchableProps>(function Touchable(props, ref) {
  const { logEvent, title = '', variant = 'TERTIARY', activeOpacity = 0.3, style, ...rest } = props;
  const { onPress, ...others } = rest;
  // Stays undefined when the caller names no role, although the Pressable then falls back to
  // "button"; pressByKeyboard adds nothing in that case.
  const role = others.role ?? others.accessibilityRole;
  const isChoice = CHOICES.some((choice) => choice === role);
  const press = role === 'tab' ? pressingTab(onPress) : onPress;
  const click = useClick({ logEvent, title, variant, onPress: press, isChoice });
  // Applied after the caller's style, since its margins and paddings already include the caller's
  // values and must replace them.
  const hitArea = isBrowser
    ? hitAreaInBrowser(others.hitSlop, StyleSheet.flatten(style))
    : undefined;
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      {...(others.disabled ? undefined : pressByKeyboard(role, click.onPress))}
      ref={ref}
      onPress={click.onPress}
      style={({ pressed }) => [{ opacity: pressed ? activeOpacity : 1 }, style, hitArea]}
    />
  );
});
