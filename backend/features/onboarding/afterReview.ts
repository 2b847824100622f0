import { progressOf } from '../../domain/progress';
import { setAsideOf } from '../../domain/setAside';
import { toDay, yearOfDay } from '../../domain/transactions';
import type { User } from '../../domain/types';

const step = (flow_enum: string, deeplink: string, flow_readable_string = 'Continue') => ({
  flow_enum,
  deeplink,
  flow_readable_string,
});

/** Leads on from a finished review. What is offered once, or once a month, counts as offered now. */
export const stepAfterReview = (user: User, year: number, now: number) => {
  const progress = progressOf(user);
  // Only the first review ends with an invitation, which then asks for the step after itself.
  // A link may open the invitation before any review.
  if (progress.possibleCompleteCount > 0 && !progress.screensVisited.includes('REVIEW_COMPLETE'))
    return step('REFER_EARN_WELCOME', '/REFER_EARN_POSSIBLE_COMPLETE');
  if (!progress.wasAskedAboutReview) {
    progress.wasAskedAboutReview = true;
    return step('CPA_REVIEW_EXPENSES', '/EXPENSE_CLASSIFICATION_FEEDBACK');
  }
  const today = toDay(now);
  const month = today.slice(0, 7);
  const isNews = year === yearOfDay(today) && progress.setAsideShownFor !== month;
  if (isNews && setAsideOf(user, now).total_amount > 0) {
    progress.setAsideShownFor = month;
    return step('SET_ASIDE_RESULT', '/SET_ASIDE_RESULT', 'See what to set aside');
  }
  return step('IMAGE_REWARD', '/IMAGE_REWARD');
};
