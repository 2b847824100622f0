/*
 * Draws the form for a second email address, with ways to go back, skip or save.
 * `useSecondaryEmail` holds the state and decides what happens; the component shows the outcome in
 * two places. A refused address gives an error under the field, while a save that failed raises
 * the error overlay, whose button only dismisses it and leaves the typed text in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { FieldError } from '@/kit/FieldError';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { ValidatingOverlay } from '@/kit/ValidatingOverlay';
import { LoginTemplate } from '../code/LoginTemplate';
import { useSecondaryEmail } from './useSecondaryEmail';

/**
 * `hitSlop` widens the touch area by 12 points on each side without changing the layout.
 */
const Skip = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={12} style={emailStyles.skip}>
    <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
      Skip
    </Text>
  </Touchable>
);

/** Asks for a second address, to which the tax team sends its reports. */
export const SecondaryEmail = () => {
  // `isEmailValid` means "not refused so far": it stays true while an incomplete address is typed
  // and turns false only after a submit. The button is therefore enabled for any non-empty text
  // until then.
  const form = useSecondaryEmail();
  const { email, isEmailValid, isLoading } = form;
  // The initializer runs on the first render only, so the image stays the same while the form
  // re-renders on each keystroke.
  const [image] = useState(() => assetIndex.atTheRateWithPlus);
  return (
    <LoginTemplate
      screen={APP_ROUTE_NAMES.Levels.SecondaryEmail}
      onBack={form.onBackPress}
      rightCta={<Skip onPress={form.onSkip} />}
      image={image}
      title="Add a secondary email address"
      description="This email will be used by the CPA team to share deduction reports & other tax items"
      positionToTranslate={110}
      overlay={{
        overlayType: OVERLAY_TYPE.ERROR,
        isVisible: form.isError,
        buttonTitle: 'Go Back',
        onButtonPress: form.dismissError,
      }}
    >
      {isLoading ? <ValidatingOverlay isVisible /> : null}
      <View style={emailStyles.form}>
        <TextInputBox
          title="Secondary email"
          placeholder="Enter your email address"
          value={email}
          onChangeText={form.onChangeText}
          onFocus={form.onKeyboardFocus}
          onSubmitEditing={form.onKeyboardSubmit}
          isError={!isEmailValid}
          keyboardType="email-address"
          autoComplete="email"
          importantForAutofill="no"
          spellCheck={false}
          returnKeyType="done"
        />
        {isEmailValid ? null : <FieldError text={form.invalidEmailErrorText} />}
        <PrimaryButton
          title={form.primaryButtonTitle}
          onPress={form.onPrimaryButtonPress}
          isLoading={isLoading}
          disabled={email === '' || !isEmailValid || isLoading}
          containerStyle={emailStyles.button}
        />
      </View>
    </LoginTemplate>
  );
};

const emailStyles = StyleSheet.create({
  form: { marginTop: 24 },
  button: { marginTop: 24 },
  skip: { paddingHorizontal: 11, paddingVertical: 8 },
});
