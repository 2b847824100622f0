/*
 * Draws the address form and leaves its state, validation and request to useEnterEmail, which gets
 * the props unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { INVALID_EMAIL_ERROR_TEXT } from '@/constants/environment';
import { PrimaryButton } from '@/kit/Buttons';
import { FieldError } from '@/kit/FieldError';
import { TextInputBox } from '@/kit/TextInputBox';
import { type EnterEmailArgs, useEnterEmail } from './useEnterEmail';

export const EnterEmailView = (props: EnterEmailArgs) => {
  // The format is judged on submit and typing clears the verdict, so an error lasts only until the
  // next change. The button is disabled for empty text, but the keyboard's done key can still
  // submit it; if that is judged invalid, the error text shows while isError stays false.
  const { email, isEmailValid, isSending, ...form } = useEnterEmail(props);
  return (
    <View style={formStyles.form}>
      <TextInputBox
        title="Email ID"
        placeholder="Enter your email ID"
        value={email}
        onChangeText={form.onChangeText}
        onSubmitEditing={form.onTextSubmit}
        isError={!isEmailValid && email !== ''}
        editable={!isSending}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="done"
      />
      {isEmailValid ? null : <FieldError text={INVALID_EMAIL_ERROR_TEXT.WRONG_FORMAT} />}
      <PrimaryButton
        title="Continue"
        onPress={form.onSubmit}
        isLoading={isSending}
        disabled={email === '' || !isEmailValid || isSending}
        containerStyle={formStyles.button}
      />
    </View>
  );
};

const formStyles = StyleSheet.create({ form: { marginTop: 24 }, button: { marginTop: 24 } });
