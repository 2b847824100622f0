/*
 * Holds the fixed words for reviewing transactions: status codes, review states, buckets, the
 * actions on a card, and the names under which those actions are logged. Most groups are `as
 * const` objects, and the union types are derived from their values, so a value added to such an
 * object widens its type by itself. The codes at the top are the source for the rest: the summary
 * keys and the label table are built from them and follow when a code changes. Those two tables go
 * through `lookupTable`, since they are read with arbitrary text.
 */
import { type LookupTable, lookupTable } from './lookupTable';

/**
 * Records carry the short values and not the keys, so a comparison has to be with 'DE' and not
 * with 'DEDUCTION'. The combined filter covers possible expenses as well as the two decided kinds,
 * but none of the three income codes.
 */
export const CLASSIFICATION_STATUS = {
  POSSIBLE: 'PS',
  DEDUCTION: 'DE',
  NON_DEDUCTION: 'ND',
  POSSIBLE_INCOME: 'PI',
  INCOME: 'IN',
  NOT_INCOME: 'NI',
  /** A filter of the expense lists, never the status of a record. */
  ALL_CLASSIFIED: 'DE,PS,ND',
} as const;
/**
 * The filter's key is taken out before the values are looked up. Without that, 'DE,PS,ND' would be
 * accepted wherever the status of a single record is expected.
 */
export type ClassificationStatus = (typeof CLASSIFICATION_STATUS)[Exclude<
  keyof typeof CLASSIFICATION_STATUS,
  'ALL_CLASSIFIED'
>];

export const TXN_STATE = {
  READY: 'READY',
  USER_ACCEPTED: 'USER_ACCEPTED',
} as const;
export type TxnState = (typeof TXN_STATE)[keyof typeof TXN_STATE];

/**
 * NORMAL is also a part of the summary keys of possible expenses and possible income, while CPA
 * and LATER are keys of the label table below. A changed value therefore changes those tables too.
 */
export const BUCKET = {
  NORMAL: 'NORMAL',
  LATER: 'LATER',
  CPA: 'CPA',
} as const;
export type Bucket = (typeof BUCKET)[keyof typeof BUCKET];

/** Where one transaction stands in its review. The three fields are always written together. */
export type ClassificationTriple = {
  /**
   * Typed by the derived union, so the compiler refuses the combined filter here.
   */
  classification_status: ClassificationStatus;
  state: TxnState;
  bucket: Bucket;
};

/**
 * Pulled out as plain names for use in the templates and computed keys below. They keep their
 * literal types, which lets the compiler work out a key such as 'NORMAL_PS_READY' exactly.
 */
const { POSSIBLE, POSSIBLE_INCOME, DEDUCTION, NON_DEDUCTION, NOT_INCOME, INCOME } =
  CLASSIFICATION_STATUS;
const { READY, USER_ACCEPTED } = TXN_STATE;

/**
 * The two possible rows start with the bucket, the others consist of status and state alone:
 * POSSIBLE gives 'NORMAL_PS_READY', DEDUCTION gives 'DE_USER_ACCEPTED' and DEDUCTION_READY gives
 * 'DE_READY'. A plain name thus means the accepted row, except for the possible ones, which are
 * still READY. The table below puts names and keys side by side in one object, so no key may equal
 * another key or a name; one entry would silently replace the other.
 */
const breakdownKeyOfName = {
  POSSIBLE: `${BUCKET.NORMAL}_${POSSIBLE}_${READY}`,
  POSSIBLE_INCOME: `${BUCKET.NORMAL}_${POSSIBLE_INCOME}_${READY}`,
  DEDUCTION: `${DEDUCTION}_${USER_ACCEPTED}`,
  DEDUCTION_READY: `${DEDUCTION}_${READY}`,
  NON_DEDUCTION: `${NON_DEDUCTION}_${USER_ACCEPTED}`,
  NON_DEDUCTION_READY: `${NON_DEDUCTION}_${READY}`,
  NOT_INCOME_READY: `${NOT_INCOME}_${READY}`,
  NOT_INCOME: `${NOT_INCOME}_${USER_ACCEPTED}`,
  INCOME_READY: `${INCOME}_${READY}`,
  INCOME: `${INCOME}_${USER_ACCEPTED}`,
} as const;

/** Names of the rows of the transaction summary to their keys, and the keys back to the names. */
export const BREAKDOWN_CLASSIFICATION_STATUS: typeof breakdownKeyOfName & LookupTable<string> =
  lookupTable({
    ...breakdownKeyOfName,
    ...Object.fromEntries(Object.entries(breakdownKeyOfName).map(([name, key]) => [key, name])),
  });

/**
 * These three filter names serve as keys of the label table below, next to status codes and
 * buckets, so they must differ from all of those. The suffix keeps CPA_FILTER apart from the
 * bucket 'CPA'.
 */
export const AI_CLASSIFIED_FILTER = 'AI_CLASSIFIED_FILTER';
export const CPA_FILTER = 'CPA_FILTER';
export const LATER_FILTER = 'LATER_FILTER';

/**
 * Keys of three kinds share this table: status codes, buckets and filter names. A bucket and its
 * filter show the same label, so a label cannot be turned back into one key. The income codes have
 * no entry, and looking up 'PI' gives undefined.
 */
export const CLASSIFICATION_STATUS_TO_STRING: LookupTable<string> = lookupTable({
  [POSSIBLE]: 'Possible',
  [DEDUCTION]: 'Deduction',
  [NON_DEDUCTION]: 'Non-deduction',
  [BUCKET.CPA]: 'CPA',
  [BUCKET.LATER]: 'Later',
  [AI_CLASSIFIED_FILTER]: 'AI Classified',
  [CPA_FILTER]: 'CPA',
  [LATER_FILTER]: 'Later',
});

export const ALL_TRANSACTION_TYPE = {
  all: 'all',
  deposit: 'deposit',
  expense: 'expense',
} as const;
export type AllTransactionType = (typeof ALL_TRANSACTION_TYPE)[keyof typeof ALL_TRANSACTION_TYPE];

/**
 * Written with a capital, unlike 'all' above; a strict comparison of the two fails.
 */
export const L2_ALL_TYPE = 'All';

export const SELECT_ALL_LABELS = {
  DEDUCTIONS_SCREEN: 'Select all',
  EXPORT_DATA: 'Select all',
  NON_DEDUCTIONS: 'Select all non-reviewed',
} as const;

/**
 * The mixed case matters: the values are compared as they stand, but toasts are filed under the
 * lower-case form, so 'editCategory' finds its toast under 'editcategory'. Renaming an action
 * means renaming its toast key as well.
 */
export const SWIPE_ACTIONS = {
  accept: 'Accept',
  reject: 'Reject',
  later: 'Later',
  cpa: 'CPA',
  unsure: 'Unsure',
  editCategory: 'editCategory',
  editPercentage: 'editPercentage',
  undo: 'undo',
  acceptIncome: 'acceptIncome',
  rejectIncome: 'rejectIncome',
  skipLaterIncome: 'skipLaterIncome',
  split: 'split',
} as const;
export type SwipeAction = (typeof SWIPE_ACTIONS)[keyof typeof SWIPE_ACTIONS];

export const EXPENSE_ACTION_TYPES = {
  button: 'button',
  toast: 'toast',
  swipe: 'swipe',
} as const;
export type ExpenseActionType = (typeof EXPENSE_ACTION_TYPES)[keyof typeof EXPENSE_ACTION_TYPES];

export const EXPENSE_ACTION_INTERFACES = {
  List: 'list',
  SingleCard: 'single_card',
  GroupCard: 'group_card',
  SingleCardOfGroup: 'single_card_of_group',
  ListOfGroup: 'list_of_group',
} as const;

/** The irregular spellings are part of the names that the reports rely on. */
export const EXPENSE_LOG_ACTIONS = {
  Accept: 'accept',
  BulkAccept: 'bulk_accept',
  Reject: 'reject',
  BulkReject: 'bulk_reject',
  CPA: 'cpa',
  BulkCPA: 'bulk_cpa',
  Later: 'later',
  BulkLater: 'bulk_later',
  EditCategory: 'edit_category',
  BulkEditCategory: 'bulk_edit_category',
  Edit: 'edit',
  Undo: 'undo',
  ClickDetails: 'click_details',
  TipBulbIcon: 'tip_bulb_icon',
  Individually: 'individually',
  AllTogether: 'all_together',
  ExpenseList: 'expense_list',
  GroupExpense: 'group_expense',
  GroupExpenseList: 'group_expense_list',
  MerchantList: 'merchant_list',
  GroupMerchantList: 'group_merchant_list',
  CategoryInfo: 'txn_type_info',
  BulkCategoryInfo: 'bulk_txn_type_info',
  TransactionTypeChanged: 'txn_type_changed',
  BulkTransactionTypeChanged: 'bulk_txn_type_changed',
  IrsCategorySuggested: 'irs_category_suggested',
  BulkIrsCategorySuggested: 'bulk_irs_category_suggested',
  IrsCategoryAnotherCategory: 'irs_category_another_category',
  BulkIrsCategoryAnotherCategory: 'bulk_irs_category_another_category',
  IrsCategorySelected: 'irs_category_selected',
  BulkIrsCategorySelected: 'bulk_irs_category_selected',
  SEInitiated: 'SE_initiated',
  SESplitMC: 'SE_split_mc_clicked',
  SEDeductionDeleted: 'SE_dedcution_deleted',
  SESplitScreenContinue: 'SE_splitscreen_continue_clicked',
  SEReviewSplitScreen: 'SE_review_split_expenses_screen_view',
  SEReviewSplitBack: 'SE_review_split_expenses_edit_clicked',
  SEReviewSplitContinue: 'SE_review_split_expenses_confirm_clicked',
  SESplitUndoBottomSheet: 'SE_undo_bs_seen',
  SESplitUndoBottomSheetDiscard: 'SE_discard_popup_seen',
  SESplitUndoBottomSheetClose: 'SE_undo_bs_dismissed',
  SESplitUndoBottomSheetAction: 'SE_undo_bs_action_taken',
  SESplitUndoBottomSheetDiscardAction: 'SE_discard_bc_action_taken',
  SEMoreDetails: 'SE_more_details_clicked',
  MortgageInterventionSeen: 'mortgage_intervention_seen',
  MortgageInterventionAction: 'mortgage_intervention_action',
} as const;
/**
 * Made of the logged texts and not of the keys: 'txn_type_info' fits this type, 'CategoryInfo'
 * does not. Keys can therefore be renamed within the code, while a changed text changes what is
 * logged.
 */
export type ExpenseLogAction = (typeof EXPENSE_LOG_ACTIONS)[keyof typeof EXPENSE_LOG_ACTIONS];

export const CARD_SCREENS = {
  CardView: 'CardView',
  GroupedCardList: 'GroupedCardList',
  SingleCardList: 'SingleCardList',
  SingleMerchantListView: 'SingleMerchantListView',
  MultipleMerchantListView: 'MultipleMerchantListView',
  CompletionScreen: 'CompletionScreen',
  IncomeList: 'IncomeList',
  AllReviewed: 'AllReviewed',
} as const;
export type CardScreen = (typeof CARD_SCREENS)[keyof typeof CARD_SCREENS];

export const TUTORIAL_TYPE = {
  SWIPE: 'swipe',
  CPA: 'cpa',
} as const;

export const SWIPE_LEARN_FLOW = {
  SIGN_UP: 'SIGN_UP',
  POSSIBLE_CARDS: 'POSSIBLE_CARDS',
  UNLINKED_SCREEN: 'UNLINKED_SCREEN',
} as const;
export type SwipeLearnFlow = (typeof SWIPE_LEARN_FLOW)[keyof typeof SWIPE_LEARN_FLOW];

/**
 * The object and the type below share one name, which TypeScript allows because values and types
 * live in separate spaces. One import brings in both.
 */
export const LearningCardFeedbackState = {
  INACTIVE: 'INACTIVE',
  POSITIVE: 'POSITIVE',
  NEGATIVE: 'NEGATIVE',
} as const;
export type LearningCardFeedbackState =
  (typeof LearningCardFeedbackState)[keyof typeof LearningCardFeedbackState];

export const MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE = {
  EXPENSE_TAB: 'EXPENSE_TAB',
  MEDICAL_FLOW: 'MEDICAL_FLOW',
  RECOMMENDATION_FLOW: 'RECOMMENDATION_FLOW',
  HOME_OFFICE: 'HOME_OFFICE',
  CATEGORY_DEDUCTIONS: 'CATEGORY_DEDUCTIONS',
} as const;
export type ManualExpenseAddSource =
  (typeof MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE)[keyof typeof MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE];

/** How long a reviewed item takes to slide off the screen. */
export const EXIT_ANIMATION_TIME_MS = 500;
