import { SchedulingConfig } from '@/constants/buildConfig';
import { originOf } from '@/platform/webView/types';

/**
 * Runs beside the scheduling service's widget and hands its messages to the app. Where the whole page
 * has been denied an origin, so has the widget.
 */
export const BOOKING_LISTENER = `
  addEventListener('message', function (event) {
    var isService = event.origin === ${JSON.stringify(originOf(SchedulingConfig.reschedulingUrl))};
    if (!isService && !(event.origin === 'null' && self.origin === 'null')) return;
    var data = event.data || {};
    if (String(data.event).indexOf('calendly.') !== 0 || !data.payload) return;
    var text = JSON.stringify(data.payload);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  });`;

export type BookedCall = { calendly_event_uuid: string; calendly_invitee_uuid: string };

const idIn = (part: unknown) => {
  const { uri } = (part ?? {}) as { uri?: unknown };
  return typeof uri === 'string' ? uri.split('/').pop() : undefined;
};

/** The call that a message of the widget tells of; most of them tell of something else. */
export const readBookingMessage = (message: string): BookedCall | undefined => {
  try {
    const { event, invitee } = (JSON.parse(message) ?? {}) as Record<string, unknown>;
    const calendly_event_uuid = idIn(event);
    const calendly_invitee_uuid = idIn(invitee);
    return calendly_event_uuid && calendly_invitee_uuid
      ? { calendly_event_uuid, calendly_invitee_uuid }
      : undefined;
  } catch {
    return undefined;
  }
};
