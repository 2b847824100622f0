/*
 * Turns a field description into the control for its input type; `UserInput` picks the builder and
 * draws the title and subtitle itself. The value comes from the field, and changes go out through
 * optional callbacks along with the field's `id`, so one handler can serve many fields. Text,
 * slider and date callbacks get the value first, radio and switch callbacks the id first.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, type TextInput, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '../Buttons';
import { DatePicker } from '../DatePicker';
import { Icon } from '../Icon';
import { TextShimmer } from '../Shimmer';
import { Switch } from '../Switch';
import { Text } from '../Text';
import { TextInputBox } from '../TextInputBox';
import { themeColor } from '../theme';
import { PercentSlider } from './PercentSlider';
import type {
  ChoiceField,
  DateField,
  RadioField,
  SliderField,
  SwitchField,
  TextField,
  UserInputField,
} from './types';

/** What `UserInput` draws itself; a field gets the rest. */
const ownProps = <F extends UserInputField>(field: F) => {
  // These names are taken out so that a builder can spread the rest onto its control without
  // passing them along.
  const { title, subTitle, titleStyle, subTitleStyle, containerStyle, infoComponent, ...rest } =
    field;
  return rest;
};

export const getInputBox = (field: TextField, ref?: Ref<TextInput>) => {
  // `id` and `inputType` are split off here so that they do not reach the box as props.
  const { id, inputType, displayValue, needDollarPrefix = false, ...others } = ownProps(field);
  // The callbacks are kept out of `box` because they are wrapped below to add the id.
  const { inputContainerStyle, onChangeText, onBlur, onSubmitEditing, ...box } = others;
  // The order of props matters: those before the spread are defaults that a field may replace, as
  // with `type`, and those after it are fixed. A `displayValue` of 0 becomes '0', while null and
  // undefined become an empty text.
  return (
    <TextInputBox
      accessibilityLabel={field.title || field.placeholder}
      autoFocus={false}
      returnKeyLabel="done"
      returnKeyType="done"
      enablesReturnKeyAutomatically
      type="TEXT"
      {...box}
      ref={ref}
      containerStyles={inputContainerStyle}
      value={String(displayValue ?? '')}
      onChangeText={(value: string | number) => onChangeText?.(value, id, needDollarPrefix)}
      onBlur={() => onBlur?.(id)}
      onSubmitEditing={() => onSubmitEditing?.(id)}
    />
  );
};

/**
 * A list such as ['Car', '', 'Bike'] becomes 'Car, Bike'. Null, undefined and an empty list all
 * become an empty text, which the caller treats as no answer.
 */
const answerText = (answer: ChoiceField['answer']): string =>
  typeof answer === 'string' ? answer : (answer ?? []).filter(Boolean).join(', ');

export const getMultipleChoice = (field: ChoiceField) => {
  const { id, placeholder = '', editField, disabled = false, showRightArrow = true } = field;
  const { isLoading = false } = field;
  const answer = answerText(field.answer);
  // While loading, these words are only spoken as part of the label; the row itself draws a
  // shimmer.
  const shown = isLoading ? 'not known yet' : answer || placeholder;
  // The title 'Uses' with the answer 'Car' is read as 'Uses: Car', and if either part is empty the
  // colon goes too. Loading blocks the tap just as `disabled` does, but does not dim the field.
  return (
    <Touchable
      accessibilityLabel={[field.title, shown].filter(Boolean).join(': ')}
      disabled={disabled || isLoading}
      onPress={() => editField?.(id)}
      style={[fieldStyles.choice, field.inputContainerStyle, { opacity: disabled ? 0.5 : 1 }]}
    >
      <View style={fieldStyles.choiceRow}>
        {isLoading ? (
          <View style={fieldStyles.choiceText}>
            <TextShimmer type="BASE" style={fieldStyles.loading} />
          </View>
        ) : answer ? (
          <Text
            numberOfLines={1}
            {...field.textProps}
            style={[fieldStyles.choiceText, field.textProps?.style, field.optionTextStyle]}
          >
            {answer}
          </Text>
        ) : (
          <Text numberOfLines={1} style={[fieldStyles.choiceText, fieldStyles.placeholder]}>
            {placeholder}
          </Text>
        )}
        {showRightArrow ? (
          <Image
            accessible={false}
            source={field.rightImageSource ?? assetIndex.rightHollowArrow}
            style={fieldStyles.arrow}
          />
        ) : null}
      </View>
    </Touchable>
  );
};

/**
 * The slider knows only its number, so the id is added here. A missing answer is drawn as 0%.
 */
export const getSlider = ({ id, answer, onSlide, title }: SliderField) => (
  <PercentSlider label={title} answer={answer} onSlide={(value) => onSlide?.(value, id)} />
);

/**
 * The touch area reaches 8 beyond each side. Two neighbours use 16 of the 68 between them, so
 * their areas do not overlap.
 */
const RadioOption = (props: { label: string; isChosen: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityRole="radio"
    accessibilityLabel={props.label}
    aria-checked={props.isChosen}
    onPress={props.onPress}
    hitSlop={8}
    style={fieldStyles.option}
  >
    <Icon
      type={props.isChosen ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
      color={props.isChosen ? themeColor.velmorGreen : themeColor.grey}
    />
    <Text type="BASE" style={fieldStyles.optionLabel}>
      {props.label}
    </Text>
  </Touchable>
);

export const getBinaryRadioButton = (field: RadioField) => {
  const { id, value, onOptionPress, trueOption = 'Yes', falseOption = 'No' } = field;
  // The strict comparisons below leave both options open while `value` is null or undefined. A tap
  // on the chosen option reports the same value again.
  return (
    <View
      accessibilityRole="radiogroup"
      aria-label={field.title}
      style={[fieldStyles.options, field.inputContainerStyle]}
    >
      <RadioOption
        label={trueOption}
        isChosen={value === true}
        onPress={() => onOptionPress?.(id, true)}
      />
      <RadioOption
        label={falseOption}
        isChosen={value === false}
        onPress={() => onOptionPress?.(id, false)}
      />
    </View>
  );
};

export const getDateInput = (field: DateField) => {
  // `label` is taken out so that a missing one can be passed as an explicit null, which differs
  // from leaving the prop out: a default value in the picker would not apply to null.
  const { id, inputType, onChange, inputContainerStyle, label, ...others } = ownProps(field);
  return (
    <DatePicker
      {...others}
      label={label ?? null}
      containerStyle={inputContainerStyle}
      onChange={(date) => onChange?.(date, id)}
    />
  );
};

/** Without an answer, which the store holds as null, it is off. */
export const getSwitch = ({ id, value, onChange, title }: SwitchField) => (
  <Switch
    accessibilityLabel={title}
    value={Boolean(value)}
    onChange={() => onChange?.(id, !value)}
  />
);

/**
 * `choiceText` takes all the free width in the row, which keeps the arrow at the right edge and
 * cuts a long answer short before it.
 */
const fieldStyles = StyleSheet.create({
  choice: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  choiceRow: { flexDirection: 'row', alignItems: 'center' },
  choiceText: { flex: 1, textAlign: 'left' },
  placeholder: { color: themeColor.silver },
  loading: { width: 64 },
  arrow: { width: 16, height: 16, marginLeft: 12, resizeMode: 'contain' },
  options: { flexDirection: 'row', gap: 68 },
  option: { flexDirection: 'row', alignItems: 'center' },
  optionLabel: { marginLeft: 8 },
});
