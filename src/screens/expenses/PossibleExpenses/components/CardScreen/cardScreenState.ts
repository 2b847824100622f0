/*
 * Holds the shapes, rules and resting values that the hooks and pieces of the card screen share.
 * The types describe what the screen is given and what the cards, the list and the detail ask of
 * it. The helpers settle which expenses are still undecided in a bucket and what must be written
 * to put one back, and the constants at the end stand for overlays that are closed.
 */
import {
  BUCKET,
  type Bucket,
  type CARD_SCREENS,
  CLASSIFICATION_STATUS,
  type ClassificationTriple,
  type ExpenseActionType,
  TXN_STATE,
} from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { IconType } from '@/kit/Icon';
import { oncePer } from '@/services/transactions/memo';
import type { CardAction } from '../../data/cardActions';
import type { ExpensesById, ReviewGroup } from '../../data/reviewQueue';

export type CardScreenProps = {
  groupedPossibleExpenses: ReviewGroup[];
  bucket: Bucket;
  currentScreen: string;
  handleComplete?: () => unknown;
  showUndo?: boolean;
  backIcon?: IconType;
  onBackPress: () => unknown;
  possibleToShowLcCategory?: string;
  learningCategoryArr?: readonly string[];
  possibleExpensesObject?: ExpensesById;
  handleCardUndo?: () => void;
};

/**
 * Extract keeps just those names that are keys of CARD_SCREENS, so a name that is removed there
 * drops out of this type too.
 */
export type ReviewMode = Extract<
  keyof typeof CARD_SCREENS,
  'GroupedCardList' | 'SingleCardList' | 'SingleMerchantListView' | 'MultipleMerchantListView'
>;

/**
 * The card handler reads a missing showCpaQuestion as true and a missing isDeductionIntroOpen as
 * false.
 */
export type CardActionRequest = {
  ids: TransactionId[];
  action: CardAction;
  showCpaQuestion?: boolean;
  ActionType?: ExpenseActionType;
  queryId?: number | null;
  isDeductionIntroOpen?: boolean;
};

export type ListAction = {
  txns: TransactionRecord[];
  actionType: string;
  complete?: boolean;
  onDone?: () => void;
};

export type DetailAction = { action: string; expenses: TransactionRecord[] };

/** Writes an expense back into the pile from which it was taken. */
export const backInPile = (bucket: Bucket): ClassificationTriple => ({
  classification_status: CLASSIFICATION_STATUS.POSSIBLE,
  state: TXN_STATE.READY,
  bucket,
});

/**
 * Status and bucket must both match: an expense put off to LATER is still POSSIBLE, yet no longer
 * in the NORMAL pile. Taking the bucket first lets the result go straight into some or filter.
 */
export const isInPile =
  (bucket: Bucket) =>
  (expense: TransactionRecord): boolean =>
    expense.classification_status === CLASSIFICATION_STATUS.POSSIBLE && expense.bucket === bucket;

/**
 * Shared empty values keep the same identity between renders, which a fresh literal would not.
 * They must not be changed in place.
 */
export const NONE: readonly string[] = [];
export const NO_EXPENSES: TransactionRecord[] = [];
export const NO_IDS: ExpensesById = {};

/**
 * Sorts in one pass and keeps the order within each pile. Decided expenses land in none, and a
 * bucket without a pile is passed over instead of throwing.
 */
export const undecidedByBucket = oncePer((expenses: TransactionRecord[]) => {
  const piles: Record<Bucket, TransactionRecord[]> = { NORMAL: [], LATER: [], CPA: [] };
  for (const expense of expenses)
    if (expense.classification_status === CLASSIFICATION_STATUS.POSSIBLE)
      piles[expense.bucket]?.push(expense);
  return piles;
});

export const countClassifiedByAlgorithm = oncePer(
  (expenses: TransactionRecord[]) =>
    expenses.filter(
      ({ bucket, classification_status, last_modified_by }) =>
        bucket === BUCKET.NORMAL &&
        classification_status !== CLASSIFICATION_STATUS.POSSIBLE &&
        last_modified_by === 'AL',
    ).length,
);

/**
 * The empty callbacks keep the shape complete, so a closed chooser can be read or called like an
 * open one.
 */
export const closedTaxonomy = {
  open: false,
  close: () => {},
  onBackPress: () => {},
  onDone: () => {},
  screen: '',
  expenseIds: [] as TransactionId[],
  defaultUserSelectedCategory: undefined as string | undefined,
};

export const closedIntro = { open: false, onDone: () => {}, amount: 0 };
export const closedQuestion = { open: false, ids: [] as TransactionId[] };
export const closedSnackbar = { open: false, expenseIds: [] as TransactionId[] };
