/*
 * Shows the given deposits in a multi-select list and drops each one once its category is settled.
 * Progress is not counted but derived: the store's deposits are compared with a snapshot from the
 * first render, and a small local list covers choices that changed nothing. When no row is left,
 * the sheet moves on to its closing message. Going back earlier returns the remaining deposits to
 * the review state, whereas skipping leaves them as they are.
 */
import { useMemo, useState } from 'react';
import { BUCKET, type Bucket, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { updateDeposit } from '@/services/transactions/changes';
import { TRANSACTION_SELECT_MODES } from '@/shared/TransactionList/modes';
import {
  getLeftSubtitle,
  getLeftTitle,
  getRightSubtitle,
  getRightTitle,
} from '@/shared/TransactionList/rowTexts';
import { TransactionListCompWithContext } from '@/shared/TransactionList/TransactionListComp';
import type { ActionIcons } from '@/shared/TransactionList/types';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { CategoryListSheet } from './CategoryListSheet';
import { getListedRows } from './listedRows';
import { useWellDone } from './useWellDone';

export type IncomeListOverlayProps = {
  depositIds: TransactionId[];
  /** By merchant. */
  isGrouped?: boolean;
  hideSkip?: boolean;
  /** Takes back what is left when the user goes back. */
  bucket?: Bucket;
  /**
   * Called when the user finishes or skips, and also on going back with an empty list; close
   * follows it. Going back with rows left calls close alone.
   */
  onDone: () => void;
  close: () => void;
};

const NO_BUTTONS: ActionIcons = { isSingleBtn: false, actionButtons: [] };
/**
 * One shared object, because a fresh one in the selector would look like a change on each run and
 * cause needless renders and recomputed rows.
 */
const NONE: Record<TransactionId, TransactionRecord> = {};

/** Lists deposits that need an income category, until each has one. */
export const IncomeListOverlay = (props: IncomeListOverlayProps) => {
  const { depositIds, close } = props;
  const deposits = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsDeposits[appYear] ?? NONE,
  );
  // The initial value of the state is taken once, so this stays the picture from the first render
  // while deposits moves on. Replacing it with a memo on deposits would make the two equal and no
  // row would ever leave.
  const [before] = useState(deposits);
  // Those whose new category is the one they had.
  const [confirmedIds, setConfirmedIds] = useState<TransactionId[]>([]);

  // Read off the deposits, so that categories from other screens count, and refused ones do not.
  const rows = useMemo(() => {
    // A deposit that had category A leaves the list when the store says B. If the user confirms A
    // again the store shows no difference, so its id in confirmedIds is what removes it.
    const isOpen = ({ id, irs_category }: TransactionRecord) =>
      !confirmedIds.includes(id) && (!before[id] || before[id].irs_category === irs_category);
    return getListedRows(Object.values(deposits), depositIds).filter(isOpen);
  }, [deposits, depositIds, before, confirmedIds]);
  // The hook receives the empty state and supplies the finished flag and the fade, so the sheet
  // does not switch on the row count directly.
  const { isAllDone, listOpacity } = useWellDone(rows.length === 0);

  const finish = () => {
    props.onDone();
    close();
  };
  const goBack = () => {
    // With nothing left there is nothing to take back, so going back counts as finishing and the
    // caller still gets onDone.
    if (rows.length === 0) {
      finish();
      return;
    }
    // Just the rows still listed are reset; deposits that got a category keep it and their
    // classification. The update is not awaited, so the sheet closes at once.
    void dispatch(
      updateDeposit(
        rows.map(({ id }) => id),
        {
          classification_status: CLASSIFICATION_STATUS.POSSIBLE_INCOME,
          state: TXN_STATE.READY,
          bucket: props.bucket ?? BUCKET.NORMAL,
        },
      ),
    );
    close();
  };

  return (
    <CategoryListSheet
      rows={rows}
      heading="Select the income category for the marked deposits."
      doneText="All income deposits have been classified"
      isAllDone={isAllDone}
      listOpacity={listOpacity}
      hideSkip={props.hideSkip}
      onBack={goBack}
      onDone={finish}
    >
      <TransactionListCompWithContext
        items={rows}
        isTaxonomy
        isIncome
        isGrouped={props.isGrouped}
        selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
        selectAllLabel="Select All"
        currentScreen="ListViewOverlay"
        getLeftTitle={getLeftTitle}
        getLeftSubtitle={getLeftSubtitle}
        getRightTitle={getRightTitle}
        getRightSubtitle={getRightSubtitle}
        actionIcons={NO_BUTTONS}
        isIconNeeded={false}
        disableRowSwipe
        postTaxonomyEditCategory={(ids, category) =>
          setConfirmedIds((confirmed) => [
            ...confirmed,
            ...ids.filter((id) => before[id]?.irs_category === category),
          ])
        }
      />
    </CategoryListSheet>
  );
};
