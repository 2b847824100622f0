import type { Institution, PendingAccountInfo, Source } from '../../domain/types';
import { userState } from '../../domain/userState';

/** One login at a bank. */
export interface LinkedItem {
  id: number;
  institution: Institution;
  source: Source;
}

interface Links {
  items: LinkedItem[];
  pending: PendingAccountInfo | null;
  /** Years whose missing expenses the user doesn't want to hear about. */
  ignoredMissingExpenses: number[];
}

export const linksOf = userState(
  (): Links => ({ items: [], pending: null, ignoredMissingExpenses: [] }),
);
