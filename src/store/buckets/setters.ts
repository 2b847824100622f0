/*
 * Builds the actions that store a bucket's value. Most setters return a plain action; two are
 * thunks that also move a questionnaire to the first question of the new bucket. Nothing here
 * checks the value, so callers with outside input ask isValueOfBucket first.
 */
import {
  SET_ASK_AI_BUCKET_ID,
  SET_CONNECT_STATEMENT_BUCKET_ID,
  SET_CPA_REPORT_BUCKET_ID,
  SET_CPA_REVIEW_EXPENSES_BUCKET_ID,
  SET_DEPRECATED_BUCKET_ID,
  SET_GTS_BUCKET_ID,
  SET_ONB_BUCKET_ID,
  SET_PLAID_DROP_OFF_BUCKET_ID,
  SET_POSSIBLE_FLOW_BUCKET_ID,
  SET_POST_PLAID_BUCKET_ID,
  SET_PRE_SIGNUP_BUCKET_ID,
  SET_REFER_AND_EARN_BUCKET_ID,
  SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID,
  SET_TAX_CALCULATOR_TOOLS_BUCKET_ID,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';
import type { BucketIdAction } from '../slices/bucketInfo';
import { setInitialPreSignupQuestion } from '../slices/initialOnboardingQuestions';
import { setInitialPostPlaidQuestion } from '../slices/taxInfoRTOnboardingQuestions';

/**
 * Fixes the action type and leaves the value open, for the actions that carry it as bucketId.
 */
const setterOf =
  (type: BucketIdAction['type']) =>
  (bucketId: number): Action => ({ type, bucketId });

export const setOnbBucketId = setterOf(SET_ONB_BUCKET_ID);
export const setPreSignupBucketId = setterOf(SET_PRE_SIGNUP_BUCKET_ID);
/**
 * Not made by setterOf, because this action carries its value under the bucket's own name; so does
 * the one for gtsBucketId.
 */
export const setConnectStatementBucketId = (connectStatementBucketId: number): Action => ({
  type: SET_CONNECT_STATEMENT_BUCKET_ID,
  connectStatementBucketId,
});
export const setPostPlaidBucketId = setterOf(SET_POST_PLAID_BUCKET_ID);
export const setGtsBucketId = (gtsBucketId: number): Action => ({
  type: SET_GTS_BUCKET_ID,
  gtsBucketId,
});
export const setPlaidDropOffBucketId = setterOf(SET_PLAID_DROP_OFF_BUCKET_ID);
export const setReferAndEarnExperimentBucketId = setterOf(SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID);
export const setAskAIBucketId = setterOf(SET_ASK_AI_BUCKET_ID);
export const setCPAReportBucketId = setterOf(SET_CPA_REPORT_BUCKET_ID);
export const setCpaReviewExpensesBucketId = setterOf(SET_CPA_REVIEW_EXPENSES_BUCKET_ID);
export const setPossibleFlowBucketId = setterOf(SET_POSSIBLE_FLOW_BUCKET_ID);
export const setReferAndEarnSwitchBucketId = setterOf(SET_REFER_AND_EARN_BUCKET_ID);
export const setTaxCalculatorBucketId = setterOf(SET_TAX_CALCULATOR_TOOLS_BUCKET_ID);

/** The single experiment of older versions; without a value it is cleared. */
export const setDeprecatedBucketId = (value?: number): Action => ({
  type: SET_DEPRECATED_BUCKET_ID,
  bucketId: value,
});

/**
 * The bucket table uses this instead of the plain setter, which by itself dispatches nothing for
 * the question. A value of 6, for example, brings the questions back to the intent question.
 */
export const setPreSignupBucketIdAndInitialPreSignupQuestion =
  (value: number): Thunk<void> =>
  (dispatch) => {
    dispatch(setPreSignupBucketId(value));
    // A second dispatch: subscribers are told once in between, with the new bucket and the
    // question not yet moved.
    dispatch(setInitialPreSignupQuestion(value));
  };

export const setPostPlaidBucketIdAndInitialPostPlaidQuestion =
  (value: number): Thunk<void> =>
  (dispatch) => {
    // The same pairing as for the pre-sign-up bucket, with the questions that follow Plaid.
    dispatch(setPostPlaidBucketId(value));
    dispatch(setInitialPostPlaidQuestion(value));
  };
