/*
 * Hands its state on unaltered for each action, `{}` being the default.
 */
import type { Action } from '@/store/storeRef';

export const taxInfoRTOnboardingQuestions = (state: any = {}, _action: Action): any => state;
