/*
 * Drives the onboarding sheet against a mocked bottom sheet whose handle records its calls, with
 * fake timers to step through the retries of an open that had no effect.
 */
import { act, render } from '@testing-library/react-native';
import { createRef, useImperativeHandle as mockHandle, type Ref } from 'react';
import { OnboardingRevampBottomSheet } from './OnboardingRevampBottomSheet';
import type { QuestionSheet } from './types';

const mockKit = { isLaidOut: false, calls: [] as string[] };
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  default: ({ ref, onChange }: { ref: Ref<unknown>; onChange: (index: number) => void }) => {
    mockHandle(ref, () => ({
      snapToIndex: (index: number) => {
        mockKit.calls.push(`open ${index}`);
        // Before layout the call is recorded but onChange stays silent, so the sheet under test
        // gets no sign that it opened.
        if (mockKit.isLaidOut) onChange(index);
      },
      expand: () => mockKit.calls.push('expand'),
      close: () => mockKit.calls.push('close'),
    }));
    return null;
  },
  BottomSheetScrollView: () => null,
}));

test('a sheet that is laid out late opens then, once, unless it was closed again', () => {
  jest.useFakeTimers();
  const ref = createRef<QuestionSheet>();
  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  render(<OnboardingRevampBottomSheet ref={ref} />);
  act(() => ref.current?.snapToIndex(0));
  act(() => ref.current?.close());
  pass(1000);
  expect(mockKit.calls).toEqual(['open 0', 'close']);

  act(() => ref.current?.snapToIndex(0));
  pass(250);
  mockKit.isLaidOut = true;
  pass(1000);
  act(() => ref.current?.expand());
  pass(1000);
  // The slice drops the first part's two calls. Repeats go on until an open is reported through
  // onChange, so the remaining time adds none, and expand passes through once.
  expect(mockKit.calls.slice(2)).toEqual(['open 0', 'open 0', 'open 0', 'open 0', 'expand']);
  jest.useRealTimers();
});
