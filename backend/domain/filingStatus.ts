import { FILING_STATUSES, type FilingStatus } from './taxTables';
import type { User } from './types';

const FILING_STATUS = 5;

/** The answer as the app knows it; empty as long as there is none. */
export const filingStatusOf = (user: User, year: number): string =>
  String(user.taxAnswers[year]?.[FILING_STATUS] ?? '');

/** Who has not answered counts as single. */
export const toFilingStatus = (answer: unknown): FilingStatus => {
  const name = String(answer).toLowerCase().replaceAll(' ', '_');
  return FILING_STATUSES.find((status) => status === name) ?? 'single';
};
