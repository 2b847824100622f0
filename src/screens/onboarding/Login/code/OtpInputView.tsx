/*
 * Shows the entry of a verification code: where it was sent, the input, the resend link and the
 * submit button. It keeps no state; the code, the error flag and the handlers come in as props,
 * and the flag's setter is passed on to the resend link. While a code is marked as wrong, neither
 * the button nor the Enter key submits it. When a shared keyboard value is given, two spacers
 * around the button trade height as the keyboard moves.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import {
  canGivenTextBePhoneNumberUS,
  getFormattedPhoneNumberUS,
} from '@/constants/helpers/formats';
import { PrimaryButton } from '@/kit/Buttons';
import { FieldError } from '@/kit/FieldError';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CodeInput } from './components/CodeInput';
import { isSmallDevice } from './components/smallDevice';
import type { ResendOtpArgs } from './hooks/useResendOtp';
import { ResendOtp } from './ResendOtp';

/**
 * The height the two spacers share between them, which stays the same at each point of the
 * animation.
 */
const SPACE = isSmallDevice ? 80 : 120;

/** The button keeps its place on the screen while the card around it rises with the keyboard. */
const KeyboardSpacer = (props: {
  translateAnim: SharedValue<number>;
  growsWithKeyboard: boolean;
}) => {
  const { translateAnim, growsWithKeyboard } = props;
  // With 120 to share and the value at 0.25, the spacer above the button is 90 high and the one
  // below 30. With the keyboard fully up, the upper one is 0 and the lower one 120.
  const height = useAnimatedStyle(() => ({
    height: SPACE * (growsWithKeyboard ? translateAnim.value : 1 - translateAnim.value),
  }));
  return <Animated.View style={height} />;
};

/**
 * Phone 5035550142 alone gives (503) 555-0142, and with an e-mail address the two are joined by an
 * ampersand. A number that does not pass as a US one is shown as it came, and with neither the
 * result is an empty string.
 */
export const receiversOf = (phone?: string | null, email?: string | null) => {
  if (!phone) return email ?? '';
  const shown = canGivenTextBePhoneNumberUS(phone) ? getFormattedPhoneNumberUS(phone) : phone;
  return email ? `${shown} & ${email}` : shown;
};

/**
 * numberEmail is taken out of the resend arguments and declared again below as optional, because
 * the view can fall back to the e-mail address.
 */
export type OtpInputViewProps = Omit<ResendOtpArgs, 'numberEmail'> & {
  otp: string;
  handleOtpChange: (code: string) => void;
  phone?: string | null;
  email?: string | null;
  translateAnim?: SharedValue<number>;
  showInvalidOtpErrorText: boolean;
  isDisabled: boolean;
  handleContinue: () => unknown;
  /** Where a resend goes; the e-mail address when absent. */
  numberEmail?: string;
  primaryButtonTitle?: string;
};

export const OtpInputView = (props: OtpInputViewProps) => {
  const { otp, phone, email, translateAnim, showInvalidOtpErrorText } = props;
  // One value for both ways of submitting, so the button and the Enter key cannot disagree.
  const isDisabled = props.isDisabled || showInvalidOtpErrorText;
  return (
    <View>
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        Please enter the code
      </Text>
      <Text style={entryStyles.receivers}>
        {`Verification code sent to ${receiversOf(phone, email)}`}
      </Text>
      <CodeInput
        code={otp}
        onChange={props.handleOtpChange}
        onSubmit={() => {
          // The keyboard's submit key does not pass through the button, so its disabled state has
          // to be checked here again.
          if (!isDisabled) props.handleContinue();
        }}
        isError={showInvalidOtpErrorText}
      />
      {showInvalidOtpErrorText ? <FieldError text="Please check the OTP you’ve entered" /> : null}
      <View style={entryStyles.resend}>
        <Text color={themeColor.silver}>Didn’t receive the code?</Text>
        <ResendOtp
          numberEmail={props.numberEmail ?? email ?? ''}
          createNewUser={props.createNewUser}
          setShowInvalidOtpErrorText={props.setShowInvalidOtpErrorText}
          extraParamForSendOTP={props.extraParamForSendOTP}
          authTokenNotNeeded={props.authTokenNotNeeded}
        />
      </View>
      {translateAnim ? (
        <KeyboardSpacer translateAnim={translateAnim} growsWithKeyboard={false} />
      ) : null}
      <PrimaryButton
        title={props.primaryButtonTitle ?? 'Approve & Continue'}
        disabled={isDisabled}
        onPress={props.handleContinue}
      />
      {translateAnim ? <KeyboardSpacer translateAnim={translateAnim} growsWithKeyboard /> : null}
    </View>
  );
};

const entryStyles = StyleSheet.create({
  receivers: { color: themeColor.silver, lineHeight: 24, marginTop: 8, marginBottom: 24 },
  resend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    marginTop: 16,
    marginBottom: 24,
  },
});
