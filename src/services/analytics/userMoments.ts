/*
 * Reports two moments in a user's life to marketing: tax answers that show a suitable person, and
 * a notification permission just granted. The first reads and sets a persisted flag in the store
 * so as not to repeat itself; the second compares the old and new status it is given and keeps no
 * state.
 */
import { NOTIF_STATUS } from '@/constants/environment';
import { APPSFLYER_EVENT_NAMES, FIREBASE_OTHER_EVENTS } from '@/constants/events';
import { listOf, textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS, WORK_TYPE_ANSWER } from '@/constants/taxProfileVocabulary';
import { device } from '@/platform/device';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { logDebugEvent, logGenericEvent, logHighPriorityEvent } from './events';
import { webengageTrackEvent } from './sinks';

type Answers = Record<number, { answer?: unknown } | undefined>;

const LOW_INCOME_RANGES: readonly string[] = ['LESS_THAN_25K', '25K_50K'];

/**
 * Salaried work beside another kind does not count: two answers give a length of 2, and the person
 * passes.
 */
const isOnlySalaried = (workTypes: readonly string[]) =>
  workTypes.length === 1 && workTypes[0] === WORK_TYPE_ANSWER.SALARIED_EMPLOYED;

/** Tells the campaigns, once on this device, that they brought a person whom the app suits. */
export const annualIncomeRangeMarketingEvent = (answers: Answers) => {
  const workTypes = listOf(answers[TAX_PROFILE_QUESTIONS.WORK_TYPE]?.answer);
  const incomeRange = textOf(answers[TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE]?.answer);
  const flag = PERSIST_REDUX_PATHS.hasUserQualityEventTriggered;
  // Missing answers and an earlier event end alike, with a debug event and no change to the flag.
  if (workTypes.length === 0 || !incomeRange || getState().persistedUserData[flag]) {
    logDebugEvent({ short_desc: 'notFiredUserQualityV2' });
    return;
  }
  // Leaves the flag unset, so a person who later changes these answers can still qualify.
  if (isOnlySalaried(workTypes) || LOW_INCOME_RANGES.includes(incomeRange)) return;
  logHighPriorityEvent({
    firebaseEventName: FIREBASE_OTHER_EVENTS.USER_QUALITY_V2,
    appsflyerEventName: APPSFLYER_EVENT_NAMES.AF_USER_QUALITY_V2,
    firebaseExplicit: true,
  });
  // Set after the event was logged; if logging throws, the next call tries again.
  dispatch(savePersistedData(flag, true));
};

/** On Android nobody is asked by a pop-up of ours. */
export const onAllowingNotification = ({
  prevUserResponse,
  newUserResponse,
}: {
  prevUserResponse?: number | null;
  newUserResponse: number;
}) => {
  const { AUTHORIZED } = NOTIF_STATUS;
  // Both sides are compared because a status that was authorised before is no new grant. An absent
  // earlier status counts as not authorised.
  if (!device.isIOS || newUserResponse !== AUTHORIZED || prevUserResponse === AUTHORIZED) return;
  logGenericEvent(FIREBASE_OTHER_EVENTS.ALLOWED_NOTIFICATION, {
    more_info: 'User granted notification from popup',
  });
  webengageTrackEvent('AllowNotificationIOS');
};
