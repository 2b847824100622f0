/*
 * Describes the answer fields of a question as a union told apart by `inputType`, so that a check
 * of that literal narrows a field to the props of its kind. Each kind adds its answer and
 * callbacks to a common base, and the callbacks hand back the field's id, so one handler can serve
 * several fields. The text and date kinds also take over the props of their input component,
 * except those that are declared differently here.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { DatePickerProps } from '../DatePicker';
import type { TextProps } from '../Text';
import type { TextInputBoxProps } from '../TextInputBox';

/**
 * `as const` keeps the values as literal types, from which `UserInputType` is derived. The field
 * types below spell out the same strings, so a new kind has to be added in both places.
 */
export const USER_INPUT_TYPE = {
  TEXT_INPUT: 'textInput',
  MULTI_CHOICE: 'multiChoice',
  SLIDER: 'slider',
  BINARY_RADIO: 'binaryRadio',
  DATE: 'date',
  SWITCH: 'switch',
} as const;
export type UserInputType = (typeof USER_INPUT_TYPE)[keyof typeof USER_INPUT_TYPE];

type Common = {
  id: string;
  title?: string;
  subTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  infoComponent?: ReactNode;
  disabled?: boolean;
};

/**
 * The shared and redefined names are omitted from the box's props first. Intersecting two
 * differing types for one prop would demand both at once.
 */
export type TextField = Common &
  Omit<
    TextInputBoxProps,
    keyof Common | 'value' | 'onChangeText' | 'onBlur' | 'onSubmitEditing' | 'containerStyles'
  > & {
    inputType: 'textInput';
    displayValue?: string | number | null;
    needDollarPrefix?: boolean;
    // biome-ignore lint/suspicious/noExplicitAny: a text or a number, by the kind of box
    onChangeText?: (value: any, id: string, needDollarPrefix: boolean) => void;
    onBlur?: (id: string) => void;
    onSubmitEditing?: (id: string) => void;
    inputContainerStyle?: StyleProp<ViewStyle>;
  };

export type ChoiceField = Common & {
  inputType: 'multiChoice';
  answer?: string | readonly string[] | null;
  /** The answer is still on its way. */
  isLoading?: boolean;
  placeholder?: string;
  editField?: (id: string) => void;
  showRightArrow?: boolean;
  rightImageSource?: ImageSourcePropType;
  optionTextStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  inputContainerStyle?: StyleProp<ViewStyle>;
};

export type SliderField = Common & {
  inputType: 'slider';
  answer?: number;
  /**
   * The value comes before the id, as in the text and date callbacks; the radio and switch
   * callbacks take the id first.
   */
  onSlide?: (value: number, id: string) => void;
};

export type RadioField = Common & {
  inputType: 'binaryRadio';
  /**
   * `null` or nothing at all can stand for a missing answer, which `false` cannot, being an answer
   * itself.
   */
  value?: boolean | null;
  onOptionPress?: (id: string, value: boolean) => void;
  trueOption?: string;
  falseOption?: string;
  inputContainerStyle?: StyleProp<ViewStyle>;
};

export type DateField = Common &
  Omit<DatePickerProps, 'onChange' | 'containerStyle'> & {
    inputType: 'date';
    onChange?: (date: string, id: string) => void;
    inputContainerStyle?: StyleProp<ViewStyle>;
  };

export type SwitchField = Common & {
  inputType: 'switch';
  value?: boolean;
  onChange?: (id: string, value: boolean) => void;
};

/** One answer field of a question; the answer itself lives in the screen. */
export type UserInputField =
  TextField | ChoiceField | SliderField | RadioField | DateField | SwitchField;
