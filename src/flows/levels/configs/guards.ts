/*
 * Decides, from the data an event carries, whether to ask for notifications and whether a fetch of
 * expenses counts as the first. A missing completion flag counts as not complete, since only an
 * explicit `true` rules these out.
 */
import { NOTIF_STATUS } from '@/constants/environment';
import { isThisTaxFiling15octWebSignupFlow } from '@/constants/helpers/season';
import { isIOS } from '@/platform/device';
import { canShowAllowNotifications } from '@/services/actions/levelsConditions';

import type { Guard } from '../types';

// What these guards need comes with the event: the screens read it from the store.

export const mayAskForNotifications: Guard = ({ event }) =>
  event.isOnboardingComplete !== true &&
  isIOS &&
  canShowAllowNotifications(
    event.customIosNotifPopupCount ?? 0,
    event.customIosNotifPopupShownAt,
    event.userNotificationResponse ?? NOTIF_STATUS.UNKNOWN,
  );

export const isTaxFilingSignUp: Guard = ({ event }) =>
  isThisTaxFiling15octWebSignupFlow(event.webSignupFlow);

/**
 * A tax filing sign-up is not treated as a first fetch, nor is a user who has already reached
 * AnalyzingExpenses.
 */
export const isFirstFetch: Guard = ({ event }) =>
  event.isOnboardingComplete !== true &&
  event.areAllTaxInfoQuestionsAnswered !== true &&
  !event.levelsReached?.includes('AnalyzingExpenses') &&
  !isTaxFilingSignUp({ event });
