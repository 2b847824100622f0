/*
 * Decides whether the category overlay appears and turns loose, optional props into the complete
 * set that CardOverlay takes. It appears just on the single and grouped card screens, and not when
 * deposits are involved.
 */
import { CARD_SCREENS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { CardOverlay } from './CardOverlay';
import type { CardOverlayProps } from './useCardOverlay';

export type TaxonomyProps = Partial<
  Omit<CardOverlayProps, 'isSingleExpense' | 'handleDoneAndClose'>
> & {
  /** One of CARD_SCREENS. */
  screen?: string;
  /**
   * One deposit is enough to hide the overlay, even if there are expenses too.
   */
  depositIds?: TransactionId[];
  onDone?: () => void;
  bucket?: string;
  hideSkip?: boolean;
};

/**
 * One shared function keeps the same identity between renders, unlike an inline default.
 */
const nothing = () => {};

/** Asks for the IRS category of what the user is about to accept. */
export const Taxonomy = (props: TaxonomyProps) => {
  const { screen, expenseIds = [], depositIds = [], onDone = nothing, close = nothing } = props;
  const isSingleExpense = screen === CARD_SCREENS.SingleCardList;
  const isCard = isSingleExpense || screen === CARD_SCREENS.GroupedCardList;
  if (!isCard || depositIds.length > 0) return null;
  return (
    <CardOverlay
      isSingleExpense={isSingleExpense}
      expenseIds={expenseIds}
      appScreen={props.appScreen ?? ''}
      onBackPress={props.onBackPress ?? nothing}
      close={close}
      handleDoneAndClose={() => {
        // The caller's onDone runs first, so its work starts before the overlay is asked to close.
        onDone();
        close();
      }}
      defaultUserSelectedCategory={props.defaultUserSelectedCategory}
      allRemainingExpenses={props.allRemainingExpenses}
      setSingleCardListTaxnomoyApplicableForAll={props.setSingleCardListTaxnomoyApplicableForAll}
      continueCPAAction={props.continueCPAAction}
      onDoneAddExpenseFlow={props.onDoneAddExpenseFlow}
      ignoreSuggestedCategories={props.ignoreSuggestedCategories}
    />
  );
};
