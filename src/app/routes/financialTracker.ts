/*
 * Describes the financial tracker routes as plain data; the dotted names are separate routes, not
 * children of `FinancialTracker`.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const financialTrackerRoutes: RouteRegistration[] = [
  { name: 'FinancialTracker' },
  { name: 'FinancialTracker.FTMaritalStatus', screenView: 'FinancialTracker.FTMaritalStatus' },
  { name: 'FinancialTracker.FTSetupDone', screenView: 'FinancialTracker.FTSetupDone' },
  { name: 'FinancialTracker.Introduction', screenView: 'FTIntroScreen' },
];
