/*
 * Decides which case of too few expenses applies and supplies the wording and button actions for
 * it. getLessExpensesCase turns the facts into a key, and the other exported functions return
 * records with an entry for each key, so the caller looks up its case in them. Whether the user
 * has only uploaded statements selects one of two sets of copy. Nothing here navigates or stores
 * anything: the actions are passed in and handed back attached to buttons.
 */
import { countOf } from '@/constants/helpers/texts';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { BUTTON_GROUP } from '@/kit/BottomContainer';

export const LESS_EXPENSES_TYPE = {
  ZERO_EXPENSES: 'ZERO_EXPENSES',
  NON_ZERO_LESS_EXPENSE: 'NON_ZERO_LESS_EXPENSE',
  LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES: 'LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES',
} as const;
export type LessExpensesType = keyof typeof LESS_EXPENSES_TYPE;

export const getLessExpensesCase = (facts: {
  totalExpenses: number;
  prevYearExpenses: number;
  year: number;
  hasFiledPrevYear: boolean;
}): LessExpensesType => {
  // Checked first, so a user without any expenses gets this case whatever the year. With 12
  // expenses in total, 0 of them in the previous year, that year selected and its taxes not filed,
  // the result is the previous-year case; once the taxes are filed, the same numbers give
  // NON_ZERO_LESS_EXPENSE.
  if (facts.totalExpenses === 0) return 'ZERO_EXPENSES';
  const lacksNeededYear =
    facts.year === APP_PREV_YEAR && !facts.hasFiledPrevYear && facts.prevYearExpenses === 0;
  return lacksNeededYear ? 'LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES' : 'NON_ZERO_LESS_EXPENSE';
};

type Action = () => void;

/**
 * The secondary title and action are optional but belong together: both are missing where
 * buttonCase is ONLY_PRIMARY.
 */
export type LessExpenseCopySet = {
  headerText: string;
  helperText: string;
  buttonCase: BUTTON_GROUP;
  primaryButtonTitle: string;
  secondaryButtonTitle?: string;
  secondaryButtonOnPress?: Action;
};

/**
 * A record over the union makes the compiler demand copy for a newly added case.
 */
type CopySets = Record<LessExpensesType, LessExpenseCopySet>;

/**
 * The primary action is held once for the three cases, while the secondary one varies and
 * therefore sits in each copy set.
 */
export type LessExpenseData = {
  showViewLinkedAccountsCTA: boolean;
  handlePrimaryButtonClick: Action;
  lessExpenseDataCaseWise: CopySets;
};

const { ONLY_PRIMARY, PRIMARY_SECONDARY } = BUTTON_GROUP;
const FOUND_ZERO = 'A.I. found \nzero expenses';
const reviewTitle = `Review ${APP_CURR_YEAR} expenses`;

/**
 * The double braces are markup for TextDecorator, which renders helperText; a plain Text would
 * show them as they are.
 */
const advice = (what: string) =>
  `To get the best out of the app,\n ${what} with\n {{at least 50 expenses|SemiBold|color|white}}`;

const foundOnly = (totalExpenses: number) =>
  `A.I. found only\n${countOf(totalExpenses, 'expense')}`;

/**
 * With zero expenses there is no secondary button, so linking another account is the one way on
 * that is offered.
 */
const getLessExpenseDataForPlaid = (
  totalExpenses: number,
  goOn: Action,
  reviewCurrentYear: Action,
): CopySets => {
  const primaryButtonTitle = 'Connect another account';
  const helperText = advice('link account');
  return {
    ZERO_EXPENSES: {
      headerText: FOUND_ZERO,
      helperText,
      buttonCase: ONLY_PRIMARY,
      primaryButtonTitle,
    },
    NON_ZERO_LESS_EXPENSE: {
      headerText: foundOnly(totalExpenses),
      helperText,
      buttonCase: PRIMARY_SECONDARY,
      primaryButtonTitle,
      secondaryButtonTitle: 'Link it later',
      secondaryButtonOnPress: goOn,
    },
    LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES: {
      headerText: `A.I. found zero expenses\nin ${APP_PREV_YEAR}`,
      helperText: `There are zero expenses for the year\n ${APP_PREV_YEAR} in your linked accounts`,
      buttonCase: PRIMARY_SECONDARY,
      primaryButtonTitle,
      secondaryButtonTitle: reviewTitle,
      secondaryButtonOnPress: reviewCurrentYear,
    },
  };
};

const getLessExpenseDataForUploadStatements = (
  totalExpenses: number,
  goOn: Action,
  reviewCurrentYear: Action,
  connect: Action,
): CopySets => {
  // Spread first in each case below, so a case can replace a field, as the last one does with
  // helperText.
  const shared = {
    helperText: advice('upload statements'),
    buttonCase: PRIMARY_SECONDARY,
    primaryButtonTitle: 'Upload more statements',
  };
  return {
    ZERO_EXPENSES: {
      ...shared,
      headerText: FOUND_ZERO,
      secondaryButtonTitle: 'Connect your accounts instead',
      secondaryButtonOnPress: connect,
    },
    NON_ZERO_LESS_EXPENSE: {
      ...shared,
      headerText: foundOnly(totalExpenses),
      secondaryButtonTitle: 'Continue',
      secondaryButtonOnPress: goOn,
    },
    LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES: {
      ...shared,
      headerText: FOUND_ZERO,
      helperText: `There are zero expenses for the year ${APP_PREV_YEAR} in your statements`,
      secondaryButtonTitle: reviewTitle,
      secondaryButtonOnPress: reviewCurrentYear,
    },
  };
};

/**
 * The four actions share one type, so the compiler will not notice if two are swapped. Note that
 * connect has two places: it is the primary action for linked accounts, and the secondary one for
 * statements with zero expenses.
 */
export const getLessExpenseData = (
  hasOnlyUploadedStatements: boolean,
  totalExpenses: number,
  goOn: Action,
  reviewCurrentYear: Action,
  connect: Action,
  upload: Action,
): LessExpenseData =>
  hasOnlyUploadedStatements
    ? {
        showViewLinkedAccountsCTA: false,
        handlePrimaryButtonClick: upload,
        lessExpenseDataCaseWise: getLessExpenseDataForUploadStatements(
          totalExpenses,
          goOn,
          reviewCurrentYear,
          connect,
        ),
      }
    : {
        showViewLinkedAccountsCTA: true,
        handlePrimaryButtonClick: connect,
        lessExpenseDataCaseWise: getLessExpenseDataForPlaid(totalExpenses, goOn, reviewCurrentYear),
      };

/**
 * Uses the same keys as the copy sets, so the case found for this screen also selects the
 * subheading for the upload screen.
 */
export const getSubHeadingForUploadStatementsScreen = (
  totalExpenses: number,
): Record<LessExpensesType, string> => ({
  ZERO_EXPENSES: 'A.I. found zero expenses',
  NON_ZERO_LESS_EXPENSE: `A.I. has found only ${countOf(totalExpenses, 'expense')}`,
  LESS_EXPENSES_PREV_YEAR_AND_NOT_FILED_TAXES: `A.I. has found zero expenses for the year ${APP_PREV_YEAR}`,
});
