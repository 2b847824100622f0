import { shouldSwitchBucketForGigmoorAffiliates } from '@/flows/attribution';
import { getInitialRouteName, LEVELS_TO_LOGIN_STATE_ACTIONS } from '@/flows/levels/routing';
import type { FlowEventName, JumpEvent } from '@/flows/levels/types';
import type { Send } from './types';

type Names = { firstName?: string | null; lastName?: string | null };

/** The event that takes a returning user to where the onboarding was left. */
export const jumpEventFor = (levelsReached: string[] | null): JumpEvent => {
  // Someone whose progress is unknown must not start over as if new.
  if (!levelsReached) throw new Error('The reached levels are unknown');
  const route = getInitialRouteName({ levelsReached, isUserLoggedIn: true });
  return LEVELS_TO_LOGIN_STATE_ACTIONS[route];
};

/** For some affiliates the machine is built anew instead; the event would reach the old one. */
export const sendUnlessRestarted = (
  send: Send,
  event: FlowEventName,
  fields: Record<string, unknown>,
) => {
  if (!shouldSwitchBucketForGigmoorAffiliates()) send(event, fields);
};

export const welcomeBack = (
  send: Send,
  actionToPerform: JumpEvent,
  { firstName, lastName }: Names,
) => sendUnlessRestarted(send, 'GO_TO_WELCOME_BACK', { actionToPerform, firstName, lastName });
