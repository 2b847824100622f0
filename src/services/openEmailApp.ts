import { CLICK_EVENT_TYPE } from '@/constants/events';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { logClickEvent } from './analytics/events';
import { captureSentryException } from './analytics/sinks';

/** Leads to the inbox, from a button that says so. */
export const openEmailApp = () => {
  const type = CLICK_EVENT_TYPE.PRIMARY;
  logClickEvent({ short_desc: 'OpenEmailAppButtonPress', text: 'Open Email app', type });
  const inbox = device.isIOS ? 'message:' : 'mailto:';
  openLink(inbox).catch((error) => captureSentryException(error, 'OpenEmailAppError'));
};
