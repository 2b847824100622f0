/*
 * Lists expenses in batches: the user selects rows and a category, a card opens over the list to
 * complete the choice, and the batch then leaves the list. Local state tracks which ids remain,
 * which are done and which batch is open, so progress does not depend on the store. The rows come
 * from the caller's expenses if there are some, otherwise from the current year in the store.
 * Finishing or skipping reports the done ids; going back with rows left resets those rows, unless
 * they were not accepted yet or the caller handles going back itself.
 */
import { useMemo, useState } from 'react';
import { BUCKET, type Bucket, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { updateExpense } from '@/services/transactions/changes';
import { TRANSACTION_SELECT_MODES } from '@/shared/TransactionList/modes';
import {
  getLeftSubtitle,
  getLeftTitle as getMerchantName,
  getRightSubtitle,
  getRightTitle,
} from '@/shared/TransactionList/rowTexts';
import { TransactionListCompWithContext } from '@/shared/TransactionList/TransactionListComp';
import type { ActionIcons, RowText } from '@/shared/TransactionList/types';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { CardOverlay } from './CardOverlay';
import { CategoryListSheet } from './CategoryListSheet';
import { getListedRows } from './listedRows';
import { useWellDone } from './useWellDone';

export type ListOverlayProps = {
  /**
   * Read on mount as the starting set. Later changes to this prop do not reach the list.
   */
  expenseIds: TransactionId[];
  close: () => void;
  /** Told which expenses have got their category. */
  onDone: (done: { expenseIds: TransactionId[] }) => void;
  /** Takes back what is left when the user goes back. */
  bucket?: Bucket;
  /** The expenses have not been accepted yet: there is nothing to take back. */
  isBeforeAccepting?: boolean;
  /** Takes the place of all that going back does. */
  onBackPressFromQTCAndExport?: () => void;
  hideSkip?: boolean;
  /** By merchant. */
  isGrouped?: boolean;
  appScreen?: string;
  /** Takes each choice instead of the expenses. */
  onDoneAddExpenseFlow?: (choice: {
    irsCategory: string;
    l2: string;
    expenseIds: TransactionId[];
  }) => void;
  /** Expenses that the store does not have. */
  expenses?: readonly TransactionRecord[];
  getLeftTitle?: RowText;
};

const NO_BUTTONS: ActionIcons = { isSingleBtn: false, actionButtons: [] };
/**
 * A single shared array keeps the selector result stable when the year has no expenses, so the
 * memoised rows are not rebuilt for nothing.
 */
const NONE: readonly TransactionRecord[] = [];
/**
 * Going back from the card needs no undo, since the batch ids are still among the remaining ones
 * and show up again once the batch is cleared.
 */
const nothing = () => {};

/** Lists expenses that need an IRS category, until each has one. */
export const ListOverlay = (props: ListOverlayProps) => {
  const { close, expenses, appScreen = '', onDoneAddExpenseFlow } = props;
  const [remainingIds, setRemainingIds] = useState(props.expenseIds);
  // Kept apart from the remaining ids because a row can leave the list without a category, and
  // such a row must not be reported as done.
  const [doneIds, setDoneIds] = useState<TransactionId[]>([]);
  // The selection the card is working on. While it is set, the card is mounted and the list sheet
  // is marked hidden.
  const [batch, setBatch] = useState<{ ids: TransactionId[]; category: string }>();

  const stored = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsExpenses[appYear] ?? NONE,
  );
  // An empty array counts as no expenses from the caller and falls back to the store. When it is
  // true, the rows also cannot open a detail view.
  const isOfCaller = Boolean(expenses?.length);
  const source = isOfCaller && expenses ? expenses : stored;
  const rows = useMemo(() => getListedRows(source, remainingIds), [source, remainingIds]);
  const { isAllDone, listOpacity } = useWellDone(rows.length === 0);

  // The functional update works on the latest ids, so removals that follow closely do not
  // overwrite one another.
  const takeOut = (ids: readonly TransactionId[]) =>
    setRemainingIds((before) => before.filter((id) => !ids.includes(id)));
  const closeBatch = () => setBatch(undefined);
  // With a, b and c remaining, finishing a and c leaves b in the list and adds a and c to the done
  // ids.
  const finishBatch = (ids: TransactionId[]) => {
    setDoneIds((before) => [...before, ...ids]);
    takeOut(ids);
  };

  const finish = () => {
    // Holds the ids finished so far, so after a skip it can be a part of the original ids or
    // empty.
    props.onDone({ expenseIds: doneIds });
    close();
  };

  const goBack = () => {
    // Checked first, so the caller's handler also replaces the finish of an empty list: neither
    // onDone nor close is called from here.
    if (props.onBackPressFromQTCAndExport) {
      props.onBackPressFromQTCAndExport();
      return;
    }
    // An empty list means going back is the same as finishing, and the done ids still reach the
    // caller.
    if (rows.length === 0) {
      finish();
      return;
    }
    if (!props.isBeforeAccepting) {
      // Sends just the unfinished rows back for review. Batches already completed stay as they
      // are, and onDone is not called on this path.
      void dispatch(
        updateExpense(
          rows.map(({ id }) => id),
          {
            classification_status: CLASSIFICATION_STATUS.POSSIBLE,
            state: TXN_STATE.READY,
            bucket: props.bucket ?? BUCKET.NORMAL,
          },
        ),
      );
    }
    close();
  };

  return (
    <>
      <CategoryListSheet
        rows={rows}
        heading="Please categorize the deductions"
        doneText="All deductions have been categorized"
        isAllDone={isAllDone}
        listOpacity={listOpacity}
        hideSkip={props.hideSkip}
        isHidden={batch !== undefined}
        onBack={goBack}
        onDone={finish}
      >
        <TransactionListCompWithContext
          items={rows}
          isTaxonomy
          isGrouped={props.isGrouped}
          selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
          selectAllLabel="Select All"
          currentScreen={`ListViewOverlay__${appScreen}`}
          getLeftTitle={props.getLeftTitle ?? getMerchantName}
          getLeftSubtitle={getLeftSubtitle}
          getRightTitle={getRightTitle}
          getRightSubtitle={getRightSubtitle}
          actionIcons={NO_BUTTONS}
          isIconNeeded={false}
          disableRowSwipe
          disableEditInDetailView
          canGoToDetail={!isOfCaller}
          postTaxonomyEditCategory={(category, ids) => {
            // A category opens the card and leaves the rows in place until the card is completed,
            // so cancelling there costs nothing.
            if (category) setBatch({ ids, category });
            // The CPA has them now: they are settled, but without a category.
            else takeOut(ids);
          }}
        />
      </CategoryListSheet>
      {batch ? (
        <CardOverlay
          isSingleExpense={false}
          expenseIds={batch.ids}
          defaultUserSelectedCategory={batch.category}
          appScreen={appScreen}
          onBackPress={nothing}
          close={closeBatch}
          handleDoneAndClose={() => {
            // The ids come from the batch captured by this render, so clearing the state does not
            // affect them.
            finishBatch(batch.ids);
            closeBatch();
          }}
          onDoneAddExpenseFlow={
            onDoneAddExpenseFlow &&
            ((choice) => {
              // The card's choice does not name its expenses, so the batch ids are added here
              // before the caller gets it. The batch then counts as done like any other.
              onDoneAddExpenseFlow({ ...choice, expenseIds: batch.ids });
              closeBatch();
              finishBatch(batch.ids);
            })
          }
        />
      ) : null}
    </>
  );
};
