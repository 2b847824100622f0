/*
 * Tells the user that a request for statements was mailed, and watches for the results. Each
 * focus, and each return of the app to the foreground, checks the expense count, and a successful
 * check sends the user onward through the levels flow. The mail itself is requested on focus if
 * the params ask for it, or by "Request Again". Whether onboarding is complete decides the main
 * button, the way back and how the bank connection is opened.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { HyperLinkButton } from '@/common/Buttons';
import { DriftAnimation } from '@/common/DriftAnimation';
import { useBackHandler } from '@/common/hooks';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { VelmorScreen } from '@/common/VelmorScreen';
import { OVERLAY_TYPE } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { checkExpenseCountAndMoveForward } from '@/services/actions/levelsServices';
import { fetchMissingExpenses } from '@/services/actions/missingExpenses';
import { logClickEvent, logInfoEvent, trackScreenOpen } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { sendEmailRequestCsv } from '@/services/api/transactions';
import type { RootState } from '@/store/rootState';
import { dispatch } from '@/store/storeRef';

/**
 * All of these are optional, and so is the object itself. Without it the screen counts as the PF2
 * flow and sends no mail on its own.
 */
type Params = {
  isPlaidFlow2?: boolean;
  onBackPress?: () => void;
  sendEmailOnMount?: boolean;
  emailAPIParams?: { missing_expenses?: boolean; year?: number };
};
const NO_PARAMS = {};
/**
 * Navigation state for a finished user: the tab bar with More as its only listed route.
 */
const home = {
  index: 0,
  routes: [{ name: 'tabBarScreens', state: { routes: [{ name: 'More' }] } }],
};

export const EmailSent = ({ route }: { route: { params?: Params } }) => {
  const { isPlaidFlow2 = true, sendEmailOnMount = false, onBackPress } = route.params ?? {};
  const emailAPIParams =
    route.params?.emailAPIParams ?? (NO_PARAMS as { missing_expenses?: boolean });
  const navigation = useNavigation<any>();
  const { send } = useLevelsSubscriber();
  const isOnboarded = useSelector((state: RootState) => state.levelsReached.isOnboardingComplete);
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [hasChecked, setHasChecked] = useState(false);
  const isLow = useWindowDimensions().height < 800;
  // Prefix of the event names, so both flows can share this screen and still be told apart in
  // analytics.
  const flow = isPlaidFlow2 ? 'PF2' : 'PFDrp';

  // Errors are reported but not shown. hasChecked is set after success and failure alike, so the
  // card below slides in either way.
  const check = () => {
    setIsLoading(true);
    void checkExpenseCountAndMoveForward({
      onSuccess: () => send('GO_TO_WELCOME_BACK', { actionToPerform: 'ALMOST_DONE' }),
      onError: (error) =>
        captureSentryException(error, 'PF2EmailSuccessGetHistoricalTxnsStatusError'),
      onFinally: () => {
        setIsLoading(false);
        setHasChecked(true);
      },
    });
  };
  // Does not throw: a failure opens the error overlay and is reported. Since the error is caught,
  // the loader is switched off on both paths.
  const request = async () => {
    setIsLoading(true);
    try {
      await sendEmailRequestCsv(emailAPIParams);
      // Runs only after the mail request has succeeded, and is not awaited, so the loader does not
      // wait for the refresh.
      if (emailAPIParams.missing_expenses) void dispatch(fetchMissingExpenses());
    } catch (error) {
      setHasFailed(true);
      captureSentryException(error, 'RequestEmailError');
    }
    setIsLoading(false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new focus starts over
  const onFocus = useCallback(() => {
    // Starts from the present state, so that the first change is compared with something real.
    let last = currentAppState();
    const unsubscribe = subscribeToAppState((next) => {
      // Only a real return counts: 'background' to 'active' checks again, 'active' to 'active'
      // does not.
      if (last !== 'active' && next === 'active') check();
      last = next;
    });
    check();
    trackScreenOpen(`${flow}EmailSuccessScreenView`);
    if (sendEmailOnMount) {
      logInfoEvent({ short_desc: 'Missing_expense_emailsent', screen: 'EmailSent' });
      void request();
    }
    // Handed to the focus effect as its cleanup, so the app state is watched only while the screen
    // has focus.
    return unsubscribe;
  }, []);
  // Needs a callback that stays the same between renders. With a new one each time, every state
  // change would run the effect again, and with it the check and possibly another mail.
  useFocusEffect(onFocus);

  const connect = () => {
    const text = 'Connect bank statement';
    logClickEvent({
      short_desc: `${flow}EmailSuccessOpenPlaid`,
      text,
      type: CLICK_EVENT_TYPE.TEXT,
    });
    const params = { invokeKey: 'EmailSent', prevState: 'EmailSent' };
    // Finished users go to the bank link by plain navigation; during onboarding the levels flow
    // has to make the move. Both get the same params.
    if (isOnboarded) navigation.navigate('PlaidLink', params);
    else send('GO_TO_PLAID', params);
  };
  const openMail = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'OpenEmailAppButtonPress', text: 'Open Email app', type });
    const inbox = device.isIOS ? 'message:' : 'mailto:';
    // If no mail app can be opened, the failure is only reported and the user stays here.
    openLink(inbox).catch((error) => captureSentryException(error, 'OpenEmailAppError'));
  };
  const goBack = () => {
    // For a finished user the whole stack is replaced, so going back again cannot return here.
    // Otherwise the caller's own handler comes before the flow's step back.
    if (isOnboarded) navigation.reset(home);
    else if (onBackPress) onBackPress();
    else send('PREV');
  };
  // The device's back button takes the same path as the one in the header.
  useBackHandler(goBack);

  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      scrollableChildren
      screen="EmailSent"
      backText={isOnboarded ? 'back' : ''}
      onBackPress={goBack}
      showLoader={isLoading}
      wrapperStyles={styles.content}
      overlayProps={{
        overlayType: OVERLAY_TYPE.ERROR,
        isVisible: hasFailed,
        buttonTitle: 'Go back',
        // Only closes the overlay; the user stays on this screen and can ask for the mail again.
        onButtonPress: () => setHasFailed(false),
      }}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={isOnboarded ? 'Open email app' : 'Connect bank statement'}
      primaryButtonOnPress={isOnboarded ? openMail : connect}
      tertiaryButtonTitle="Request Again"
      tertiaryButtonOnPress={request}
    >
      <Image
        source={isLow ? assetIndex.emailSentSmall : assetIndex.emailSent}
        resizeMode="contain"
        style={[styles.picture, { height: isLow ? 160 : 240 }]}
      />
      <DriftAnimation initialPosition={300} duration={800} startAnimation={hasChecked}>
        <View style={styles.card}>
          <Text center>
            {'Please send account statements as '}
            <Text fontWeight="SemiBold">{'CSV files. '}</Text>
            {"Analysis may take 2 days and you'll be notified when completed."}
          </Text>
          {emailAPIParams.missing_expenses ? (
            <Text center>If you didn’t receive, you can request again after 2 min.</Text>
          ) : (
            <>
              <View style={styles.line} />
              <Text center>{"Don't want to wait that long?"}</Text>
              <HyperLinkButton title="Connect your statements" onPress={connect} />
            </>
          )}
        </View>
      </DriftAnimation>
    </VelmorScreen>
  );
};

export default EmailSent;

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  picture: { width: '100%' },
  card: { gap: 12, padding: 20, borderRadius: 12, backgroundColor: themeColor.black90 },
  line: { height: 1, backgroundColor: themeColor.black60 },
});
