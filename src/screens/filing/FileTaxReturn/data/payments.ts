/*
 * Holds the rules for paying or receiving the taxes of a return. Rows are split by sign into
 * pages, and the pending status tells whether the payment still has to be asked for: it counts as
 * settled when nothing is pending, or when the accountants are filing and the pending part is not
 * the one for payment details. Stored bank accounts are tested for completeness and for their
 * year, where an account without a year passes for any year.
 */
import { checkEmptyField } from '@/constants/helpers/attribution';
import type { StoredBankAccount } from '@/contract/records/taxFiling';
import type { AccountDetails, FileTaxReturnValue } from '../FileTaxReturnContext';
import type { TaxPaymentRow } from './statusData';
import { FILE_TAX_STATUS, FILE_TAX_SUB_STATUS } from './vocabulary';

export const TAX_PAYMENT_TYPE = { DUE: 'DUE', REFUND: 'REFUND' } as const;
/**
 * Built from the keys, while the code uses the values, so the two have to stay the same in each
 * entry.
 */
export type TaxPaymentType = keyof typeof TAX_PAYMENT_TYPE;

export const TAX_DUE_PAYMENT_METHOD = { DIRECT_DEBIT: 'DIRECT_DEBIT', OTHER: 'OTHER' } as const;
export type TaxDuePaymentMethod = keyof typeof TAX_DUE_PAYMENT_METHOD;

/**
 * `as const` keeps the ids literal, so that a chosen id fits TaxDuePaymentMethod.
 */
export const DUE_TAX_OPTIONS = [
  {
    id: TAX_DUE_PAYMENT_METHOD.DIRECT_DEBIT,
    title: 'Direct debit',
    subTitle: 'IRS and/or state will deduct your amount on date of e-filing',
  },
  {
    id: TAX_DUE_PAYMENT_METHOD.OTHER,
    title: 'Other payment options',
    subTitle: 'Pay through IRS & state tax websites',
  },
] as const;

/** What comes back and what is due, one page each; a page without rows is left out. */
export const getPaymentGroups = (rows: readonly TaxPaymentRow[]) =>
  [
    {
      paymentType: TAX_PAYMENT_TYPE.REFUND,
      amountData: rows.filter(({ amount }) => amount >= 0),
    },
    { paymentType: TAX_PAYMENT_TYPE.DUE, amountData: rows.filter(({ amount }) => amount < 0) },
  ].filter(({ amountData }) => amountData.length > 0);
/**
 * Amounts of -300, 120 and 0 give a REFUND page with 120 and 0, then a DUE page with -300.
 */
export type TaxPaymentGroup = ReturnType<typeof getPaymentGroups>[number];

/** The accountants know already how the taxes are paid. */
export const isPaymentSettled = (pending: FileTaxReturnValue['pendingStatusData']): boolean =>
  pending === null ||
  (pending.status.id === FILE_TAX_STATUS.CPA_FILES_TAX_RETURN &&
    pending.sub_status_data?.in_progress_sub_status?.id !==
      FILE_TAX_SUB_STATUS.PAYMENT_DETAILS_SUBMITTED);

export const BANK_DETAILS_FIELD_ID = {
  ROUTING_NUMBER: 'routing_number',
  ACCOUNT_NUMBER: 'account_number',
  CONFIRM_ACCOUNT_NUMBER: 'confirm_account_number',
  PHONE_NUMBER: 'phone_number',
  ACCOUNT_TYPE: 'account_type',
} as const;

export const ACCOUNT_TYPE = {
  CHECKING: { text: 'Checking', value: 'CHECKING' },
  SAVINGS: { text: 'Savings', value: 'SAVINGS' },
} as const;

/** The backend may keep more of an account than the form asks for. */
export const isAccountComplete = (details: AccountDetails): boolean => {
  // The repeated account number is not among these, so an account stored without it can still be
  // complete.
  const { routing_number, account_number, phone_number, account_type } = details;
  return !checkEmptyField([routing_number, account_number, phone_number, account_type]);
};

/** An account that was given for another year's return may be outdated. */
export const isAccountFor = (year: number, stored: Pick<StoredBankAccount, 'year'>): boolean =>
  (stored.year ?? year) === year;

const SHOWN_DIGITS = 4;

/**
 * Keeps the length: "123456789" becomes "*****6789". A number of four digits or fewer comes back
 * as it is.
 */
export const maskAccountNumber = (number: string): string =>
  number.slice(-SHOWN_DIGITS).padStart(number.length, '*');
