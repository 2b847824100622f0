import {
  ApplsFlyerConfig,
  amplitideConfig,
  MixpanelConfig,
  uxcamConfig,
} from '@/constants/buildConfig';
import { hasNativePart } from '../nativePart';

/** A service takes part where it has an account; its package loads with the first thing it is told. */
export const services = {
  /** Its account stands in files that only the native projects read. */
  firebaseAnalytics: () =>
    hasNativePart('NativeRNFBTurboAnalytics')
      ? (require('./firebase') as typeof import('./firebase')).createFirebaseAnalytics()
      : undefined,
  amplitude: () =>
    amplitideConfig.key && hasNativePart('AmplitudeReactNative')
      ? (require('./amplitude') as typeof import('./amplitude')).createAmplitude()
      : undefined,
  mixpanel: () =>
    MixpanelConfig.projectToken && hasNativePart('MixpanelReactNative')
      ? (require('./mixpanel') as typeof import('./mixpanel')).createMixpanel()
      : undefined,
  appsFlyer: () =>
    ApplsFlyerConfig.devKey && hasNativePart('RNAppsFlyer')
      ? (require('./appsFlyer') as typeof import('./appsFlyer')).createAppsFlyer()
      : undefined,
  uxCam: () =>
    uxcamConfig.key && hasNativePart('RNUxcam')
      ? (require('./uxCam') as typeof import('./uxCam')).createUXCam()
      : undefined,
  /** Its account stands in the app's native configuration. */
  facebookEvents: () =>
    hasNativePart('FBSettings')
      ? (require('./facebook') as typeof import('./facebook')).createFacebookEvents()
      : undefined,
};
