import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { assetIndex } from '@/assets/images';
import { APP_FLOWS } from '@/constants/routeNames';
import { useIfInFront } from '@/kit/hooks';
import { TopMenu } from '@/kit/TopMenu';
import { getCalendlyEventDetails } from '@/services/api/cpa';
import type { FileTaxScreen, FilingNavigation } from '../flow';

const fetchCalls = async () => (await getCalendlyEventDetails()).data;

type Props = { navigation: FilingNavigation; currentScreen: FileTaxScreen };

/** Arranges a call with the accountants, or shows the one that is arranged. */
export const MenuBar = ({ navigation, currentScreen }: Props) => {
  const ifInFront = useIfInFront();
  const [hasCall, setHasCall] = useState(false);
  useFocusEffect(
    useCallback(() => {
      fetchCalls()
        .then((calls) => setHasCall(calls.length > 0))
        // What is known stays.
        .catch(() => undefined);
    }, []),
  );

  const where = { currentFlow: APP_FLOWS.FileTaxReturn, currentScreen };
  const scheduleCall = () => navigation.navigate('FileTaxScheduleCallIntro', where);
  const showCall = async () => {
    const [eventData] = await fetchCalls().catch(() => []);
    ifInFront(() => {
      if (eventData) navigation.navigate('FileTaxScheduleCallForm', { eventData, ...where });
      else scheduleCall();
    });
  };
  return (
    <TopMenu
      options={[
        {
          text: hasCall ? 'View Scheduled Call' : 'Schedule CPA call',
          rightIcon: assetIndex.hollowCalendarIcon,
          onClick: hasCall ? showCall : scheduleCall,
        },
      ]}
    />
  );
};
