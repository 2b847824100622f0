/*
 * Tests the phone's preview with `expo-camera` mocked: `mockAsk` answers the permission request,
 * and the fake view hands its props to a plain `View`, so that a test can fire `onCameraReady`
 * itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { CameraHandle } from '.';

const mockAsk = jest.fn();
const mockTake = jest.fn(async (_options: object) => ({ uri: 'file:///photo.jpg' }));
jest.mock('expo-camera', () => {
  const { Component } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    Camera: { requestCameraPermissionsAsync: mockAsk },
    CameraView: class extends Component {
      /**
       * Sits on the instance because the preview calls it through its ref.
       */
      takePictureAsync = mockTake;
      render = () => <View {...this.props} testID="camera" />;
    },
  };
});
/**
 * Loaded here and not imported above, because the mock's factory reads `mockAsk` as it runs, and
 * imports run before the constants are set.
 */
const { CameraPreview } = jest.requireActual<typeof import('.')>('.');

const open = async () => {
  const onState = jest.fn();
  const camera = createRef<CameraHandle>();
  render(<CameraPreview ref={camera} onState={onState} />);
  // Lets the answer to the permission request arrive and the preview render again.
  await act(async () => {});
  return { onState, camera };
};

test('the camera starts once the person allows it, and takes the best picture it can', async () => {
  mockAsk.mockResolvedValue({ granted: true });
  const { onState, camera } = await open();
  act(() => screen.getByTestId('camera').props.onCameraReady());
  expect(onState.mock.calls).toEqual([['ready']]);
  expect(await camera.current?.takePicture()).toBe('file:///photo.jpg');
  expect(mockTake).toHaveBeenCalledWith({ quality: 1 });
});

test('a refusal is told, and no camera starts', async () => {
  mockAsk.mockResolvedValue({ granted: false });
  const { onState, camera } = await open();
  expect(onState.mock.calls).toEqual([['refused']]);
  expect(screen.queryByTestId('camera')).toBeNull();
  await expect(camera.current?.takePicture()).rejects.toThrow('not ready');
});
