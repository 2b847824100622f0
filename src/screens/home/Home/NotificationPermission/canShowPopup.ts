/*
 * Decides from the stored pop-up history and the last expense action whether the notification
 * request may appear now, refusing at the first condition that fails.
 */
import { differenceInHours, differenceInMinutes, parseISO } from 'date-fns';
import { DAY_INACTIVITY_TIMER_HOURS, SESSION_INACTIVITY_TIMER_MINS } from '@/constants/years';
import { isIOS } from '@/platform/device';
import { canShowAllowNotifications } from '@/services/actions/levelsConditions';
import type { RootState } from '@/store/rootState';

/** Only shortly after the user has worked on expenses: then notifications about them make sense. */
export const canShowPopup = ({ popUpDetails, expenseActionTaken }: RootState): boolean => {
  const { customIosNotifPopupCount, popupShownAt, userNotificationResponse } = popUpDetails;
  const { latestExpenseActionTime } = expenseActionTaken;
  const now = new Date();
  if (!isIOS || !latestExpenseActionTime) return false;
  if (!canShowAllowNotifications(customIosNotifPopupCount, popupShownAt, userNotificationResponse))
    return false;
  // Whole hours are compared, so with a limit of 24 a gap of 23 h 59 min counts as 23 and still
  // blocks.
  if (popupShownAt && differenceInHours(now, parseISO(popupShownAt)) < DAY_INACTIVITY_TIMER_HOURS)
    return false;
  // The limit is inclusive: with 30 minutes, 30 min 59 s still passes.
  return (
    differenceInMinutes(now, parseISO(latestExpenseActionTime)) <= SESSION_INACTIVITY_TIMER_MINS
  );
};
