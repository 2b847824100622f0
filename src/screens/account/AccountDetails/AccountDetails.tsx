/*
 * Shows the user's name, email address and phone number from the store in disabled inputs, with
 * buttons for logging out and deleting the account. The one thing that can be edited is the
 * secondary address, whose input appears when checkIfAppleId accepts the email. Logging out takes
 * two steps: the button only sets local state that opens the confirmation overlay, and the
 * overlay's own button calls logOut. Deletion goes on in another screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  canGivenTextBePhoneNumberUS,
  checkIfAppleId,
  getFormattedPhoneNumberUS,
} from '@/constants/helpers/formats';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { TextInputBox } from '@/kit/TextInputBox';
import { scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { isSmallDevice } from '@/platform/device/layout';
import { logOut } from '@/services/actions/logOut';
import { logClickEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { useSelector } from '@/store/useSelector';
import { LogoutConfirmationOverlay } from './components/LogoutConfirmationOverlay';
import { SecondaryEmailInput } from './components/SecondaryEmailInput';

const LOG_OUT = 'Log out';
const DELETE = 'Delete Velmor account';

/**
 * A number that does not pass the US check is shown as it is stored instead of being forced into
 * the US format.
 */
const readable = (phone: string) =>
  canGivenTextBePhoneNumberUS(phone) ? getFormattedPhoneNumberUS(phone) : phone;

export const AccountDetails = ({ navigation }: ScreenProps<'AccountDetails'>) => {
  // Either part may be empty: 'Ann' and '' are joined to 'Ann ' below, and trim takes the blank
  // away again.
  const { firstName, lastName } = useSelector(getName);
  const { email, phoneNumber } = useSelector(({ profile }) => profile);
  const [isAsking, setIsAsking] = useState(false);

  const askBeforeLogOut = () => {
    logClickEvent({
      short_desc: 'app_logout_intent',
      type: CLICK_EVENT_TYPE.SECONDARY,
      text: LOG_OUT,
    });
    setIsAsking(true);
  };
  // Deletes nothing itself; it logs the intent and leaves the rest to the screen it opens.
  const openDeletion = () => {
    logClickEvent({
      short_desc: 'account_delete_intent',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: DELETE,
      platformsInfo: { uxcam: true },
    });
    navigation.navigate('UnsubscribeDelete');
  };

  return (
    <VelmorScreen
      screen="AccountDetails"
      withBack
      onBackPress={useGoBack()}
      withoutLogo
      middleTitle="Account details"
      buttonCase={BUTTON_GROUP.SECONDARY_TERTIARY}
      secondaryButtonTitle={LOG_OUT}
      secondaryButtonOnPress={askBeforeLogOut}
      tertiaryButtonTitle={DELETE}
      tertiaryButtonOnPress={openDeletion}
      tertiaryButtonIsError
      containerStyle={styles.aboveButtons}
    >
      <KeyboardAwareView
        style={scrollsToEdges}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <TextInputBox title="Name" value={`${firstName} ${lastName}`.trim()} disabled />
        <TextInputBox title="Email address" value={email} disabled />
        {phoneNumber ? (
          <TextInputBox title="Phone number" value={readable(phoneNumber)} disabled />
        ) : null}
        {checkIfAppleId(email) ? <SecondaryEmailInput /> : null}
      </KeyboardAwareView>
      <LogoutConfirmationOverlay
        isVisible={isAsking}
        onCancel={() => setIsAsking(false)}
        onLogout={() => {
          // Must come before logOut, which may open a dialog of its own while this one still has
          // to be closed on iOS.
          setIsAsking(false);
          void logOut();
        }}
      />
    </VelmorScreen>
  );
};

/**
 * Worked out once, when the module loads. It is both the distance between the fields and the space
 * above the first one.
 */
const GAP = isSmallDevice ? 12 : 20;

const styles = StyleSheet.create({
  content: { gap: GAP, paddingTop: GAP },
  aboveButtons: { paddingBottom: 16 },
});
