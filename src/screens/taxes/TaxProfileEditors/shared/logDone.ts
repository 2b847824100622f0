import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';

/** Reports the button that takes over what was chosen above an editor. */
export const logDone = (short_desc: string) =>
  logClickEvent({ short_desc, text: 'Done', type: CLICK_EVENT_TYPE.PRIMARY });
