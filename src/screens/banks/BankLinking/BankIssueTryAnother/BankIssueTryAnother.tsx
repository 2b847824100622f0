/*
 * Tells the user that the bank has a problem and offers another link or the way back. Both ways
 * first take this screen and the failed link under it off the stack; only the button for another
 * bank then opens a new link. A link token is requested as soon as the screen appears, ahead of
 * that choice.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';

const { PlaidLink, BankIssueTryAnother: NAME } = APP_ROUTE_NAMES.Levels;
const TRY_ANOTHER = 'Try another institution';

/** A bank failed after onboarding; another one may work. */
export const BankIssueTryAnother = () => {
  const navigation = useAppNavigation();
  // The picture follows the window: at 400 by 800 it gets 380 by 184.
  const { width, height } = useWindowDimensions();
  useEffect(() => {
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);
  // Called without a handler, it keeps the hardware back button from closing just this screen,
  // which would uncover the failed link.
  useBackHandler();

  /** The failed link lies right below and would only open again. */
  const leaveWithFailedLink = () => navigation.dispatch(StackActions.pop(2));

  const tryAnother = () => {
    logClickEvent({
      short_desc: 'BankIssueTryAnotherClick',
      text: TRY_ANOTHER,
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // Has to come before navigate. From tabs, failed link and this screen, the pop leaves the
    // tabs, and the new link then opens on them. The other way round, the pop would take the new
    // link away.
    leaveWithFailedLink();
    // The screen's own name serves as the key, which sets this request apart from the one that
    // failed.
    navigation.navigate(PlaidLink, { invokeKey: NAME });
  };

  // For the back button on the screen: it logs the click and then goes back two screens instead of
  // one.
  const goBack = () => {
    logClickEvent({
      short_desc: 'BankIssueTryAnotherBackClick',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
    });
    leaveWithFailedLink();
  };

  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={TRY_ANOTHER}
      primaryButtonOnPress={tryAnother}
    >
      <View style={styles.content}>
        <Text center fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
          Bank connectivity issue
        </Text>
        <Text center fontSize={18} style={styles.text}>
          It seems like your bank is currently having an issue. We suggest trying another financial
          institution for now.
        </Text>
        <Image
          source={assetIndex.secureLinkCards}
          resizeMode="contain"
          style={[styles.picture, { width: width * 0.95, height: height * 0.23 }]}
        />
        <Text center color="#C4C4C4" style={styles.kinds}>
          {'Credit Cards | Debit Cards\nBank accounts | Other accounts'}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  title: { fontSize: 26, lineHeight: 29 },
  text: { width: '95%', lineHeight: 26 },
  picture: { flexShrink: 1 },
  kinds: { fontSize: 12, lineHeight: 20 },
});
