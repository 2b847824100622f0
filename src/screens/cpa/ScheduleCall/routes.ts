import type { CpaCallData } from '@/contract/records/cpa';
import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';

type Caller = {
  /** The flow that the call is about. */
  currentFlow?: string;
  /** The screen to which the way back leads. */
  currentScreen?: string;
};

export const routes = {
  FileTaxScheduleCallIntro: route<(Caller & { isQuarterlyTaxFlow?: boolean }) | undefined>({
    options,
  }),
  FileTaxScheduleCallForm: route<(Caller & { eventData?: CpaCallData }) | undefined>({ options }),
};

export const load = () => import('./screens');
