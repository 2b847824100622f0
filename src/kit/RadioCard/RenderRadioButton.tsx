/*
 * Draws one radio option as a pressable card with an icon and a title. It keeps no state:
 * `isChecked` picks the icon, the colours and the additional active styles, while a press just
 * calls `onPress`. The card therefore looks chosen only after the caller has passed a new
 * `isChecked`.
 */
import type { ReactNode } from 'react';
import {
  Dimensions,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';

export type RenderRadioButtonProps = {
  isChecked?: boolean;
  value: string;
  title?: ReactNode;
  onPress?: () => void;
  checkBoxStyle?: StyleProp<ViewStyle>;
  checkBoxActiveStyles?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  checkBoxTitleActiveStyles?: StyleProp<TextStyle>;
  /** Its tint colour paints both icons. */
  iconStyle?: StyleProp<ViewStyle & Pick<ImageStyle, 'tintColor'>>;
};

/** One option of a single-choice list; the list knows which one is chosen. */
const RenderRadioButton = (props: RenderRadioButtonProps) => {
  const { isChecked = false, value, title, onPress } = props;
  // The tint goes to the icon's `color`, the rest of the style to the view around it. Flattening a
  // missing style gives undefined, which could not be destructured without the empty object.
  const { tintColor, ...iconStyle } = StyleSheet.flatten(props.iconStyle) ?? {};
  // The cast changes nothing at run time, so callers should give the tint as a plain colour
  // string.
  const tint = tintColor as string | undefined;
  return (
    <Touchable
      key={value}
      accessibilityRole="radio"
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      aria-checked={isChecked}
      onPress={onPress}
      style={[
        cardStyles.card,
        props.checkBoxStyle,
        isChecked && cardStyles.chosen,
        isChecked && props.checkBoxActiveStyles,
      ]}
    >
      <View style={[cardStyles.icon, iconStyle]}>
        <Icon
          type={isChecked ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
          color={tint ?? (isChecked ? themeColor.velmorGreen : themeColor.offWhite)}
        />
      </View>
      <Text
        style={[
          cardStyles.title,
          props.titleStyle,
          isChecked && cardStyles.chosenTitle,
          isChecked && props.checkBoxTitleActiveStyles,
        ]}
      >
        {title}
      </Text>
    </Touchable>
  );
};

export default RenderRadioButton;

/**
 * `chosen` and `chosenTitle` are applied after `checkBoxStyle` and `titleStyle`, so a border or
 * text colour given there holds only while the option is unchecked. The active styles come last
 * and can override both.
 */
const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black90,
    backgroundColor: themeColor.black90,
  },
  chosen: { borderColor: themeColor.velmorGreen },
  icon: { width: 24, height: 24 },
  title: {
    flexShrink: 1,
    marginLeft: 10,
    maxWidth: Dimensions.get('window').width * 0.75,
    fontSize: themefonts.font18,
    color: themeColor.silver,
  },
  chosenTitle: { color: themeColor.white },
});
