/*
 * Carries out the checks between onboarding steps: are there enough expenses, did all uploaded
 * statements fail, is last year's return to be taken as filed. Facts come from the store and,
 * where needed, from a request whose reply is stored before it is judged. Helpers return a boolean
 * and absorb failed requests; the exported checks turn that boolean into a fulfilled or rejected
 * promise. The last function works with callbacks instead.
 */
import { RTO_LESS_TXNS_LIMIT } from '@/constants/buckets';
import { APPSFLYER_EVENT_NAMES } from '@/constants/events';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import {
  checkHasOnlyUploadedStatements,
  findTotalExpensesFromYearWiseData,
  inInterval3,
} from '@/constants/helpers/season';
import { StatementStatus, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { HistoricalTxnsStatus } from '@/contract/records/analysis';
import type { UploadedStatement } from '@/contract/records/statements';
import { logDebugEvent, logHighPriorityEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAllStatements } from '@/services/api/statements';
import { postTaxProfileQuestion } from '@/services/api/taxEngine';
import { getHistoricalTxnsStatus } from '@/services/api/users';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { markAllTaxInfoQuestionsAnswered } from '@/store/slices/taxInfoRTOnboardingQuestions';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';

import { setHistoricalTxns } from './historicalTxns';
import { setCurrentYear } from './session';
import { setStatements } from './statements';

// The onboarding machine invokes these functions: whether the promise is fulfilled or rejected
// chooses its next state.

export const dispatchStatements = (statements: UploadedStatement[]) =>
  dispatch(setStatements(statements));

export const dispatchHistoricalTxns = (reply: HistoricalTxnsStatus) =>
  dispatch(setHistoricalTxns(reply));

/**
 * Read from the store before the request starts, so a change made while it runs does not affect
 * the decision. Only an exact false in hasFiledPrevYear counts as not filed.
 */
type ReviewFacts = { year: number; hasFiledPrevYear: unknown; skipsLessExpenses: boolean };

const logLessExpenses = (extraParams: object) =>
  logHighPriorityEvent({
    firebaseEventName: 'CheckLessExpensesGoToLessExpenses',
    appsflyerEventName: APPSFLYER_EVENT_NAMES.LESS_EXPENSES,
    extraParams: { nextScreen: 'LessExpenses', ...extraParams },
  });

/** Decides on a complete count and tells the analytics services why. */
const hasTooFewExpenses = (reply: HistoricalTxnsStatus, facts: ReviewFacts): boolean => {
  const response = JSON.stringify(reply);
  const expensesCount = findTotalExpensesFromYearWiseData(reply.total_expenses);

  // The limit itself is enough; only a smaller total is too few.
  if (expensesCount < RTO_LESS_TXNS_LIMIT) {
    // Skipping needs at least one expense. A total of 49 from 9 and 40 passes for a user who skips
    // the screen, while a total of 0 still leads there.
    if (expensesCount !== 0 && facts.skipsLessExpenses) {
      logDebugEvent({
        short_desc: 'AlreadySeenLessExpensesFallback',
        extraParams: { expensesCount, response, moreInfo: 'Doing fallBack()' },
      });
      return false;
    }
    logLessExpenses({
      expensesCount,
      response,
      moreInfo: `User has less expenses ${expensesCount} than our limit ${RTO_LESS_TXNS_LIMIT}`,
    });
    return true;
  }

  // A sufficient total can hide an empty previous year: 0 and 60 expenses end here as too few if
  // that year is selected and not filed. The comparison with 0 is strict, so a year that the reply
  // does not contain does not match.
  if (
    facts.year === APP_PREV_YEAR &&
    facts.hasFiledPrevYear === false &&
    reply.total_expenses[APP_PREV_YEAR] === 0
  ) {
    logLessExpenses({
      case: 'PREV_YEAR_LESS_EXPENSES_AND_NOT_FILED_TAXES',
      expensesCount: 0,
      response,
      moreInfo: `Navigating to LessExpenses, user have zero expenses for ${APP_PREV_YEAR} and selected not filed taxes for ${APP_PREV_YEAR}`,
    });
    return true;
  }

  logDebugEvent({
    short_desc: 'CheckLessExpensesFallback',
    extraParams: { expensesCount, response, moreInfo: 'Doing fallBack()' },
  });
  return false;
};

/** Without a conclusive answer nobody is held up: the user counts as one with enough expenses. */
const findTooFewExpenses = async (facts: ReviewFacts): Promise<boolean> => {
  try {
    const { status, data } = await getHistoricalTxnsStatus({ get_all_acc_data: true });
    const response = JSON.stringify(data);
    // Only 200 is conclusive. A 206 also ends here, although fetchHistoricalTxns accepts its
    // counts, and the store keeps what it had.
    if (status !== 200) {
      const isFetching = status === 202;
      logDebugEvent({
        short_desc: isFetching ? 'CheckLessExpenses202' : 'CheckLessExpensesUnusualResponse',
        extraParams: {
          response,
          moreInfo: isFetching
            ? "Still haven't fetched the complete data, doing fallBack()"
            : 'Unusual Response, doing fallBack()',
        },
      });
      return false;
    }
    // Stored before the decision, so the counts are in place whichever state comes next.
    dispatchHistoricalTxns(data);
    logDebugEvent({
      short_desc: 'CheckLessExpenses200',
      extraParams: { expensesCount: data.total_expenses, response },
    });
    return hasTooFewExpenses(data, facts);
  } catch (error) {
    // Covers the request as well as the evaluation of its reply; either failure counts as enough
    // expenses.
    captureSentryException(error, 'HistoricalTxnsFetchingFailed');
    return false;
  }
};

export const checkLessExpensesOrNavigateFwdLocal = async (): Promise<void> => {
  const state = getState();
  // The fallback false makes an unanswered question count as not filed, which the rule about an
  // empty previous year depends on.
  const hasTooFew = await findTooFewExpenses({
    year: state.appYear,
    hasFiledPrevYear: getFiledTaxesAnswerForPrevYear(state, false),
    skipsLessExpenses: state.persistedUserData.skipLessExpenseScreen === true,
  });
  if (hasTooFew) throw new Error('LessExpensesOrStatementsErrors');
};

/**
 * The store is consulted first: with any expense, or with another source than uploads, the answer
 * is no and the request is spared.
 */
const haveAllStatementsFailed = async (): Promise<boolean> => {
  const { historicalTransactions, levelsReached, webBucketInfo } = getState();
  const hasExpenses = findTotalExpensesFromYearWiseData(historicalTransactions.total_expenses) > 0;
  const hasOnlyStatements = checkHasOnlyUploadedStatements(
    levelsReached.levelsReached || [],
    webBucketInfo.webSignupFlow,
  );
  if (hasExpenses || !hasOnlyStatements) return false;
  try {
    const { data: statements } = await getAllStatements();
    dispatchStatements(statements);
    // every is true for an empty list, so without the length check a user with no statements would
    // count as one whose statements all failed.
    return (
      statements.length > 0 && statements.every(({ status }) => status === StatementStatus.ERROR)
    );
  } catch (error) {
    captureSentryException(error, 'FetchingStatementsFailed');
    return false;
  }
};

/**
 * Fulfilled only if all statements failed. A failed request gives false above and therefore
 * rejects as well, which leads on to LessExpenses.
 */
export const checkStatementsErrorsOrMoveToLessExpenses = async (): Promise<void> => {
  if (!(await haveAllStatementsFailed())) throw new Error('LessExpenses');
};

/** After the last deadline an unanswered question about last year's return means that it is filed. */
export const onTaxInfoQuestionComplete = async (): Promise<void> => {
  // Comes before the request, so the questions stay marked as answered even if saving fails.
  dispatch(markAllTaxInfoQuestionsAnswered());
  // The fallback is null here, not false as in the expense check: an explicit no must be told
  // apart from no answer, because only the latter may be filled in.
  const isAnswered = getFiledTaxesAnswerForPrevYear(getState(), null) !== null;
  if (isAnswered || !inInterval3()) return;

  const questionId = TAX_PROFILE_QUESTIONS.FILED_TAXES;
  try {
    await postTaxProfileQuestion({
      question_id: questionId,
      answer: true,
      years: [APP_PREV_YEAR],
    });
  } catch (error) {
    logDebugEvent({
      short_desc: 'inInterval3PostTaxProfileQuestionError',
      extraParams: { error: getNonSensitiveErrStringForLogging(error) },
    });
    // Rejecting here leaves both the stored answer and the selected year unchanged, so the store
    // does not claim something the backend did not accept.
    throw new Error('true');
  }
  dispatch({
    type: SAVE_FILE_TAX_QUESTION,
    payload: { questionId, answer: true, appYear: APP_PREV_YEAR },
  });
  // The year moves on only when the answer was filled in here; a user who answered keeps the
  // selected one.
  dispatch(setCurrentYear(APP_CURR_YEAR));
};

export const shouldShowAnalyzingExpensesScreen = async (): Promise<void> => {
  const levels = getState().levelsReached.levelsReached || [];
  // Either level is enough, since both bring in expenses to analyse.
  if (!levels.includes('LinkMoreAccounts') && !levels.includes('UploadStatements'))
    throw new Error('true');
};

type Outcome = {
  onSuccess?: () => void;
  onError?: (error: unknown) => void;
  onFinally?: () => void;
};

/** Lets a waiting screen move on once the first expenses are there. */
export const checkExpenseCountAndMoveForward = async ({
  onSuccess,
  onError,
  onFinally,
}: Outcome): Promise<void> => {
  try {
    const { data } = await getHistoricalTxnsStatus();
    // A count of zero calls neither onSuccess nor onError, only onFinally, so the caller can tell
    // waiting from failing. An error thrown by onSuccess itself goes to onError too.
    if (findTotalExpensesFromYearWiseData(data?.total_expenses ?? {}) > 0) onSuccess?.();
  } catch (error) {
    onError?.(error);
  } finally {
    onFinally?.();
  }
};
