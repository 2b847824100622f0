import type { MortgageRecord } from '@/contract/records/mortgages';
import { route } from '@/kit/navigation/route';

export const routes = {
  Mortgage: route({ screenView: 'Mortgage' }),
  EnterMortgageDetails: route({ screenView: 'EnterMortgageDetails' }),
  EditMortgage: route<{ data: MortgageRecord }>({ screenView: 'EditMortgage' }),
  /** `APP_FLOW`: the flow that asked for the mortgages; who leaves goes on to the review. */
  EditMortgagePlaid: route<{ APP_FLOW?: string; mortgage_acc_ids?: number[] } | undefined>({
    screenView: 'EditMortgagePlaid',
  }),
};

export const load = () => import('./screens');
