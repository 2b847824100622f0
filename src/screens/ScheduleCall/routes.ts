import { commonNavigationScreenOptions as options } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { CpaCallData } from '@/contract/records/cpa';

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
