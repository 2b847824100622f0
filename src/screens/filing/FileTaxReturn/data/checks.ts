import { goTo } from '@/kit/navigation/goTo';
import type { AppNavigation } from '@/kit/navigation/types';
import { setShowResumeFileTaxValue } from '@/services/actions/bookkeeping';
import { doesConsistNonDeductionCategory } from '@/services/transactions/categories';
import {
  doesConsistDeductionExpensesWithoutL2,
  isFinishReviewShown,
} from '@/services/transactions/selectors';
import {
  MISSING_EXPENSES_UPLOAD_STATUS,
  selectMissingExpensesData,
} from '@/store/slices/missingExpenses';
import { dispatch, getState } from '@/store/storeRef';
import type { FileTaxScreen } from '../flow';
import type { FilingHistory } from './history';
import { TAX_FILING_YEAR } from './vocabulary';

const { ALL_RECEIVED, AWAITING, NOT_INITIATED } = MISSING_EXPENSES_UPLOAD_STATUS;

/** Each of them leads on by itself, so that none is anything to go back to. */
const PASSED: FileTaxScreen[] = [
  'FileTaxReturnLinkAccount',
  'FileTaxFinishReview',
  'FileTaxRejectPendingExpenses',
  'FileTaxConfirmCategoryTaxonomy',
  'FileTaxMissingL2Intro',
];

export type FilingSurroundings = {
  /** The navigation of the route that holds the filing. */
  root: AppNavigation;
  history: FilingHistory;
  /** Waits for the year's expenses: until they are there, all of them would count as reviewed. */
  whenYearIsKnown: (goOn: () => void) => void;
};

const expensesNow = () => getState().transactionsData.allYearsExpenses[TAX_FILING_YEAR];

const lacksDetails = () =>
  doesConsistDeductionExpensesWithoutL2(
    expensesNow(),
    getState().categoryTaxonomy.deduction_categories,
  );

/** What has to be in order before people choose their deductions, past all that is already. */
export const createChecks = ({ root, history, whenYearIsKnown }: FilingSurroundings) => {
  const gotoMissingInformation = () => history.open(['FileTaxMissingInformation'], PASSED);

  const gotoPostCategoryTaxonomy = () => {
    if (lacksDetails()) history.open(['FileTaxMissingL2Intro'], PASSED);
    else gotoMissingInformation();
  };

  const gotoPostFinishReviewFlow = () => {
    // The filing goes on by itself: nobody has to be led back to it.
    dispatch(setShowResumeFileTaxValue(false, TAX_FILING_YEAR));
    if (doesConsistNonDeductionCategory(expensesNow()))
      history.open(['FileTaxConfirmCategoryTaxonomy'], PASSED);
    else gotoPostCategoryTaxonomy();
  };

  const gotoPostMissingExpenses = () => {
    if (isFinishReviewShown(expensesNow())) history.open(['FileTaxFinishReview'], PASSED);
    else gotoPostFinishReviewFlow();
  };

  const gotoMissingExpenses = () => {
    const status = selectMissingExpensesData(getState()).upload_status;
    if (status === ALL_RECEIVED || status === AWAITING) {
      const showFinishReview = isFinishReviewShown(expensesNow());
      const params = { status, showFinishReview, onDone: gotoPostMissingExpenses };
      history.open(['MissingExpensesStatusIntervention', params], PASSED);
    } else if (status === NOT_INITIATED)
      history.open(['MissingExpenses', { onIgnore: gotoPostMissingExpenses }], PASSED);
    else gotoPostMissingExpenses();
  };

  const gotoPostLinkAccount = () =>
    whenYearIsKnown(() => {
      if (selectMissingExpensesData(getState()).eligible_for_intervention) gotoMissingExpenses();
      else gotoPostMissingExpenses();
    });

  /** Asks for the details in a flow of their own, above the filing. */
  const addDetails = () => {
    root.navigate('L2FlowPreviousUsers', {
      doneButtonTitle: 'Continue',
      resetOnBackPress: false,
      onDone: () => {
        goTo(root, 'FileTaxReturn');
        gotoMissingInformation();
      },
    });
    history.remove(['FileTaxMissingL2Intro']);
  };

  return {
    gotoPostLinkAccount,
    gotoPostFinishReviewFlow,
    gotoPostCategoryTaxonomy,
    gotoMissingInformation,
    addDetails,
  };
};
export type FilingChecks = ReturnType<typeof createChecks>;
