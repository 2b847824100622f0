/*
 * Keeps whatever state it is handed; an undefined one becomes an empty object.
 */
import type { Action } from '@/store/storeRef';

export const preSignUpQuestions = (state: any = {}, _action: Action): any => state;
