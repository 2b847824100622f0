/*
 * Shows the introduction until the setup is done, then replaces itself with the marital status
 * route and hands the journey flag on.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { FinancialTrackerIntroBody } from '@/shared/FinancialTrackerIntroBody';
import { useIsFinancialTrackerSetupDone } from '@/shared/hooks/financialTracker';

const LOG = { shortDesc: 'FT_Intro' };

/** Presents the tracker to those who have not opened it yet; others go straight on to it. */
export const FinancialTrackerIntro = ({
  navigation,
  route,
}: ScreenProps<'FinancialTracker.Introduction'>) => {
  const isFocused = useIsFocused();
  // The hook stands before `&&` so that it runs on every render. Focus is required, or a setup
  // finished on a screen above would replace this one underneath it.
  const isSkipped = useIsFinancialTrackerSetupDone() && isFocused;
  const { showThreeStepsJourney = false } = route.params ?? {};
  // A layout effect runs before the paint, and `replace` leaves no introduction in the stack to
  // return to.
  useLayoutEffect(() => {
    if (isSkipped)
      navigation.replace('FinancialTracker.FTMaritalStatus', { showThreeStepsJourney });
  }, [isSkipped, navigation, showThreeStepsJourney]);
  if (isSkipped) return null;
  return (
    <VelmorScreen withBack withoutLogo useNewBackground logEvent={LOG} scrollableChildren>
      <FinancialTrackerIntroBody navigation={navigation} primaryText="Continue" />
    </VelmorScreen>
  );
};
