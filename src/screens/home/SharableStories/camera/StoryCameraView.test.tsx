/*
 * Runs the camera screen against a mocked camera and mocked picture drawing, with the share
 * handler passed in as a route param. openCamera opens the screen, then switches to fake timers,
 * and its press lets 600 ms pass after each button. mockStates decides what the camera reports,
 * and events reads back the analytics calls. The last cases check captionOf alone, without a
 * screen.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { CameraPreviewProps, CameraState } from '@/platform/camera';
import { capture } from '@/platform/capture';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import type { OnShared } from '../routes';
import { captionOf } from './caption';

const mockTakePicture = jest.fn();
const mockStates: CameraState[] = [];
jest.mock('@/platform/camera', () => {
  const { forwardRef, useEffect, useImperativeHandle } =
    jest.requireActual<typeof import('react')>('react');
  return {
    CameraPreview: forwardRef<unknown, CameraPreviewProps>(({ onState }, ref) => {
      useImperativeHandle(ref, () => ({ takePicture: mockTakePicture }));
      // Reports once per mount and takes the next state from the queue; with none left the camera
      // is ready. So Try again has to mount the preview anew to get another state.
      useEffect(() => onState(mockStates.shift() ?? 'ready'), []);
      return null;
    }),
  };
});
jest.mock('@/platform/capture');

const onPressShareHandler = jest.fn();
/**
 * index counts from 1, as the list of stories hands it over.
 */
const story = {
  onPressShareHandler,
  deduction: '$120',
  shouldShowPercentage: false,
  categoryPhrase: '',
  category: 'MERCHANT',
  merchantName: 'Circuit Corner',
  index: 2,
};

const events = () =>
  recordedCalls('firebaseAnalytics')
    .flatMap(({ args: [, params] }) => [Object(params)])
    .filter(({ short_desc }) => /^Camera/.test(short_desc))
    .map(({ short_desc, text, isShareDismissed }) => [short_desc, text, isShareDismissed]);

const openCamera = async () => {
  const opened = await openScreen('SharableStories.StoryCameraView', story);
  jest.useFakeTimers();
  return {
    ...opened,
    /** Also waits until the button takes the next press. */
    press: async (name: string) => {
      await opened.press(name);
      await act(() => jest.advanceTimersByTimeAsync(600));
    },
  };
};

// mockReset also drops what a test made the mocks do, so each test starts from a camera, a drawing
// and a share that succeed.
beforeEach(() => {
  forgetRecordedCalls();
  onPressShareHandler.mockReset().mockResolvedValue(undefined);
  mockTakePicture.mockReset().mockResolvedValue('file:///photo.jpg');
  jest.mocked(capture).mockReset().mockResolvedValue('file:///view.png');
});
afterEach(() => jest.useRealTimers());

const NAME = 'Camera_VelmorStory_Circuit Corner';

test('a picture is taken, taken again and shared with the words of the story', async () => {
  const { press, routes } = await openCamera();
  screen.getByText('I saved $120 on taxes by taking Circuit Corner as a deduction');
  await press('Take picture');
  await press('Retake');
  await press('Take picture');
  expect(screen.getByLabelText('Your picture').props.source).toEqual({ uri: 'file:///photo.jpg' });

  // The screen learns the outcome when the handler calls onShared; the true given here must come
  // out in the event as the text 'true'.
  onPressShareHandler.mockImplementation(async (_address: string, onShared: OnShared) =>
    onShared({ isShareDismissed: true }),
  );
  await press('Share');
  expect(onPressShareHandler).toHaveBeenCalledWith('file:///view.png', expect.any(Function));
  await press('Close');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(events()).toEqual([
    [NAME, '2__NotShared', undefined],
    [NAME, '2__Shared', 'true'],
    [NAME, '2__NotShared', undefined],
  ]);
});

test('without leave to use the camera the screen says so, and can be left or try again', async () => {
  // One state for the opening and one for the first retry; the second retry finds the queue empty
  // and gets ready.
  mockStates.push('refused', 'missing');
  const { press, routes } = await openCamera();
  screen.getByRole('header', { name: 'Velmor may not use your camera' });
  expect(screen.getByRole('button', { name: 'Take picture' })).toBeDisabled();
  await press('Try again');
  screen.getByRole('header', { name: 'No camera found' });
  await press('Try again');
  expect(screen.getByRole('button', { name: 'Take picture' })).toBeEnabled();
  await press('Close');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a picture that fails leaves the camera on; one that cannot be drawn is not shared', async () => {
  expectReports('StoryCameraViewTakePicture');
  // Rejects once only: the second press gets the photo that beforeEach set up.
  mockTakePicture.mockRejectedValueOnce(new Error('The lens is stuck'));
  const { press } = await openCamera();
  await press('Take picture');
  await press('Take picture');
  jest.mocked(capture).mockRejectedValue(new Error('No memory'));
  await press('Share');
  expect(onPressShareHandler).not.toHaveBeenCalled();
  // The picture stays on show after the failed drawing, so it can still be retaken.
  screen.getByRole('button', { name: 'Retake' });
  expect(JSON.stringify(recordedCalls('firebaseAnalytics'))).toContain('CameraView_ViewShot');
});

// A category phrase wins over the merchant's name, and a percentage changes the whole sentence. A
// merchant story without a name gets no caption. The space at the end belongs to the expected
// text.
test.each([
  [{ categoryPhrase: 'working from home' }, 'I deducted $120 by working from home '],
  [
    { deduction: '35%', shouldShowPercentage: true },
    'I deducted 35% of my total spend at Circuit Corner ',
  ],
  [{ merchantName: '' }, ''],
])('a story with %j is captioned "%s"', (fields, caption) => {
  const parts = captionOf({ ...story, ...fields });
  expect(parts.map(({ text }) => text).join('')).toBe(caption);
});
