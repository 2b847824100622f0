/*
 * Shows one of two views under a single route, chosen by the shape of the parameters: the summary
 * with its buttons while a routine is still to be acted on, or the outcome afterwards. The
 * summary's actions replace this route with itself and new parameters to get from the first to the
 * second.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { trackScreenOpen } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { Outcome } from './Outcome';
import { RoutineSummary } from './RoutineSummary';

/**
 * A deletion has no screen view, so its outcome is not reported.
 */
const SCREEN_VIEWS = {
  commitToRoutine: 'ReminderSummary',
  editRoutine: 'ReminderEdit',
  congrats: 'ReminderSuccess',
  deleteSuccess: undefined,
};

/** The last step of a routine: it is started, edited or deleted here, and this is confirmed. */
export const ManageReminderActionScreen = ({
  navigation,
  route: { params },
}: ScreenProps<'velmor.ManageReminder.ActionScreen'>) => {
  const { actionScreenType, fallBack } = params;
  const screenView = SCREEN_VIEWS[actionScreenType];
  // Runs on each focus, so coming back to the summary reports the view again.
  useFocusEffect(
    useCallback(() => {
      if (!screenView) return;
      trackScreenOpen(screenView);
      webengageTrackEvent(screenView);
    }, [screenView]),
  );

  // The check also narrows the type, leaving just the outcomes below.
  if ('manageReminderExpenseHabitFormInitialState' in params)
    return (
      <RoutineSummary
        navigation={navigation}
        isStored={params.actionScreenType === 'editRoutine'}
        routine={params.manageReminderExpenseHabitFormInitialState}
        fallBack={fallBack}
      />
    );
  return (
    <Outcome
      outcome={params}
      onContinue={() => (fallBack?.cb ? fallBack.cb(fallBack.params) : leaveForHome(navigation))}
    />
  );
};
