/*
 * Draws one selectable row by giving CheckBoxWithTitle a border, a title and, if wanted, a second
 * line. The state is the caller's: isChecked comes in, and a press sends value back, while the
 * checked state that the box reports is dropped.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CheckBoxWithTitle } from '../CheckBox';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';

export type OnboardingRevampCheckBoxProps<V = unknown> = {
  isChecked?: boolean;
  isRadio?: boolean;
  /** Shows `subtitle` under the title. */
  isCheckboxMultiline?: boolean;
  /**
   * Puts an empty view in place of both icons, which leaves the colour of the border to tell a
   * checked row from an unchecked one.
   */
  hideIcon?: boolean;
  title: string;
  /**
   * Shown and read out only together with isCheckboxMultiline; an empty one adds neither a line
   * nor a comma to the label.
   */
  subtitle?: string;
  value: V;
  /**
   * Comes last in the list of styles, so it can replace the radius and the border colour.
   */
  checkBoxContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the title of a single-line row only.
   */
  titleStyle?: StyleProp<TextStyle>;
  onPress: (value: V) => void;
};

const NO_ICON = <View />;

/** One option of a question; the screen decides what a press means. */
export const OnboardingRevampCheckBox = <V,>(props: OnboardingRevampCheckBoxProps<V>) => {
  const { isChecked = false, isRadio = false, isCheckboxMultiline = false, hideIcon } = props;
  const { title, subtitle, value, onPress } = props;
  return (
    <CheckBoxWithTitle
      checked={isChecked}
      isRadio={isRadio}
      value={value}
      onPress={(_checked, pressed) => onPress(pressed)}
      accessibilityLabel={isCheckboxMultiline && subtitle ? `${title}, ${subtitle}` : title}
      checkedIcon={hideIcon ? NO_ICON : undefined}
      uncheckedIcon={hideIcon ? NO_ICON : undefined}
      containerStyle={[
        styles.box,
        { borderColor: isChecked ? themeColor.velmorGreen : themeColor.black80 },
        props.checkBoxContainerStyle,
      ]}
      title={
        isCheckboxMultiline ? (
          <View style={styles.lines}>
            <Text>{title}</Text>
            {subtitle ? (
              <Text fontSize={themefonts.font13} color={themeColor.silver}>
                {subtitle}
              </Text>
            ) : null}
          </View>
        ) : (
          <Text style={[styles.lines, props.titleStyle]}>{title}</Text>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  lines: { flex: 1, marginLeft: 10 },
});
