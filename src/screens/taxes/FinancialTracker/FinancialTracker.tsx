/*
 * Puts one of three pages into a shared frame: the setup, the review of what waits, or the figures
 * of the year. The gate names the page and the summary's status drives the overlay, and both hooks
 * are told whether the screen is focused. The page in turn decides the title, the year switch, the
 * side margins and the name used for logging. A single `back` serves the bar, the back handler,
 * the overlay's button and the figures, so they all leave in the same way.
 */
import { StackActions, useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { useBackHandler } from '@/kit/hooks';
import { useIsRedirectedFrom } from '@/kit/hooks/useIsRedirectedFrom';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { YearChangeRightCTA } from '@/shared/YearSwitcher';
import { useFreshSummary } from './hooks/useFreshSummary';
import { useTrackerGate } from './hooks/useTrackerGate';
import { FinancialTrackerOutdated } from './Setup/FinancialTrackerOutdated';
import { FinancialTrackerSetup } from './Setup/FinancialTrackerSetup';
import { OutDatedWarning } from './Setup/OutDatedWarning';
import { FinancialTrackerDetail } from './Summary/FinancialTrackerDetail';

/**
 * Keyed by the gate's page. A further page needs an entry here and a branch in the JSX, or the
 * frame would stay empty.
 */
const PAGE_NAMES = {
  setup: 'FTStartScreen',
  outdated: 'FT_out_of_date',
  tracker: 'FinancialTracker',
};

/** The year's money, once nothing more urgent has to be done for it. */
export const FinancialTracker = ({ navigation, route }: ScreenProps<'FinancialTracker'>) => {
  const isFocused = useIsFocused();
  const gate = useTrackerGate(route.params?.showThreeStepsJourney ?? false, isFocused);
  const status = useFreshSummary(isFocused);
  const isFromIntro = useIsRedirectedFrom({ screenName: 'FinancialTracker.Introduction' });
  const { page, pending, isSetupPending } = gate;
  const isTracker = page === 'tracker';
  // A failure counts as loading too, because the overlay also carries the error and is visible
  // only while this is true. Without focus it is false whatever the status, so no overlay shows
  // behind another screen.
  const isLoading = status !== REDUX_STATUS.SUCCEEDED && isFocused;

  // The order counts. An outdated page outside of setup is only dismissed, without navigation;
  // next comes the way past the introduction, where `pop(2)` removes this screen and the one below
  // it; the plain step back is left for the rest.
  const back = () => {
    if (page === 'outdated' && !isSetupPending) return gate.dismiss();
    // The introduction would open the tracker again.
    if (isFromIntro && gate.isSetupDone) return navigation.dispatch(StackActions.pop(2));
    goBack(navigation, route.name);
  };
  useBackHandler(() => {
    back();
  });

  // The page and not the route names the event: 'outdated' is logged as 'FT_out_of_date', though
  // the route stays the same.
  const name = PAGE_NAMES[page];
  return (
    <VelmorScreen
      screen={route.name}
      useNewBackground
      withoutLogo
      navBarVariant="BACK"
      logEvent={{ shortDesc: name, screen: name }}
      onBackPress={back}
      middleTitle={isTracker ? 'Financial Tracker' : ''}
      rightCta={isTracker ? <YearChangeRightCTA /> : null}
      containerStyle={isTracker && styles.toEdges}
      runsToLowerEdge={isTracker}
      overlayProps={{
        isVisible: isLoading,
        overlayType: status === REDUX_STATUS.FAILED ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        onButtonPress: back,
      }}
    >
      {page === 'setup' ? <FinancialTrackerSetup isFinancialTrackerSetup={isSetupPending} /> : null}
      {page === 'outdated' ? (
        <FinancialTrackerOutdated
          pendingExpenseAmount={pending.expenseAmount}
          pendingIncomeAmount={pending.incomeAmount}
          onSkip={gate.dismiss}
          skipButtonText={`${isSetupPending || gate.isOutdated ? 'Skip' : 'Back'} to Financial Tracker`}
        />
      ) : null}
      {isTracker && pending.hasPending ? (
        <OutDatedWarning count={pending.count} onPress={gate.close} />
      ) : null}
      {isTracker ? <FinancialTrackerDetail isLoading={isLoading} onBack={back} /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  toEdges: { marginHorizontal: 0 },
});
