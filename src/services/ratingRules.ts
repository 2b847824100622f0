import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';
import { PERSIST_REDUX_PATHS } from '@/store/slices/persistedUserData';
import { getState } from '@/store/storeRef';
import { logInfoEvent } from './analytics/events';
import { captureSentryEvent, captureSentryException } from './analytics/sinks';

const DAY_MS = 86_400_000;
const DAYS_BETWEEN_RATINGS = 90;
const flow = 'HomeScreen';

/** Whether something that happened at `date`, if ever, is more than so many days away. */
export const canTriggerAction = (date: Date | string | null, days: number): boolean => {
  if (date === null) return true;
  const distance = Math.abs(Date.now() - new Date(date).getTime());
  return Math.ceil(distance / DAY_MS) > days;
};

const canShowRatingActionCard = (lastRated: Date | string | null) =>
  canTriggerAction(lastRated, DAYS_BETWEEN_RATINGS);

/** Whether the app may ask for a rating by itself. */
export const canTriggerAppRatingFlow = (): boolean => {
  const { app, persistedUserData } = getState();
  const lastRated = persistedUserData[PERSIST_REDUX_PATHS.lastRatingDatePath];
  return canShowRatingActionCard(lastRated) && !app.rateUsFlowDisabledForThisSession;
};

/** Five stars in the app are followed, at a later start, by the question for a review in the store. */
export const shouldShowNativePopUp = (): boolean => {
  const { app, persistedUserData } = getState();
  return (
    !app.disableRateNativePopUp &&
    persistedUserData[PERSIST_REDUX_PATHS.showNativeRatingsOnAppLaunch]
  );
};

export const showInAppReviewModalIfAvailable = async (onSuccess?: () => void): Promise<void> => {
  try {
    const isAvailable = await isStoreReviewAvailable();
    if (!isAvailable) {
      captureSentryEvent('InAppReviewNotAvailable', { isAvailable, flow });
      return;
    }
    await requestStoreReview();
    onSuccess?.();
    logInfoEvent({ short_desc: 'StoreRatings', extraParams: { flow } });
  } catch (error) {
    captureSentryException(error, 'InAppReviewRequestFailure', { flow });
  }
};
