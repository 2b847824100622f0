/*
 * Keeps the answer to a learning card in two stages: `chosen` is local and lost on unmount,
 * `answered` comes from the persisted store. Submit copies the first into the second and starts
 * the animation; Edit undoes all of it.
 */
import { useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { LearningCardFeedbackState } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { POSITIVE, NEGATIVE, INACTIVE } = LearningCardFeedbackState;

export type Answer = typeof POSITIVE | typeof NEGATIVE;

const SCREEN = 'lc_tip_details_screen';
const MEETING = { duration: 600, easing: Easing.inOut(Easing.quad) };

/**
 * Writes the whole map back, so the answers for other cards are spread in first; without that they
 * would be lost. The state is read at the time of the call, not of the render.
 */
const store = (name: string, feedback: LearningCardFeedbackState) => {
  if (!name) return;
  const { learningCardFeedback } = getState().persistedUserData;
  dispatch(
    savePersistedData(PERSIST_REDUX_PATHS.learningCardFeedback, {
      ...learningCardFeedback,
      [name]: feedback,
    }),
  );
};

/** What the person says of the learning card of this name. */
export const useFeedback = (name: string) => {
  const stored = useSelector((state) => state.persistedUserData.learningCardFeedback[name]);
  // `INACTIVE` and a missing entry both count as not answered.
  const answered = stored === POSITIVE || stored === NEGATIVE ? stored : undefined;
  const [chosen, setChosen] = useState<Answer>();
  /** From the two faces side by side (0) to where they meet (1). */
  const meeting = useSharedValue(0);

  return {
    answered,
    chosen,
    meeting,
    onPositiveFeedbackPress: () => setChosen(POSITIVE),
    onNegativeFeedbackPress: () => setChosen(NEGATIVE),
    onSubmitFeedbackPress: () => {
      if (!chosen) return;
      logClickEvent({
        short_desc: 'lc_tip_feedback_given',
        type: CLICK_EVENT_TYPE.OPTION,
        text: 'submit_lc_feedback',
        screen: SCREEN,
        extraParams: { lc_category: name, feedback: chosen === POSITIVE ? 'good' : 'bad' },
      });
      // `chosen` is kept after storing, since the card needs it to animate the two options.
      store(name, chosen);
      meeting.value = withTiming(1, MEETING);
    },
    onEditFeedbackPress: () => {
      logClickEvent({
        // The services know it with the blank.
        short_desc: ' lc_tip_feedback_edited',
        type: CLICK_EVENT_TYPE.OPTION,
        text: 'edit_lc_feedback',
        screen: SCREEN,
        extraParams: { lc_category: name },
      });
      setChosen(undefined);
      // `INACTIVE` overwrites the old answer, as a spread cannot remove a key.
      store(name, INACTIVE);
      // Set without timing, so the faces are apart again at once.
      meeting.value = 0;
    },
  };
};
