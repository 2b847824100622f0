/*
 * Keeps the place in the list of stories, steps through it and shares the page on show. Both
 * directions go through moveTo, which hands over to the caller's leave functions at either end.
 * Sharing goes from a picture of the page to the share sheet and on to the log.
 */
import { useRef, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { sleep } from '@/constants/helpers/timing';
import type { SharableStory } from '@/contract/records/sharableStories';
import { useIfInFront } from '@/kit/hooks';
import { untilClosed } from '@/platform/share/untilClosed';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { selectSharableStories } from '@/store/selectors/sharableStories';
import { useSelector } from '@/store/useSelector';
import type { StoryPageHandle } from '../components/StoryPage';
import { shareStory } from '../data/shareStory';
import { figureOf } from '../data/storyTexts';

const SCREEN = 'VelmorStory';
/** Milliseconds until the page shows its other wording. */
const REDRAW = 50;

const logSwipe = (story: SharableStory, number: number) =>
  logClickEvent({
    short_desc: `Screen_VelmorStory_${story.merchant_name ?? ''}`,
    text: `${number}__${figureOf(story)}`,
    type: CLICK_EVENT_TYPE.SWIPE,
    screen: SCREEN,
  });

/**
 * Gives undefined when there is no page or the picture fails, so share can skip the sheet and
 * still put the wording back.
 */
const pictureOf = async (page: StoryPageHandle | null) => {
  try {
    if (!page) throw new Error('There is no story');
    return await page.takePicture();
  } catch (error) {
    const extraParams = { error: JSON.stringify(error) };
    logDebugEvent({ short_desc: 'ShareStoryViewShot', extraParams });
  }
};

/** The stories, the one on show, and what can be done with it. */
export const useStories = (leave: { before: () => void; after: () => void }) => {
  const ifInFront = useIfInFront();
  const stories = useSelector(selectSharableStories);
  const [place, setPlace] = useState(0);
  // The list may become shorter while it is open.
  const index = Math.max(Math.min(place, stories.length - 1), 0);
  const page = useRef<StoryPageHandle>(null);
  // Undefined for an empty list: there Math.min(0, -1) gives -1, which Math.max lifts to an index
  // of 0.
  const story = stories.at(index);

  // Has no check of the range, so next must be an index within the list. Coming from moveTo, one
  // step logs two swipes: the story left and then the one arrived at, both numbered from 1.
  const settleOn = (next: number) => {
    setPlace(next);
    logSwipe(stories[next], next + 1);
  };
  const moveTo = (next: number) => {
    if (next < 0) return leave.before();
    // With an empty list a step forward counts as going past the end.
    if (!story || next >= stories.length) return leave.after();
    logSwipe(story, index + 1);
    settleOn(next);
  };

  const logShare = ({ isShareDismissed }: { isShareDismissed: boolean }) =>
    logClickEvent({
      short_desc: `Share_VelmorStory_${story?.story_type || story?.merchant_name || ''}`,
      type: CLICK_EVENT_TYPE.IMAGE,
      text: `${index + 1}_MainScreen`,
      screen: SCREEN,
      extraParams: { isShareDismissed },
    });
  const share = async () => {
    // Held in a variable so that both calls to speak reach the same page, even if the ref points
    // to another one by then. The order matters: the wording changes, the page gets time to
    // redraw, the picture is taken, and 'app' returns only after the sharing.
    const shown = page.current;
    shown?.speak('owner');
    await sleep(REDRAW);
    const address = await pictureOf(shown);
    // Drawing it takes a moment, in which people may leave.
    if (address) await ifInFront(() => untilClosed(shareStory(address, logShare)));
    shown?.speak('app');
  };

  return {
    stories,
    story,
    index,
    page,
    share,
    settleOn,
    previous: () => moveTo(index - 1),
    next: () => moveTo(index + 1),
  };
};
