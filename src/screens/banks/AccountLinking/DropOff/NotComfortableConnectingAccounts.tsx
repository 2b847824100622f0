import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { GO_TO_PLAID, NEXT } from '@/flows/levels/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { useExplainerSteps } from './useExplainerSteps';

const NAME = APP_ROUTE_NAMES.ImprovingAccountLink.NotComfortableConnectingAccounts;
const SEE_HOW = 'See how it works';
const RETRY = 'Retry connecting statements';
const { PRIMARY, SECONDARY } = CLICK_EVENT_TYPE;

/** The link was closed without a bank: another try, or first a look at what it is good for. */
export const NotComfortableConnectingAccounts = () => {
  const { send } = useLevelsSubscriber();
  const { goBack } = useExplainerSteps('PlaidDropv3Intervention');
  useEffect(() => {
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);

  const seeHowItWorks = () => {
    logClickEvent({ short_desc: 'PlaidDropv3_SHW', text: SEE_HOW, type: PRIMARY });
    send(NEXT);
  };
  const retry = () => {
    logClickEvent({ short_desc: 'PlaidDropv3_retry', text: RETRY, type: SECONDARY });
    send(GO_TO_PLAID, { invokeKey: `${NAME}${Date.now()}`, prevState: NAME });
  };

  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={goBack}
      useNewBackground
      hasExplicitStatusBar
      iOSStatusBarStyle={styles.statusBar}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={SEE_HOW}
      primaryButtonOnPress={seeHowItWorks}
      secondaryButtonTitle={RETRY}
      secondaryButtonOnPress={retry}
    >
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" />
      </View>
      <View style={styles.content}>
        <assetIndex.NotComfortableLinkingCard />
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header" style={styles.heading}>
          Not comfortable connecting your accounts yet?
        </Text>
        <Text type="BASE" center color={themeColor.silver}>
          Velmor gets only view access of your bank statements
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  statusBar: { backgroundColor: themeColor.onbRevampBgColor },
  grid: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { marginTop: 32, marginBottom: 12 },
});
