/*
 * Binds each route name of the tracker to its component; the type takes its keys from routes, so
 * both lists have to change together.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { FinancialTracker } from './FinancialTracker';
import { FinancialTrackerIntro } from './FinancialTrackerIntro';
import { FTMaritalStatus } from './FTMaritalStatus';
import type { routes } from './routes';
import { FTSetupDone } from './Setup/FTSetupDone';

export const screens: ScreensOf<typeof routes> = {
  FinancialTracker,
  'FinancialTracker.Introduction': FinancialTrackerIntro,
  'FinancialTracker.FTMaritalStatus': FTMaritalStatus,
  'FinancialTracker.FTSetupDone': FTSetupDone,
};
