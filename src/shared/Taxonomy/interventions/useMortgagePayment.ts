/*
 * Holds up a doubtful mortgage category until the user confirms it, and remembers the confirmation
 * under the name of the merchant. The check reads the store at the moment of confirming; the
 * answer releases the waiting confirmation and adds the merchant to the persisted list.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { isMortgageDoubtful } from './interventionRules';
import { TXN_CLASSIFICATION_INTERVENTION_TYPE } from './interventionTypes';
import { type InterventionHost, useInterventionPage } from './useInterventionPage';

const { whiteListMortgagePaymentBottomSheet } = PERSIST_REDUX_PATHS;

type Options = InterventionHost & {
  merchantName: string;
  txnCategory?: string | null;
  expenseIds: TransactionId[];
  appScreen: string;
};

/** Makes sure that a "Mortgage payment" is one; asked once for each merchant. */
export const useMortgagePayment = (options: Options) => {
  const { merchantName, txnCategory, expenseIds, appScreen } = options;
  const page = useInterventionPage(options, TXN_CLASSIFICATION_INTERVENTION_TYPE.MORTGAGE_PAYMENT);
  return {
    showMortgage: async ({ irsCategory }: { irsCategory: string }) => {
      const { persistedUserData, transactionsData, appYear } = getState();
      const confirmed = persistedUserData[whiteListMortgagePaymentBottomSheet];
      const expenses = transactionsData.allYearsExpenses[appYear] ?? [];
      // The cheap checks come first, and the expenses of the year are judged only for a mortgage
      // whose merchant is not yet confirmed. Looking for an own key keeps a merchant called
      // "toString" from passing as confirmed.
      const isAsked =
        irsCategory === EXPENSE_CATEGORIES_V3.Mortgage &&
        !Object.hasOwn(confirmed, merchantName) &&
        isMortgageDoubtful({ merchantName, txnCategory, expenses, appYear });
      return isAsked ? page.show() : false;
    },
    handleDoneMortgagePaymentBS: () => {
      // Resolves the waiting promise with false, so the category may be saved. What awaits it
      // continues only after this handler has run to its end, so the dispatch below is still made
      // first.
      page.getWaiting()();
      logExpenseActionEvent({
        action: EXPENSE_LOG_ACTIONS.MortgageInterventionAction,
        screen: appScreen,
        expenseIds,
        ActionType: 'Yes, I am sure',
      });
      // Read again here, so that the new entry is added to the list as it is now and merchants
      // confirmed earlier stay in it.
      const confirmed = getState().persistedUserData[whiteListMortgagePaymentBottomSheet];
      dispatch(
        savePersistedData(whiteListMortgagePaymentBottomSheet, {
          ...confirmed,
          [merchantName]: true,
        }),
      );
    },
  };
};
