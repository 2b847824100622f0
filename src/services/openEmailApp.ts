import { CLICK_EVENT_TYPE } from '@/constants/events';
import { openInbox } from '@/platform/mailApp';
import { logClickEvent } from './analytics/events';
import { captureSentryException } from './analytics/sinks';

/** Leads to the inbox, from a button that says so. */
export const openEmailApp = () => {
  const type = CLICK_EVENT_TYPE.PRIMARY;
  logClickEvent({ short_desc: 'OpenEmailAppButtonPress', text: 'Open Email app', type });
  openInbox().catch((error) => captureSentryException(error, 'OpenEmailAppError'));
};
