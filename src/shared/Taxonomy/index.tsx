/*
 * Chooses the overlay that asks for a category, from the screen name and from whether there are
 * deposits. It gathers the props into three bundles, for expense lists, cards and income lists,
 * and fills in defaults so that the overlays get callable handlers. It keeps no state; results
 * come back through onDone, close and onDoneAddExpenseFlow.
 */
import { CARD_SCREENS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { CardOverlay } from './CardOverlay';
import type { CardOverlayProps } from './cardOverlayProps';
import { IncomeCardOverlay } from './IncomeCardOverlay';
import { IncomeListOverlay } from './IncomeListOverlay';
import { ListOverlay, type ListOverlayProps } from './ListOverlay';

/**
 * Props that the card overlays do not get; passing them with a card screen has no effect.
 */
type OnListsOnly = Partial<
  Pick<
    ListOverlayProps,
    'bucket' | 'hideSkip' | 'isBeforeAccepting' | 'onBackPressFromQTCAndExport' | 'expenses'
  >
>;

/**
 * isSingleExpense and handleDoneAndClose are left out because Taxonomy works them out itself, from
 * the screen and from onDone and close. onDoneAddExpenseFlow is declared anew below, with optional
 * ids, so that one callback type suits cards and lists alike.
 */
export type TaxonomyProps = Partial<
  Omit<CardOverlayProps, 'isSingleExpense' | 'handleDoneAndClose' | 'onDoneAddExpenseFlow'>
> &
  OnListsOnly & {
    /** One of CARD_SCREENS. */
    screen?: string;
    depositIds?: TransactionId[];
    /** A list tells which of its expenses got their category. */
    onDone?: (done?: { expenseIds: TransactionId[] }) => void;
    /** Takes the choice instead of the expenses; a list says for which of them. */
    onDoneAddExpenseFlow?: (choice: {
      irsCategory: string;
      l2: string;
      expenseIds?: TransactionId[];
    }) => void;
    /** Titles the rows of a list. */
    getExpenseTitle?: (expense: TransactionRecord) => string;
  };

const nothing = () => {};

/** Asks for the category of what the user is about to accept: expenses, or deposits if there are any. */
export const Taxonomy = (props: TaxonomyProps) => {
  const { screen, expenseIds = [], depositIds = [], onDone = nothing, close = nothing } = props;
  const { onDoneAddExpenseFlow } = props;
  const list = {
    expenseIds,
    close,
    onDone,
    bucket: props.bucket,
    isBeforeAccepting: props.isBeforeAccepting,
    hideSkip: props.hideSkip,
    appScreen: props.appScreen,
    onBackPressFromQTCAndExport: props.onBackPressFromQTCAndExport,
  };
  const card = {
    onBackPress: props.onBackPress ?? nothing,
    close,
    // The owner hears that the work is done before it is told to close. A card passes no ids,
    // unlike a list.
    handleDoneAndClose: () => {
      onDone();
      close();
    },
    setSingleCardListTaxnomoyApplicableForAll: props.setSingleCardListTaxnomoyApplicableForAll,
  };
  const incomeList = { depositIds, close, onDone, bucket: props.bucket, hideSkip: props.hideSkip };
  // The single and grouped card screens share a branch and differ in one flag.
  switch (screen) {
    case CARD_SCREENS.SingleCardList:
    case CARD_SCREENS.GroupedCardList:
      // Deposits go first: if a caller passes both kinds of ids, the income card is shown and the
      // expenses are not asked about.
      if (depositIds.length > 0)
        return (
          <IncomeCardOverlay
            {...card}
            isSingleDeposit={screen === CARD_SCREENS.SingleCardList}
            depositIds={depositIds}
          />
        );
      return (
        <CardOverlay
          {...card}
          isSingleExpense={screen === CARD_SCREENS.SingleCardList}
          expenseIds={expenseIds}
          appScreen={props.appScreen ?? ''}
          defaultUserSelectedCategory={props.defaultUserSelectedCategory}
          allRemainingExpenses={props.allRemainingExpenses}
          continueCPAAction={props.continueCPAAction}
          onDoneAddExpenseFlow={onDoneAddExpenseFlow}
          ignoreSuggestedCategories={props.ignoreSuggestedCategories}
        />
      );
    case CARD_SCREENS.SingleMerchantListView:
      if (depositIds.length > 0) return <IncomeListOverlay {...incomeList} />;
      return (
        <ListOverlay
          {...list}
          expenses={props.expenses}
          getLeftTitle={props.getExpenseTitle}
          onDoneAddExpenseFlow={onDoneAddExpenseFlow}
        />
      );
    // From here on the screen name alone decides, without a look at depositIds. Both grouped lists
    // differ from the single-merchant ones by isGrouped.
    case CARD_SCREENS.MultipleMerchantListView:
      return <ListOverlay {...list} isGrouped />;
    case CARD_SCREENS.IncomeList:
      return <IncomeListOverlay {...incomeList} isGrouped />;
    // A missing or unknown screen renders nothing, and neither onDone nor close is called.
    default:
      return null;
  }
};
