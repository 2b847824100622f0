/*
 * Draws a pressable row of an icon and a title, as a check box or a radio button. `checked`
 * decides the icon, the colours and the value that a press reports. Callers can swap the icons,
 * lay styles over the parts and pass other pressable props through to the row.
 */
import { isValidElement, type ReactNode } from 'react';
import {
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';
import { isIOS } from '@/platform/device';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text, type TextProps } from '../Text';
import { themeColor } from '../theme';
import { TouchableRipple } from './TouchableRipple';

export type CheckBoxWithTitleProps<V = unknown> = Omit<
  PressableProps,
  'onPress' | 'children' | 'style'
> & {
  checked?: boolean;
  isRadio?: boolean;
  onPress?: (checked: boolean, value: V) => void;
  /**
   * Handed back as the second argument of `onPress`, so that one handler can serve several rows.
   */
  value?: V;
  /**
   * A string also becomes the default accessibility label. An element is drawn as it is, without
   * `titleProps` and `textStyle`, and gives no label.
   */
  title?: ReactNode;
  /**
   * Colours the border of a ticked row only. Otherwise the border is transparent but keeps its
   * width, so ticking does not shift the content.
   */
  isBordered?: boolean;
  isCheckboxMultiline?: boolean;
  /**
   * Takes the place of the icon and its wrapper, so `checkboxImageCheckedImageStyles` has no
   * effect beside it. Null counts as not given.
   */
  checkedIcon?: ReactNode;
  uncheckedIcon?: ReactNode;
  checkboxImageCheckedImageStyles?: StyleProp<ViewStyle>;
  unCheckboxImageCheckedImageStyles?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  titleProps?: TextProps;
  textStyle?: StyleProp<TextStyle>;
};

const Box = isIOS ? Touchable : TouchableRipple;

const ICONS = {
  box: { ticked: Icon.TYPE.CHECK_BOX_CHECKED, open: Icon.TYPE.CHECK_BOX },
  radio: { ticked: Icon.TYPE.RADIO_BUTTON_CHECKED, open: Icon.TYPE.RADIO_BUTTON },
};

/** The row never ticks itself: the screen answers a tap with a new `checked`. */
export const CheckBoxWithTitle = <V,>(props: CheckBoxWithTitleProps<V>) => {
  const {
    checked = false,
    isRadio = false,
    onPress,
    value,
    title,
    isBordered = true,
    isCheckboxMultiline = false,
    checkedIcon,
    uncheckedIcon,
    checkboxImageCheckedImageStyles,
    unCheckboxImageCheckedImageStyles,
    containerStyle,
    wrapperStyle,
    titleProps,
    textStyle,
    ...others
  } = props;
  const icons = isRadio ? ICONS.radio : ICONS.box;
  // Without a handler this stays undefined. A radio button reports the opposite as well: a tap on
  // a ticked one gives false.
  const press = onPress && (() => onPress(!checked, value as V));
  const icon = checked
    ? (checkedIcon ?? (
        <View style={checkboxImageCheckedImageStyles}>
          <Icon type={icons.ticked} color={themeColor.velmorGreen} />
        </View>
      ))
    : (uncheckedIcon ?? (
        <View style={unCheckboxImageCheckedImageStyles}>
          <Icon type={icons.open} color={themeColor.grey} />
        </View>
      ));
  // `others` is spread after the accessibility props, so a caller can override the role, label and
  // state, but before `onPress`, which stays the one built above. `containerStyle` comes last and
  // can replace the border colour.
  return (
    <Box
      accessibilityRole={isRadio ? 'radio' : 'checkbox'}
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      aria-checked={checked}
      {...others}
      onPress={press}
      style={[
        rowStyles.box,
        { borderColor: isBordered && checked ? themeColor.velmorGreen : 'transparent' },
        containerStyle,
      ]}
    >
      <View style={[rowStyles.row, isCheckboxMultiline && rowStyles.top, wrapperStyle]}>
        {icon}
        {isValidElement(title) ? (
          title
        ) : (
          <Text
            {...titleProps}
            style={[
              rowStyles.title,
              { color: checked ? themeColor.white : themeColor.silver },
              titleProps?.style,
              textStyle,
            ]}
          >
            {title}
          </Text>
        )}
      </View>
    </Box>
  );
};

const rowStyles = StyleSheet.create({
  box: {
    padding: 10,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  top: { alignItems: 'flex-start' },
  title: {
    flex: 1,
    marginLeft: 10,
    marginVertical: 5,
    fontFamily: fontFamilyDeterminer(),
    fontSize: 18,
    fontWeight: '400',
  },
});
