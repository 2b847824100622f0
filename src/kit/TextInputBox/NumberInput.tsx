import { Keyboard, TextInput, type TextInputProps } from 'react-native';

export type NumberInputProps = {
  placeholder?: string;
  maxLength?: number;
  restProps?: TextInputProps;
  setInputText: (text: string) => void;
};

/** A bare field for numbers; reading and checking what is typed is up to the caller. */
export const NumberInput = (props: NumberInputProps) => {
  const { placeholder = 'Enter here', maxLength, restProps, setInputText } = props;
  return (
    <TextInput
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor="#A5A5A5"
      keyboardType="decimal-pad"
      returnKeyLabel="Done"
      returnKeyType="done"
      onSubmitEditing={Keyboard.dismiss}
      maxLength={maxLength}
      {...restProps}
      onChangeText={setInputText}
    />
  );
};
