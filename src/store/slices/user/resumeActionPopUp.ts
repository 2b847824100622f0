/*
 * Returns the incoming state by reference, with `{}` standing for an undefined one.
 */
import type { Action } from '@/store/storeRef';

export const resumeActionPopUp = (state: any = {}, _action: Action): any => state;
