import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { UXCamPauseRecording, UXCamResumeRecording } from '@/services/analytics/sessionRecording';

let screens = 0;
let hasPaused = false;

const pause = () => {
  screens += 1;
  hasPaused = UXCamPauseRecording() || hasPaused;
  return () => {
    screens -= 1;
    // From one private screen to the next the recording stays paused.
    if (screens > 0 || !hasPaused) return;
    hasPaused = false;
    UXCamResumeRecording();
  };
};

/** For screens that show numbers nobody else may see: they are not recorded while in front. */
export const usePausedRecording = () => useFocusEffect(useCallback(pause, []));
