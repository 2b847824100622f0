/*
 * Takes the one-time code on a separate screen, hands it to useLoginOTP for the check and offers a
 * resend. LoginOtp is the gate: with a receiver it renders CodeScreen, without one it sends the
 * levels machine back to the landing login. CodeScreen owns the overlay state, which the hook
 * changes through setOverlay and the screen frame displays. The flag for a wrong code lives in the
 * hook and is shared by the input, the error text and the resend.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { FieldError } from '@/kit/FieldError';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { type ScreenOverlayProps, VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { CodeInput } from '../code/components/CodeInput';
import { useLoginOTP } from '../code/hooks/useLoginOTP';
import { receiversOf } from '../code/OtpInputView';
import { ResendOtp } from '../code/ResendOtp';
import type { LoginOtpParams } from '../routes';

/**
 * Renamed because LoginOtp is also the name of the component exported below.
 */
const { LandingLogin, LoginOtp: ownName } = APP_ROUTE_NAMES.Levels;
const hiddenOverlay: ScreenOverlayProps = { overlayType: OVERLAY_TYPE.NONE, isVisible: false };

/** A phone number stays on one line. */
const unbroken = (text: string) => text.replace(/(\(\d{3}\)) (\d{3}-)(?=\d)/, '$1\u00a0$2\u2060');

/**
 * Shows the envelope when the code went by email only, and the combined phone and email picture
 * otherwise, also when the flag is missing.
 */
const Receiver = ({ onlyEmail = false }: { onlyEmail?: boolean }) => {
  // The initializer runs once per mount, so the image keeps the same source across renders.
  const [envelope] = useState(() => assetIndex.envelope);
  return onlyEmail ? (
    <Image source={envelope} resizeMode="contain" style={codeStyles.picture} />
  ) : (
    <assetIndex.PhoneEmail width={120} height={120} />
  );
};

/**
 * Split from LoginOtp so that its hooks run only with a receiver that isn't empty.
 */
const CodeScreen = (params: LoginOtpParams & { numberEmail: string }) => {
  const { numberEmail, phone, email, createNewUser } = params;
  const { send } = useLevelsSubscriber();
  const [overlay, setOverlay] = useState(hiddenOverlay);
  // A caller that doesn't name its flow is counted as coming from the landing login.
  const code = useLoginOTP({
    numberEmail,
    createNewUser,
    setOverlay,
    userAuthenticatedFrom: params.userAuthenticatedFrom ?? USER_AUTHENTICATION_FLOWS.LANDING_LOGIN,
  });

  // Serves the back button on screen and the back handler alike, so both log the click and lead to
  // the same place: the opener, or the landing login if none was given.
  const goBack = () => {
    logClickEvent({ short_desc: 'OTPScreenBackButton', type: CLICK_EVENT_TYPE.BACK });
    send(getPrevScreenEvent(params.screen || LandingLogin));
  };
  useBackHandler(goBack);

  // The undefined buttonTitle comes after the spread, so it overrides a title that the hook may
  // have put into the overlay. In the receiver line, unbroken turns "(555) 123-4567" into the same
  // text with a no-break space after the bracket and a word joiner after the hyphen; text without
  // that pattern, such as an email address, stays as it is.
  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      withoutLogo
      useNewBackground
      screen={ownName}
      overlayProps={{ ...overlay, buttonTitle: undefined }}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={code.primaryButtonTitle}
      primaryButtonOnPress={code.handleContinue}
      primaryButtonDisabled={code.isDisabled}
    >
      <View style={codeStyles.head}>
        <Receiver onlyEmail={params.onlyEmail} />
        <Text type="H6" fontWeight="Medium" center accessibilityRole="header">
          Please enter the code
        </Text>
        <Text fontWeight="Light" center style={codeStyles.receivers}>
          {`Verification code sent to ${unbroken(receiversOf(phone, email))}`}
        </Text>
      </View>
      <CodeInput
        code={code.otp}
        onChange={code.handleOtpChange}
        onSubmit={() => {
          // Submitting from the input doesn't pass through the primary button, so its disabled
          // state has to be checked here again.
          if (!code.isDisabled) code.handleContinue();
        }}
        isError={code.showInvalidOtpErrorText}
      />
      {code.showInvalidOtpErrorText ? (
        <FieldError text="Please check the OTP you’ve entered" />
      ) : null}
      <View style={codeStyles.resend}>
        <Text color={themeColor.silver}>Didn’t receive the code?</Text>
        <ResendOtp
          numberEmail={numberEmail}
          createNewUser={createNewUser}
          setShowInvalidOtpErrorText={code.setShowInvalidOtpErrorText}
        />
      </View>
    </VelmorScreen>
  );
};

/** Asks for the code on a screen of its own. */
export const LoginOtp = ({ route }: { route: { params?: LoginOtpParams } }) => {
  const { send } = useLevelsSubscriber();
  const numberEmail = route.params?.numberEmail;
  // Without a receiver there is no code to check; the login asks for one.
  const leaveIfUseless = useEffectEvent(() => {
    // An empty string counts as missing, the same test as in the return below, so the screen is
    // never left blank without the event being sent.
    if (!numberEmail) send(getPrevScreenEvent(LandingLogin));
  });
  // Navigation is a side effect and must wait until after the render. The effect event reads the
  // current send, so only a changed receiver runs this again.
  useEffect(() => leaveIfUseless(), [numberEmail]);
  return numberEmail ? <CodeScreen {...route.params} numberEmail={numberEmail} /> : null;
};

const codeStyles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 24 },
  picture: { width: 120, height: 120 },
  receivers: { fontSize: 18, lineHeight: 26, color: themeColor.silver },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 16 },
});
