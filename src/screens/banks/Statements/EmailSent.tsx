/*
 * Tells the user that an email about sending statements is on its way, and offers to request it
 * again, open the email app or connect a bank. On focus, and when the app comes back to the
 * foreground, it checks the expenses and on success moves the levels on. Once onboarding is
 * complete, connecting and going back use the navigator; before that they go through the levels,
 * which useOwnLevel first brings to this screen.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { assetIndex } from '@/assets/images';
import { USER_TYPE } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { HyperLinkButton } from '@/kit/Buttons';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { useBackHandler, usePictureHeight } from '@/kit/hooks';
import type { ResetState, ScreenProps } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { useEffectEvent } from '@/platform/effectEvent';
import { checkExpenseCountAndMoveForward } from '@/services/actions/levelsServices';
import { fetchMissingExpenses } from '@/services/actions/missingExpenses';
import { logClickEvent, logInfoEvent, trackScreenOpen } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { openEmailApp } from '@/services/openEmailApp';
import { useEmailRequest } from '@/shared/hooks/useEmailRequest';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { Card, EmailScreen, Line } from './email/EmailScreen';

/**
 * Leaves the tab bar as the only route, opened at More, so that going back from there does not
 * return to this screen.
 */
const home: ResetState = {
  index: 0,
  routes: [{ name: 'tabBarScreens', state: { routes: [{ name: 'More' }] } }],
};

/**
 * A notification opens this screen wherever onboarding stands. The levels have to follow, or none of
 * its buttons would lead anywhere; without an account there is nothing to wait for.
 */
const useOwnLevel = () => {
  const navigation = useNavigation();
  const { service, restartMachine } = useLevelsSubscriber();
  const follow = useEffectEvent(() => {
    const { levelsReached, profile } = getState();
    // Levels that already stand at EmailSent are left alone, so coming back to the screen does not
    // restart them.
    if (levelsReached.isOnboardingComplete || service.getState().value === 'EmailSent') return;
    if (profile.userType === USER_TYPE.REAL) restartMachine('EmailSent');
    else if (navigation.canGoBack()) navigation.goBack();
  });
  // The empty list keeps the callback the same between renders, so it runs once for each focus;
  // follow still sees the latest values.
  useFocusEffect(useCallback(() => follow(), []));
};

export const EmailSent = ({ route }: Pick<ScreenProps<'EmailSent'>, 'route'>) => {
  const {
    isPlaidFlow2 = true,
    sendEmailOnMount = false,
    emailAPIParams = {},
    onBackPress,
  } = route.params ?? {};
  const navigation = useAppNavigation();
  const { send } = useLevelsSubscriber();
  const isOnboarded = useSelector((state) => state.levelsReached.isOnboardingComplete);
  const [isChecking, setIsChecking] = useState(false);
  const [hasChecked, setHasChecked] = useState(false);
  // A link can give no more than text, and must not send anything.
  const sendsAtOnce = sendEmailOnMount === true;
  // When nothing is to be sent at once, the email counts as sent already. Otherwise this turns
  // true in the callback of the request, and until then the overlay offers Retry.
  const [isSent, setIsSent] = useState(!sendsAtOnce);
  // A window 700 points high gets the small picture and 120 as the first height, one of exactly
  // 800 the large picture and 220.
  const isLow = useWindowDimensions().height < 800;
  const height = usePictureHeight(isLow ? 120 : 220, 330);
  const flow = isPlaidFlow2 ? 'PF2' : 'PFDrp';
  // Its focus effect is registered before the one below, so the levels are told to follow before
  // the first check starts.
  useOwnLevel();

  // hasChecked is set whatever the outcome and does not go back to false, so the card drifts in
  // after the first check, even a failed one, and stays.
  const check = () => {
    setIsChecking(true);
    void checkExpenseCountAndMoveForward({
      onSuccess: () => send('GO_TO_WELCOME_BACK', { actionToPerform: 'ALMOST_DONE' }),
      onError: (error) =>
        captureSentryException(error, 'PF2EmailSuccessGetHistoricalTxnsStatusError'),
      onFinally: () => {
        setIsChecking(false);
        setHasChecked(true);
      },
    });
  };
  const { request, isRequesting, overlayProps } = useEmailRequest(emailAPIParams, () => {
    setIsSent(true);
    // Only a request about missing expenses changes what that list should show, so other requests
    // do not load it.
    if (emailAPIParams.missing_expenses) void dispatch(fetchMissingExpenses());
  });
  const onFocus = useEffectEvent(() => {
    // Remembers the state before each change, so that only a real return counts: background to
    // active runs a check, active to active does not.
    let last = currentAppState();
    const unsubscribe = subscribeToAppState((next) => {
      if (last !== 'active' && next === 'active') check();
      last = next;
    });
    // Being focused is no change of the app state, so the listener above would not start this
    // first check.
    check();
    trackScreenOpen(`${flow}EmailSuccessScreenView`);
    if (sendsAtOnce) {
      logInfoEvent({ short_desc: 'Missing_expense_emailsent', screen: 'EmailSent' });
      void request();
    }
    // Handed back through the focus callback as its cleanup, so listening ends when the screen
    // loses focus and no second listener piles up at the next one.
    return unsubscribe;
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  const connect = () => {
    const text = 'Connect bank statement';
    logClickEvent({
      short_desc: `${flow}EmailSuccessOpenPlaid`,
      text,
      type: CLICK_EVENT_TYPE.TEXT,
    });
    const params = { invokeKey: 'EmailSent', prevState: 'EmailSent' } as const;
    if (isOnboarded) navigation.navigate('PlaidLink', params);
    else send('GO_TO_PLAID', params);
  };
  // The order decides: onBackPress from the params is passed over once onboarding is complete, and
  // PREV is sent only when there is no such callback.
  const goBack = () => {
    if (isOnboarded) navigation.reset(home);
    else if (onBackPress) onBackPress();
    else send('PREV');
  };
  useBackHandler(goBack);

  return (
    <EmailScreen
      screen="EmailSent"
      backText={isOnboarded ? 'back' : ''}
      onBackPress={goBack}
      showLoader={isChecking || isRequesting}
      // Behind the error the screen says that there is an email.
      overlayProps={
        isSent ? overlayProps : { ...overlayProps, buttonTitle: 'Retry', onButtonPress: request }
      }
      primaryButtonTitle={isOnboarded ? 'Open email app' : 'Connect bank statement'}
      primaryButtonOnPress={isOnboarded ? openEmailApp : connect}
      tertiaryButtonTitle="Request Again"
      tertiaryButtonOnPress={request}
    >
      <Image
        source={isLow ? assetIndex.emailSentSmall : assetIndex.emailSent}
        resizeMode="contain"
        style={[styles.picture, { height }]}
      />
      <DriftAnimation initialPosition={300} duration={800} startAnimation={hasChecked}>
        <Card>
          <Text center accessibilityRole="header">
            {'Please send account statements as '}
            <Text fontWeight="SemiBold">{'CSV files. '}</Text>
            {"Analysis may take 2 days and you'll be notified when completed."}
          </Text>
          {emailAPIParams.missing_expenses ? (
            <Text center>If you didn’t receive, you can request again after 2 min.</Text>
          ) : (
            <>
              <Line />
              <Text center>{"Don't want to wait that long?"}</Text>
              <HyperLinkButton title="Connect your statements" onPress={connect} />
            </>
          )}
        </Card>
      </DriftAnimation>
    </EmailScreen>
  );
};

/**
 * The height is added where the picture is drawn, since it depends on the window.
 */
const styles = StyleSheet.create({
  picture: { width: '100%' },
});
