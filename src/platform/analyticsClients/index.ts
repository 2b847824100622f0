import { MixpanelConfig } from '@/constants/buildConfig';
import { readTrackingPermission, requestTrackingPermission } from '../trackingPermission';
import * as local from './local';
import { services } from './services';
import type { TrackingPermission } from './types';

export { clickUniversalLink, deliverAttribution } from './local';
export type * from './types';

/** A client that is made at its first use, so that importing this module starts nothing. */
const lazy = <T extends object>(create: () => T): T => {
  let client: T | undefined;
  return new Proxy({} as T, {
    get: (_, operation) => {
      client ??= create();
      return Reflect.get(client, operation);
    },
  });
};

export const firebaseAnalytics = lazy(
  () => services.firebaseAnalytics() ?? local.createFirebaseAnalytics(),
);
export const mixpanel = lazy(() => {
  const client = services.mixpanel() ?? local.createMixpanel();
  client.init(MixpanelConfig.projectToken);
  return client;
});
export const amplitude = lazy(() => services.amplitude() ?? local.createAmplitude());
export const webEngage = lazy(local.createWebEngage);
export const appsFlyer = lazy(() => services.appsFlyer() ?? local.createAppsFlyer());
export const uxCam = lazy(() => services.uxCam() ?? local.createUXCam());
export const facebookEvents = lazy(() => services.facebookEvents() ?? local.createFacebookEvents());
export const trackingPermission: TrackingPermission = {
  request: requestTrackingPermission,
  read: readTrackingPermission,
};

/** The names under which Facebook's own reports know these events and their parameters. */
export const FACEBOOK_EVENTS = {
  CompletedRegistration: 'fb_mobile_complete_registration',
  AchievedLevel: 'fb_mobile_level_achieved',
  AddedPaymentInfo: 'fb_mobile_add_payment_info',
} as const;

export const FACEBOOK_EVENT_PARAMS = {
  RegistrationMethod: 'fb_registration_method',
  Level: 'fb_level',
  Description: 'fb_description',
  Success: 'fb_success',
} as const;
