import { useEffect } from 'react';
import { CPAQuestionType } from '@/constants/cpa';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { getState } from '@/store/storeRef';
import { Calendly } from './components/Calendly';
import type { CenterProps } from './flow';

/** Where a call with a CPA is booked, or moved to another time. */
export const CpaCenterCalendly = ({ navigation, route }: CenterProps<'CpaCenterCalendly'>) => {
  const goBack = useGoBack();
  const { isReschedule, questionType = CPAQuestionType.TAX_FILING } = route.params;
  const call = getState().cpaCenter.cpaCallData;
  const cannotMove = Boolean(isReschedule && !call.calendly_invitee_uuid);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only as it was at the opening
  useEffect(() => {
    if (!cannotMove) return;
    captureSentryEvent('RescheduleUUIDMissing', { ...call });
    goBack();
  }, []);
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
