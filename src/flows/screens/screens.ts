/*
 * Pairs the route names with their components, typed against the route table. Both FantasticWork
 * routes use one component and differ in the initial `isPostSignUp`.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DynamicWebFlow } from './DynamicWebFlow';
import { FantasticWorkWrapper as FantasticWork } from './FantasticWork';
import type { routes } from './routes';
import { SendToCpaContFC as SendDeductionToCpa } from './SendToCpa';

export const screens: ScreensOf<typeof routes> = {
  DynamicWebFlow,
  SendDeductionToCpa,
  FantasticWork,
  PostSignUpFantasticWork: FantasticWork,
};
