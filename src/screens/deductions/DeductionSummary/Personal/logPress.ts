/*
 * Reports presses around the personal deductions under one shared screen name, as image clicks
 * unless the caller passes another type.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';

export const SCREEN = 'PersonalDeductions';

export const logPress = (
  short_desc: string,
  text: string,
  type: typeof CLICK_EVENT_TYPE.IMAGE | typeof CLICK_EVENT_TYPE.TERTIARY = CLICK_EVENT_TYPE.IMAGE,
) => logClickEvent({ short_desc, text, type, screen: SCREEN });
