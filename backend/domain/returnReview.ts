import { randomUUID } from 'node:crypto';
import type { EsignReviewData } from '../../src/contract/records/taxFiling';
import type { User } from './types';
import { userState } from './userState';

type Status = EsignReviewData['status'];

/** Whoever knows the key may read and sign the return, as with the links of a signing service. */
type Review = { key: string; status: Status };

const reviewsOf = userState((): { returnReviews: Record<string, Review> } => ({
  returnReviews: {},
}));

export const returnReviewOf = (user: User, year: number): Review => {
  const { returnReviews } = reviewsOf(user);
  returnReviews[year] ??= { key: randomUUID(), status: 'READY_TO_REVIEW' };
  return returnReviews[year];
};

export const findReturnReview = (users: User[], key: string) => {
  for (const user of users) {
    for (const [year, review] of Object.entries(reviewsOf(user).returnReviews)) {
      if (review.key === key) return { user, year: Number(year), review };
    }
  }
  return undefined;
};
