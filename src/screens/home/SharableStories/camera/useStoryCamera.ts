/*
 * Holds the state of the camera screen: cameraState follows what the preview reports, and picture
 * is empty until one is taken, which decides what the screen shows. Sharing captures the
 * container, caption included, and passes the file's address to the handler that came with the
 * story. A failed picture or capture is logged and leaves the state as it was.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import type { CameraHandle, CameraState } from '@/platform/camera';
import { capture } from '@/platform/capture';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import type { StoryCameraParams } from '../routes';

/** From the camera to a picture with the story's words, which can be shared or taken again. */
export const useStoryCamera = (story: StoryCameraParams) => {
  const navigation = useAppNavigation();
  const ifInFront = useIfInFront();
  const camera = useRef<CameraHandle>(null);
  const container = useRef<View>(null);
  const [cameraState, setCameraState] = useState<CameraState>('starting');
  const [picture, setPicture] = useState('');

  const log = (outcome: 'Shared' | 'NotShared', extraParams?: { isShareDismissed: boolean }) =>
    logClickEvent({
      short_desc: `Camera_VelmorStory_${story.merchantName}`,
      type: CLICK_EVENT_TYPE.IMAGE,
      text: `${story.index}__${outcome}`,
      screen: 'VelmorStory',
      extraParams,
    });

  const takePicture = async () => {
    try {
      // Without a mounted camera the call gives undefined, which becomes '', so the screen stays
      // with the preview.
      setPicture((await camera.current?.takePicture()) ?? '');
    } catch (error) {
      const extra = getNonSensitiveErrStringForLogging(error);
      captureSentryException(error, 'StoryCameraViewTakePicture', { extra });
    }
  };
  // Going back to 'starting' also removes the notice after a refusal, so the preview is mounted
  // again, and it keeps the shutter disabled until that preview reports 'ready'.
  const restart = () => {
    setCameraState('starting');
    setPicture('');
  };
  const retake = () => {
    log('NotShared');
    restart();
  };
  const share = async () => {
    try {
      const address = await capture(container);
      // The handler is not awaited, so the catch below covers the capture and not the sharing;
      // shareStory catches its own errors.
      ifInFront(() => void story.onPressShareHandler(address, (result) => log('Shared', result)));
    } catch (error) {
      const extraParams = { error: JSON.stringify(error) };
      logDebugEvent({ short_desc: 'CameraView_ViewShot', extraParams });
    }
  };
  const close = () => {
    log('NotShared');
    navigation.goBack();
  };
  // The back key takes the same way as the close button, so leaving by it is logged too.
  useBackHandler(close);

  return {
    camera,
    container,
    cameraState,
    setCameraState,
    picture,
    takePicture,
    restart,
    retake,
    share,
    close,
  };
};
