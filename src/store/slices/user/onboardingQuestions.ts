/*
 * Answers each action with the same state, at first an empty object.
 */
import type { Action } from '@/store/storeRef';

export const onboardingQuestions = (state: any = {}, _action: Action): any => state;
