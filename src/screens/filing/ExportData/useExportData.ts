/*
 * Works out what the export has to ask for next. A step checks its condition and either opens a
 * screen or calls the following step, from the review over the categories and the profile to
 * sending. The export's own screens report back with their name through the returned handler,
 * while other flows carry on through the `onDone` they are given.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import type { AppNavigation, Destination, RouteName } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { setShowResumeExportPopUpValue } from '@/services/actions/bookkeeping';
import { doesConsistNonDeductionCategory } from '@/services/transactions/categories';
import {
  doesConsistDeductionExpensesWithoutL2,
  isFinishReviewShown,
} from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';
import { openNextStep, showAlone } from './exportRoutes';
import type { ExportDataScreen } from './flow';

const appFlow = APP_FLOWS.ExportData;
const middleTitle = 'Export data';

/** What is missing is looked up when its turn comes: the steps before change it. */
const expensesNow = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsExpenses[appYear];
};

/**
 * The steps are written from last to first, each leading to one declared above it. Only the three
 * that follow a finished screen are returned; the others are reached from within the chain.
 */
const stepsOf = (navigation: AppNavigation) => {
  const openOwn = (own: ExportDataScreen) => openNextStep(navigation, { own });
  const openFlow = <Name extends RouteName>(...[name, params]: Destination<Name>) =>
    openNextStep(navigation, { flow: { name, params } });

  const gotoReviewTaxProfile = () =>
    openFlow('ReviewTaxProfile', {
      screen: 'ReviewTaxProfile',
      params: {
        appFlow,
        middleTitle,
        infoText: 'Great! Your tax profile is complete.',
        title: 'Review your details to export data',
        subTitle: 'Export data will be based on this information.',
        // Replaces the whole stack, so the flows passed so far cannot be gone back to.
        onDone: () => showAlone(navigation, 'SendExportSummary'),
      },
    });

  // Unlike the steps before it, this one checks no condition: the flow is opened in any case and
  // goes on through `onDone`.
  const goToMissingInformation = () =>
    openFlow('MissingInformation', {
      appFlow,
      middleTitle,
      infoText: 'Your tax profile is incomplete. Add missing information to export data.',
      onDone: gotoReviewTaxProfile,
    });

  const goToL2Flow = () => {
    const { deduction_categories } = getState().categoryTaxonomy;
    if (doesConsistDeductionExpensesWithoutL2(expensesNow(), deduction_categories))
      openFlow('L2FlowPreviousUsers', {
        screen: 'DetailsNeeded',
        params: { onDone: goToMissingInformation, appFlow: 'isExportData' },
      });
    else goToMissingInformation();
  };

  const goToConfirmCategoryTaxonomy = () => {
    // The export goes on by itself: nobody has to be led back to it.
    dispatch(setShowResumeExportPopUpValue(false, getState().appYear));
    if (doesConsistNonDeductionCategory(expensesNow()))
      openOwn('ExportDataConfirmCategoryTaxonomy');
    else goToL2Flow();
  };

  // While the review is open the flag for the resume pop-up is left alone; the next step clears
  // it. With nothing to review, that happens within this same call.
  const goToFinishReview = () => {
    if (isFinishReviewShown(expensesNow())) openOwn('ExportDataFinishReview');
    else goToConfirmCategoryTaxonomy();
  };

  return { goToFinishReview, goToConfirmCategoryTaxonomy, goToL2Flow };
};

/** Leads the screens of the export on, past every step that has nothing to ask for. */
export const useExportData = () => {
  const navigation = useAppNavigation();
  // At most one condition matches. `SendExportSummary` and `ExportSuccess` have no successor here,
  // so passing their names does nothing.
  return (finished: ExportDataScreen) => {
    const steps = stepsOf(navigation);
    if (finished === 'ExportDataIntro') steps.goToFinishReview();
    if (finished === 'ExportDataFinishReview') steps.goToConfirmCategoryTaxonomy();
    if (finished === 'ExportDataConfirmCategoryTaxonomy') steps.goToL2Flow();
  };
};
