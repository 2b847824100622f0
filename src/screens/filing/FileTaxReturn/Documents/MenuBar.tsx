/*
 * Puts one option in the top menu, whose text and action depend on whether a call is booked. The
 * calls are loaded on mount and again on return to the screen, so a call booked meanwhile changes
 * the option.
 */
import { assetIndex } from '@/assets/images';
import { APP_FLOWS } from '@/constants/routeNames';
import { useIfInFront, useOnReturn, useQuery } from '@/kit/hooks';
import { TopMenu } from '@/kit/TopMenu';
import { getCalendlyEventDetails } from '@/services/api/cpa';
import type { FileTaxScreen, FilingNavigation } from '../flow';

type Props = { navigation: FilingNavigation; currentScreen: FileTaxScreen };

/** Arranges a call with the accountants, or shows the one that is arranged. */
export const MenuBar = ({ navigation, currentScreen }: Props) => {
  const ifInFront = useIfInFront();
  const { data: calls = [], reFetch } = useQuery({ queryFn: getCalendlyEventDetails });
  useOnReturn(reFetch);
  const hasCall = calls.length > 0;

  const where = { currentFlow: APP_FLOWS.FileTaxReturn, currentScreen };
  const scheduleCall = () => navigation.navigate('FileTaxScheduleCallIntro', where);
  // Asks again before showing the call, as the known one may be gone. With no answer or an empty
  // list it falls back to scheduling.
  const showCall = async () => {
    const eventData = (await reFetch())?.data[0];
    // The user may have left during the request; then nothing is opened.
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
