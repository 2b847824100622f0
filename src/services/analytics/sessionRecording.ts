import { environmentConfig, uxcamConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import {
  type OcclusionType,
  type Params,
  type Subscription,
  uxCam,
} from '@/platform/analyticsClients';
import { setCrashExtra } from '@/platform/crashReporting';

export const uxcamOcclusionType = {
  OccludeAllTextFields: 'occludeAllTextFields',
  Overlay: 'overlay',
  Blur: 'blur',
} as const satisfies Record<string, OcclusionType>;

export const UXCamLogEvent = (name: string, params: Params = {}) => uxCam.logEvent(name, params);

export const UXCamScreenTrack = (screen: string) => uxCam.tagScreenName(screen);

export const UXCamHideAllTextFields = (screen: string) =>
  uxCam.applyOcclusion({ type: uxcamOcclusionType.OccludeAllTextFields, screens: [screen] });

/** Lets the recording survive a short switch to another app. */
export const UXCamAllowForShortBreak = () => {
  if (uxCam.isRecording()) uxCam.allowShortBreakForAnotherApp(true);
};

/** Says whether there was a recording to pause, and so whether one may be resumed. */
export const UXCamPauseRecording = (): boolean => {
  const isRecording = uxCam.isRecording();
  if (isRecording) uxCam.pauseScreenRecording();
  return isRecording;
};

export const UXCamResumeRecording = () => uxCam.resumeScreenRecording();

export const UXCamSetUserInformation = ({ userId }: { userId: string }) => {
  uxCam.setUserIdentity(userId);
  uxCam.setUserProperty('userId', userId);
};

const linkSessionToCrashReports = async () => {
  try {
    setCrashExtra('session_url', await uxCam.urlForCurrentSession());
  } catch {
    // Crash reports do without the recording's address.
  }
};

/** Starts the recording; the app runs without it when it cannot start. */
export const uxCamInit = (): Subscription => {
  let listener: Subscription = { remove: () => {} };
  try {
    uxCam.optIntoSchematicRecordings();
    uxCam.startWithConfiguration({
      userAppKey: uxcamConfig.key,
      enableAutomaticScreenNameTagging: false,
      enableImprovedScreenCapture: true,
      enableAdvancedGestureRecognition: false,
    });
    UXCamLogEvent('App recording is started');
    listener = uxCam.onVerification(linkSessionToCrashReports);
    if (environmentConfig.environment === ENVIRONMENTS.DEV) linkSessionToCrashReports();
  } catch {
    return listener;
  }
  return listener;
};
