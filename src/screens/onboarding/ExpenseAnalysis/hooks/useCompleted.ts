import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { OVERLAY_TYPE, type OverlayType, REDUX_STATUS } from '@/constants/loadStatus';
import { APP_FLOWS, TAB_BAR_ROUTE_NAMES, type TabBarRouteName } from '@/constants/routeNames';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { useLevelsSubscriber } from '@/flows/levels';
import { GO_TO_BEGIN_CLASSIFICATION_CONFIG } from '@/flows/levels/events';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import type { ResetState } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useToast } from '@/kit/ToastBar';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { fetchPlaidAccountInfoIfNeeded } from '@/services/actions/accounts';
import { fetchHistoricalTxnsIfNeeded } from '@/services/actions/historicalTxns';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { fetchProfile } from '@/services/actions/profile';
import { logInfoEvent } from '@/services/analytics/events';
import {
  checkIfAnyInstitutionInProcess,
  getPlaidInstitutionStatusMap,
} from '@/services/transactions/institutions';
import { setPlaidActiveAppFlow } from '@/store/slices/app';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useCompleteOnboarding } from './useCompleteOnboarding';

const institutionsOf = (accounts: LinkedAccount[]) => ({
  plaidInstitutions: getPlaidInstitutionStatusMap(accounts),
  isAnyInstitutionPending: checkIfAnyInstitutionInProcess(accounts),
});

const tabBarOn = (tab: TabBarRouteName): ResetState['routes'][number] => ({
  name: 'tabBarScreens',
  state: { routes: [{ name: tab }] },
});

/** Back to whatever the user linked the bank for. */
const useReturnToOpener = () => {
  const navigation = useAppNavigation();
  const { showToast } = useToast();
  return () => {
    const endFlow = () => dispatch(setPlaidActiveAppFlow(APP_FLOWS.OnboardingQuestions));
    switch (getState().app.plaidActiveAppFlow) {
      case APP_FLOWS.FileTaxReturn:
        navigation.reset({
          index: 1,
          routes: [
            tabBarOn(TAB_BAR_ROUTE_NAMES.more),
            { name: APP_FLOWS.FileTaxReturn, params: { doneLinkNewAccount: true } },
          ],
        });
        endFlow();
        return;
      case APP_FLOWS.MyCardsFlow:
        showToast({ message: 'All accounts successfully linked', icon: 'CHAIN_LINK' });
        navigation.navigate('MyCards', undefined, { pop: true });
        endFlow();
        return;
      default:
        navigation.reset({ index: 0, routes: [tabBarOn(TAB_BAR_ROUTE_NAMES.home)] });
    }
  };
};

export const useCompleted = () => {
  const { send } = useLevelsSubscriber();
  const returnToOpener = useReturnToOpener();
  const isFocused = useIsFocused();
  const { historicalTransactions, selectedYear, transactionsDataStatus } = useSelector(
    (state) => ({
      historicalTransactions: state.historicalTransactions,
      selectedYear: state.appYear,
      transactionsDataStatus: state.transactionsData.status,
    }),
    shallowEqual,
  );
  const [institutions, setInstitutions] = useState(() =>
    institutionsOf(getState().plaidAccountInfo.plaidAccounts),
  );
  const [overlay, setOverlay] = useState<{ overlayType: OverlayType; visible: boolean }>({
    overlayType: OVERLAY_TYPE.LOADING,
    visible: false,
  });
  const [hasAskedForCounts, setHasAskedForCounts] = useState(false);
  const [wasOnboarding] = useState(() => !isOnboardingComplete());

  const showOverlay = (overlayType: OverlayType) => setOverlay({ overlayType, visible: true });
  const hideOverlay = useCallback(
    () => setOverlay(({ overlayType }) => ({ overlayType, visible: false })),
    [],
  );
  const loadCounts = () => void dispatch(fetchHistoricalTxnsIfNeeded());

  const { completeOnboarding, isBtnPressed } = useCompleteOnboarding(showOverlay, undefined, () =>
    navigateCustom(
      isOnboardingComplete(),
      () => send(GO_TO_BEGIN_CLASSIFICATION_CONFIG),
      returnToOpener,
    ),
  );

  const load = useEffectEvent(() => {
    void dispatch(fetchProfile());
    loadCounts();
    setHasAskedForCounts(true);
    void dispatch(
      fetchPlaidAccountInfoIfNeeded(
        () => showOverlay(OVERLAY_TYPE.LOADING),
        (accounts) => {
          setInstitutions(institutionsOf(accounts));
          hideOverlay();
        },
        () => showOverlay(OVERLAY_TYPE.ERROR),
      ),
    );
  });
  useEffect(() => load(), []);

  useFocusEffect(
    useCallback(() => {
      if (wasOnboarding) {
        logInfoEvent({
          short_desc: 'meanwhile_flow_completed',
          platformsInfo: { uxcam: true, firebase: false },
        });
      }
      return hideOverlay;
    }, [wasOnboarding, hideOverlay]),
  );

  const getOverlay = (): ScreenOverlayProps => {
    const { overlayType, visible } = overlay;
    const countsStatus = historicalTransactions.status;
    // What other screens load later is no business of this one.
    if (!isFocused) return { overlayType, isVisible: false };
    if (visible) return { overlayType, isVisible: true, onButtonPress: hideOverlay };
    if (hasAskedForCounts && countsStatus === REDUX_STATUS.FAILED) {
      return {
        overlayType: OVERLAY_TYPE.ERROR,
        isVisible: true,
        buttonTitle: 'Try again',
        onButtonPress: loadCounts,
      };
    }
    const isWaiting =
      countsStatus !== REDUX_STATUS.SUCCEEDED ||
      (isBtnPressed && transactionsDataStatus !== REDUX_STATUS.SUCCEEDED);
    return { overlayType, isVisible: overlayType === OVERLAY_TYPE.LOADING && isWaiting };
  };

  return {
    ...institutions,
    completeOnboarding,
    isBtnPressed,
    overlayInfo: getOverlay(),
    historicalTransactions,
    selectedYear,
  };
};
