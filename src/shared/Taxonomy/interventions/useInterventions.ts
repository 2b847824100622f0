/*
 * Runs the questions that may hold up a category: first the mortgage check, then shared use, then
 * travel or home. All three share one second page of the sheet, one active question and one flag
 * for an answered share. The confirming code awaits the outcome of stops, saves nothing on true,
 * and can afterwards ask whether a share was answered.
 */
import { useRef, useState } from 'react';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import { logClickEvent, logExpenseActionEvent } from '@/services/analytics/events';
import {
  type InterventionType,
  TXN_CLASSIFICATION_INTERVENTION_TYPE as T,
} from './interventionTypes';
import { useBusinessUsageBottomSheet } from './useBusinessUsageBottomSheet';
import { useHomeOfficeBusinessTravelBottomSheet } from './useHomeOfficeBusinessTravelBottomSheet';
import { CATEGORY_PAGE } from './useInterventionPage';
import { useMortgagePayment } from './useMortgagePayment';

type Options = {
  expenseIds: TransactionId[];
  appScreen: string;
  merchantName: string;
  txnCategory?: string | null;
  setCurrentIndex: (index: number) => void;
};

/**
 * Empty until a question has been shown; both kinds of business use share one title.
 */
const getTitle = (active?: InterventionType) => {
  if (!active) return '';
  return active === T.MORTGAGE_PAYMENT ? 'Is this the correct IRS category?' : 'Business use %';
};

/** What must be asked before expenses get a category, on the second page of its sheet. */
export const useInterventions = (options: Options) => {
  const { expenseIds, appScreen, setCurrentIndex } = options;
  const [activeStackIndex, onStackIndexChange] = useState(CATEGORY_PAGE);
  const [activeIntervention, setActiveIntervention] = useState<InterventionType>();
  // A ref, because the confirmation that awaits the questions began in an earlier render and would
  // not see a new state value.
  const isShareAnswered = useRef(false);
  const host = {
    activeStackIndex,
    onStackIndexChange,
    setCurrentIndex,
    setActiveIntervention,
    onShareAnswered: () => {
      isShareAnswered.current = true;
    },
  };
  const mortgage = useMortgagePayment({ ...options, ...host });
  const sharedUse = useBusinessUsageBottomSheet(host);
  const travelOrHome = useHomeOfficeBusinessTravelBottomSheet(host);

  // Only the business use questions are logged here; leaving the mortgage check by Back has its
  // own event below.
  const logLeaving = (short_desc: string, type: string, text: string) => {
    if (!activeIntervention || activeIntervention === T.MORTGAGE_PAYMENT) return;
    logClickEvent({ short_desc, type, text, extraParams: { activeIntervention } });
  };

  return {
    activeStackIndex,
    activeIntervention,
    title: getTitle(activeIntervention),
    mortgage,
    sharedUse,
    travelOrHome,
    /** One after the other; gives true when the user went back, so that nothing may be saved. */
    stops: async (choice: { irsCategory: string; l2: string }) => {
      // Cleared for each confirmation, so an answer from an earlier one does not count. Putting a
      // question off leaves it false.
      isShareAnswered.current = false;
      // Each step gives false when it has nothing to ask or was settled, and the next one begins.
      // The first true ends the chain, so going back from the mortgage check skips the later
      // questions.
      return (
        (await mortgage.showMortgage(choice)) ||
        (await sharedUse.showBusinessUsageIntervention(choice)) ||
        travelOrHome.showHomeOfficeBusinessTravelBottomSheet(choice)
      );
    },
    /** Whether the person was asked how much of these expenses counts, and has answered. */
    wasShareAnswered: () => isShareAnswered.current,
    showCategoryPage: () => onStackIndexChange(CATEGORY_PAGE),
    onPageBack: (page: number) => {
      if (activeIntervention === T.MORTGAGE_PAYMENT)
        logExpenseActionEvent({
          action: EXPENSE_LOG_ACTIONS.MortgageInterventionAction,
          screen: appScreen,
          expenseIds,
          ActionType: 'Back',
        });
      logLeaving('BusinessUsageBottomDrawerBack', CLICK_EVENT_TYPE.BACK, '<');
      // Returning to the category page is what stops the confirmation: the page hook sees the
      // index change and resolves the waiting question with true.
      onStackIndexChange(page);
    },
    logClose: () => logLeaving('BusinessUsageBottomDrawerClose', CLICK_EVENT_TYPE.ICON, 'X'),
  };
};

export type Interventions = ReturnType<typeof useInterventions>;
