/*
 * Draws one form field from its description: title, subtitle, the control that `inputType` asks
 * for, and any extra information below.
 */
import { forwardRef, type Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Text } from '../Text';
import {
  getBinaryRadioButton,
  getDateInput,
  getInputBox,
  getMultipleChoice,
  getSlider,
  getSwitch,
} from './fields';
import type { UserInputField } from './types';

export { USER_INPUT_TYPE, type UserInputField, type UserInputType } from './types';

/**
 * The builders are called as plain functions, so a hook inside one would belong to `UserInput` and
 * break React's hook order when `inputType` changes. Only the text field receives `ref`.
 */
const fieldOf = (field: UserInputField, ref: Ref<TextInput>) => {
  switch (field.inputType) {
    case 'textInput':
      return getInputBox(field, ref);
    case 'multiChoice':
      return getMultipleChoice(field);
    case 'slider':
      return getSlider(field);
    case 'binaryRadio':
      return getBinaryRadioButton(field);
    case 'date':
      return getDateInput(field);
    case 'switch':
      return getSwitch(field);
    // An unknown type from outside the type system gets no control, while its title and subtitle
    // are still drawn.
    default:
      return null;
  }
};

export const UserInput = forwardRef<TextInput, UserInputField>(function UserInput(field, ref) {
  const { title, subTitle, disabled = false } = field;
  // Dims the two texts only; dimming or blocking the control is left to its builder.
  const opacity = disabled ? 0.5 : 1;
  return (
    <View style={field.containerStyle}>
      {title ? (
        <Text style={[inputStyles.title, { opacity }, field.titleStyle]}>{title}</Text>
      ) : null}
      {subTitle ? (
        <Text style={[inputStyles.subTitle, { opacity }, field.subTitleStyle]}>{subTitle}</Text>
      ) : null}
      {fieldOf(field, ref)}
      {field.infoComponent}
    </View>
  );
});

const inputStyles = StyleSheet.create({
  title: { marginBottom: 8, lineHeight: 24 },
  subTitle: { marginBottom: 8, lineHeight: 24 },
});
