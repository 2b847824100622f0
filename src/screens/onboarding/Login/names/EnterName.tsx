/*
 * Draws the form for first and last name inside the login template. State and handlers come from
 * `useEnterName`; this component only maps them to inputs, button and overlays. While a save runs,
 * `buttonDisabled` brings up the validating overlay, puts the button in its loading state and
 * blocks it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { PrimaryButton } from '@/kit/Buttons';
import { TextInputBox } from '@/kit/TextInputBox';
import { ValidatingOverlay } from '@/kit/ValidatingOverlay';
import { LoginTemplate } from '../code/LoginTemplate';
import { useEnterName } from './useEnterName';

/**
 * Spread into both name fields so that they behave alike. `as const` keeps the literal types,
 * which the input's props require instead of plain strings.
 */
const plainField = {
  autoComplete: 'off',
  importantForAutofill: 'no',
  spellCheck: false,
  autoCapitalize: 'words',
} as const;

export const EnterName = () => {
  // Submitting the first field moves the focus to the second; `submitBehavior="submit"` keeps the
  // first from blurring on its own, so the keyboard need not close in between.
  const form = useEnterName();
  const { firstName, lastName, buttonDisabled } = form;
  // Looked up once per mount, so typing does not hand the template a new animation.
  const [animation] = useState(() => animationIndex.enterName);
  return (
    <LoginTemplate
      screen={APP_ROUTE_NAMES.Levels.EnterName}
      overlay={form.overlay}
      lottieAnimation={animation}
      title={form.headerQuestion}
    >
      {buttonDisabled ? <ValidatingOverlay isVisible /> : null}
      <View style={nameStyles.form}>
        <TextInputBox
          ref={form.firstNameRef}
          title="First name"
          placeholder="Your first name"
          value={firstName}
          onChangeText={form.onChangeFirstName}
          onSubmitEditing={form.onSubmitFirstName}
          returnKeyType="next"
          submitBehavior="submit"
          {...plainField}
        />
        <TextInputBox
          ref={form.lastNameRef}
          title="Last name"
          placeholder="Your last name"
          value={lastName}
          onChangeText={form.onChangeLastName}
          returnKeyType="done"
          {...plainField}
        />
        <PrimaryButton
          title="Let’s go"
          onPress={form.onButtonPress}
          isLoading={buttonDisabled}
          disabled={buttonDisabled || firstName === '' || lastName === ''}
          containerStyle={nameStyles.button}
        />
      </View>
    </LoginTemplate>
  );
};

const nameStyles = StyleSheet.create({
  form: { gap: 16, marginTop: 24 },
  button: { marginTop: 8 },
});
