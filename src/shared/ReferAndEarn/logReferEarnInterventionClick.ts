import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import type { ReferAndEarnFlow } from './copies';

/** The text is the same whatever the button says, so that all places can be compared. */
export const logReferEarnInterventionClick = (source: ReferAndEarnFlow) =>
  logClickEvent({
    short_desc: 'ReferInterventionClick',
    text: 'Invite now',
    type: CLICK_EVENT_TYPE.CARD,
    extraParams: { source },
  });
