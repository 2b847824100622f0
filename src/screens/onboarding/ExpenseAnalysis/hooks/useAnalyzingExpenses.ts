import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { ANALYZE_SUCCESS, LINK_MORE } from '@/flows/levels/events';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logDebugEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import {
  type AnalysisState,
  followAnalysis,
  hasOnlyStatements,
  logPollingStopped,
} from '../data/followAnalysis';

const { AnalyzingExpenses, ClassificationComplete, PlaidLink } = APP_ROUTE_NAMES.Levels;
const SHEET_CLOSING_MS = 1000;

const initialState = (): AnalysisState => ({
  overlay: { overlayType: OVERLAY_TYPE.LOADING, visible: false },
  showWebhookPopUp: false,
  isUserBlockedOnOverlay: false,
  plaidInstitutions: new Map(),
  uploadedStatements: [],
  continuePolling: true,
  canMoveFwd: false,
  firstTrySuccessful: false,
});

export const useAnalyzingExpenses = () => {
  const navigation = useAppNavigation();
  const { send } = useLevelsSubscriber();
  const isOnboardingComplete = useSelector((state) => state.levelsReached.isOnboardingComplete);
  const isUploadStatementsView = useSelector(hasOnlyStatements);
  const [state, setState] = useState(initialState);
  const [loadingFinishCount, setLoadingFinishCount] = useState<0 | 1>(0);
  const [pseudoStoppingPoint] = useState(() => Math.floor(Math.random() * 6 + 75));
  const waited = useRef({ ms: 0 });
  const toPlaidLink = useRef<ReturnType<typeof setTimeout>>(undefined);

  const update = useCallback(
    (change: Partial<AnalysisState>) => setState((before) => ({ ...before, ...change })),
    [],
  );

  useEffect(() => {
    dispatch(fetchPlaidLinkTokenIfNeeded());
    return () => clearTimeout(toPlaidLink.current);
  }, []);

  const { showWebhookPopUp, continuePolling } = state;
  useFocusEffect(
    useCallback(
      () => followAnalysis({ isSheetOpen: showWebhookPopUp, waited: waited.current, update }),
      [showWebhookPopUp, update],
    ),
  );

  useEffect(() => {
    if (!continuePolling) logPollingStopped();
  }, [continuePolling]);

  const closeSheet = () => update({ showWebhookPopUp: false });

  const nextScreenToDisplay = () =>
    navigateCustom(
      isOnboardingComplete,
      () => send(ANALYZE_SUCCESS),
      () => navigation.reset({ index: 0, routes: [{ name: ClassificationComplete }] }),
    );

  return {
    ...state,
    isOnboardingComplete,
    isUploadStatementsView,
    loadingFinishCount,
    pseudoStoppingPoint,
    dismissOverlay: (overlayType: OverlayType) =>
      update({ overlay: { overlayType, visible: false } }),
    continueNextProgress: () => setLoadingFinishCount(1),
    nextScreenToDisplay,
    handleOnContinue: () => {
      logDebugEvent({ short_desc: 'HandleOnContinue' });
      closeSheet();
      nextScreenToDisplay();
    },
    handleOnWait: () => {
      logDebugEvent({ short_desc: 'HandleOnWait' });
      closeSheet();
    },
    goToPlaidLink: () => {
      closeSheet();
      logDebugEvent({ short_desc: 'GoToPlaidLink' });
      clearTimeout(toPlaidLink.current);
      toPlaidLink.current = setTimeout(() => {
        const invokeKey = `${AnalyzingExpenses}${Date.now()}`;
        navigateCustom(
          isOnboardingComplete,
          () => send(LINK_MORE, { invokeKey, prevState: AnalyzingExpenses }),
          () => navigation.navigate(PlaidLink, { invokeKey }, { pop: true }),
        );
      }, SHEET_CLOSING_MS);
    },
  };
};
