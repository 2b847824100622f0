/*
 * Holds what the section editors show and choose from: keys for pickers and popups, their texts,
 * the rows of the pickers and a colour for each section. Rows share the shape `PickerRow` and are
 * looked up by field id or by title, depending on the table. The income rows depend on the tax
 * year and are built on each call. The deduction rows and the loan texts are built once, when the
 * module loads.
 */
import {
  FIELD_ID as F,
  INCOME_SOURCES_ANSWER,
  itemizedDeductions,
  OTHER_PERSONAL_DEDUCTIONS_ANSWER,
  SCHEDULE_A_DEDUCTIONS_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { isIOS } from '@/platform/device';
import type { TaxProfileSection } from './sections';

/** The picker that a section editor shows, one at a time. */
export const OVERLAY = {
  NO_OVERLAY: 'NO_OVERLAY',
  TRAVEL: 'TRAVEL',
  MEAL: 'MEAL',
  RESIDENTIAL_STATE: 'RESIDENTIAL_STATE',
  EARNING_STATES: 'EARNING_STATES',
  INCOME_SOURCES: 'INCOME_SOURCES',
  WORK_TYPE: 'WORK_TYPE',
  PROFESSION: 'PROFESSION',
  SEPARATE_OFFICE: 'SEPARATE_OFFICE',
  FILING_STATUS: 'FILING_STATUS',
  SCHEDULE_A_DEDUCTIONS: 'SCHEDULE_A_DEDUCTIONS',
  OTHER_P_DEDUCTIONS: 'OTHER_P_DEDUCTIONS',
} as const;
/**
 * In each entry the key equals the value, so this union of keys is also the union of values. An
 * entry whose value differs from its key could no longer be assigned to this type through
 * `OVERLAY`.
 */
export type TaxProfileOverlay = keyof typeof OVERLAY;

/**
 * Having no popup is a value of its own, so a state of this type needs no null beside it.
 */
export const POPUP = {
  NO_POPUP: 'NO_POPUP',
  DISCARD: 'DISCARD',
  REANALYZE_EXPENSES: 'REANALYZE_EXPENSES',
} as const;
/**
 * Relies on equal keys and values, as `TaxProfileOverlay` does.
 */
export type TaxProfilePopup = keyof typeof POPUP;

/**
 * The primary button is the one that throws the changes away. Both button titles are also sent as
 * `text` by the discard events in `editEvents.ts`, so a new wording here shows up in the analytics
 * as well.
 */
export const DISCARD_CHANGES_POPUP = {
  title: 'Discard changes?',
  subTitle: 'Changes to your profile won’t be saved.',
  primaryButtonTitle: 'Discard',
  secondaryButtonTitle: 'No thanks',
};

/**
 * Here the primary button goes on with saving, whereas in `DISCARD_CHANGES_POPUP` it gives the
 * changes up. A handler shared by both popups therefore has to look at which popup is open, not
 * only at which button was pressed.
 */
export const REANALYZE_EXPENSES_POPUP = {
  title: 'Do you want to continue?',
  subTitle: 'If you change your profile, A.I. might analyze your expenses again for accuracy.',
  primaryButtonTitle: 'Save changes',
  secondaryButtonTitle: 'No thanks',
};

/**
 * `IN_PROGRESS` is 0 and thus falsy, while `IDLE` is 2 and truthy. Compare with the members
 * themselves; a plain truth test would take a running analysis for none.
 */
export enum REANALYSING_EXPENSE_STATUS {
  IN_PROGRESS = 0,
  SUCCESS = 1,
  IDLE = 2,
}

/** In place of an amount when the year has no such expense. */
export const EMPTY_VALUE_MSG = {
  [F.PHONE_PERCENTAGE]: 'no phone expenses',
  [F.INTERNET_PERCENTAGE]: 'no internet expenses',
  [F.MORTGAGE_INTEREST]: 'no mortgage payment expenses',
  [F.VEHICLE_LOAN_INTEREST]: 'no vehicle loan payment expenses',
  [F.OTHER_LOAN_INTEREST]: 'no other loan payment expenses',
} as const;

/**
 * `subTitle` is optional because a row may explain itself: the one for other income sources has a
 * title only.
 */
export type PickerRow = { title: string; subTitle?: string };

/** By the field of the amount. A W2 form arrives in the January after the tax year. */
export const getIncomeSourcesData = (appYear: number) =>
  ({
    [F.W2_INCOME]: {
      title: INCOME_SOURCES_ANSWER.W2_INCOME,
      subTitle: `You would have received a W2 form from your employer by Jan. 31, ${appYear + 1}`,
    },
    [F.CAPITAL_GAINS_INCOME]: {
      title: INCOME_SOURCES_ANSWER.CAPITAL_GAINS,
      subTitle: 'Income from the sale of stocks, bonds, crypto, etc.',
    },
    [F.INTEREST_INCOME]: {
      title: INCOME_SOURCES_ANSWER.INCOME_FROM_INTEREST,
      subTitle: 'Interest on savings accounts, bank deposits, etc.',
    },
    [F.DIVIDENDS_INCOME]: {
      title: INCOME_SOURCES_ANSWER.INCOME_FROM_DIVIDENDS,
      subTitle: 'Distribution from a company based on your investment',
    },
    [F.GOV_BENEFITS_INCOME]: {
      title: INCOME_SOURCES_ANSWER.GOVT_BENEFITS,
      subTitle:
        'Unemployment benefits, state tax refunds, etc. for which you would have received a 1099-G',
    },
    [F.OTHER_SOURCE_INCOME]: { title: INCOME_SOURCES_ANSWER.INCOME_FROM_OTHER_SOURCES },
  }) satisfies Record<string, PickerRow>;

/**
 * Keys each row by its own title, in the order given: rows titled A and B become `{ A: rowA, B:
 * rowB }`. Of two rows with the same title only the later would remain.
 * `SCHEDULE_A_DEDUCTIONS_DATA` spreads such a result and then adds two rows under field ids, so
 * take the title from the row there, not from the key.
 */
const rowsByTitle = (rows: PickerRow[]) => Object.fromEntries(rows.map((row) => [row.title, row]));

/** The titles are stored, not the keys. */
export const SCHEDULE_A_DEDUCTIONS_DATA: Record<string, PickerRow> = {
  ...rowsByTitle([
    {
      title: itemizedDeductions.MEDICAL_AND_DENTAL,
      subTitle: 'Only unreimbursed medical & dental expenses are deductible.',
    },
    {
      title: itemizedDeductions.CHARITABLE_CONTRIBUTION,
      subTitle: 'Only charitable contributions to qualified organizations are tax-deductible.',
    },
    {
      title: itemizedDeductions.MORTGAGE_INTEREST,
      subTitle: 'Only the interest portion of your home mortgage payment is deductible.',
    },
    {
      title: itemizedDeductions.STATE_AND_LOCAL_INCOME_TAX,
      subTitle: 'Only income tax you’ve already paid is deductible.',
    },
    {
      title: itemizedDeductions.STATE_AND_LOCAL_REAL_ESTATE_TAX,
      subTitle: 'Only real estate tax you’ve already paid is deductible.',
    },
    {
      title: itemizedDeductions.STATE_AND_LOCAL_PERSONAL_PROPERTY_TAX,
      subTitle: 'Only personal property tax you’ve already paid is deductible.',
    },
  ]),
  [F.GAMBLING_LOSS]: {
    title: SCHEDULE_A_DEDUCTIONS_ANSWER.GAMBLING_LOSS,
    subTitle:
      "The amount of loss you deduct can't be greater than the amount of gambling income you report on your tax return.",
  },
  [F.CASUALTY_AND_THEFT]: {
    title: SCHEDULE_A_DEDUCTIONS_ANSWER.CASUALTY_AND_THEFT,
    subTitle:
      'Only casualty and theft loss that is attributable to a federally declared disaster is deductible.',
  },
};

/**
 * Keyed by title throughout, so a changed answer constant moves the key and the shown title
 * together, and a lookup by the old title then finds nothing.
 */
export const OTHER_PERSONAL_DEDUCTIONS_DATA = rowsByTitle([
  {
    title: OTHER_PERSONAL_DEDUCTIONS_ANSWER.CHILDCARE,
    subTitle: 'You can claim expenses for child and dependent care based on your filing status.',
  },
  {
    title: OTHER_PERSONAL_DEDUCTIONS_ANSWER.STUDENT_LOAN,
    subTitle: 'Only the interest portion of your student loan payment is deductible.',
  },
  {
    title: OTHER_PERSONAL_DEDUCTIONS_ANSWER.TRAINING_EDUCATION,
    subTitle:
      'Qualifying expenses used for your own professional development include books, supplies, computer equipment, software, etc.',
  },
]);

export const MODIFY_BUSINESS_USAGE_POPUP_INFO =
  'This value is the average of your business usage for each expense.';
/**
 * A list of two separate texts, unlike the single strings around it, so it has to be rendered item
 * by item.
 */
export const MODIFY_LOAN_INTEREST_INFO = [
  'While filing your taxes, the CPA team will use exact numbers from the documents you provide',
  'If you know the interest you paid, you can enter it below to get a better estimate of your deductions.',
];
/**
 * The 10% is only wording. Changing it here alters no calculation, so it has to be kept in step
 * with the share that is really applied.
 */
export const MORTGAGE_POPUP_INFO =
  'Only the interest portion of your mortgage is deductible. We have assigned an average of 10% for it, you can edit it or keep it as it is. At the time of tax filing we will collect the mortgage interest document for the tax year and calculate it accurately.';
/**
 * `loan` appears twice in the sentence and `share` once, with its percent sign included.
 * `loanInfo('Vehicle', '15%')` speaks of "your Vehicle loan payment", "an approximate 15%" and
 * "the Vehicle loan interest document".
 */
const loanInfo = (loan: string, share: string) =>
  `Only the interest portion of your ${loan} loan payment is tax deductible. Velmor assigned an approximate ${share} as interest portion, you can edit it or keep it as it is. At the time of tax filing we will collect the ${loan} loan interest document for the tax year and calculate it accurately.`;
export const VEHICLE_LOAN_POPUP_INFO = loanInfo('Vehicle', '15%');
export const OTHER_LOAN_POPUP_INFO = loanInfo('Other', '10%');

/**
 * The `Record` over `TaxProfileSection` makes a section without a colour a compile error.
 */
export const SECTION_COLOR: Readonly<Record<TaxProfileSection, string>> = {
  BASIC_DETAILS: '#1A5A3F',
  PROFESSION: '#8C331E',
  TAX_FILING_INFO: '#0D55AC',
  INCOME: '#5E18BC',
  EXPENSES_DEDUCTIONS: '#732F81',
  PERS_EXP_DEDUCTION: '#0B5666',
  TAX_PAYMENTS: '#611FBA',
};

export const TAX_PROFILE_NAV_TITLE = 'Tax profile';
export const emptyFieldValue = '----';
/** Submitting an input leads on to the next one. */
export const IS_AUTO_FOCUS_ENABLED = !isIOS;
