/*
 * Plays the camera's stream in a `video` element and takes a picture by drawing the current frame
 * on a canvas. Mounting requests the stream, the first loaded frame reports "ready", and
 * unmounting stops the tracks, which turns the camera off.
 */
import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useEffectEvent } from '../effectEvent';
import type { CameraHandle, CameraPreviewProps, CameraState } from './types';

export type { CameraHandle, CameraPreviewProps, CameraState } from './types';

/**
 * These are preferences, not demands: a laptop with just a front camera, or one of lower
 * resolution, still gives a stream.
 */
const WISHES = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } };

/**
 * A `NotAllowedError` means refused; anything else, such as `NotFoundError` without a camera,
 * means missing.
 */
const troubleOf = (error: unknown): CameraState =>
  error instanceof DOMException && error.name === 'NotAllowedError' ? 'refused' : 'missing';

const pictureOf = (video: HTMLVideoElement | null) => {
  // The width is 0 until the video knows its stream, and a canvas of that size would give an empty
  // picture.
  if (!video?.videoWidth) throw new Error('The camera is not ready');
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.toDataURL('image/jpeg', 1);
};

/** What the camera sees, on a phone the one on its back. The browser asks for the permission. */
export const CameraPreview = forwardRef<CameraHandle, CameraPreviewProps>(function CameraPreview(
  { onState, style },
  ref,
) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onState);

  useEffect(() => {
    let isOpen = true;
    let stream: MediaStream | undefined;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const start = async () => {
      // Only pages on a safe address have cameras.
      stream = await navigator.mediaDevices?.getUserMedia({ video: WISHES });
      // The cleanup may have run while the browser was still asking, when there was no stream to
      // stop. Without this line the camera would stay on.
      if (!isOpen) return stop();
      if (!stream || !video.current) return report('missing');
      // Fires when the device is unplugged or the permission withdrawn, but not for our own
      // `track.stop()`, so unmounting reports nothing.
      for (const track of stream.getTracks())
        track.addEventListener('ended', () => report('missing'));
      video.current.srcObject = stream;
    };
    start().catch((error) => isOpen && report(troubleOf(error)));
    return () => {
      isOpen = false;
      stop();
    };
  }, []);

  useImperativeHandle(ref, () => ({ takePicture: async () => pictureOf(video.current) }));
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={() => report('ready')}
      style={{
        ...(StyleSheet.flatten(style) as object),
        width: '100%',
        height: '100%',
        objectFit: 'cover',
      }}
    />
  );
});
