/*
 * Draws a question whose answers are check boxes or radio marks, inside the shared question frame.
 * It stores no answer: on each render `selectedOption` is asked about each option, and a tap goes
 * to `onOptionPress` with the state it asks for. The extra option takes the same path as the
 * listed ones, so the caller handles both with one pair of functions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckBoxWithTitle } from '../CheckBox';
import { Text } from '../Text';
import { themeColor } from '../theme';
import inputQuestionStyles from './inputQuestionStyles';
import { QuestionFrame, type QuestionFrameProps } from './QuestionFrame';

export type OptionItem = string | { title: string; subTitle?: string };
/** An option and its position in the list; an option after the list has the next one. */
export type ObjectiveOption<Item extends OptionItem = OptionItem> = {
  /**
   * The plain string is there for the extra option, which passes its title even when the listed
   * items are objects.
   */
  option: Item | string;
  index: number;
};

type OptionsProps<Item extends OptionItem> = {
  options: readonly Item[];
  /** Radio marks in the place of check boxes. */
  isRadio?: boolean;
  /**
   * Runs during render, so it must be quick and free of side effects. Without it no option is
   * checked.
   */
  selectedOption?: (option: ObjectiveOption<Item>) => boolean;
  /** `checked` is what the tap asks for; the answer lives with the caller. */
  onOptionPress?: (option: ObjectiveOption<Item>, checked: boolean) => void;
  withOtherOption?: boolean;
  otherOptionProps?: { title: string; isRadio?: boolean };
  optionsContainerStyle?: StyleProp<ViewStyle>;
  checkBoxContainerStyle?: StyleProp<ViewStyle>;
};

export type ObjectiveQuestionProps<Item extends OptionItem = OptionItem> = QuestionFrameProps &
  OptionsProps<Item>;

const nothing = () => false;

const Explained = (props: { title: string; subTitle: string; checked: boolean }) => (
  <View style={optionStyles.texts}>
    <Text fontSize={18} color={props.checked ? themeColor.white : themeColor.silver}>
      {props.title}
    </Text>
    <Text type="S" color={themeColor.silver}>
      {props.subTitle}
    </Text>
  </View>
);

const ObjectiveOptions = <Item extends OptionItem>(props: OptionsProps<Item>) => {
  const { options, isRadio, selectedOption = nothing, onOptionPress } = props;
  // Titles serve as React keys and must therefore differ within one list.
  return options.map((option, index) => {
    const checked = selectedOption({ option, index });
    // Brings both forms of an option to one shape for drawing only; the callbacks still receive
    // the caller's own `option`, so comparing by identity works.
    const { title, subTitle } =
      typeof option === 'string' ? { title: option, subTitle: undefined } : option;
    return (
      <CheckBoxWithTitle
        key={title}
        accessibilityLabel={title}
        title={subTitle ? <Explained {...{ title, subTitle, checked }} /> : title}
        isRadio={isRadio}
        checked={checked}
        onPress={(asked) => onOptionPress?.({ option, index }, asked)}
        containerStyle={[inputQuestionStyles.checkBox, props.checkBoxContainerStyle]}
      />
    );
  });
};

const OtherOption = <Item extends OptionItem>(props: OptionsProps<Item>) => {
  const { options, selectedOption = nothing, onOptionPress, otherOptionProps } = props;
  // Without its own `isRadio` the extra option follows the list, so a list of check boxes can
  // still end in a radio mark, such as "None of the above".
  const { title = '', isRadio = props.isRadio } = otherOptionProps ?? {};
  // With three listed options the index is 3. It moves when the list grows, so a stored index is
  // valid only for a list of the same length.
  const other = { option: title, index: options.length };
  const checked = selectedOption(other);
  return (
    <View
      style={[
        inputQuestionStyles.otherCheckboxContainer,
        optionStyles.other,
        checked && inputQuestionStyles.activeContainerBorder,
      ]}
    >
      <CheckBoxWithTitle
        title={title}
        isRadio={isRadio}
        isBordered={false}
        checked={checked}
        onPress={(asked) => onOptionPress?.(other, asked)}
        containerStyle={[inputQuestionStyles.otherOptionCheckBoxContainer, optionStyles.wide]}
      />
    </View>
  );
};

/** A question with a list of options, and perhaps one more that stands apart. */
export const ObjectiveQuestion = <Item extends OptionItem>(props: ObjectiveQuestionProps<Item>) => {
  // With `isRadio` the wrapper is a radio group named by the question's title; with check boxes it
  // has neither role nor name.
  const { withOtherOption = false } = props;
  return (
    <QuestionFrame {...props}>
      <View
        role={props.isRadio ? 'radiogroup' : undefined}
        aria-label={props.isRadio ? props.title : undefined}
        style={props.optionsContainerStyle}
      >
        <ObjectiveOptions {...props} />
        {withOtherOption ? <OtherOption {...props} /> : null}
      </View>
    </QuestionFrame>
  );
};

/**
 * The transparent border of `other` takes up its space before the option is checked too.
 */
const optionStyles = StyleSheet.create({
  texts: { flex: 1, marginLeft: 10, marginVertical: 5 },
  other: { borderWidth: 1, borderColor: 'transparent' },
  wide: { alignSelf: 'stretch' },
});
