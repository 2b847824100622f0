/*
 * Answers yes-or-no questions about the tax season and the user's sign-up, and adds up yearly
 * expense counts. The interval checks compare the current time with the dates that
 * DEADLINE_STRINGS gives at each call. The statement check reads the levels reached and accepts
 * the 15 October flow in place of the fetching level.
 */
import { USER_TYPE, WEB_SIGNUP_FLOW } from '../buckets';
import { APP_ROUTE_NAMES } from '../routeNames';
import { DEADLINE_STRINGS } from '../years';

export const findTotalExpensesFromYearWiseData = (countOfYear: Record<string, number>): number =>
  Object.values(countOfYear).reduce((sum, count) => sum + count, 0);

/**
 * Both ends count as inside, to the millisecond.
 */
const isNowBetween = (start: Date, end: Date) => {
  const now = Date.now();
  return start.getTime() <= now && now <= end.getTime();
};

export const inInterval1 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline1Start(), DEADLINE_STRINGS.deadline1End());
export const inInterval2 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline2Start(), DEADLINE_STRINGS.deadline2End());
export const inInterval3 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline3Start(), DEADLINE_STRINGS.deadline3End());

export const isThisTaxFiling15octWebSignupFlow = (flow?: string | null): boolean =>
  flow === WEB_SIGNUP_FLOW.TAX_FILING_FLOW_15_OCT;

/** Whether all expenses come from uploaded statements, with no account linked. */
export const checkHasOnlyUploadedStatements = (
  levels: readonly string[] | '' | null | undefined,
  webSignupFlow?: string | null,
): boolean => {
  const { LinkMoreAccounts, UploadStatements, FetchingExpenses } = APP_ROUTE_NAMES.Levels;
  // An empty string or null means no levels, which makes the answer false.
  const levelsReached = levels || [];
  return (
    !levelsReached.includes(LinkMoreAccounts) &&
    levelsReached.includes(UploadStatements) &&
    (levelsReached.includes(FetchingExpenses) || isThisTaxFiling15octWebSignupFlow(webSignupFlow))
  );
};

export const shouldShowQTCOptionOnIntent = (): boolean => false;

/**
 * A missing or empty user type expects no token, just as NONE does.
 */
export const isAuthTokenExpectedToBePresent = (userType?: string | null): boolean =>
  !!userType && userType !== USER_TYPE.NONE;
