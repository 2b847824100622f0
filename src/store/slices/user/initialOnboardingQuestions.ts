/*
 * Starts as an empty object and hands every later state back unchanged.
 */
import type { Action } from '@/store/storeRef';

export const initialOnboardingQuestions = (state: any = {}, _action: Action): any => state;
