import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { MedicalScreens } from './flow';

export const routes = {
  /** `fromPossibleCard`: opened by the main cards, and not by those that were put off. */
  MedicalFlow: route<FlowParams<MedicalScreens> & { fromPossibleCard?: boolean }>({
    holdsScreens: true,
    initialParams: { fromPossibleCard: true },
  }),
};

export const load = () => import('./screens');
