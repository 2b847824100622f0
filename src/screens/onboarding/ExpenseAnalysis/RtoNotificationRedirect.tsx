import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { sleep } from '@/constants/helpers/timing';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES, TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { ANALYZE_SUCCESS } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import type { ResetState } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { useEffectEvent } from '@/platform/effectEvent';
import { setHistoricalTxns } from '@/services/actions/historicalTxns';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { getHistoricalTxnsStatus } from '@/services/api/users';
import { getPlaidAccountsOrUploadStatementsInfo } from '@/services/transactions/institutions';
import { dispatch, getState } from '@/store/storeRef';
import { FETCHING, hasOnlyStatements } from './data/followAnalysis';

const { AnalyzingExpenses } = APP_ROUTE_NAMES.Levels;

const LONGEST_WAIT_MS = 10_000;

const home: ResetState = {
  index: 0,
  routes: [{ name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.home }] } }],
};

/** Brings in what the next screen shows, since nobody may have asked for it while the app was away. */
const loadAnalysis = async (): Promise<boolean> => {
  try {
    const { status, data } = await getHistoricalTxnsStatus();
    if (status === FETCHING) return false;
    dispatch(setHistoricalTxns(data));
    await getPlaidAccountsOrUploadStatementsInfo(hasOnlyStatements(getState()));
    return true;
  } catch {
    return false;
  }
};

/** Where the notification leads that the expenses have been analysed. */
export const RtoNotificationRedirect = () => {
  const navigation = useAppNavigation();
  const { send, service } = useLevelsSubscriber();
  const [isVisible, setIsVisible] = useState(true);
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  useBackHandler(goBack);

  const leadBack = useEffectEvent(() => {
    let isOpen = true;
    const returnToOnboarding = async () => {
      // Without an answer the screen that waits for the analysis goes on waiting.
      const isAnalyzed =
        service.getState().value === AnalyzingExpenses &&
        (await Promise.race([loadAnalysis(), sleep(LONGEST_WAIT_MS)]));
      if (!isOpen) return;
      // Only the levels machine may lead on during onboarding, or its next step would go astray.
      goBack();
      if (isAnalyzed) send(ANALYZE_SUCCESS);
      setIsVisible(false);
    };
    if (isOnboardingComplete()) {
      navigation.reset(home);
      setIsVisible(false);
    } else void returnToOnboarding();
    return () => {
      isOpen = false;
    };
  });
  useEffect(() => leadBack(), []);

  return (
    <View>
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.LOADING}
        isVisible={isVisible}
        screen="RtoNotificationRedirect"
        onBack={goBack}
      />
    </View>
  );
};
