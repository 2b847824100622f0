/*
 * Holds back the tax questions until the tax profile in the store has loaded once. Until then a
 * loader is shown, or after a failure an error with a button that fetches again. Once the
 * questions have appeared, later changes of the status no longer remove them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { PREV } from '@/flows/levels/events';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { CompStatusOverlay2, LoadingOverlay } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { useNewTry } from '@/shared/hooks/useNewTry';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';
import { CombinedTaxInfoQuestionsRevamp } from './CombinedTaxInfoQuestionsRevamp';

const WaitForTaxProfile = ({ status }: { status: string }) => {
  const { send } = useLevelsSubscriber();
  const { params } = useAppRoute<'TaxInfoQuestions'>();
  const screen = params?.screen ?? 'ScreenNameNotAvailable';
  // Any status but FAILED shows the loader, including one from before a request has started. A
  // retry that moves the status away from FAILED therefore swaps the error for the loader.
  const hasFailed = status === REDUX_STATUS.FAILED;
  const load = () => dispatch(fetchTaxProfileDetails());
  useNewTry(true, () => hasFailed, load);
  return (
    <View style={styles.empty}>
      <LoadingOverlay isVisible={!hasFailed} screen={screen} />
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.ERROR}
        isVisible={hasFailed}
        buttonTitle="Try again"
        screen={screen}
        onButtonPress={load}
        onBack={() => send(PREV)}
      />
    </View>
  );
};

/** The questions start from the stored answers, so they wait for these. */
export const TaxInfoQuestionsStack = () => {
  const status = useSelector((state) => state.taxProfile.status);
  const isLoaded = status === REDUX_STATUS.SUCCEEDED;
  // A later reload must not take away what the user is answering.
  const [wasLoaded, setWasLoaded] = useState(isLoaded);
  // The flag is only ever set to true. It takes effect one render late, so the condition below
  // also tests isLoaded to show the questions at once.
  useEffect(() => {
    if (isLoaded) setWasLoaded(true);
  }, [isLoaded]);
  // The callback must keep its identity, or useFocusEffect would run it again after every render.
  // As it stands, it runs each time the screen gains focus, even while the profile is loading.
  useFocusEffect(useCallback(() => trackScreenOpen('CombinedTaxInfoQuestions'), []));
  return isLoaded || wasLoaded ? (
    <CombinedTaxInfoQuestionsRevamp />
  ) : (
    <WaitForTaxProfile status={status} />
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
});
