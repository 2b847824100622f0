/*
 * Takes an optional second address and has the report of the selected year sent. The account's own
 * address is shown in a disabled field and is not passed on; `sendSummary` gets just the other
 * one. The state of the request lives in `useSendSummary` and drives the loader, the button and
 * the error overlay. The header arrow, the system's back action and the overlay share `leave`.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { validateEmail } from '@/constants/helpers/formats';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { ErrorOverlays } from '@/kit/ErrorOverlays';
import { useBackHandler } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { ValidatingOverlay } from '@/kit/ValidatingOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { selectEmail } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';
import { useGoToMoreTab } from './useGoToMoreTab';
import { useSendSummary } from './useSendSummary';

export const SendExportSummary = () => {
  const appYear = useSelector((state) => state.appYear);
  const email = useSelector(selectEmail);
  const [otherEmail, setOtherEmail] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const { isSending, hasFailed, sendSummary, forgetFailure } = useSendSummary();
  // The field is optional, so an empty text is valid. `sister@example` is not, and disables the
  // button at once, whereas the field is marked as wrong only when it has lost the focus, so
  // nobody sees an error while still typing.
  const isValid = otherEmail === '' || validateEmail(otherEmail);

  const goToMoreTab = useGoToMoreTab();
  // The failure is forgotten before the navigation, since `hasFailed` keeps the error overlay
  // visible for as long as it is set.
  const leave = () => {
    forgetFailure();
    goToMoreTab();
  };
  useBackHandler(leave);

  return (
    <VelmorScreen
      withBack
      onBackPress={leave}
      showLoader={isSending}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={isSending ? 'Processing...' : 'Send my summary'}
      primaryButtonDisabled={isSending || !isValid}
      primaryButtonOnPress={() => sendSummary(otherEmail)}
    >
      <KeyboardAwareView extraScrollHeightIOS={0} contentContainerStyle={sendStyles.content}>
        <Image source={assetIndex.financialBudget} style={sendStyles.picture} />
        <Text type="H6" fontWeight="Bold" accessibilityRole="header">
          {`Export data for ${appYear}`}
        </Text>
        <TextInputBox title="Email" placeholder="Enter email" value={email} disabled />
        <TextInputBox
          title="Send to others (optional)"
          placeholder="Enter email"
          value={otherEmail}
          onChangeText={(text) => setOtherEmail(text.trim())}
          isError={!isValid && !isFocused}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          keyboardType="email-address"
          returnKeyType="done"
        />
      </KeyboardAwareView>
      {isSending ? <ValidatingOverlay isVisible /> : null}
      <ErrorOverlays
        errorType="ExportDataFailed"
        isVisible={hasFailed}
        goBackToCardUseScreen={leave}
      />
    </VelmorScreen>
  );
};

const sendStyles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 24 },
  picture: { width: 80, height: 80 },
});
