/*
 * Decides what the screen for too few linked expenses shows and what its buttons do. The store
 * yields the expense totals, from which getLessExpensesCase picks one case; getLessExpenseData
 * takes the handlers made here and returns the texts and actions per case. Presses are logged and
 * then lead on through the levels flow: to the Plaid window, to the upload of statements, or
 * onwards by linkItLater. The only state kept here is whether the bottom sheet is open.
 */
import { useEffect, useMemo, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  checkHasOnlyUploadedStatements,
  findTotalExpensesFromYearWiseData,
} from '@/constants/helpers/season';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { useBackHandler } from '@/kit/hooks';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { setCurrentYear } from '@/services/actions/session';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { LinkedAccount } from '../types';
import {
  getLessExpenseData,
  getLessExpensesCase,
  getSubHeadingForUploadStatementsScreen,
} from './lessExpenseData';
import { useLinkItLater } from './useLinkItLater';

const NAME = APP_ROUTE_NAMES.Levels.LessExpenses;
const { PRIMARY, SECONDARY, TEXT } = CLICK_EVENT_TYPE;

/**
 * Banks come out in the order in which their first account appears, since a Map keeps insertion
 * order: accounts at A, B, A give [[A, A], [B]]. An empty list gives no groups.
 */
const groupByInstitution = (accounts: readonly LinkedAccount[]): LinkedAccount[][] => {
  const groups = new Map<string, LinkedAccount[]>();
  for (const account of accounts) {
    const { institution_id } = account.plaid_institution;
    groups.set(institution_id, [...(groups.get(institution_id) ?? []), account]);
  }
  return [...groups.values()];
};

const useFindings = () => {
  const expensesByYear = useSelector(
    ({ historicalTransactions }) => historicalTransactions.total_expenses,
  );
  const year = useSelector(({ appYear }) => appYear);
  // Any falsy answer, a missing one included, counts as not having filed.
  const hasFiledPrevYear = useSelector((state) => Boolean(getFiledTaxesAnswerForPrevYear(state)));
  const hasOnlyUploadedStatements = useSelector(({ levelsReached, webBucketInfo }) =>
    checkHasOnlyUploadedStatements(levelsReached.levelsReached, webBucketInfo.webSignupFlow),
  );
  const totalExpenses = findTotalExpensesFromYearWiseData(expensesByYear);
  // A previous year without an entry counts as 0 expenses, so getLessExpensesCase gets a number.
  const prevYearExpenses = expensesByYear[APP_PREV_YEAR] ?? 0;
  return {
    totalExpenses,
    hasOnlyUploadedStatements,
    lessExpensesCase: getLessExpensesCase({
      totalExpenses,
      prevYearExpenses,
      year,
      hasFiledPrevYear,
    }),
  };
};

export const useLessExpenses = () => {
  const { params } = useAppRoute<'LessExpenses'>();
  const { send } = useLevelsSubscriber();
  const linkItLater = useLinkItLater(params?.linkItLaterAction);
  const { totalExpenses, hasOnlyUploadedStatements, lessExpensesCase } = useFindings();
  const accounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  // Regrouped only when the store hands out another list, so the nested arrays stay the same
  // objects across other renders.
  const groupedPlaidAccounts = useMemo(() => groupByInstitution(accounts), [accounts]);
  const [isBottomSheetVisible, setIsBottomSheetVisible] = useState(false);

  // Asked for once at mount, ahead of the press that may need the token.
  useEffect(() => {
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);
  // True tells the back handler that the press is dealt with, so the back key does not leave this
  // screen.
  const handleBackButtonClick = () => true;
  useBackHandler(handleBackButtonClick);

  // Reads lessExpensesData, a const declared further down. That works because the handler runs on
  // a press, after the render has finished; calling it during the render, for instance inside
  // getLessExpenseData, would fail.
  const handlePlaidOpen = () => {
    logClickEvent({
      short_desc: 'LessExepnsesGoToPlaid',
      text: lessExpensesData.primaryButtonTitle,
      type: PRIMARY,
    });
    webengageTrackEvent('LessExepnsesGoToPlaid', { lessExpensesCase });
    send('NEXT', { invokeKey: NAME, prevState: NAME });
  };

  const handleUploadStatements = () =>
    send('UPLOAD_STATEMENTS', {
      prevScreen: NAME,
      heading: 'Upload statements with at least 50 expenses',
      subHeading: getSubHeadingForUploadStatementsScreen(totalExpenses)[lessExpensesCase],
    });

  const handleLinkItLater = () => {
    // The wish to skip this screen is stored before linkItLater moves the flow on.
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.skipLessExpenseScreen, true));
    logClickEvent({
      short_desc: 'LessExpensesLinkItLater',
      text: data.lessExpenseDataCaseWise.NON_ZERO_LESS_EXPENSE.secondaryButtonTitle,
      type: SECONDARY,
    });
    webengageTrackEvent('LessExpensesLinkItLater', {});
    linkItLater();
  };

  const handleReviewExpense = () => {
    logClickEvent({
      short_desc: `LessExepnsesReview${APP_CURR_YEAR}`,
      text: data.lessExpenseDataCaseWise.LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES
        .secondaryButtonTitle,
      type: SECONDARY,
      extraParams: {
        case: 'PREV_YEAR_LESS_EXPENSES_AND_NOT_FILED_TAXES',
        moreInfo: `User wants to review ${APP_CURR_YEAR} expenses`,
      },
    });
    // The year is switched first, before linkItLater moves the flow on.
    dispatch(setCurrentYear(APP_CURR_YEAR));
    linkItLater();
  };

  const data = getLessExpenseData(
    hasOnlyUploadedStatements,
    totalExpenses,
    handleLinkItLater,
    handleReviewExpense,
    handlePlaidOpen,
    handleUploadStatements,
  );
  const lessExpensesData = data.lessExpenseDataCaseWise[lessExpensesCase];

  return {
    isBottomSheetVisible,
    groupedPlaidAccounts,
    lessExpensesData,
    showViewLinkedAccountsCTA: data.showViewLinkedAccountsCTA,
    handleBackButtonClick,
    // getLessExpenseData decides which handler this runs. When it is handlePlaidOpen, one press is
    // logged twice, here with the case and there under its own short_desc.
    handlePrimaryButtonOnPress: () => {
      logClickEvent({
        short_desc: 'LessExpensesPrimaryBtnClick',
        text: lessExpensesData.primaryButtonTitle,
        type: PRIMARY,
        extraParams: { lessExpensesCase },
      });
      data.handlePrimaryButtonClick();
    },
    handleSecondaryButtonOnPress: () => {
      logClickEvent({
        short_desc: 'LessExpensesSecondaryBtnClick',
        text: lessExpensesData.secondaryButtonTitle,
        type: SECONDARY,
        extraParams: { lessExpensesCase },
      });
      // A case without a secondary action still logs the press and then does nothing.
      lessExpensesData.secondaryButtonOnPress?.();
    },
    viewLinkedAccountsClick: () => {
      logClickEvent({
        short_desc: 'ViewLinkedAccountsClick',
        text: 'View linked accounts',
        type: TEXT,
      });
      setIsBottomSheetVisible(true);
    },
    closeBottomSheet: () => setIsBottomSheetVisible(false),
  };
};
