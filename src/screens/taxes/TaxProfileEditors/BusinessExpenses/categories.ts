/*
 * Describes the phone, internet and loan rows of the expenses page, each with the texts and the
 * category for the page that changes its share. Two shared bases keep the usage pages and the
 * interest pages alike: one is a constant, the other a function of the loan's name. Each entry
 * spreads its base first and then adds what is its own.
 */
import { EXPENSE_CATEGORIES_V3 as CATEGORY } from '@/constants/categories';
import {
  EXPENSE_PCT_TYPE,
  FIELD_ID as F,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import {
  MODIFY_BUSINESS_USAGE_POPUP_INFO,
  MODIFY_LOAN_INTEREST_INFO,
  MORTGAGE_POPUP_INFO,
  OTHER_LOAN_POPUP_INFO,
  VEHICLE_LOAN_POPUP_INFO,
} from '@/taxProfile/editorTexts';

// Of each category: its field, and what the page says on which its share can be changed.

const usagePage = {
  expensePctType: EXPENSE_PCT_TYPE.BIZ_USAGE_PCT,
  popupTitle: 'Business usage %',
  popupInfo: MODIFY_BUSINESS_USAGE_POPUP_INFO,
  title: 'Modify business usage',
  deductionAmountTitle: 'Deductible amount',
  primaryButtonTitle: 'Change business usage',
  overlayHeaderText: 'Change business usage',
};

/**
 * The name is put into three texts: 'mortgage interest' gives 'Modify mortgage interest' as the
 * title and 'Change mortgage interest' on both the button and the overlay. It must therefore read
 * well in mid-sentence, in lower case.
 */
const interestPage = (name: string) => ({
  expensePctType: EXPENSE_PCT_TYPE.INTEREST_PCT,
  overlayInfo: MODIFY_LOAN_INTEREST_INFO,
  title: `Modify ${name}`,
  totalAmountTitle: 'Total payments',
  deductionAmountTitle: 'Total estimated interest',
  primaryButtonTitle: `Change ${name}`,
  overlayHeaderText: `Change ${name}`,
});

/**
 * These percentages answer questions of their own, so the entries carry a questionId, which the
 * loans below lack.
 */
export const USAGE_FIELDS = [
  {
    questionId: Q.PHONE_PCT,
    fieldId: F.PHONE_PERCENTAGE,
    title: 'Phone business usage',
    screen: 'tax-profile-modify-phone-business-usage',
    page: {
      ...usagePage,
      category: CATEGORY.Phone,
      middleTitle: 'Phone expenses',
      totalAmountTitle: 'Phone expenses',
    },
  },
  {
    questionId: Q.INTERNET_PCT,
    fieldId: F.INTERNET_PERCENTAGE,
    title: 'Internet business usage',
    screen: 'tax-profile-modify-internet-business-usage',
    page: {
      ...usagePage,
      category: CATEGORY.Internet,
      middleTitle: 'Internet expenses',
      totalAmountTitle: 'Internet (WiFi) expenses',
    },
  },
];

export const LOAN_FIELDS = [
  {
    fieldId: F.MORTGAGE_INTEREST,
    title: 'Est. business mortgage interest',
    page: {
      ...interestPage('mortgage interest'),
      category: CATEGORY.Mortgage,
      middleTitle: 'Office mortgage',
      popupTitle: 'Mortgage interest',
      popupInfo: MORTGAGE_POPUP_INFO,
    },
  },
  {
    fieldId: F.VEHICLE_LOAN_INTEREST,
    title: 'Est. vehicle loan interest',
    page: {
      ...interestPage('vehicle loan interest'),
      category: CATEGORY.VehicleLoan,
      middleTitle: 'Vehicle loan interest',
      popupTitle: 'Vehicle loan interest',
      popupInfo: VEHICLE_LOAN_POPUP_INFO,
    },
  },
  {
    fieldId: F.OTHER_LOAN_INTEREST,
    title: 'Est. other loan interest',
    page: {
      ...interestPage('other loan interest'),
      category: CATEGORY.OtherLoan,
      middleTitle: 'Other loan interest',
      popupTitle: 'Other loan interest',
      popupInfo: OTHER_LOAN_POPUP_INFO,
    },
  },
];
/**
 * The optional members let code read questionId or screen from either kind; for a loan both are
 * undefined.
 */
export type CategoryField = ((typeof USAGE_FIELDS)[number] | (typeof LOAN_FIELDS)[number]) & {
  /** Only some have an answer of their own. */
  questionId?: number;
  /** In the events, which only some fields send. */
  screen?: string;
};
