/*
 * Draws the buttons at the bottom of a screen. The group number picks a layout, the layout lists
 * roles, and each role is matched with the configuration the caller passed for it. The result is a
 * single button, a column or a row, all inside one fading container. A missing or unknown group
 * draws no buttons and warns in the console.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { device } from '@/platform/device';
import { leaveFieldInUse } from '@/platform/reach';
import { type ClickLogEvent, PrimaryButton, SecondaryButton, TertiaryButton } from '../Buttons';
import { useHeldLowerEdge } from '../Layers';
import { OpacityView } from '../OpacityView';
import { ButtonContainer } from './ButtonContainer';
import { type BUTTON_GROUP, type ButtonRole, buttonLayouts } from './buttonGroups';

export { ButtonContainer, type ButtonContainerProps } from './ButtonContainer';
export { BUTTON_GROUP } from './buttonGroups';

const BELOW_GROUP = 16;
/**
 * Added to the 16 below the group, this puts the lowest button 20 above the edge on iOS and 36
 * elsewhere.
 */
const BELOW_CONTAINER = device.isIOS ? 4 : 20;

/** From the lowest button of any screen to the lower edge; a phone's own bar comes on top. */
export const BUTTON_TO_EDGE = BELOW_GROUP + BELOW_CONTAINER;

export type BottomButtonConfig = {
  title?: string;
  /** A handler that takes time may return a promise; the button waits for it. */
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  /** Primary only. */
  isLoading?: boolean;
  /** Primary and tertiary. */
  isError?: boolean;
  /** Primary only. */
  icon?: ReactNode;
  /** Primary only. */
  logEvent?: ClickLogEvent;
};

export type BottomContainerProps = {
  buttonCase?: BUTTON_GROUP;
  primaryButton?: BottomButtonConfig;
  secondaryButton?: BottomButtonConfig;
  tertiaryButton?: BottomButtonConfig;
  /** The content above scrolls, so the buttons keep a distance from it. */
  scrollableChildren?: boolean;
  opacityValue?: number | SharedValue<number>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * The handler's result is returned so that a promise reaches the button, which can wait for it.
 * Without a handler the button still takes the press, but only warns, for example about
 * `primaryButtonOnPress`.
 */
const pressOf =
  (role: ButtonRole, config: BottomButtonConfig) => (event: GestureResponderEvent) => {
    if (config.onPress) return config.onPress(event);
    console.warn(`please provide prop \`${role}ButtonOnPress\` to VelmorScreen`);
  };

/**
 * A role that the layout asks for without a configuration is drawn all the same, with no title and
 * a press that warns.
 */
const BottomButton = ({ role, config = {} }: { role: ButtonRole; config?: BottomButtonConfig }) => {
  const { title, disabled, isLoading, isError, icon, logEvent } = config;
  const shared = { title, disabled, onPress: pressOf(role, config) };
  if (role === 'secondary') return <SecondaryButton {...shared} />;
  if (role === 'tertiary') return <TertiaryButton {...shared} isError={isError} />;
  return <PrimaryButton {...shared} {...{ isLoading, isError, icon, logEvent }} />;
};

/** The buttons at the bottom of a screen, in one of the layouts of BUTTON_GROUP. */
export const BottomContainer = (props: BottomContainerProps) => {
  const { buttonCase, scrollableChildren, opacityValue = 1, bottomContainerStyle } = props;
  // Compared with undefined because NO_BUTTONS is 0 and would fail a test for truthiness.
  const layout = buttonCase === undefined ? undefined : buttonLayouts[buttonCase];
  const isUnknown = !layout;
  // Called on every render, as hooks must be; the argument is true only when the layout has at
  // least one button.
  useHeldLowerEdge(Boolean(layout?.buttons.length));
  // Has no dependency list, so the warning repeats after each render for as long as the group is
  // unknown.
  useEffect(() => {
    if (isUnknown) console.warn('Please pass BUTTON_GROUP as a prop');
  });
  const view = useRef<View>(null);
  // Runs once after mounting. The View with this ref is drawn even when there are no buttons, so
  // the ref is set by then.
  useEffect(() => leaveFieldInUse(view.current), []);

  const configs = {
    primary: props.primaryButton,
    secondary: props.secondaryButton,
    tertiary: props.tertiaryButton,
  };
  // The role can serve as the key because no layout lists one twice. A configuration whose role is
  // not in the layout is ignored.
  const buttons = (layout?.buttons ?? []).map((role) => (
    <BottomButton key={role} role={role} config={configs[role]} />
  ));
  // The caller's style comes last and wins over the defaults. The row below does not use this
  // list, so the caller's style has no effect there.
  const group = [styles.group, bottomContainerStyle];
  return (
    <OpacityView
      opacity={opacityValue}
      style={[
        { marginBottom: BELOW_CONTAINER },
        scrollableChildren && styles.belowScrollingContent,
      ]}
    >
      <View ref={view}>
        {buttons.length === 1 ? <View style={group}>{buttons}</View> : null}
        {buttons.length > 1 && !layout?.isRow ? (
          <ButtonContainer style={group}>{buttons}</ButtonContainer>
        ) : null}
        {layout?.isRow ? (
          <ButtonContainer direction="ROW" justify="BETWEEN" style={styles.group}>
            {buttons}
          </ButtonContainer>
        ) : null}
      </View>
    </OpacityView>
  );
};

/**
 * BottomContainer.test.tsx finds the group by its `minHeight` of 50, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  belowScrollingContent: { paddingTop: 16 },
  group: {
    zIndex: 10,
    flexGrow: 0,
    minHeight: 50,
    marginHorizontal: 16,
    marginBottom: BELOW_GROUP,
  },
});
