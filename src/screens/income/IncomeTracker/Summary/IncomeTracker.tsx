/*
 * Decides what the income screen shows for the selected year. Until the year is loaded there is a
 * waiting view; after that, one accepted deposit is enough for the summary, and without any the
 * screen for no income appears. A nudge to review stands above either of them while the normal
 * pile holds deposits. The reminders are obtained here and handed down to the summary.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { countOf } from '@/constants/helpers/texts';
import { NavBar } from '@/kit/NavBar';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { useIsYearLoaded, WaitForTransactions } from '@/shared/WaitForTransactions';
import { ReviewNudge } from '@/shared/WarningCard/ReviewNudge';
import { YearChangeRightCTA } from '@/shared/YearSwitcher';
import { useDepositPiles } from '../hooks/useDepositPiles';
import { IncomeSummary } from './components/IncomeSummary';
import { NoIncomeScreen } from './components/NoIncomeScreen';
import { useIncomeReminders } from './hooks/useIncomeReminders';
import { summaryStyles } from './summaryStyles';

const SCREEN = 'Incometracker';
const NUDGE = 'deposit_review_nudge';
const NUDGE_LOG = { shortDesc: NUDGE };

type Navigation = ScreenProps<'IncomeTracker'>['navigation'];

/**
 * The button on the left goes back where there is something to go back to and shows as home
 * otherwise. Both variants get the same handler, which logs the press before it leaves.
 */
const Header = ({ navigation }: { navigation: Navigation }) => {
  const back = () => {
    const { BACK } = CLICK_EVENT_TYPE;
    logClickEvent({ short_desc: 'back_incometracker', type: BACK, text: '', screen: SCREEN });
    goBack(navigation, 'IncomeTracker');
  };
  const { HOME, BACK } = NavBar.VARIANT;
  return (
    <NavBar
      variant={useCanGoBack() ? BACK : HOME}
      withoutLogo
      middleTitle="Income Summary"
      rightCta={<YearChangeRightCTA />}
      onBackPress={back}
      mainContainerStyles={summaryStyles.header}
    />
  );
};

/** The income of the selected year, from the deposits that people accepted. */
export const IncomeTracker = ({ navigation }: ScreenProps<'IncomeTracker'>) => {
  // All hooks stay above the early return below, since React needs the same ones in the same order
  // on each render.
  const isFocused = useIsFocused();
  const isYearLoaded = useIsYearLoaded();
  const reminders = useIncomeReminders();
  const { income, normal } = useDepositPiles();
  const hasDepositsToReview = normal.length > 0;

  // The effect depends on the yes or no and not on the count: going from 3 waiting deposits to 2
  // logs nothing, while going from 0 to 1 logs the nudge again.
  useEffect(() => {
    if (hasDepositsToReview) logInfoEvent({ short_desc: NUDGE });
  }, [hasDepositsToReview]);

  if (!isYearLoaded) return <WaitForTransactions isFocused={isFocused} screen={SCREEN} />;

  return (
    <SafeArea style={summaryStyles.page}>
      <Header navigation={navigation} />
      {hasDepositsToReview ? (
        <ReviewNudge
          waiting={countOf(normal.length, 'deposit')}
          logEvent={NUDGE_LOG}
          onPress={() => navigation.push('PossibleIncomeCards')}
        />
      ) : null}
      {income.length > 0 ? <IncomeSummary reminders={reminders} /> : <NoIncomeScreen />}
    </SafeArea>
  );
};
