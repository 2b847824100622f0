/*
 * Explains how to send statements by email and lets the user request the email that starts it. The
 * primary button runs the request from useEmailRequest, and its success callback leads to goOn.
 * Both goOn and goBack hand navigateCustom two ways to move, the levels machine for onboarding and
 * the navigator for afterwards. The opener in the route params decides the prefix of the analytics
 * names and the event sent on the way back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { checkIfAppleIdIsHidden } from '@/constants/helpers/formats';
import { STATEMENTS_MAILBOX } from '@/constants/support';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { LI, UL } from '@/kit/List';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { getPrevScreenEvent, type Opener } from '@/services/actions/levelsNavigation';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { notify } from '@/services/notices';
import { useEmailRequest } from '@/shared/hooks/useEmailRequest';
import { selectEmail } from '@/store/selectors/user';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { Card, EmailScreen, Line } from './email/EmailScreen';

const Strong = ({ children }: { children: string }) => (
  <Text fontWeight="SemiBold">{children}</Text>
);

export const ShareStatement = ({ route }: { route: { params?: { prevScreen?: Opener } } }) => {
  // With no opener the flow counts as started from ConnectStatementsIntro: the prefix is PF2 and
  // going back sends BACK_TO_CONNECTSTATEMENTSINTRO. With PlaidDropOffErrorScreen the prefix is
  // PFDrp and the event is BACK_TO_PLAIDDROPOFFERRORSCREEN.
  const prevScreen = route.params?.prevScreen ?? 'ConnectStatementsIntro';
  const isPlaidFlow2 = prevScreen === 'ConnectStatementsIntro';
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const email = useSelector(selectEmail);
  // An address reported as hidden becomes null, and the first list item then reads “You’ll receive
  // an email from …” without naming it.
  const address = checkIfAppleIdIsHidden(email) ? null : email;
  const flow = isPlaidFlow2 ? 'PF2' : 'PFDrp';
  // useFocusEffect runs its effect again whenever it gets a new function, so without useCallback
  // each render in focus would report another opening.
  useFocusEffect(useCallback(() => trackScreenOpen(`${flow}EmailInstructionScreenView`), [flow]));

  // Runs after the request has finished, so it reads the store at that moment instead of using
  // values from an earlier render.
  const goOn = () => {
    const { levelsReached, popUpDetails } = getState();
    const { isOnboardingComplete } = levelsReached;
    // These fields travel only with the NEXT event; the navigator opens EmailSent without params.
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
  };
  // The email may arrive after the user has left the screen. whenInFront therefore gets two
  // outcomes: goOn, or just a notice, so that a late answer doesn't move the user away from
  // another screen. A failed request sends no event.
  const { request, isRequesting, overlayProps } = useEmailRequest(undefined, () =>
    whenInFront(goOn, () => notify({ message: 'The email was sent to you.' })),
  );
  const goBack = () =>
    navigateCustom(
      getState().levelsReached.isOnboardingComplete,
      () => send(getPrevScreenEvent(prevScreen)),
      () => navigation.goBack(),
    );
  // goBack itself logs nothing because the header arrow and the back handler call it too; the
  // click on this button is logged here.
  const pressGoBack = () => {
    const type = CLICK_EVENT_TYPE.TERTIARY;
    logClickEvent({ short_desc: `${flow}EmailInstructionGoBack`, text: 'Go back', type });
    goBack();
  };
  useBackHandler(goBack);

  return (
    <EmailScreen
      screen="ShareStatement"
      middleTitle="Share your statements by email"
      onBackPress={goBack}
      showLoader={isRequesting}
      overlayProps={overlayProps}
      primaryButtonTitle="Request email"
      primaryButtonDisabled={isRequesting}
      primaryButtonLoading={isRequesting}
      primaryLogEvent={{ shortDesc: `${flow}EmailInstructionRequestClick` }}
      primaryButtonOnPress={request}
      tertiaryButtonTitle="Go back"
      tertiaryButtonOnPress={pressGoBack}
    >
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" style={styles.drawing} />
      </View>
      <Card>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Email your statements
        </Text>
        <Line />
        <UL>
          <LI>
            <Text>
              {'You’ll receive an email'}
              {address ? ' at ' : ''}
              {address ? <Strong>{address}</Strong> : null}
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
      </Card>
    </EmailScreen>
  );
};

/**
 * The grid is positioned absolutely, so it takes no space in the centred column, and being
 * rendered before the card it lies behind it. Its overflow cuts off what the scaled drawing would
 * show beyond the edges, and pointerEvents lets touches through.
 */
const styles = StyleSheet.create({
  grid: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  // Large enough to be seen around the card.
  drawing: { transform: [{ scale: 1.6 }] },
});
