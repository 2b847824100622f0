import { useEffect } from 'react';
import { useLevelsSubscriber } from '@/flows/levels/context';
import type { LevelsService } from '@/flows/levels/service';
import type { FlowEventName } from '@/flows/levels/types';

// Who comes back from linking or uploading finds a screen that was opened anew, without the event
// that continues onboarding where it was interrupted.
const lastActions = new WeakMap<LevelsService, FlowEventName>();

/** Continues onboarding where the lack of expenses interrupted it. */
export const useLinkItLater = (linkItLaterAction?: FlowEventName) => {
  const { send, service } = useLevelsSubscriber();
  useEffect(() => {
    if (linkItLaterAction) lastActions.set(service, linkItLaterAction);
  }, [linkItLaterAction, service]);
  return () => send(linkItLaterAction ?? lastActions.get(service) ?? 'DONE');
};
