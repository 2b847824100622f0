/*
 * Loads the selected year's recommendations, picks those to show and removes cards. A fetched list
 * is stored with the year it was asked for, which later tells whether the right list is there. The
 * selectors work on that stored list and remember their results for each list object, so repeated
 * calls give the same arrays until the store holds a new one. Removing a card changes the store
 * first and tells the backend afterwards.
 */
import type {
  RecommendationId,
  RecommendationRecord,
  RecommendationsData,
} from '@/contract/records/recommendations';
import type { TransactionRecord } from '@/contract/records/transactions';
import { savingOf } from '@/contract/savings';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getRecommendations, updateRecommendation } from '@/services/api/recommendations';
import {
  RECOMMENDATION_REMOVED,
  RECOMMENDATIONS_RECEIVED,
  RESET_RECOMMENDATION_EXIT_ANIMATION,
} from '@/store/actionTypes';
import type { RootState } from '@/store/rootState';
import { RECOMMENDATION_BUCKETS } from '@/store/slices/transactionsData';
import type { Action, Thunk } from '@/store/storeRef';

import { oncePer } from './memo';

const { NORMAL, LATER } = RECOMMENDATION_BUCKETS;
type Bucket = RecommendationRecord['bucket'];
type WithTransactions = Pick<RootState, 'transactionsData'>;

/** A removed card stays in every list until it has moved out. */
export const getRecommendationsToShow = ({
  recommendationsData,
  topFiveRecommendations,
  bucket = NORMAL,
  expenseCategories,
}: {
  recommendationsData?: RecommendationsData;
  topFiveRecommendations?: ReadonlySet<RecommendationId>;
  bucket?: Bucket;
  expenseCategories?: readonly string[];
}): RecommendationRecord[] => {
  // Given categories take the place of the top five. With neither, no entry is a member, and the
  // normal bucket shows only cards that are moving out.
  const isMember = ({ id, expense_category = '' }: RecommendationRecord) =>
    expenseCategories
      ? expenseCategories.includes(expense_category)
      : !!topFiveRecommendations?.has(id);
  // Membership counts for the normal bucket alone. A card that is moving out passes before its
  // bucket and can_show are looked at, so it appears in whichever list is asked for.
  return (recommendationsData?.recommendations ?? []).filter(
    (entry) =>
      entry.exitAnimation ||
      (entry.can_show && entry.bucket === bucket && (bucket !== NORMAL || isMember(entry))),
  );
};

/**
 * Remembered in two steps, first by the data and then by the set of top five. A new object in
 * either place leads to new lists; a set changed in place would go unnoticed and give the old
 * ones.
 */
const shownOf = oncePer((recommendationsData: RecommendationsData) =>
  oncePer((topFiveRecommendations: Set<RecommendationId>) => {
    const shown = (bucket: Bucket) =>
      getRecommendationsToShow({ recommendationsData, topFiveRecommendations, bucket });
    return { NORMAL: shown(NORMAL), LATER: shown(LATER) };
  }),
);

export const getRecommendationsToShowSelector = (
  { transactionsData }: WithTransactions,
  bucket: Bucket = NORMAL,
): RecommendationRecord[] =>
  shownOf(transactionsData.recommendationsData)(transactionsData.topFiveRecommendations)[bucket];

/**
 * Unlike the list to show for this bucket, this one leaves out cards that are only there because
 * they are moving out.
 */
const markedLater = oncePer(({ recommendations = [] }: RecommendationsData) =>
  recommendations.filter(({ bucket, can_show }) => bucket === LATER && can_show),
);

export const getRecommendationsMarkedLater = ({ transactionsData }: WithTransactions) =>
  markedLater(transactionsData.recommendationsData);

/** The recommendations that concern the expenses, by sub-category, and what they would save. */
export const getRecommendationForExpenses = ({
  expenseList,
  recommendations = [],
}: {
  expenseList: readonly TransactionRecord[];
  recommendations?: readonly RecommendationRecord[];
}) => {
  // Each sub-category starts with an empty list, so one without recommendations is still in the
  // result. Two expenses of the same sub-category share one entry, and its savings are counted
  // once.
  const found = new Map<string, RecommendationRecord[]>();
  for (const { expense_sub_category } of expenseList)
    if (expense_sub_category) found.set(expense_sub_category, []);
  let sum = 0;
  for (const entry of recommendations) {
    // No list means that none of the expenses has this category. An entry without a category ends
    // here too, since a missing sub-category is never made a key.
    const list = found.get(entry.expense_category ?? '');
    if (!list || entry.bucket !== NORMAL || !entry.can_show) continue;
    list.push(entry);
    sum += savingOf(entry);
  }
  return { recommendations: Object.fromEntries(found), sum };
};

export const recommendationsReceived = (recommendationsData: RecommendationsData): Action => ({
  type: RECOMMENDATIONS_RECEIVED,
  recommendationsData,
});

/** Whether the selected year's list is there; an empty one alone does not tell. */
export const haveRecommendationsArrived = ({
  transactionsData,
  appYear,
}: Pick<RootState, 'transactionsData' | 'appYear'>) =>
  transactionsData.recommendationsData.app_year === appYear;

/** Resolves to whether the list has come. */
export const fetchRecommendations =
  (clearFirst = false): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // The empty data has no app_year, so the list does not count as arrived until the reply is
    // stored.
    if (clearFirst) dispatch(recommendationsReceived({}));
    const { appYear } = getState();
    try {
      const { data } = await getRecommendations({ app_year: appYear });
      // Another year is selected by now, and has a list of its own.
      if (getState().appYear !== appYear) return dispatch(fetchRecommendations());
      // The year asked for is written last and so wins over one in the reply.
      dispatch(recommendationsReceived({ ...data, app_year: appYear }));
      const shown = getRecommendationsToShowSelector(getState());
      // Logged after storing, so card_list holds the cards now shown, while total_cards counts the
      // whole reply, hidden and later ones included.
      logInfoEvent({
        short_desc: 'rec_cards_shown',
        extraParams: {
          card_list: shown.map(({ id }) => id).join(','),
          total_cards: data.recommendations?.length,
        },
      });
      return true;
    } catch (error) {
      captureSentryException(error, 'fetchRecommendations_ER');
      return false;
    }
  };

export const recommendationRemoved = (
  id: RecommendationId,
  exitAnimation: boolean,
  bucket: Bucket = NORMAL,
): Action => ({ type: RECOMMENDATION_REMOVED, id, exitAnimation, bucket });

export const resetRecommendationExitAnimation = (): Action => ({
  type: RESET_RECOMMENDATION_EXIT_ANIMATION,
});

type Preference = {
  bucket?: Bucket;
  mark_as_reviewed?: boolean;
  can_show?: false;
  remove_reason?: string;
};

export const removeRecommendation =
  (id: RecommendationId, exitAnimation: boolean, preference: Preference): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // The card goes at once, without waiting for the backend. If the preference names no bucket,
      // the normal one is used. A failed update is reported and does not reject.
      dispatch(recommendationRemoved(id, exitAnimation, preference.bucket));
      await updateRecommendation(id, preference);
    } catch (error) {
      captureSentryException(error, 'removeRecommendation_ER');
    }
  };
