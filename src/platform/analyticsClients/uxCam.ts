/*
 * Wraps the UXCam recorder so that whatever it is told waits for the tracking answer and a refusal
 * stays inside `send`. Listening for verification, asking for the session's address and asking
 * whether it records go past that queue, because their callers need something back.
 */
import Recorder, { OcclusionType as Kind } from 'react-native-ux-cam';
import { sendAfterAnswer as send } from './send';
import type { OcclusionType, UXCam } from './types';
import { plainValues } from './values';

const KINDS: Record<OcclusionType, Kind> = {
  occludeAllTextFields: Kind.OccludeAllTextFields,
  overlay: Kind.Overlay,
  blur: Kind.Blur,
};

export const createUXCam = (): UXCam => {
  // Turns true when the queued start runs, not when it is asked for, so `isRecording` does not ask
  // the recorder before then.
  let isStarted = false;
  return {
    optIntoSchematicRecordings: () => send(() => Recorder.optIntoVideoRecording()),
    startWithConfiguration: (configuration) =>
      send(() => {
        isStarted = true;
        Recorder.startWithConfiguration({
          ...configuration,
          userAppKey: configuration.userAppKey ?? '',
          // People type names, incomes and tax numbers on many screens.
          occlusions: [{ type: Kind.OccludeAllTextFields }],
        });
      }),
    isRecording: () => isStarted && Recorder.isRecording(),
    logEvent: (name, params) => send(() => Recorder.logEvent(name, plainValues(params))),
    tagScreenName: (screen) => send(() => Recorder.tagScreenName(screen)),
    applyOcclusion: ({ type, screens }) => {
      // Translated before the wait, so later changes to the caller's rule object do not alter its
      // kind.
      const rule = { type: KINDS[type], screens };
      send(() => Recorder.applyOcclusion(rule));
    },
    allowShortBreakForAnotherApp: (isAllowed) =>
      send(() => Recorder.allowShortBreakForAnotherApp(isAllowed)),
    pauseScreenRecording: () => send(() => Recorder.pauseScreenRecording()),
    resumeScreenRecording: () => send(() => Recorder.resumeScreenRecording()),
    setUserIdentity: (id) => send(() => Recorder.setUserIdentity(id)),
    setUserProperty: (name, value) => send(() => Recorder.setUserProperty(name, value)),
    onVerification: (listener) =>
      Recorder.addVerificationListener(({ success }) => {
        if (success) listener();
      }),
    urlForCurrentSession: async () => (await Recorder.urlForCurrentSession()) ?? '',
  };
};
