/*
 * Gathers the analytics calls of the question screens, so that each helper fixes the event shape
 * and the sinks it goes to.
 */
import { CLICK_EVENT_TYPE, type ClickEventType, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { APP_FLOWS } from '@/constants/routeNames';
import { FACEBOOK_EVENT_PARAMS, FACEBOOK_EVENTS } from '@/platform/analyticsClients';
import { logClickEvent } from '@/services/analytics/events';
import {
  amplitudeSetUserProperty,
  logEventToFb,
  webengageSetUserAttribute,
  webengageTrackEvent,
} from '@/services/analytics/sinks';

const eventType = FIREBASE_EVENT_TYPE.BUTTON_PRESS;

/** The editors of the tax profile show the same questions, but those answers are no onboarding. */
export const isOnboarding = (appFlow?: string) => appFlow === APP_FLOWS.OnboardingQuestions;

export const logClick = (
  short_desc: string,
  text: string,
  type: ClickEventType,
  extraParams: Record<string, unknown>,
) => logClickEvent({ short_desc, text, type, extraParams });

/**
 * eventType is spread in last, so a field of that name in the data cannot replace it.
 */
export const trackPress = (name: string, data: Record<string, unknown>) =>
  webengageTrackEvent(name, { ...data, eventType });

/**
 * Both sinks get the same name and value, which keeps their user profiles in step.
 */
export const setUserAttribute = (name: string, value: unknown) => {
  webengageSetUserAttribute(name, value);
  amplitudeSetUserProperty(name, value);
};

/**
 * Several work types become one string, as ['a', 'b'] becomes 'a,b'; a value that is not an array
 * passes unchanged.
 */
export const questionNewWorkTypeFBEvent = (workTypes: unknown) =>
  logEventToFb({
    eventName: FACEBOOK_EVENTS.AchievedLevel,
    eventValues: {
      [FACEBOOK_EVENT_PARAMS.Level]: Array.isArray(workTypes) ? workTypes.join(',') : workTypes,
    },
    valueToSum: 1,
  });

/**
 * Passed on from here so that callers can take the click types together with the helpers.
 */
export const { PRIMARY, CHECKBOX, RADIO, LIST_ITEM } = CLICK_EVENT_TYPE;
