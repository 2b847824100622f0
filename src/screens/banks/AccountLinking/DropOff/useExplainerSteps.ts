import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { NEXT, PREV } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';

/** One step back and forth in the explanation; its screens report under names of their own. */
export const useExplainerSteps = (reportName: string) => {
  const { send } = useLevelsSubscriber();
  const goBack = () => {
    logClickEvent({ short_desc: `${reportName}_back`, text: '', type: CLICK_EVENT_TYPE.BACK });
    send(PREV);
  };
  useBackHandler(goBack);
  const goOn = (text: string) => {
    logClickEvent({ short_desc: `${reportName}_next`, text, type: CLICK_EVENT_TYPE.PRIMARY });
    send(NEXT);
  };
  return { goBack, goOn };
};
