/*
 * Hosts the scheduling widget and hands it the route params, with TAX_FILING as the type when none
 * is given. A move without a known invitee is reported and left at once.
 */
import { useEffect } from 'react';
import { CPAQuestionType } from '@/constants/cpa';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { getState } from '@/store/storeRef';
import { Calendly } from './components/Calendly';
import type { CenterProps } from './flow';

/** Where a call with a CPA is booked, or moved to another time. */
export const CpaCenterCalendly = ({ navigation, route }: CenterProps<'CpaCenterCalendly'>) => {
  const goBack = useGoBack();
  const { isReschedule, questionType = CPAQuestionType.TAX_FILING } = route.params;
  const call = getState().cpaCenter.cpaCallData;
  // A new booking needs no earlier call, but a move does: isReschedule with the stored call {}
  // gives true, and the widget is not mounted.
  const cannotMove = Boolean(isReschedule && !call.calendly_invitee_uuid);
  const leaveIfUseless = useEffectEvent(() => {
    if (!cannotMove) return;
    captureSentryEvent('RescheduleUUIDMissing', { ...call });
    goBack();
  });
  // The empty list makes this a check on mount, so a later change of the stored call does not send
  // the user back.
  useEffect(() => leaveIfUseless(), []);
  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      runsToLowerEdge
      containerStyle={{ marginHorizontal: 0 }}
    >
      {cannotMove ? null : (
        <Calendly navigation={navigation} params={{ ...route.params, questionType }} />
      )}
    </VelmorScreen>
  );
};
