/*
 * Decides which screen follows each finished step of the calculator. A screen calls the returned
 * function with its own navigation, its name and, if needed, parameters; the table of steps then
 * either pushes another calculator screen or leaves through `calculator`, the navigation given to
 * the factory. The longer route is a chain of review, category confirmation and missing
 * information, in which the first two are passed over when the current figures give no cause for
 * them. Nothing is remembered between calls: figures come from the store, the chosen method from
 * the parameters.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { QTC_FLOW_TYPE } from '@/constants/quarterlyTax';
import { removeRoutesFromStack } from '@/kit/navigation/removeRoutesFromStack';
import type { AppNavigation } from '@/kit/navigation/types';
import { setShowResumeQTCPopUpValue } from '@/services/actions/bookkeeping';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { setQtcFlowType } from './actions';
import { openMissingInformation } from './embeddedFlows';
import { getReviewFigures } from './figures';
import type { QtcNavigation, QtcScreen, StepParams } from './flow';
import { showQtcResultScreen } from './showQtcResultScreen';

/**
 * Read at call time, so a handler created long ago still decides on the expenses of the year
 * selected now.
 */
const figuresNow = () => {
  const { transactionsData, appYear } = getState();
  return getReviewFigures(transactionsData.allYearsExpenses[appYear]);
};

/** The calculator goes on by itself: nobody has to be led back to it. */
const forgetReview = () => dispatch(setShowResumeQTCPopUpValue(false, getState().appYear));

/** Leads on from a finished step, past every step that has nothing to ask for. */
export const createHandleNext = (calculator: AppNavigation) => {
  type Step = (navigation: QtcNavigation, params: StepParams) => void;

  // Also reached straight from goToFinishReview when there is nothing to review, so the review
  // screen need not be on the stack here.
  const goToConfirmCategoryTaxonomy: Step = (navigation) => {
    forgetReview();
    removeRoutesFromStack(navigation, ['QtcFinishReview']);
    if (figuresNow().showConfirmCategory) navigation.push('QtcConfirmCategoryTaxonomy');
    else openMissingInformation(calculator);
  };

  const goToFinishReview: Step = (navigation, params) => {
    if (figuresNow().showFinishReview) navigation.push('QtcFinishReview');
    else goToConfirmCategoryTaxonomy(navigation, params);
  };

  // The method comes from the parameters, not the store; without one nothing happens and the user
  // stays where they are.
  const startMethod: Step = (navigation, { qtcFlowType }) => {
    if (qtcFlowType === QTC_FLOW_TYPE.LAST_YEAR_TAX) navigation.push('QtcStateSelection');
    else if (qtcFlowType && figuresNow().showFinishReview)
      navigation.push('QtcReviewExpenseOptions');
    else if (qtcFlowType) {
      // With nothing to review, nobody is asked for amounts: those of an earlier run are outdated.
      dispatch(setQtcFlowType(QTC_FLOW_TYPE.REVIEW_EXPENSE));
      // showFinishReview was just found false, so this goes on to the category confirmation or,
      // without one, to the missing information.
      goToFinishReview(navigation, {});
    }
  };

  const steps: Partial<Record<QtcScreen, Step>> = {
    QuarterlyTax: (navigation) => navigation.push('SelectQtcFlow'),
    SelectQtcFlow: startMethod,
    QtcReviewExpenseOptions: (navigation, params) => {
      if (params.qtcFlowType === QTC_FLOW_TYPE.MANUAL_DEDUCTION) navigation.push('QtcManualEntry');
      else goToFinishReview(navigation, {});
    },
    QtcFinishReview: goToConfirmCategoryTaxonomy,
    QtcConfirmCategoryTaxonomy: (navigation) => {
      removeRoutesFromStack(navigation, ['QtcConfirmCategoryTaxonomy']);
      openMissingInformation(calculator);
    },
    QtcManualEntry: () => {
      forgetReview();
      openMissingInformation(calculator);
    },
    QtcStateSelection: (navigation) => navigation.push('QtcLastYearTaxes'),
    QtcLastYearTaxes: (_, params) => showQtcResultScreen(calculator, params),
    QtcChoosePersonalDeduction: (navigation) => navigation.push('QtcBusinessDeduction'),
    QtcBusinessDeduction: () => {
      logClickEvent({
        short_desc: 'continue',
        type: CLICK_EVENT_TYPE.PRIMARY,
        text: 'Continue',
        screen: 'reviewbusinessdedQTC',
      });
      showQtcResultScreen(calculator);
    },
  };

  // A screen without an entry in the table, such as ShowQTCalculation, ends the chain: the call
  // does nothing.
  return (navigation: QtcNavigation, finished: QtcScreen, params: StepParams = {}) =>
    steps[finished]?.(navigation, params);
};
