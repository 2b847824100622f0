import { addDays } from 'date-fns';
import type { ActionWidget } from '../../../src/constants/events';
import {
  formatDeadline,
  getDaysToFile,
  getExtendedDeadlineOf,
  getFilingDeadlineOf,
} from '../../../src/constants/helpers/taxDeadlines';
import { isInDoubt } from '../../domain/documentCheck';
import { isExtended } from '../../domain/extension';
import { filingPlaceOf, hasOwnReturn, isYearFiled } from '../../domain/filing';
import { hasExpensesToReview } from '../../domain/review';
import type { User } from '../../domain/types';

/** The steps of a filing by number; the last one has two halves. */
const KINDS: Record<number, ActionWidget> = {
  1: 'FindDeductions',
  2: 'CompleteAndReviewTaxProfile',
  3: 'CompleteAndReviewTaxProfile',
  4: 'FindDeductions',
  5: 'DocUploadInProgress',
  6: 'CPAPreparingTaxReturns',
  7: 'ReviewEsignTaxReturns',
  8: 'CPATeamFilingReturn',
};
const LINK_ACCOUNTS = 1;
const REVIEW_OF_EXPENSES = 2;
const PAYMENT_DETAILS = 11;

const kindOf = (user: User, year: number): ActionWidget => {
  const place = filingPlaceOf(user, year);
  if (place === undefined) return 'TaxFilingNotStarted';
  if (place === null) return 'IRSApprovedTaxReturns';
  const [step, part] = place;
  // Whoever has only looked at the first page may well file elsewhere.
  if (part === LINK_ACCOUNTS) return 'TaxFilingNotStarted';
  if (part === PAYMENT_DETAILS) return 'ProvideBankDetailsNew';
  // The app ends the review together with the profile that follows it.
  if (part === REVIEW_OF_EXPENSES && !hasExpensesToReview(user, year))
    return 'CompleteAndReviewTaxProfile';
  const kind = KINDS[step]!;
  return kind === 'CPAPreparingTaxReturns' && isInDoubt(user) ? 'CPAReviewDocs' : kind;
};

type Texts = {
  /** Of the bar at the lower edge of the home. */
  title: string;
  path?: string;
  /** Only where it is the user's turn. */
  card?: { h1: string; h2: string; action: string; icon: string };
};

const textsFor = (year: number): Record<ActionWidget, Texts> => ({
  TaxFilingNotStarted: {
    title: `File your ${year} taxes with our CPAs`,
    card: {
      h1: `File your ${year} taxes`,
      h2: 'Our CPAs do it for you',
      action: 'Start filing',
      icon: 'landmark',
    },
  },
  FindDeductions: {
    title: `Find your deductions for the ${year} return`,
    card: {
      h1: 'Find your deductions',
      h2: `Next for your ${year} tax return`,
      action: 'Go on',
      icon: 'search',
    },
  },
  CompleteAndReviewTaxProfile: {
    title: `Check your tax profile for the ${year} return`,
    card: {
      h1: 'Check your tax profile',
      h2: `Next for your ${year} tax return`,
      action: 'Go on',
      icon: 'user-check',
    },
  },
  DocUploadInProgress: {
    title: `Upload your documents for the ${year} return`,
    path: 'SHARE_DOCUMENTS',
    card: {
      h1: 'Upload your documents',
      h2: `Next for your ${year} tax return`,
      action: 'Upload',
      icon: 'file-up',
    },
  },
  CPAReviewDocs: {
    title: 'Your CPA team asks about your documents',
    path: 'CPA_CENTER_QUERIES/CPA_MESSAGE_CENTER',
  },
  CPAPreparingTaxReturns: { title: `Your CPA team prepares your ${year} return` },
  ReviewEsignTaxReturns: {
    title: `Review and sign your ${year} tax return`,
    path: 'REVIEW_ESIGN_INTRO',
    card: {
      h1: `Sign your ${year} tax return`,
      h2: 'It is ready for your review',
      action: 'Review & sign',
      icon: 'pen-line',
    },
  },
  ProvideBankDetailsNew: {
    title: 'Add payment details to e-file your return',
    path: 'TAX_PAYMENT_INTRO',
    card: {
      h1: 'Add payment details',
      h2: `Then we e-file your ${year} return`,
      action: 'Add details',
      icon: 'credit-card',
    },
  },
  CPATeamFilingReturn: { title: `Your CPA team files your ${year} tax return` },
  IRSApprovedTaxReturns: { title: `The IRS approved your ${year} tax return` },
});

/** Where last year's return stands, and what comes next; nothing when we are not to file it. */
export const filingStepOf = (user: User, now: number) => {
  const year = new Date(now).getFullYear() - 1;
  const kind = kindOf(user, year);
  const isFiledElsewhere = isYearFiled(user, year) && !hasOwnReturn(user, year);
  const lastDay = getExtendedDeadlineOf(year);
  const isTooLate = now >= addDays(lastDay, 1).getTime();
  if (isFiledElsewhere || (isTooLate && kind === 'TaxFilingNotStarted')) return undefined;
  const texts = textsFor(year)[kind];
  const hasMoreTime = isExtended(user, year) && !isTooLate;
  if (hasMoreTime) {
    const deadline = formatDeadline(lastDay);
    if (texts.card) texts.card.h2 = `Your extension lasts until ${deadline}`;
    // The card stands behind the daily work, where few people see it.
    if (kind === 'TaxFilingNotStarted') texts.title = `File your ${year} taxes by ${deadline}`;
  } else if (
    // Who has not begun may well have filed elsewhere.
    kind !== 'TaxFilingNotStarted' &&
    texts.card &&
    getDaysToFile(new Date(now)) === undefined
  ) {
    texts.card.h2 = `Your return was due on ${formatDeadline(getFilingDeadlineOf(year))}`;
  }
  return { year, kind, path: 'FILE_TAX_RETURN', isExtended: hasMoreTime, ...texts };
};
