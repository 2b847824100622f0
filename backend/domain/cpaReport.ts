/*
 * Keeps the time at which a user's report is ready and derives its status from that time and the
 * clock, so nothing has to run when the countdown ends. Once it has ended, progress is worked out
 * anew from the year's transactions at each call.
 */
import type { CpaReportData } from '../../src/contract/records/cpa';
import type { Backend } from '../backend';
import { isUndecided } from './review';
import { counts, transactionsOfYear } from './transactions';
import type { User } from './types';
import { userState } from './userState';

const PREPARING = 120_000;
const STEPS = 16;

const reportOf = userState((): { cpaReportReadyAt: number | null } => ({ cpaReportReadyAt: null }));

/** The accountants begin when the user asks for the report, and only once. */
export const requestCpaReport = ({ now, wait }: Backend, user: User) => {
  reportOf(user).cpaReportReadyAt ??= now() + wait(PREPARING);
};

/** The steps of a year are done as its transactions are decided. */
export const describeCpaReport = (user: User, year: number, now: number): CpaReportData => {
  const { cpaReportReadyAt: readyAt } = reportOf(user);
  const none = { completed_steps: 0, total_steps: STEPS, next_recommended_step: '' };
  if (readyAt === null) return { ...none, status: 'NOT_STARTED' };
  if (now < readyAt) {
    const counter_ends_at = new Date(readyAt).toISOString();
    return { ...none, status: 'COUNTER_STARTED', counter_ends_at };
  }
  const all = transactionsOfYear(user, year).filter(counts);
  // With 3 of 10 undecided, 0.7 × 16 = 11.2 gives 11 steps; rounding down keeps the 16th for when
  // nothing is open, and a year without transactions stays at 0.
  const open = all.filter(isUndecided).length;
  return {
    status: 'COUNTER_ENDED',
    completed_steps: all.length === 0 ? 0 : Math.floor((1 - open / all.length) * STEPS),
    total_steps: STEPS,
    next_recommended_step:
      open > 0 ? `Review your transactions of ${year}` : `Complete your tax profile for ${year}`,
  };
};
