/*
 * Shows a loader just long enough to decide which estimate the user gets, then hands over to it.
 * The choice is made once the screen is mounted, from the state of onboarding at that moment.
 */
import { useEffect } from 'react';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logDebugEvent } from '@/services/analytics/events';

/** Leads those who are still in onboarding to a shorter estimate. */
export const QTCReengagementRedirect = ({ navigation }: ScreenProps<'QTCReengagementRedirect'>) => {
  useBackHandler();
  useEffect(() => {
    const isComplete = isOnboardingComplete();
    logDebugEvent({ short_desc: isComplete ? 'RedirectToQtcFlow' : 'RedirectToQTCReengagement' });
    // A reset replaces the whole history, so going back from the estimate cannot land on this
    // loader and be redirected again.
    navigation.reset({ routes: [{ name: isComplete ? 'QtcFlow' : 'QTCReengagement' }] });
  }, [navigation]);
  return <LoadingOverlay overlay={false} screen="QTCReengagementRedirect" />;
};
