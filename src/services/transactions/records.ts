import {
  BUCKET,
  CLASSIFICATION_STATUS,
  type ClassificationTriple,
  SWIPE_ACTIONS,
  TXN_STATE,
} from '@/constants/classification';
import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';

const { POSSIBLE, DEDUCTION, NON_DEDUCTION, POSSIBLE_INCOME, INCOME, NOT_INCOME } =
  CLASSIFICATION_STATUS;

const undecided = (
  classification_status: ClassificationTriple['classification_status'],
  bucket: ClassificationTriple['bucket'] = BUCKET.NORMAL,
): ClassificationTriple => ({ classification_status, state: TXN_STATE.READY, bucket });

const decided = (
  classification_status: ClassificationTriple['classification_status'],
): ClassificationTriple => ({
  classification_status,
  state: TXN_STATE.USER_ACCEPTED,
  bucket: BUCKET.NORMAL,
});

/** What an action makes of an expense. A rejected one also loses its IRS category. */
export const getExpensePatch = (action: string): ClassificationPatch => {
  switch (action) {
    case SWIPE_ACTIONS.accept:
      return decided(DEDUCTION);
    case SWIPE_ACTIONS.reject:
      return { ...decided(NON_DEDUCTION), irs_category: null };
    case SWIPE_ACTIONS.later:
      return undecided(POSSIBLE, BUCKET.LATER);
    case SWIPE_ACTIONS.cpa:
      return undecided(POSSIBLE, BUCKET.CPA);
    default:
      return undecided(POSSIBLE);
  }
};

export const getDepositPatch = (action: string): ClassificationPatch => {
  switch (action) {
    case SWIPE_ACTIONS.acceptIncome:
      return decided(INCOME);
    case SWIPE_ACTIONS.rejectIncome:
      return decided(NOT_INCOME);
    case SWIPE_ACTIONS.skipLaterIncome:
      return undecided(POSSIBLE_INCOME, BUCKET.LATER);
    default:
      return undecided(POSSIBLE_INCOME);
  }
};

const DEPOSIT_STATUSES: string[] = [POSSIBLE_INCOME, NOT_INCOME, INCOME];

/** The backend lists money that came in with a minus; the app shows it without. */
export const transformTxnIfIncome = (record: TransactionRecord): TransactionRecord => {
  if (!DEPOSIT_STATUSES.includes(record.classification_status)) return record;
  if (!(record.original_amount < 0)) return { ...record, isDeposit: true };
  // Taken from 0, so that nothing becomes a "-0".
  return {
    ...record,
    original_amount: 0 - record.original_amount,
    current_amount: 0 - record.current_amount,
    tax_deductible_amount: 0 - record.tax_deductible_amount,
    isDeposit: true,
  };
};

export type DistributedTransactions = {
  all: TransactionRecord[];
  expenses: TransactionRecord[];
  parentExpenses: TransactionRecord[];
  deposits: Record<TransactionId, TransactionRecord>;
};

/** Sorts one year's list into the places that the store has for it. */
export const getDistributedTransactions = (
  received: readonly TransactionRecord[],
): DistributedTransactions => {
  const places: DistributedTransactions = {
    all: [],
    expenses: [],
    parentExpenses: [],
    deposits: {},
  };
  for (const entry of received) {
    // A gap in the list must not cost the others.
    if (!entry) continue;
    const record = transformTxnIfIncome(entry);
    places.all.push(record);
    if (record.isDeposit) places.deposits[record.id] = record;
    else if (record.child_expense_ids?.length) places.parentExpenses.push(record);
    else places.expenses.push(record);
  }
  return places;
};
