/*
 * Draws a labelled box in one of two forms. An editable one holds the platform's text field inside
 * a Touchable that passes focus to it, while any other is a button showing the value as plain
 * text. Both share the box style, the icons and press, and METRICS supplies the measures for each
 * size. The text belongs to the owner; only the focus is tracked here, to colour the border.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  fontFamilyDeterminer,
  fontWeightFromFontFamilyWeightDeterminer,
} from '@/constants/typography';
import { type ClickLogEvent, Touchable } from '../Buttons';
import type { PressHandler } from '../Buttons/useClick';
import { Icon, type IconSize } from '../Icon';
import { sameProps } from '../sameProps';
import type { Size } from '../styles/commonStyles';
import { Text } from '../Text';
import { inBrowser } from '../TextInputBox/inBrowser';
import { tappableArea, themeColor, themefonts } from '../theme';
import { type IconDescription, type RightIconDescription, spokenIconName } from './icons';
import { Label } from './Label';

export const VARIANT = { PRIMARY: 'PRIMARY', SECONDARY: 'SECONDARY' } as const;

/**
 * The platform's onChange and onPress are left out because they are declared anew below: onChange
 * receives the text here, not an event.
 */
export type TextInputProps = Omit<PlatformTextInputProps, 'onChange' | 'onPress'> & {
  label?: string;
  info?: string;
  size?: Size;
  variant?: keyof typeof VARIANT;
  leftIcon?: IconDescription;
  rightIcon?: RightIconDescription;
  /** Describes the press of the right icon. */
  logEvent?: ClickLogEvent;
  onChange?: (text: string) => void;
  disabled?: boolean;
  onPress?: PressHandler<GestureResponderEvent>;
  ref?: Ref<PlatformTextInput>;
};

const BaseTextInput = (props: TextInputProps) => {
  const { label, info, size = 'M', variant = 'SECONDARY', leftIcon, rightIcon, ...rest } = props;
  // A disabled field is not editable unless the caller says so, which gives it the button form.
  // The default reads disabled, so disabled must stand before it in this pattern.
  const { logEvent, onChange, disabled = false, editable = !disabled, onPress, ...more } = rest;
  // The three handlers are taken out of others because the field sets its own, which call them in
  // turn.
  const { ref, style, onFocus, onBlur, onChangeText, ...others } = more;
  const input = useRef<PlatformTextInput>(null);
  // The component needs a ref of its own to focus the field even if the caller passes none; this
  // line shares the same field with the caller's ref.
  useImperativeHandle(ref, () => input.current as PlatformTextInput, []);
  const [isFocused, setIsFocused] = useState(false);

  const metrics = METRICS[size];
  // Names the editable field; the button form builds its name from the label and what is shown.
  const name = others.accessibilityLabel ?? label ?? others.placeholder;
  // In the button form there is no field, so the focus call is skipped and onPress alone remains.
  // Its result is returned to Touchable.
  const press = (event: GestureResponderEvent) => {
    input.current?.focus();
    return onPress?.(event);
  };
  // An empty string counts as no value, so the placeholder is shown, which DatePicker relies on.
  // With the label "Date", the button is then announced as "Date: Feb 22, 2021 (Monday)".
  const shown = others.value || others.placeholder;
  const boxStyle = [
    fieldStyles.box,
    metrics.box,
    variant === VARIANT.PRIMARY && fieldStyles.primary,
    isFocused && fieldStyles.focused,
  ];
  // The icon ignores touches, so a tap on it reaches the box. Its size comes after the spread and
  // so wins over a size in leftIcon.
  const left = leftIcon?.type ? (
    <View style={[{ marginRight: metrics.gap }, fieldStyles.untouchable]}>
      <Icon {...leftIcon} type={leftIcon.type} size={metrics.icon} />
    </View>
  ) : null;
  const right = rightIcon?.type ? (
    <RightIcon icon={rightIcon} size={metrics.icon} gap={metrics.gap} logEvent={logEvent} />
  ) : null;

  // A field that only opens something is a button that says what it holds. The button lies under
  // all that, since it may hold neither a field nor another button.
  if (!editable)
    return (
      <View>
        <Label label={label} info={info} size={size} />
        <View style={boxStyle}>
          <Touchable
            accessibilityLabel={[label, shown].filter(Boolean).join(': ')}
            activeOpacity={1}
            disabled={disabled}
            onPress={press}
            style={[StyleSheet.absoluteFill, metrics.box]}
          />
          {left}
          <Text
            numberOfLines={others.multiline ? undefined : 1}
            color={others.value ? themeColor.white : themeColor.silver}
            style={[fieldStyles.input, metrics.input, fieldStyles.untouchable, style]}
          >
            {shown}
          </Text>
          {right}
        </View>
      </View>
    );

  // A press on the padding or the left icon focuses the field. Among the field's props, those
  // before the spread of others are defaults a caller may change; those after it, such as the ref
  // and the handlers, are fixed.
  return (
    <View>
      <Label label={label} info={info} size={size} />
      <Touchable
        // The field itself is what a screen reader and the keyboard go to.
        accessible={false}
        accessibilityRole="none"
        tabIndex={-1}
        activeOpacity={1}
        disabled={disabled}
        onPress={press}
        style={boxStyle}
      >
        {left}
        <PlatformTextInput
          spellCheck
          placeholderTextColor={themeColor.silver}
          allowFontScaling={false}
          {...others}
          ref={input}
          accessibilityLabel={name}
          onChangeText={(text) => {
            // Both handlers get the same text, so a caller may use either name.
            onChange?.(text);
            onChangeText?.(text);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            fieldStyles.input,
            fieldStyles.typed,
            metrics.input,
            others.multiline && fieldStyles.multiline,
            style,
            // The box shows the focus.
            inBrowser,
          ]}
        />
        {right}
      </Touchable>
    </View>
  );
};

const RightIcon = (props: {
  icon: RightIconDescription;
  size: IconSize;
  gap: number;
  logEvent?: ClickLogEvent;
}) => {
  const { type, color = themeColor.white, onPress } = props.icon;
  if (!type) return null;
  const place: ViewStyle = { marginLeft: props.gap };
  const icon = <Icon type={type} color={color} size={props.size} />;
  // Without a press of its own the icon lets the tap through to the box; this is how the calendar
  // icon in DatePicker opens the picker.
  if (!onPress) return <View style={[place, fieldStyles.untouchable]}>{icon}</View>;
  return (
    <Touchable
      accessibilityLabel={spokenIconName(props.icon)}
      hitSlop={tappableArea.imgIcon}
      logEvent={props.logEvent}
      variant={CLICK_EVENT_TYPE.ICON}
      title={type}
      onPress={onPress}
      style={place}
    >
      {icon}
    </Touchable>
  );
};

/**
 * The named props are the ones that hold objects, which callers may write inline and so create
 * anew on each render.
 */
export const TextInput = memo(BaseTextInput, sameProps('leftIcon', 'rightIcon', 'logEvent'));

const large = { fontSize: themefonts.font16, lineHeight: 20, paddingVertical: 2 };

/**
 * In S the input carries all the vertical padding: 16 + 2 × 10 + 2 of border makes 38 for a line
 * of text. In M the box carries most of it: 20 + 2 × 2 + 2 × 12 + 2 makes 50. L differs from M by
 * the fixed height of its input.
 */
const METRICS: Record<Size, { box: ViewStyle; input: object; gap: number; icon: IconSize }> = {
  S: {
    box: { borderRadius: 6, paddingVertical: 0 },
    input: { fontSize: themefonts.font13, lineHeight: 16, paddingVertical: 10 },
    gap: 4,
    icon: 'XXS',
  },
  M: { box: { borderRadius: 12, paddingVertical: 12 }, input: large, gap: 10, icon: 'S' },
  L: {
    box: { borderRadius: 12, paddingVertical: 12 },
    input: { ...large, height: 137 },
    gap: 10,
    icon: 'S',
  },
};

/**
 * Both forms use input, so their text sits alike. The white of typed is kept apart because the
 * button form sets its colour through Text's color prop, silver for a placeholder.
 */
const fieldStyles = StyleSheet.create({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: themeColor.black90,
    borderWidth: 1,
    borderColor: themeColor.grey,
  },
  primary: { borderColor: themeColor.velmorGreen },
  focused: { borderColor: themeColor.velmorGreen },
  input: {
    flex: 1,
    // A browser's field would rather overflow a narrow box.
    minWidth: 0,
    margin: 0,
    paddingHorizontal: 0,
    backgroundColor: themeColor.black90,
    fontFamily: fontFamilyDeterminer('Regular'),
    fontWeight: fontWeightFromFontFamilyWeightDeterminer('Regular'),
    textAlignVertical: 'center',
  },
  typed: { color: themeColor.white },
  multiline: { textAlignVertical: 'top', maxHeight: '100%' },
  untouchable: { pointerEvents: 'none' },
});
