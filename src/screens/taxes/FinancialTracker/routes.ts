import { route } from '@/kit/navigation/route';

/** Asks for the steps that set the tracker up, also when it has been opened before. */
type SetupParams = { showThreeStepsJourney?: boolean } | undefined;

export const routes = {
  FinancialTracker: route<SetupParams>(),
  'FinancialTracker.Introduction': route<SetupParams>({ screenView: 'FTIntroScreen' }),
  'FinancialTracker.FTMaritalStatus': route<SetupParams>({
    screenView: 'FinancialTracker.FTMaritalStatus',
  }),
  'FinancialTracker.FTSetupDone': route({ screenView: 'FinancialTracker.FTSetupDone' }),
};

export const load = () => import('./screens');
