/*
 * Holds the questions, tips and editors that open above the detail, each governed by a flag or
 * state in the shared detail object and closed by resetting it. A sheet is mounted just while it
 * is open, so whatever state it keeps itself starts afresh the next time.
 */
import { SWIPE_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import { CPAQuestion } from '@/shared/CPAQuestion';
import { LearningTaxTip } from '@/shared/LearningTaxTip';
import { Taxonomy } from '@/shared/Taxonomy';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { EditExpenses } from './EditExpenses';
import { EditL2 } from './EditL2';

/** Whatever can lie over the detail. */
export const DetailSheets = ({ detail }: { detail: ExpenseDetailValue }) => {
  // The scope differs by sheet: the CPA question and business usage take the first expense, while
  // the additional details take the whole list.
  const { expense, expenses, taxonomyState, closeTaxonomy } = detail;
  // Going on from the CPA question repeats the action with asksFirst false, since the question has
  // just been put; asking again would lead back here.
  return (
    <>
      {detail.showCpaQuestion ? (
        <CPAQuestion
          expenseIds={[expense.id]}
          close={() => detail.setShowCpaQuestion(false)}
          continueCPAAction={() =>
            detail.handleAction({ action: SWIPE_ACTIONS.cpa, asksFirst: false })
          }
        />
      ) : null}
      {detail.showHeaderTaxTip ? (
        <LearningTaxTip
          headerTitle="Tax tips"
          isIRSTip={false}
          cardDetails={detail.cardDetails}
          onHide={() => detail.setShowHeaderTaxTip(false)}
        />
      ) : null}
      {detail.isBusinessUsageOpen ? (
        <EditExpenses expense={expense} close={() => detail.setIsBusinessUsageOpen(false)} />
      ) : null}
      {detail.l2BottomSheetOpen ? (
        <EditL2 expenses={expenses} close={() => detail.setL2BottomSheetOpen(false)} />
      ) : null}
      {taxonomyState ? (
        <Taxonomy
          {...taxonomyState}
          appScreen={SCREENS.expenseDetail}
          hideSkip
          close={closeTaxonomy}
        />
      ) : null}
    </>
  );
};
