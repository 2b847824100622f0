/** What can be selected in a list. */
export const TRANSACTION_SELECT_MODES = {
  NONE: 'NONE',
  /** One row, or one merchant, at a time. */
  SINGLE: 'SINGLE',
  MULTIPLE: 'MULTIPLE',
} as const;
export type TransactionSelectMode =
  (typeof TRANSACTION_SELECT_MODES)[keyof typeof TRANSACTION_SELECT_MODES];
