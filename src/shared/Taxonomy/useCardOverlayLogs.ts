/*
 * Sends the analytics of an open overlay: its opening once, and every arrival at an intervention
 * page. Both go through effect events, so the effects can use the overlay's other values without
 * running again whenever one of them changes.
 */
import { useEffect } from 'react';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { useEffectEvent } from '@/platform/effectEvent';
import { logExpenseActionEvent, trackDrawerOpen } from '@/services/analytics/events';
import { CATEGORY_PAGE } from './interventions/useInterventionPage';
import { CATEGORY_CASE, type CategoryCase } from './suggestionRules';

export const OVERLAY_IMPRESSION = 'CardCategoryConfirmationImpression';

/** What the overlay shows. */
export const useCardOverlayLogs = (overlay: {
  categoryCase: CategoryCase;
  expenseIds: TransactionId[];
  appScreen: string;
  activeStackIndex: number;
}) => {
  const logOpening = useEffectEvent(() => {
    const { categoryCase, expenseIds, appScreen } = overlay;
    trackDrawerOpen({ short_desc: OVERLAY_IMPRESSION });
    // A lone suggestion has the case SELECTED, so the suggested action is logged only when there
    // are several to choose from.
    if (categoryCase !== CATEGORY_CASE.SUGGESTED) return;
    const { IrsCategorySuggested, BulkIrsCategorySuggested } = EXPENSE_LOG_ACTIONS;
    logExpenseActionEvent({
      action: expenseIds.length > 1 ? BulkIrsCategorySuggested : IrsCategorySuggested,
      screen: appScreen,
      expenseIds,
    });
  });
  useEffect(() => logOpening(), []);

  const { activeStackIndex } = overlay;
  const logIntervention = useEffectEvent(() => {
    // The category page is the overlay's normal page and not an intervention.
    if (activeStackIndex === CATEGORY_PAGE) return;
    logExpenseActionEvent({
      action: EXPENSE_LOG_ACTIONS.MortgageInterventionSeen,
      screen: overlay.appScreen,
      expenseIds: overlay.expenseIds,
      platformsInfo: { uxcam: true },
    });
  });
  // Depends on the page alone: going to an intervention, back to the category page and to the
  // intervention again logs it twice.
  useEffect(() => logIntervention(), [activeStackIndex]);
};
