/*
 * Asks for the camera when it mounts and renders nothing until the answer is yes. A refusal is
 * reported from that first step, "ready" and "missing" later by the mounted `CameraView`, which
 * also takes the pictures asked for through the ref.
 */
import { CameraView } from 'expo-camera';
import { forwardRef, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useEffectEvent } from '../effectEvent';
import { askForCamera } from './askForCamera';
import type { CameraHandle, CameraPreviewProps } from './types';

export type { CameraHandle, CameraPreviewProps, CameraState } from './types';

/** What the camera on the back sees. Asks for the permission first. */
export const CameraPreview = forwardRef<CameraHandle, CameraPreviewProps>(function CameraPreview(
  { onState, style },
  ref,
) {
  const camera = useRef<CameraView>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  const report = useEffectEvent(onState);

  useEffect(() => {
    let isOpen = true;
    const decide = (isGranted: boolean) => {
      // The person may answer after the preview has gone; that answer is ignored.
      if (!isOpen) return;
      if (isGranted) setIsAllowed(true);
      else report('refused');
    };
    // A request that fails counts as a refusal.
    askForCamera().then(decide, () => decide(false));
    return () => {
      isOpen = false;
    };
  }, []);

  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      // The ref is empty until permission is given and the view has mounted, so an early call
      // rejects.
      if (!camera.current) throw new Error('The camera is not ready');
      return (await camera.current.takePictureAsync({ quality: 1 })).uri;
    },
  }));
  if (!isAllowed) return null;
  return (
    <CameraView
      ref={camera}
      facing="back"
      flash="off"
      onCameraReady={() => report('ready')}
      onMountError={() => report('missing')}
      style={style}
    />
  );
});
