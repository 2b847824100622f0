/*
 * Drives the story screens through the app's own navigation and store, with the story frame, the
 * picture taking and the share sheet mocked. openList loads the stories, opens the list and only
 * then switches to fake timers; its press lets 600 ms pass after each button. Whom a story was
 * told to speak as gathers in mockSaid, and events reads back the analytics calls. Both records
 * are emptied before each test, so an expected list holds the doings of one test alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { openScreen } from '@/app/testing';
import { capture } from '@/platform/capture';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { shareFile } from '@/platform/share';
import { fetchSharableStories } from '@/services/actions/sharableStories';
import { SET_SHARABLE_STORIES, SET_SHARABLE_STORIES_LOADING_STATE } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

/**
 * Jest lifts the mock below above the imports, and lets its factory use a variable of this file
 * only if the name starts with "mock".
 */
const mockSaid: string[] = [];
jest.mock('@/platform/storyFrame', () => {
  const { forwardRef, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    StoryFrame: forwardRef<unknown, { children?: ReactNode }>((_, ref) => {
      // The list speaks to the frame through its ref, so the mock has to offer speak there; it
      // draws nothing itself.
      useImperativeHandle(ref, () => ({ speak: (as: string) => mockSaid.push(as) }));
      return null;
    }),
  };
});
jest.mock('@/platform/capture');
jest.mock('@/platform/share');

const LIST = 'SharableStories.StoriesList';
const REQUEST = 'get_sharable_stories';

/**
 * Object() makes an empty object of missing params; its undefined short_desc is tested as the word
 * "undefined" and drops out.
 */
const events = () =>
  recordedCalls('firebaseAnalytics')
    .flatMap(({ args: [, params] }) => [Object(params)])
    .filter(({ short_desc }) => /Velmor|Share/.test(short_desc))
    .map(({ short_desc, text, isShareDismissed }) => [short_desc, text, isShareDismissed]);

/**
 * Sets the status back along with the list, so that the redirect screen has no loaded stories of
 * an earlier test to go by.
 */
const forgetStories = () => {
  dispatch({ type: SET_SHARABLE_STORIES, payload: [] });
  dispatch({ type: SET_SHARABLE_STORIES_LOADING_STATE, payload: 'idle' });
};

const loadStories = () => void dispatch(fetchSharableStories());

const openList = async (params?: { entryPoint: string }) => {
  const opened = await openScreen(LIST, params, { before: loadStories });
  // Switched only after opening, so that opening itself runs in real time; afterEach switches
  // back.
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

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  // Emptied in place, since the mocked frame keeps pushing to this same array.
  mockSaid.length = 0;
  forgetRecordedCalls();
  jest.mocked(capture).mockReset().mockResolvedValue('file:///story.png');
  jest.mocked(shareFile).mockReset().mockResolvedValue('shared');
});

test('a notification leads through the welcome to the stories, and they lead home', async () => {
  const { press, routes } = await openScreen(
    'SharableStories.SharableStoryNotificationRedirect',
    undefined,
    { before: forgetStories },
  );
  expect(routes()).toEqual(['tabBarScreens', 'SharableStories.IntroLanding']);
  await press('Explore stories');
  screen.getByRole('header', { name: /^Story 1 of/ });
  await press('Close');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('after the last story comes the home', async () => {
  const { press, routes } = await openList();
  const { stories } = getState().sharableStories;
  // One press fewer than there are stories reaches the last: with 5 stories, 4 presses.
  for (const _ of stories.slice(1)) await press('Next story');
  screen.getByRole('header', { name: `Story ${stories.length} of ${stories.length}` });
  await press('Next story');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('taps lead on, and at the left back, wherever the pages stand just then', async () => {
  await openList();
  const tap = (pageX: number) => {
    const [page] = screen.getAllByTestId('storyTaps', { includeHiddenElements: true });
    fireEvent.press(page, { nativeEvent: { pageX } });
  };
  const { width } = Dimensions.get('window');
  // With pages 95% as wide as the window, the left third ends at 0.5 - 0.95 / 6, about 0.34 of the
  // window. So 0.9 and 0.4 lead on and 0.2 leads back: stories 1, 2, 3, 2.
  for (const place of [0.9, 0.4, 0.2]) tap(width * place);
  screen.getByRole('header', { name: /^Story 2 of/ });
});

test('without stories a notification leads home', async () => {
  expectReports('SharableStoryError');
  const { routes } = await openScreen(
    'SharableStories.SharableStoryNotificationRedirect',
    undefined,
    {
      before: ({ failing }) => {
        forgetStories();
        failing.add(REQUEST);
      },
    },
  );
  expect(routes()).toEqual(['tabBarScreens']);
});

test('who has not finished the onboarding goes on with it', async () => {
  const restartedAt = () => getState().lastRestartedMachineTime;
  let before = restartedAt();
  await openScreen('SharableStories.SharableStoryNotificationRedirect', undefined, {
    scenario: 'link-later',
    // Read again here, so that only a restart after this point counts.
    before: () => {
      before = restartedAt();
    },
  });
  expect(restartedAt()).not.toBe(before);
});

test.each([
  ['PossibleCards', 'PossibleCards'],
  // A link may name any route.
  ['DeleteAccountAfterConfirm', 'tabBarScreens'],
])('opened with the entry point %s, closing leads to %s', async (entryPoint, goal) => {
  const { press, routes } = await openList({ entryPoint });
  await press('Close');
  expect(routes().at(-1)).toBe(goal);
});

test('a story speaks for its owner while it is shared', async () => {
  const { press } = await openList();
  await press('Next story');
  // Checked inside the mock, as the story must speak for its owner at the very moment the sheet
  // opens; afterwards it speaks for the app again.
  jest.mocked(shareFile).mockImplementation(async () => {
    expect(mockSaid).toEqual(['owner']);
    return 'dismissed';
  });
  await press('Share');
  expect(shareFile).toHaveBeenCalledWith('file:///story.png', { title: 'Share file' });
  expect(mockSaid).toEqual(['owner', 'app']);
  const [first, second] = getState().sharableStories.stories;
  // The event's text starts with the story's place counted from 1, and a dismissed share arrives
  // as the text 'true'.
  expect(events()).toEqual([
    [`Screen_VelmorStory_${first.merchant_name ?? ''}`, `1__${first.de_amt_str}`, undefined],
    [`Screen_VelmorStory_${second.merchant_name}`, `2__${second.de_amt_str}`, undefined],
    [`Share_VelmorStory_${second.merchant_name}`, '2_MainScreen', 'true'],
  ]);
});

test('a share sheet that never reports does not keep the next story from being shared', async () => {
  const { press } = await openList();
  jest.mocked(shareFile).mockReturnValue(new Promise(() => {}));
  await press('Share');
  await press('Share');
  expect(shareFile).toHaveBeenCalledTimes(1);
  // After these 15 seconds the wait for the first sheet is over: the story speaks for the app
  // again and sharing is free.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(mockSaid).toEqual(['owner', 'app']);
  await press('Share');
  expect(shareFile).toHaveBeenCalledTimes(2);
});

test('a story that gives no picture is not shared, and speaks to its owner again', async () => {
  jest.mocked(capture).mockRejectedValue(new Error('No picture'));
  const { press } = await openList();
  await press('Share');
  expect(shareFile).not.toHaveBeenCalled();
  expect(mockSaid).toEqual(['owner', 'app']);
  expect(events()).toEqual([['ShareStoryViewShot', undefined, undefined]]);
});

test('a picture that is drawn after the list was closed is not shared', async () => {
  let finish = (_address: string) => {};
  // A promise runs its executor at once, so finish is the real resolver before Share is pressed,
  // and the test decides when the picture is done.
  jest.mocked(capture).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const { press } = await openList();
  await press('Share');
  await press('Close');
  await act(async () => finish('file:///story.png'));
  expect(shareFile).not.toHaveBeenCalled();
});

test('the list may change while it is open', async () => {
  const { press } = await openList();
  await press('Next story');
  await press('Next story');
  const [first, second] = getState().sharableStories.stories;
  // The third story, on show until now, is gone from the shorter list, so the last one left takes
  // its place.
  act(() => dispatch({ type: SET_SHARABLE_STORIES, payload: [first, second] }));
  screen.getByRole('header', { name: 'Story 2 of 2' });
  await press('Share');
  expect(shareFile).toHaveBeenCalledTimes(1);
  await act(() => dispatch(fetchSharableStories()));
  await press('Next story');
  await press('Share');
  expect(shareFile).toHaveBeenCalledTimes(2);
});
