/*
 * Reports one decision about a routine twice under the same name and with the same extra
 * parameters: as a click event and to WebEngage. The time counts as a date picker event, the other
 * choices as primary clicks.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';

/** The names of what people decide about their routine. */
type Choice =
  'ReminderFrequencySelect' | 'ReminderHabitSelect' | 'ReminderDaySelect' | 'ReminderTimeSelect';

export const logChoice = (short_desc: Choice, extraParams: Record<string, unknown>) => {
  const isTime = short_desc === 'ReminderTimeSelect';
  logClickEvent({
    short_desc,
    text: isTime ? '' : 'Next',
    type: isTime ? CLICK_EVENT_TYPE.DATE_PICKER : CLICK_EVENT_TYPE.PRIMARY,
    extraParams,
  });
  webengageTrackEvent(short_desc, extraParams);
};
