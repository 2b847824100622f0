/*
 * Asks the backend to email the user instructions for sending in bank statements, and shows what
 * to expect from that email. A press on the primary button runs `request`, which waits for the API
 * and then moves on, or opens the error overlay if something throws. Both the way on and the way
 * back go through `navigateCustom`, which gets the onboarding flag, an event for the levels
 * machine and a plain navigation step. The opener's name, taken from the route, decides the event
 * for going back and the prefix of the analytics event.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { useBackHandler } from '@/common/hooks';
import { LI, UL } from '@/common/List';
import { navigateCustom } from '@/common/navigation/navigateCustom';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { VelmorScreen } from '@/common/VelmorScreen';
import { OVERLAY_TYPE } from '@/constants/classification';
import { checkIfAppleIdIsHidden } from '@/constants/helpers/shared';
import { STATEMENTS_MAILBOX } from '@/constants/support';
import { useLevelsSubscriber } from '@/flows/levels';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { captureSentryException } from '@/services/analytics/sinks';
import { sendEmailRequestCsv } from '@/services/api/transactions';
import { selectEmail } from '@/store/selectors/user';
import { getState } from '@/store/storeRef';

const Strong = ({ children }: { children: string }) => (
  <Text fontWeight="SemiBold">{children}</Text>
);

export const ShareStatement = ({ route }: { route: { params?: { prevScreen?: string } } }) => {
  // Opened without params, the screen acts as if it came from 'ConnectStatementsIntro':
  // `isPlaidFlow2` is then true and the way back leads to that screen's event.
  const prevScreen = route.params?.prevScreen ?? 'ConnectStatementsIntro';
  const isPlaidFlow2 = prevScreen === 'ConnectStatementsIntro';
  const navigation = useNavigation<any>();
  const { send } = useLevelsSubscriber();
  const email = useSelector(selectEmail) ?? '';
  const [isRequesting, setIsRequesting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  // Holds the loader up for the whole request. `isRequesting` also disables the button, so a
  // second press can't send another email meanwhile.
  const request = async () => {
    setIsRequesting(true);
    try {
      await sendEmailRequestCsv();
      // Read from the store after the wait, not through a hook, so that the event carries the
      // values of this moment and not those of the render in which the button was pressed.
      const { levelsReached, popUpDetails } = getState();
      const { isOnboardingComplete } = levelsReached;
      const next = {
        prevScreen: 'ShareStatement',
        isPlaidFlow2,
        isOnboardingComplete,
        customIosNotifPopupCount: popUpDetails.customIosNotifPopupCount,
        customIosNotifPopupShownAt: popUpDetails.popupShownAt,
        userNotificationResponse: popUpDetails.userNotificationResponse,
      };
      navigateCustom(
        isOnboardingComplete,
        () => send('NEXT', next),
        () => navigation.navigate('EmailSent'),
      );
    } catch (error) {
      // Anything thrown in the `try` ends here, a failure in reading the store or in navigating as
      // well as a failed request, and the user sees the same overlay for all of them.
      setHasFailed(true);
      captureSentryException(error, 'RequestEmailError');
    }
    // Reached after success and failure alike, because the `catch` doesn't throw again; otherwise
    // the loader would stay over the error.
    setIsRequesting(false);
  };
  // Shared by the arrow in the header, the tertiary button and the back handler, so that all three
  // leave in the same way. The onboarding flag is read at the time of the press.
  const goBack = () =>
    navigateCustom(
      getState().levelsReached.isOnboardingComplete,
      () => send(getPrevScreenEvent(prevScreen)),
      () => navigation.goBack(),
    );
  useBackHandler(goBack);
  // Prefix of the click event: from 'ConnectStatementsIntro' it is logged as
  // `PF2EmailInstructionRequestClick`, from another opener as `PFDrpEmailInstructionRequestClick`.
  const flow = isPlaidFlow2 ? 'PF2' : 'PFDrp';

  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      scrollableChildren
      screen="ShareStatement"
      middleTitle="Share your statements by email"
      onBackPress={goBack}
      showLoader={isRequesting}
      wrapperStyles={styles.content}
      overlayProps={{
        overlayType: OVERLAY_TYPE.ERROR,
        isVisible: hasFailed,
        buttonTitle: 'Go back',
        // Closes only the overlay. The user stays on this screen and can request the email again.
        onButtonPress: () => setHasFailed(false),
      }}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle="Request email"
      primaryButtonDisabled={isRequesting}
      primaryButtonLoading={isRequesting}
      primaryLogEvent={{ shortDesc: `${flow}EmailInstructionRequestClick` }}
      primaryButtonOnPress={request}
      tertiaryButtonTitle="Go back"
      tertiaryButtonOnPress={goBack}
    >
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" />
      </View>
      <View style={styles.card}>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Email your statements
        </Text>
        <View style={styles.line} />
        <UL>
          <LI>
            <Text>
              {'You’ll receive an email'}
              {checkIfAppleIdIsHidden(email) ? '' : ' at '}
              {checkIfAppleIdIsHidden(email) ? null : <Strong>{email}</Strong>}
              {' from '}
              <Strong>{STATEMENTS_MAILBOX}</Strong>.
            </Text>
          </LI>
          <LI>
            <Text>
              Hit reply and attach your statements, downloaded as CSV files from your bank.
            </Text>
          </LI>
          <LI>
            <Text>
              {
                'You’ll receive a notification when A.I. has found all your deductions and a CPA has verified them. '
              }
              <Strong>It could take 24-48 hours.</Strong>
            </Text>
          </LI>
        </UL>
      </View>
    </VelmorScreen>
  );
};

export default ShareStatement;

/**
 * The grid fills the area behind the card, which is drawn after it, and `pointerEvents: 'none'`
 * keeps the picture from catching touches.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  card: { padding: 20, borderRadius: 12, backgroundColor: themeColor.black90 },
  line: { height: 1, marginVertical: 20, backgroundColor: themeColor.black60 },
});
